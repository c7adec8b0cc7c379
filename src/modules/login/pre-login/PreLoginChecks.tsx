/*
 * Runs the checks that come before the log-in and draws the dialogs they call for. The version
 * check comes first and its result is handed to the maintenance check. The maintenance dialog is
 * drawn here, whereas the upgrade dialog is opened by its own hook.
 */
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useNavigate } from 'react-router';
import { toast } from '@/design-system/toast/toast';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { useBrowser } from '@/services/bridge/useBrowser';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import { LocationNotice } from './LocationNotice';
import { MaintenanceDialog } from './MaintenanceDialog';
import { useDxaForceUpgradeCheck } from './useDxaForceUpgradeCheck';
import { useDxaMaintenanceCheck } from './useDxaMaintenanceCheck';

/** What stands between a client and the log-in: an app too old, a bank that is closed, a question to answer first. */
export function PreLoginChecks() {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages' });
  const { open } = useBrowser();
  const { goto } = useRouterDirection(useNavigate());
  const isTooOld = useDxaForceUpgradeCheck();
  const isClosed = useDxaMaintenanceCheck({ isStopped: isTooOld });
  // Lives in this component's state only, so a new mount starts with the maintenance dialog in
  // force again.
  const [isBypassed, setBypassed] = useState(false);
  useFeedbackThanks();

  // The flag closes the dialog even though isClosed stays true; going to the log-in alone would
  // not change what isOpen is worked out from.
  const leaveMaintenance = () => {
    setBypassed(true);
    goto('/login');
  };

  return (
    <>
      <MaintenanceDialog
        isOpen={isClosed && !isBypassed}
        title={t('pre-login.maintenance.title')}
        body={t('pre-login.maintenance.body')}
        buttonLabel={t('pre-login.maintenance.button')}
        onButtonClick={() => open(t('maintenance.action.visit-website-url'))}
        onManyTaps={leaveMaintenance}
      />
      <LocationNotice />
    </>
  );
}

/** Thanks once for a rating that was given at the log-out. */
function useFeedbackThanks(): void {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.pre-login' });
  useEffect(() => {
    // Reads the store without subscribing to it: a rating noted later is seen only when the effect
    // runs again.
    const { feedbackSubmitted, clearFeedbackSubmitted } = useDxaLoginStore.getState();
    if (!feedbackSubmitted) return;
    // Cleared before the toast, because the effect runs again whenever t changes, for instance
    // with the language, and would otherwise give thanks twice.
    clearFeedbackSubmitted();
    toast.success(t('feedback_success_message'), { duration: 3000, bottom: 150 });
  }, [t]);
}
