import { useNavigate } from 'react-router';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import { untilSessionEnds } from '@/services/session/untilSessionEnds';
import { SuccessResultType } from '../common/SuccessResultType';
import { useApiErrorDialog } from '../common/useApiErrorDialog';
import { useSubmission } from '../common/useSubmission';
import { useSuccessReport } from '../common/useSuccessReport';
import { useConnectSorvik, useInitSorvikAdd } from './sorvikCalls';
import { encodeSorvikUsername, encryptSorvikPassword } from './sorvikCredentials';
import { type AddSorvikRequest, SorvikRoutes } from './sorvikRecords';

/** What the client enters. */
export type ConnectionForm = Pick<AddSorvikRequest, 'country' | 'username' | 'password' | 'termsAcceptance'>;

/** Asks the market how it wants the credentials, and sends them so. One lock covers both calls. */
export function useMarketConnection() {
  const { goto } = useRouterDirection(useNavigate());
  const { initSorvikAdd } = useInitSorvikAdd();
  const { connect } = useConnectSorvik();
  const { showErrorDialogFromError } = useApiErrorDialog();
  const { isBusy, submit } = useSubmission();
  const reportSuccess = useSuccessReport(SuccessResultType.SORVIK_CONNECT);

  const connectMarket = ({ country, username, password, termsAcceptance }: ConnectionForm) =>
    submit(async (isWanted) => {
      const init = await initSorvikAdd(country);
      if (!init) return;
      const encryption = untilSessionEnds(encryptSorvikPassword(init, password));
      const sentPassword = await encryption.catch((error) => showErrorDialogFromError(error));
      if (!sentPassword) return;

      const { e2EEEnabled = '', userIdHash, keyAlias = '', securityNonce = '' } = init;
      const isConnected = await connect({
        country,
        username: encodeSorvikUsername(e2EEEnabled, userIdHash, username),
        password: sentPassword,
        termsAcceptance,
        e2EEEnabled,
        keyAlias,
        securityNonce,
      });
      if (isConnected) reportSuccess(isWanted, () => goto(SorvikRoutes.CONNECT_SUCCESS));
    });

  return { isBusy, connectMarket };
}
