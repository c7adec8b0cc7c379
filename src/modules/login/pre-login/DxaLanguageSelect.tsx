import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Button } from '@/design-system/button/Button';
import { Dialog } from '@/design-system/dialog/Dialog';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { CaretDown } from '@/icons/CaretDown';
import { Globe } from '@/icons/Globe';
import { LanguageSelector } from '@/icons/LanguageSelector';
import { Locale } from '@/services/environment/environment';
import { useLocale } from '@/services/environment/useLocale';
import { useLocaleStore } from '@/services/environment/useLocaleStore';
import { toDxaLanguageCode } from '@/services/private-bank/languageCodes';
import { useDxaRequestHeaderStore } from '@/services/private-bank/useDxaRequestHeaderStore';
import { DXA_LOGIN_PREFIX_CLASS } from '../prefixClass';
import styles from './DxaLanguageSelect.module.css';

const LANGUAGE_OPTIONS = [Locale.ZH_HK, Locale.ZH_CN, Locale.EN];

/** Lets the client choose the language, of this application and of what the back end writes. */
export function DxaLanguageSelect({ isWebLayout = false }: { isWebLayout?: boolean }) {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.pre-login.language-selector' });
  const currentLocale = useLocaleStore((state) => state.currentLocale);
  const { setLocale } = useLocale();
  const [isOpen, setOpen] = useState(false);

  const choose = (locale: Locale) => () => {
    void setLocale(locale);
    useDxaRequestHeaderStore.getState().updateRequestHeader({ language: toDxaLanguageCode(locale) });
    setOpen(false);
  };

  return (
    <>
      <Button
        radius="fullCorner"
        variant="lightSecondary"
        className={joinClasses(styles.languageSelectButton, isWebLayout && styles.webLayout)}
        aria-haspopup="dialog"
        onClick={() => setOpen(true)}
      >
        <Globe aria-hidden />
        {t('language')}
        <CaretDown width={10} height={10} aria-hidden />
      </Button>
      <Dialog
        isOpen={isOpen}
        closeOnClickOverlay
        appendToRoot
        prefixClassName={DXA_LOGIN_PREFIX_CLASS}
        icon={<LanguageSelector width={240} height={240} aria-hidden />}
        dialogAriaLabel={t('dialog.title')}
        title={
          <h2 className={styles.title}>
            <span>{t('dialog.title')}</span>
            <span>{t('dialog.subTitle')}</span>
          </h2>
        }
        actions={LANGUAGE_OPTIONS.map((locale) => ({
          label: t(`dialog.${locale}`),
          type: locale === currentLocale ? 'overlayPrimary' : 'overlaySecondary',
          lang: locale,
          'aria-current': locale === currentLocale,
          onClick: choose(locale),
        }))}
        onClose={() => setOpen(false)}
      />
    </>
  );
}
