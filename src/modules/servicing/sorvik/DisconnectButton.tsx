import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useNavigate } from 'react-router';
import { Dialog } from '@/design-system/dialog/Dialog';
import { CommonError } from '@/icons/CommonError';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import { compactDialog } from '../common/dialogPlacement';
import { SuccessResultType } from '../common/SuccessResultType';
import { useSubmission } from '../common/useSubmission';
import { useSuccessReport } from '../common/useSuccessReport';
import styles from './DisconnectButton.module.css';
import { useDisconnectSorvik } from './sorvikCalls';
import { getCountryName, type LinkedMarket, SorvikRoutes } from './sorvikRecords';

/** Takes a market out of the view, once the client has confirmed it. */
export function DisconnectButton({ activeCountry }: { activeCountry: LinkedMarket }) {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.sorvik' });
  const { goto } = useRouterDirection(useNavigate());
  const { disconnect } = useDisconnectSorvik();
  const { isBusy, submit } = useSubmission();
  const reportSuccess = useSuccessReport(SuccessResultType.SORVIK_DISCONNECT);
  const [isAsking, setAsking] = useState(false);
  const country = { country: getCountryName(activeCountry) };

  // What has been sent can't be taken back.
  const cancel = () => setAsking(isBusy);
  const confirm = () =>
    submit(async (isWanted) => {
      const isDone = await disconnect(activeCountry.countryCode);
      setAsking(false);
      if (isDone) reportSuccess(isWanted, () => goto(SorvikRoutes.DISCONNECT_SUCCESS));
    });

  return (
    <div className={styles.container}>
      <hr className={styles.splitLine} />
      <button type="button" className={styles.disconnectLink} onClick={() => setAsking(true)}>
        {t('disconnectAccount', country)}
      </button>
      <Dialog
        {...compactDialog}
        isOpen={isAsking}
        icon={<CommonError aria-hidden />}
        title={t('disconnectDialog.title', country)}
        content={t('disconnectDialog.content')}
        closeOnClickOverlay
        onClose={cancel}
        actions={[
          {
            label: t('disconnectDialog.cancelButton'),
            type: 'overlaySecondary',
            isDisabled: isBusy,
            onClick: cancel,
          },
          {
            label: t('disconnectDialog.confirmButton'),
            type: 'overlayPrimary',
            isLoading: isBusy,
            onClick: () => isAsking && confirm(),
          },
        ]}
      />
    </div>
  );
}
