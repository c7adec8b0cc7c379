/*
 * Lets the client choose among the languages that the configuration offers: a button opens a
 * dialog with one action for each language. With fewer than two usable languages there is nothing
 * to choose and nothing is drawn.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Button } from '@/design-system/button/Button';
import { Dialog } from '@/design-system/dialog/Dialog';
import { CaretDown } from '@/icons/CaretDown';
import { Globe } from '@/icons/Globe';
import { LanguageSelector } from '@/icons/LanguageSelector';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { isMember, Locale } from '@/services/environment/environment';
import { useLocale } from '@/services/environment/useLocale';
import styles from './LanguageSelect.module.css';

/** Shown where the market has several languages. */
export function LanguageSelect() {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.pre-login.language-selector' });
  const { getConfigByKey } = useConfig();
  const { setLocale } = useLocale();
  const [isOpen, setIsOpen] = useState(false);

  // A comma-separated list of codes. A missing setting becomes an empty text, so that the split
  // below still works.
  const offered = getConfigByKey(ModuleName.COMMON, 'availableLanguages') ?? '';
  // Codes that Locale does not know drop out, so a new language in the configuration stays hidden
  // until the app has it. Splitting an empty text gives one empty entry, which is too few for the
  // check below in any case.
  const languages = offered.split(',').filter((code) => isMember(Locale, code));
  // Stands below the hooks, which must run at each render even when nothing is drawn.
  if (languages.length < 2) return null;

  return (
    <>
      <Button
        variant="lightSecondary"
        className={styles.languageSelectButton}
        aria-haspopup="dialog"
        onClick={() => setIsOpen(true)}
      >
        <Globe className={styles.globeIcon} width={17} height={17} aria-hidden />
        {t('language')}
        <CaretDown className={styles.caretDown} width={9.6} height={9.6} aria-hidden />
      </Button>
      <Dialog
        isOpen={isOpen}
        appendToRoot
        closeOnClickOverlay
        parseTextAsHTML
        icon={<LanguageSelector width={240} height={240} aria-hidden />}
        title={t('dialog.title')}
        actions={languages.map((code) => ({
          label: t(`dialog.${code}`),
          type: 'overlaySecondary',
          onClick: () => {
            // Not awaited: the dialog closes at once, while the change of language may still be
            // going on.
            void setLocale(code);
            setIsOpen(false);
          },
        }))}
        onClose={() => setIsOpen(false)}
      />
    </>
  );
}
