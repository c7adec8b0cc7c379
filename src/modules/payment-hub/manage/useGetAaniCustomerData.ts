import { useState } from 'react';
import { useLatestRequest } from '@/services/session/latestRequest';
import { API_PATHS } from '../api';
import { ignore, usePaymentCall } from '../common/usePaymentCall';

export interface AaniCustomerData {
  /** "1" while no account is linked. */
  statusCd?: string;
  /** Without the leading "+". */
  mobileNo?: string;
  accountName?: string;
  accountNumber?: string;
  link?: string;
}

/** The client's enrolment for instant payments. It counts as loading until the first request has ended. */
export function useGetAaniCustomerData() {
  const call = usePaymentCall<AaniCustomerData>(API_PATHS.AANI_CUSTOMER_DETAILS);
  const latest = useLatestRequest();
  const [state, setState] = useState({ isLoading: true, aaniCustomerData: {} as AaniCustomerData });

  const getData = async (): Promise<void> => {
    const isWanted = latest.begin();
    const answer = await call().catch(ignore);
    if (!isWanted()) return;
    setState(({ aaniCustomerData }) => ({ isLoading: false, aaniCustomerData: answer ?? aaniCustomerData }));
  };

  return { ...state, getData };
}
