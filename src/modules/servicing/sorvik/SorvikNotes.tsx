import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Drawer } from '@/design-system/drawer/Drawer';
import { HkDepositProtectionLogo } from '@/modules/shared/client-footer/HkDepositProtectionLogo';
import { cardDrawer } from '../common/dialogPlacement';
import styles from './SorvikNotes.module.css';
import { useServicingCifPortfolioAccountMap } from './sorvikCalls';

const TEXTS = { keyPrefix: 'pages.sorvik.connect' };

/** What the service can and cannot do. */
export function ImportantInformation() {
  const { t } = useTranslation(undefined, TEXTS);
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <button type="button" className={styles.titleRow} aria-haspopup="dialog" onClick={() => setOpen(true)}>
        {t('importantInfoTitle')}
      </button>
      <Drawer
        {...cardDrawer}
        autoHeight={false}
        height="calc(100% - 60px)"
        show={isOpen}
        title={t('importantInfoTitle')}
        closeOnOverlayClick
        onClose={() => setOpen(false)}
        customContent={<p className={styles.information}>{t('importantInfoContent')}</p>}
      />
    </>
  );
}

/** The mark of the deposit protection, for a client with a CIF in Hong Kong. */
export function DpsContent() {
  const { t } = useTranslation(undefined, TEXTS);
  const { cifMap } = useServicingCifPortfolioAccountMap();
  if (!Object.values(cifMap).some(({ key }) => key?.toUpperCase() === 'HK')) return null;
  return (
    <div className={styles.protection}>
      <p>{t('dpsContentTitle')}</p>
      <div role="img" aria-label={t('hkdpbBadgeAlt')}>
        <HkDepositProtectionLogo />
      </div>
    </div>
  );
}
