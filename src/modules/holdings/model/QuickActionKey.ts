/** Names the home's quick actions: each one's icon, and what is particular to it. */
export const QuickActionKey = {
  MarketViews: 'Holdings_QuickAction_MarketViews',
  Equities: 'Holdings_QuickAction_Equities',
  EStatements: 'Holdings_QuickAction_EStatements',
  EAdvice: 'Holdings_QuickAction_EAdvice',
  LanguageSettings: 'Holdings_QuickAction_LanguageSettings',
} as const;
export type QuickActionKey = (typeof QuickActionKey)[keyof typeof QuickActionKey];
