/*
 * Lays out the log-in by user name: the header, then a card with the form and its footer, and
 * beside them the flows for changing a credential and registering a key. The form and `doLogin`
 * come from the page and are passed on to both parts of the card, so what is typed in one decides
 * the button in the other.
 */
import { BubbleCornerCard } from '@/design-system/form-layout/BubbleCornerCard';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { ChangeCredential } from '@/modules/shared/change-credential/ChangeCredential';
import { ZvKeyRegister } from '@/modules/shared/zv-key/ZvKeyRegister';
import type { LoginLayerProps } from '../parts/LoginLayerProps';
import { useLoginSettings } from '../useLoginSettings';
import { LoginForm } from './LoginForm';
import styles from './Username.module.css';
import { UsernameFooter } from './UsernameFooter';
import { UsernameHeader } from './UsernameHeader';

/** The log-in by user name and password. */
export function Username({ loginForm, doLogin, doResetFields }: LoginLayerProps) {
  // `UsernameHeader` reads the same setting to show its message, so card and header change
  // together.
  const greets = useLoginSettings().isOn('enableLoginWelcomeMessage');
  return (
    <>
      <main className={styles.loginWrapper}>
        <UsernameHeader onBack={doResetFields} />
        <BubbleCornerCard
          variant="dark"
          className={joinClasses(styles.content, greets && styles.contentSmall)}
        >
          <LoginForm formInstance={loginForm} doLogin={doLogin} />
          <UsernameFooter formInstance={loginForm} doLogin={doLogin} />
        </BubbleCornerCard>
      </main>
      <ChangeCredential />
      <ZvKeyRegister />
    </>
  );
}
