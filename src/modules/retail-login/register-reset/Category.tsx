/*
 * Draws the two choices, deposit account or card only, that lead to the web pages for registration
 * and for a forgotten password. Both exported components only fill in the text group and the
 * setting names; the shared picker draws the buttons. A click looks up the address in the
 * settings, opens it and closes the dialog through the caller's onClose.
 */
import { useTranslation } from 'react-i18next';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { type LoginSetting, useLoginSettings } from '../useLoginSettings';
import styles from './Category.module.css';
import { useWebView } from './useWebView';

interface CategoryProps {
  onClose: () => void;
}

export function RegisterCategory({ onClose }: CategoryProps) {
  return (
    <Picker
      group="register-modal"
      casa="ralRegistrationForCasaUrl"
      credit="ralRegistrationForCardUrl"
      onClose={onClose}
    />
  );
}

export function ResetPassCategory({ onClose }: CategoryProps) {
  return (
    <Picker
      group="reset-pass-modal"
      paragraphs={['content1', 'content2']}
      casa="ralForgotPassForCasaUrl"
      credit="ralForgotPassForCardUrl"
      onClose={onClose}
    />
  );
}

interface PickerProps extends CategoryProps {
  /** Where its texts stand. */
  group: string;
  /**
   * Text keys within the group, which also serve as React keys and so must differ. Without them
   * the buttons stand alone, as for registration.
   */
  paragraphs?: readonly string[];
  /** The page for those with a deposit account, and for those with only a card. */
  casa: LoginSetting;
  credit: LoginSetting;
}

/**
 * The rest object holds just casa and credit, so a button's kind picks its setting: for
 * registration, 'credit' gives ralRegistrationForCardUrl.
 */
function Picker({ group, paragraphs = [], onClose, ...links }: PickerProps) {
  const { t } = useTranslation(undefined, { keyPrefix: `pages.login.${group}` });
  const { getSetting } = useLoginSettings();
  const { openAnywhere } = useWebView();

  return (
    <div className={styles.categoryContainer}>
      {paragraphs.map((key) => (
        <p key={key} className={styles.content}>
          {t(key)}
        </p>
      ))}
      {(['casa', 'credit'] as const).map((kind) => (
        <button
          key={kind}
          type="button"
          className={joinClasses(styles.button, kind === 'credit' && styles.buttonGreen)}
          onClick={() => {
            // Opening is not awaited, so the dialog closes even when the page fails to open in the
            // app.
            openAnywhere(getSetting(links[kind]));
            onClose();
          }}
        >
          <span className={styles.title}>{t(`${kind}-title`)}</span>
          <span className={styles.desc}>{t(`${kind}-content`)}</span>
        </button>
      ))}
    </div>
  );
}
