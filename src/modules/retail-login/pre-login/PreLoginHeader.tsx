/*
 * Draws the tool bar and the logo at the top of the pre-login page. Each tool depends on its own
 * condition: contact on the system preferences, help on a switch, the barrier-free site on an
 * address and the languages on their number. Contact moves within the app, help opens a drawer on
 * the same page, and the barrier-free site opens in a web view.
 */
import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useNavigate } from 'react-router';
import { DotsNine } from '@/icons/DotsNine';
import { Help } from '@/icons/Help';
import { ModernChatWhite } from '@/icons/ModernChatWhite';
import { ZVLogo } from '@/icons/ZVLogo';
import { UsefulLinkDrawer } from '@/modules/shared/help/UsefulLinkDrawer';
import { getSystemPreferences } from '@/modules/shared/system-preferences/systemPreferences';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import { useSystemPreferenceStore } from '@/services/navigation/useSystemPreferenceStore';
import { EnvContextSelect } from '../development/EnvContextSelect';
import { useWebView } from '../register-reset/useWebView';
import { useLoginSettings } from '../useLoginSettings';
import { LanguageSelect } from './LanguageSelect';
import styles from './PreLoginHeader.module.css';

/**
 * A route of the app, so it goes to goto and not to the web view.
 */
const CONTACT_PAGE = '/landing/servicing/pre-login/contact-and-support/';

export function PreLoginHeader() {
  const { goto } = useRouterDirection(useNavigate());
  const { isOn } = useLoginSettings();
  // Any filled communicationType is enough. A missing step on the way to it gives false, and the
  // contact tool stays away.
  const hasContact = useSystemPreferenceStore(() =>
    Boolean(getSystemPreferences().communicationHub?.prelogin?.communicationType),
  );
  // Kept here because the button in the tool bar opens the drawer and the drawer closes itself
  // through onClose.
  const [isHelpOpen, setIsHelpOpen] = useState(false);

  return (
    <header>
      <div className={styles.toolBar}>
        <div className={styles.devTool}>
          <EnvContextSelect type="env" />
          <EnvContextSelect type="market" />
        </div>
        <Ulvink />
        {hasContact && <Tool name="contact" icon={<ModernChatWhite />} onClick={() => goto(CONTACT_PAGE)} />}
        {isOn('enableHelp') && <Tool name="help" icon={<Help />} onClick={() => setIsHelpOpen(true)} />}
        <LanguageSelect />
      </div>
      <ZVLogo className={styles.logo} width={152} height={64} color="#ffffff" aria-hidden />
      <UsefulLinkDrawer appendToRoot visible={isHelpOpen} onClose={() => setIsHelpOpen(false)} />
    </header>
  );
}

/** Leads to the barrier-free banking site, which is told that the app shows it. */
function Ulvink() {
  // Asked for at each render, so a market whose settings bring another address is followed.
  const address = useLoginSettings().getSetting('ulvinkUrl');
  const { openInWebView } = useWebView();
  // An empty address means that there is no such site to offer, and the tool is left out.
  if (!address) return null;
  return (
    <Tool
      name="barrier-free"
      icon={<DotsNine width={24} height={24} color="#ffffff" />}
      onClick={() => openInWebView(address, 'window.isNewOrvaneWrapper = true;')}
    />
  );
}

/**
 * The name is the last part of a translation key: 'help' gives 'pages.labels.help'. A new tool
 * needs a text there, because the icon is hidden from assistive technology and the label is all
 * that is read out.
 */
function Tool({ name, icon, onClick }: { name: string; icon: ReactNode; onClick: () => void }) {
  const { t } = useTranslation();
  return (
    <button type="button" className={styles.tool} aria-label={t(`pages.labels.${name}`)} onClick={onClick}>
      <span aria-hidden>{icon}</span>
    </button>
  );
}
