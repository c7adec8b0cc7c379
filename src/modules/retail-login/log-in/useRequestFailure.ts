import { usePoorInternetError } from '@/modules/shared/internet/usePoorInternetError';
import { restAdapter } from '@/services/http/RestAdapter';
import type { RestError } from '@/services/http/records';
import { reportPoorInternet } from '@/services/http/reportPoorInternet';
import { describeFailure } from '@/services/logging/describeFailure';
import type { WithLoginForm } from '../form/useFormInstance';
import { isAbandoned } from './useLoginPost';

/** Tells the client of a failed call: of a lost connection by itself, of a refusal through `showRefusal`. */
export function useRequestFailure({ loginForm }: WithLoginForm) {
  const { showPoorInternetError } = usePoorInternetError();

  const showPoorInternet = (code?: string) => {
    loginForm?.resetForm();
    showPoorInternetError(code);
  };

  return (path: string, failure: unknown, showRefusal: (error: RestError) => void): void => {
    if (isAbandoned(failure) || reportPoorInternet(failure, showPoorInternet)) return;
    const error = restAdapter.extractError(failure);
    console.error(`[REST API Error]: ${path}`, { ...describeFailure(failure), code: error.code });
    showRefusal(error);
  };
}
