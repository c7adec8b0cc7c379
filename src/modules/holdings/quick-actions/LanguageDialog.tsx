/*
 * Shows the three languages as buttons of a dialog and applies the one tapped. The choice goes to
 * two places, the application's locale and the language header of back end requests, which have to
 * change together or texts from the two would differ in language. The parent owns whether the
 * dialog is open; while it is, the page behind does not scroll and, unless told otherwise, the
 * shell's bars are hidden.
 */
import { useTranslation } from 'react-i18next';
import { Dialog } from '@/design-system/dialog/Dialog';
import { useDxaScrollLock } from '@/design-system/overlay/useDxaScrollLock';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { LanguageSelector } from '@/icons/LanguageSelector';
import { useHideShellBars } from '@/modules/shared/frame/useHideShellBars';
import { Locale } from '@/services/environment/environment';
import { useLocale } from '@/services/environment/useLocale';
import { useLocaleStore } from '@/services/environment/useLocaleStore';
import { toDxaLanguageCode } from '@/services/private-bank/languageCodes';
import { useDxaRequestHeaderStore } from '@/services/private-bank/useDxaRequestHeaderStore';
import { HOLDINGS_PREFIX_CLASS } from '../prefixClass';
import styles from './LanguageDialog.module.css';

interface LanguageDialogProps {
  isOpen: boolean;
  onClose: () => void;
  /** The rest is for another module: the group of its texts, its style scope and its look. */
  keyPrefix?: string;
  prefixClassName?: string;
  dialogClassName?: string;
  hidesShellBars?: boolean;
}

/**
 * The order here is the order of the buttons. The label keys are looked up under keyPrefix, so
 * another module's group needs these three besides "title" and "titleEN".
 */
const LANGUAGE_CHOICES = [
  { code: Locale.ZH_HK, labelKey: 'traditionalChinese' },
  { code: Locale.ZH_CN, labelKey: 'simplifiedChinese' },
  { code: Locale.EN, labelKey: 'english' },
] as const;

/** Lets the client choose the language of the application, and with it that of the back end's texts. */
export function LanguageDialog({
  isOpen,
  onClose,
  keyPrefix = 'pages.product.chooseLanguage',
  prefixClassName,
  dialogClassName,
  hidesShellBars = true,
}: LanguageDialogProps) {
  const { t } = useTranslation(undefined, { keyPrefix });
  const current = useLocaleStore((state) => state.currentLocale);
  const { setLocale } = useLocale();
  const updateRequestHeader = useDxaRequestHeaderStore((state) => state.updateRequestHeader);
  // Hooks must run on each render, open or not, so being open is passed to them as a value. The
  // scroll lock names the overlay's class as its exception; the dialog below has to carry the same
  // class to stay scrollable.
  useHideShellBars(isOpen && hidesShellBars);
  useDxaScrollLock({ isLocked: isOpen, allowedScrollAreaClassName: styles.dialogOverlay });

  // The change of locale is not awaited: the header is updated and the dialog closes at once,
  // while the new texts may still be loading.
  const choose = (code: Locale) => {
    void setLocale(code);
    updateRequestHeader({ language: toDxaLanguageCode(code) });
    onClose();
  };

  // Each label is marked with its own language, so that a screen reader can pronounce it rightly
  // on a page in another one. The pressed state tells it which language is current, which the
  // button's look tells others.
  return (
    <Dialog
      isOpen={isOpen}
      appendToRoot
      prefixClassName={joinClasses(HOLDINGS_PREFIX_CLASS, prefixClassName)}
      overlayClassName={styles.dialogOverlay}
      dialogClassName={joinClasses(styles.dialog, dialogClassName)}
      icon={<LanguageSelector aria-hidden />}
      title={
        <div className={styles.titleWrap}>
          <h2 className={styles.title}>{t('titleEN')}</h2>
          <h2 className={styles.title}>{t('title')}</h2>
        </div>
      }
      dialogAriaLabel={t('titleEN')}
      closeOnClickOverlay
      onClose={onClose}
      actions={LANGUAGE_CHOICES.map(({ code, labelKey }) => ({
        label: <span lang={code}>{t(labelKey)}</span>,
        type: code === current ? 'overlayPrimary' : 'overlaySecondary',
        'aria-pressed': code === current,
        onClick: () => choose(code),
      }))}
    />
  );
}
