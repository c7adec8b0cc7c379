import { safeSessionStorage } from '../browserStorage';
import { useRestRequestHeaderStore } from '../session/useRestRequestHeaderStore';

declare global {
  interface Window {
    /** What the bank's sites tell the tag manager of a client. */
    analyticscontext?: { userProductType?: string; productholdings?: string; cusseg?: string };
  }
}

/** What every tracked event says of the client. */
export interface TaggingValues {
  userID: string | undefined;
  userProductType: string | undefined;
  productHoldings: string | undefined;
  customerSegment: string | undefined;
}

export function getTaggingValues(): TaggingValues {
  const { icmId } = useRestRequestHeaderStore.getState().getRestRequestHeader();
  const { userProductType, productholdings, cusseg } = window.analyticscontext ?? {};
  return {
    userID: safeSessionStorage.getItem('icmpid') || icmId,
    userProductType,
    productHoldings: productholdings,
    customerSegment: cusseg,
  };
}
