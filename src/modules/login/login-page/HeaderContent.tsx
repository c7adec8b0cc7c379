/*
 * Shows the title above the log-in card in one of two ways. For a remembered client the name is
 * read asynchronously and handed to the same Greeting that strangers get without one, together
 * with a button to be forgotten. The wording comes from useWelcomeLines, and the layout depends on
 * app or browser, on the card's size and on the kind of user.
 */
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { FormLegacyInstance } from '@/design-system/legacy-form/FormLegacyStore';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { BiometricType } from '@/services/bridge/records';
import { useIsNativeApp } from '@/services/bridge/useIsNativeApp';
import { useDxaUserInfo } from '../log-in/useDxaUserInfo';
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
export function HeaderContent(props: HeaderContentProps) {
  // Two components, so that the name is read only for a remembered client, and read anew whenever
  // that part is mounted again.
  return useIsRemembered() ? <RememberedClient {...props} /> : <Greeting {...props} />;
}

function RememberedClient(props: HeaderContentProps) {
  const { t } = useTranslation();
  const { getWelcomeMessage, removeUserInfo } = useDxaUserInfo();
  // Until it is read, a space holds the name's place.
  const [name, setName] = useState('\u00a0');
  // An effect event, so that the effect can run just once per mounting and still call the current
  // getWelcomeMessage.
  const readName = useEffectEvent(async () => setName(await getWelcomeMessage()));
  useEffect(() => void readName(), []);

  const forgetUser = () => {
    // Empties the form along with the client, or a password typed for him would stay for the next
    // one.
    props.formInstance?.resetFields();
    removeUserInfo();
  };

  return (
    <Greeting {...props} name={name}>
      <button type="button" className={styles.notYou} onClick={forgetUser}>
        {t('pages.login.not-you')}
      </button>
    </Greeting>
  );
}

interface GreetingProps extends HeaderContentProps {
  name?: string;
  children?: ReactNode;
}

function Greeting({
  biometricActionType = BiometricType.UNSUPPORTED,
  isRMUser = false,
  name,
  children,
}: GreetingProps) {
  const isNative = useIsNativeApp();
  const isCompact = useIsCompactCard();
  const [greeting, detail] = useWelcomeLines(biometricActionType, name);
  // Applied in browsers only; the phone app ignores it.
  const webLayout = isRMUser
    ? styles.title__container__rmWebLayout
    : styles.title__container__clientWebLayout;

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
      {children}
    </div>
  );
}
