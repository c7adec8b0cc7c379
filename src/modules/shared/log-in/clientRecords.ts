export interface UnreadNotificationCount {
  notificationCount: number;
}

interface MapEntry {
  key: string;
  value: string;
}

/** The client's relationships with the bank and their portfolios, both by CIF index. */
export interface CifPortfolioAccountMap {
  cifMap: Record<string, MapEntry>;
  portfolioMap: Record<string, MapEntry[]>;
  accountMap: Record<string, unknown>;
  portfolioRefCCYMap: Record<string, unknown>;
  masked: boolean;
}
