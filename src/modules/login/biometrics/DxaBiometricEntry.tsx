import { useTranslation } from 'react-i18next';
import { Button } from '@/design-system/button/Button';
import { BubbleCornerCard } from '@/design-system/form-layout/BubbleCornerCard';
import { Label } from '@/design-system/label/Label';
import { PageLayout } from '@/design-system/page-layout/PageLayout';
import { IllustrationFace } from '@/icons/IllustrationFace';
import { IllustrationTouch } from '@/icons/IllustrationTouch';
import { Velmark } from '@/icons/Velmark';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { BiometricType } from '@/services/bridge/records';
import { useDeviceInfo } from '@/services/environment/useDeviceInfo';
import styles from './BiometricEntry.module.css';

/** Offers biometric log-in over the log-in page, while the log-in store holds an offer. */
export function DxaBiometricEntry() {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.biometric.entry' });
  const { isIOSNative } = useDeviceInfo();
  const entry = useDxaLoginStore((state) => state.biometricEntry);
  if (!entry) return null;

  const [first, second] = entry.actions;
  const kind = isIOSNative ? entry.biometricType : BiometricType.BIOMETRIC;
  const Illustration = entry.biometricType === BiometricType.FACE ? IllustrationFace : IllustrationTouch;

  return (
    <div className={styles.bioContainer}>
      <PageLayout className={styles.bioBg} contentClassName={styles.bioLayout} enableBottomSafeArea={false}>
        <div className={styles.bioHeader} />
        <div className={styles.bioContent}>
          <Illustration width={240} height={240} aria-hidden />
          <div className={styles.title}>
            <Label variant="subTitle">{t(`title.${kind}`)}</Label>
            <Label variant="subText">{t(`subtitle.${kind}`)}</Label>
          </div>
        </div>
        <BubbleCornerCard variant="dark" className={styles.footer}>
          <div className={styles.btnWrapper}>
            <Button
              variant="darkSecondary"
              size="large"
              radius="asymCorner"
              layout="start"
              className={styles.biometricEntryButton}
              onClick={first.onClick}
            >
              <Velmark className={styles.biometricEntryIcon} color="var(--zv-blue-light3)" aria-hidden />
              {first.label}
            </Button>
            <Button
              variant="darkPrimary"
              size="large"
              radius="asymCorner"
              layout="start"
              className={styles.biometricEntryButton}
              onClick={second.onClick}
            >
              <Velmark className={styles.biometricEntryIcon} color="var(--zv-blue-dark2)" aria-hidden />
              {second.label}
            </Button>
          </div>
        </BubbleCornerCard>
      </PageLayout>
    </div>
  );
}
