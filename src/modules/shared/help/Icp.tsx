import { useState } from 'react';
import { Dialog } from '@/design-system/dialog/Dialog';
import { useBrowser } from '@/services/bridge/useBrowser';
import { withPrefixProvider } from '../frame/withPrefixProvider';
import styles from './Icp.module.css';
import { SvgQuestionBlue } from './SvgQuestionBlue';
import { useDrawerTexts } from './useDrawerTexts';

function FilingLine({ prefixClassName = '' }: { prefixClassName?: string }) {
  const { t } = useDrawerTexts();
  const { openExternal } = useBrowser();
  const [isAsking, setIsAsking] = useState(false);
  const close = () => setIsAsking(false);

  return (
    <p className={styles.filing}>
      {t('icp.ICPNumber_lable')}
      <button type="button" className={styles.number} onClick={() => setIsAsking(true)}>
        {t('icp.ICPNumber_value')}
      </button>
      <Dialog
        isOpen={isAsking}
        appendToRoot
        prefixClassName={prefixClassName}
        dialogClassName={styles.dialog ?? ''}
        dialogAriaLabel={t('icp.dialog.title')}
        icon={<SvgQuestionBlue aria-hidden />}
        isSmallIcon
        title={t('icp.dialog.title')}
        content={t('icp.dialog.content')}
        parseTextAsHTML
        enableKeyboardNavigation
        onClose={close}
        actions={[
          { label: t('icp.dialog.back'), type: 'overlaySecondary', onClick: close },
          {
            label: t('icp.dialog.continue'),
            type: 'lightPrimary',
            onClick: () => {
              openExternal(t('icp.miitURL'));
              close();
            },
          },
        ]}
      />
    </p>
  );
}

/** The bank's filing number, which leads to the registry after a word of warning. */
export const Icp = withPrefixProvider(FilingLine);
