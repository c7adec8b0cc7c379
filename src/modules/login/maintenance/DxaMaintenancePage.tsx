import { memo, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { useNavigate } from 'react-router';
import { Dialog } from '@/design-system/dialog/Dialog';
import { useBrowser } from '@/services/bridge/useBrowser';
import { safeSessionStorage } from '@/services/browserStorage';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import styles from './DxaMaintenancePage.module.css';
import { MaintenanceQuestionIcon } from './MaintenanceQuestionIcon';

export const MAINTENANCE_BYPASS_TAP_COUNT = 10;
const MAINTENANCE_BYPASS_STORAGE_KEY = 'maintenance-bypass-login';

/** Tells that the bank is closed for maintenance. Staff who test it leave by tapping the icon ten times. */
export const DxaMaintenancePage = memo(function DxaMaintenancePage() {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.maintenance' });
  const navigate = useNavigate();
  const { back } = useRouterDirection(navigate);
  const { open } = useBrowser();
  const taps = useRef(0);

  const countTap = () => {
    taps.current += 1;
    if (taps.current < MAINTENANCE_BYPASS_TAP_COUNT) return;
    taps.current = 0;
    safeSessionStorage.setItem(MAINTENANCE_BYPASS_STORAGE_KEY, '1');
    navigate('/login');
  };

  return (
    <div className={styles.wrapper}>
      <Dialog
        isOpen
        isSmallIcon
        enableKeyboardNavigation
        // Escape too: on the history's first entry it would lead out of the bank.
        onClose={() => window.history.state?.idx && back()}
        icon={<MaintenanceQuestionIcon className={styles.iconTapTarget} onClick={countTap} />}
        dialogAriaLabel={t('title')}
        title={t('title')}
        content={t('content')}
        actions={[
          {
            label: t('action.visit-website'),
            type: 'overlayPrimary',
            onClick: () => open(t('action.visit-website-url')),
          },
        ]}
      />
    </div>
  );
});
