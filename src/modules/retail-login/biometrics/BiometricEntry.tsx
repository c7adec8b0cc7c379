import { useId } from 'react';
import { useTranslation } from 'react-i18next';
import { CurvedButton } from '@/design-system/button/CurvedButton';
import { BubbleCornerCard } from '@/design-system/form-layout/BubbleCornerCard';
import { PageLayout } from '@/design-system/page-layout/PageLayout';
import { IllustrationFace } from '@/icons/IllustrationFace';
import { IllustrationTouch } from '@/icons/IllustrationTouch';
import { Velmark } from '@/icons/Velmark';
import { FullPageLayer } from '@/modules/shared/frame/FullPageLayer';
import { BiometricType } from '@/services/bridge/records';
import { useDeviceInfo } from '@/services/environment/useDeviceInfo';
import { DefaultBackground } from '../start-up/DefaultBackground';
import { useLoginStore } from '../stores/useLoginStore';
import styles from './BiometricEntry.module.css';

/** The invitation to enable biometric log-in, over the whole page for as long as the store holds one. */
export function BiometricEntry() {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.biometric.entry' });
  const entry = useLoginStore((state) => state.biometricEntry);
  const { isIOSNative } = useDeviceInfo();
  const titleId = useId();
  if (!entry) return null;

  // Only iOS has names for its sensors.
  const wording = isIOSNative ? entry.biometricType : BiometricType.BIOMETRIC;
  const Illustration = entry.biometricType === BiometricType.FACE ? IllustrationFace : IllustrationTouch;
  return (
    <FullPageLayer
      className={styles.bioContainer}
      aria-labelledby={titleId}
      onBack={entry.actions[0]?.onClick}
    >
      <PageLayout enableBottomSafeArea={false} backgroundDrawing={<DefaultBackground />}>
        <div className={styles.bioWrapper}>
          <div className={styles.bioBg}>
            <div className={styles.bioContent}>
              <Illustration width={240} height={240} aria-hidden />
              <div className={styles.title}>
                <h1 id={titleId} className={styles.firstTitle}>
                  {t(`title.${wording}`)}
                </h1>
                <p className={styles.secondTitle}>{t(`subtitle.${wording}`)}</p>
              </div>
            </div>
            <BubbleCornerCard variant="dark" className={styles.btnWrapper}>
              {entry.actions.map(({ label, onClick }, place) => (
                <CurvedButton
                  key={label}
                  variant={place === 0 ? 'darkSecondary' : 'darkPrimary'}
                  leftIcon={<Velmark aria-hidden />}
                  onClick={onClick}
                >
                  {label}
                </CurvedButton>
              ))}
            </BubbleCornerCard>
          </div>
        </div>
      </PageLayout>
    </FullPageLayer>
  );
}
