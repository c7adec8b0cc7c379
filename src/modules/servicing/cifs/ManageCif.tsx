/*
 * Lists the client's CIFs and removes one after asking. A press on a row's icon stores the row and
 * opens the dialog; confirming closes it and sends the row's index. Success is handed to the
 * report, which is also told whether it was the last CIF. A failure opens an error dialog, and the
 * list is read again only if the outcome is unknown. Loading, failure and the list itself are
 * drawn from the state of one page load.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useNavigate } from 'react-router';
import { Dialog } from '@/design-system/dialog/Dialog';
import { TrashSimple } from '@/icons/TrashSimple';
import { FailureNotice } from '@/modules/shared/frame/FailureNotice';
import { NumberUtils } from '@/services/formatting/NumberUtils';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import { compactDialog } from '../common/dialogPlacement';
import { ServicingFormPage } from '../common/ServicingFormPage';
import { SkeletonRows } from '../common/SkeletonRows';
import { useApiErrorDialog } from '../common/useApiErrorDialog';
import { useSubmission } from '../common/useSubmission';
import { SERVICING_HOME } from '../paths';
import { CifAction, useCifAction, useCifView } from './cifCalls';
import type { CifRow } from './cifRows';
import { IconCard } from './IconCard';
import styles from './ManageCif.module.css';
import { useCifSuccess } from './useCifSuccess';

/** The CIFs of the client's log-in, each of which he can remove. */
export function ManageCif() {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.manageCif' });
  const { goto } = useRouterDirection(useNavigate());
  // rows is undefined until a list has arrived, so the code below has to allow for that.
  const { status, data: rows, reload } = useCifView();
  const { handleCifAction } = useCifAction();
  const reportSuccess = useCifSuccess(CifAction.REMOVE);
  const { showErrorDialogFromError } = useApiErrorDialog();
  const { isBusy, submit } = useSubmission();
  // It stays while the dialog fades.
  const [chosen, setChosen] = useState<CifRow>();
  // Kept apart from the chosen row, so that closing the dialog doesn't empty its title.
  const [isAsking, setAsking] = useState(false);
  // With the last CIF the log-in itself goes.
  const isLast = rows?.length === 1;

  const ask = (row: CifRow) => {
    setChosen(row);
    setAsking(true);
  };
  // Only closes the dialog; the chosen row is replaced at the next question.
  const keep = () => setAsking(false);
  const remove = () =>
    submit(async (isWanted) => {
      // A press on a dialog that is already fading finds isAsking false and sends nothing.
      if (!chosen || !isAsking) return;
      // Closed before the call, so the question is out of the way when an error dialog comes.
      setAsking(false);
      // The back end removes by index, not by CIF number: a cifId of 3 is sent as "3".
      const answer = await handleCifAction({ index: String(chosen.cifId) }, CifAction.REMOVE);
      if (answer.isAccepted) {
        // isLast comes from the render in which the button was pressed, so it still describes the
        // list before the removal.
        reportSuccess(isWanted, { cifNumber: chosen.cifNumber, centre: chosen.investmentCenter, isLast });
        return;
      }
      // A refusal with a code means that the CIF is still there, so two rows stay two rows without
      // another reading.
      showErrorDialogFromError(answer.error);
      // Without an answer nobody knows whether it has happened.
      if (isWanted() && !answer.code) void reload();
    });

  // The dialog stays mounted and only isOpen changes, so its title has to cope with no row being
  // chosen. A net worth that formats to nothing is shown as "-".
  return (
    <ServicingFormPage
      title={t('title')}
      className={styles.formLayoutManageCif}
      onBack={() => goto(SERVICING_HOME)}
      isBusy={isBusy}
      isWaiting={status === 'loading'}
      action={{ label: t('addCif'), isSecondary: true, onPress: () => goto('/manage-cif/add') }}
    >
      {status === 'loading' && <SkeletonRows count={6} height={48} />}
      {status === 'failed' && <FailureNotice onRetry={reload} />}
      {rows && (
        <ul className={styles.cifList}>
          {rows.map((row) => (
            <IconCard
              key={row.cifId}
              title={row.cifNumber}
              titleBadge={row.investmentCenter}
              content={
                <>
                  <span className={styles.caption}>{`${t('netPosition')}: ${row.currency} `}</span>
                  {NumberUtils.formatAmount({ amount: row.netWorth }) || '-'}
                </>
              }
              icon={<TrashSimple width={24} height={24} aria-hidden />}
              iconLabel={t('removeCif.open', { cifId: `${row.cifNumber} (${row.investmentCenter})` })}
              onIconClick={() => ask(row)}
            />
          ))}
        </ul>
      )}
      <Dialog
        {...compactDialog}
        isOpen={isAsking}
        title={`${t('removeCif.title')} - ${chosen?.cifNumber}?`}
        content={isLast ? t('removeCif.content', { cifId: chosen?.cifNumber }) : undefined}
        enableKeyboardNavigation
        onClose={keep}
        actions={[
          { label: t('removeCif.keep'), type: 'overlaySecondary', onClick: keep },
          { label: t('removeCif.remove'), type: 'overlayPrimary', onClick: remove },
        ]}
      />
    </ServicingFormPage>
  );
}
