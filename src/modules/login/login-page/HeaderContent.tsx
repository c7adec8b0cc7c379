import { useTranslation } from 'react-i18next';
import type { FormLegacyInstance } from '@/design-system/legacy-form/FormLegacyStore';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { BiometricType } from '@/services/bridge/records';
import { useDxaUserInfo } from '../log-in/useDxaUserInfo';
import { useIsNativeApp } from '../platform/useIsNativeApp';
import styles from './HeaderContent.module.css';
import { useIsCompactCard } from './useIsCompactCard';
import { useIsRemembered } from './useIsRemembered';
import { useWelcomeLines } from './useWelcomeLines';

interface HeaderContentProps {
  biometricActionType?: BiometricType;
  formInstance?: FormLegacyInstance;
  isRMUser?: boolean;
}

/** Greets whoever logs in; a client whom the device knows, by name. */
export function HeaderContent({
  biometricActionType = BiometricType.UNSUPPORTED,
  formInstance,
  isRMUser = false,
}: HeaderContentProps) {
  const { t } = useTranslation();
  const isNative = useIsNativeApp();
  const isCompact = useIsCompactCard();
  const isRemembered = useIsRemembered();
  const { removeUserInfo } = useDxaUserInfo();
  const [greeting, detail] = useWelcomeLines(biometricActionType);
  const webLayout = isRMUser
    ? styles.title__container__rmWebLayout
    : styles.title__container__clientWebLayout;

  const forgetUser = () => {
    formInstance?.resetFields();
    removeUserInfo();
  };

  return (
    <div
      className={joinClasses(
        styles.title__container,
        isCompact && styles.title__container__small,
        !isNative && styles.title__container__web,
        !isNative && webLayout,
      )}
    >
      <h1 className={styles.label}>
        <span>{greeting}</span> <span className={styles.subTitle}>{detail}</span>
      </h1>
      {isRemembered && (
        <button type="button" className={styles.notYou} onClick={forgetUser}>
          {t('pages.login.not-you')}
        </button>
      )}
    </div>
  );
}
