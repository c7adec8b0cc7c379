/*
 * Shows the bank's notice as a bar of at most two lines on the pre-login page. ImportantNotice
 * picks the source and the language and draws nothing unless the notice is enabled. NoticeBar
 * flattens the message to plain text, has it measured and adds a button if there is more to read,
 * which opens either the notice's own link or the whole message in a dialog.
 */
import { useTranslation } from 'react-i18next';
import { readWords, SafeHtml } from '@/design-system/text/SafeHtml';
import { Info } from '@/icons/Info';
import { useGenericDialog } from '@/modules/shared/dialogs/useGenericDialog';
import { useSystemInfoStore } from '@/modules/shared/system-info/useSystemInfoStore';
import { getSystemPreferences } from '@/modules/shared/system-preferences/systemPreferences';
import { useBrowser } from '@/services/bridge/useBrowser';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { useLocaleStore } from '@/services/environment/useLocaleStore';
import { useSystemPreferenceStore } from '@/services/navigation/useSystemPreferenceStore';
import { LOGIN_PREFIX_CLASS } from '../prefixClass';
import styles from './ImportantNotice.module.css';
import { useTwoLines } from './useTwoLines';

/**
 * Part of the measured ending as well as of the drawn text. Were the two to differ, the bar could
 * run into a third line.
 */
const ELLIPSIS = '... ';

/** What the bank wants everybody to know before he logs in. */
export function ImportantNotice() {
  const { isConfigEnabled } = useConfig();
  const locale = useLocaleStore((state) => state.currentLocale);
  const fromFile = useSystemInfoStore((state) => state.importantNoticeInfo);
  // The selector ignores the state it is given and reads through getSystemPreferences. Going
  // through the store's hook is what lets the bar follow a change of the preferences.
  const fromPreferences = useSystemPreferenceStore(() => getSystemPreferences().importantNotice);

  // Both sources are read above whatever the switch says, because hooks must run in the same order
  // at each render.
  const notice = isConfigEnabled(ModuleName.COMMON, 'legacySystemInfoEnabled') ? fromFile : fromPreferences;
  // A missing notice and a missing flag both hide the bar, since only a literal true passes.
  if (notice?.enabled !== true) return null;
  // A notice without an entry for the current language yields three empty texts and no error.
  const { title, message, moreLink } = notice.messages?.[locale] ?? {};
  return <NoticeBar title={title ?? ''} message={message ?? ''} moreLink={moreLink ?? ''} />;
}

/**
 * A blank goes in before each break or closing block tag, so '<p>One</p><p>Two</p>' reads 'One
 * Two' and not 'OneTwo'.
 */
function NoticeBar({ title, message, moreLink }: Record<'title' | 'message' | 'moreLink', string>) {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.pre-login.important-notice' });
  const { open } = useBrowser();
  const { showGenericDialog } = useGenericDialog();
  // Lines and paragraphs become one line, with a blank between them.
  const text = readWords(message.replace(/<br\b|<\/(p|div|li)>/gi, ' $&')).trim();
  // The link stays in one piece.
  const link = t('learn-more').replaceAll(' ', '\u00a0');
  // The ending for a text that fits is empty without a link, as no button follows then. A cut text
  // has the button in either case, so its ending holds the link's words too. An undefined cut
  // means that the whole text fits.
  const { ref, cut } = useTwoLines({ text, ending: moreLink && ` ${link}`, cutEnding: ELLIPSIS + link });

  // The dialog gets the message with its markup, so the paragraphs that the bar flattened appear
  // here again.
  const showWholeNotice = () =>
    showGenericDialog({
      dialogClassName: LOGIN_PREFIX_CLASS,
      icon: <Info width={50} height={50} aria-hidden />,
      isSmallIcon: true,
      title: <SafeHtml className={styles.dialogTitle} html={title} />,
      content: <SafeHtml className={styles.dialogMessage} html={message} />,
      actions: [{ label: t('action.OK'), type: 'overlayPrimary', onClick: () => {} }],
    });

  return (
    <div className={styles.importantNotice}>
      <p ref={ref} className={styles.importantNoticeContent}>
        <span className={styles.importantNoticeLabel}>{t('notice-label')}</span>
        {cut === undefined ? `${text} ` : cut + ELLIPSIS}
        {(cut !== undefined || moreLink) && (
          <LearnMore doMoreLink={moreLink ? () => open(moreLink) : showWholeNotice} />
        )}
      </p>
    </div>
  );
}

function LearnMore({ doMoreLink }: { doMoreLink: () => void }) {
  const { t } = useTranslation();
  return (
    <button type="button" className={styles.moreLink} onClick={doMoreLink}>
      {t('pages.pre-login.important-notice.learn-more')}
    </button>
  );
}
