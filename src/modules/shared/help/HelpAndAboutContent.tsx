import { type ReactNode, useId, useState } from 'react';
import { CollapsiblePanel } from '@/design-system/collapsible/CollapsiblePanel';
import { Label } from '@/design-system/label/Label';
import { Book } from '@/icons/Book';
import { Buildings } from '@/icons/Buildings';
import { ChatTeardropText } from '@/icons/ChatTeardropText';
import { ChatText } from '@/icons/ChatText';
import { ClipboardText } from '@/icons/ClipboardText';
import { Devices } from '@/icons/Devices';
import { Question } from '@/icons/Question';
import { deploymentSettings } from '@/services/settings';
import { SHARED_MODULE_SCOPE } from '../frame/withPrefixProvider';
import { AboutDetailPage } from './AboutDetailPage';
import { AppVersion } from './AppVersion';
import { ContactUs } from './ContactUs';
import { Copyright } from './Copyright';
import { DeviceSystemInfo } from './DeviceSystemInfo';
import { DrawerRow } from './DrawerRow';
import styles from './HelpAndAboutContent.module.css';
import { Icp } from './Icp';
import { ModuleVersions } from './ModuleVersions';
import { useDrawerTexts } from './useDrawerTexts';

const PRESSES_FOR_VERSIONS = 7;

export function HelpAndAboutContent({ onFaqClick }: { onFaqClick: () => void }) {
  const { has } = useDrawerTexts();
  const [isAboutOpen, setIsAboutOpen] = useState(false);
  const [showsVersions, setShowsVersions] = useState(deploymentSettings.showsModuleVersions);

  return (
    <div className={styles.content}>
      <Section name="about-drawer.visit-us">
        <BranchLocation />
      </Section>
      <Section name="about-drawer.important-information">
        <DrawerRow name="about-drawer.important-information.tnc" icon={ClipboardText} />
        <DrawerRow name="about-drawer.important-information.privacy-notice" icon={Devices} />
      </Section>
      <Section name="about-drawer.need-help">
        <DrawerRow
          name="about-drawer.need-help.about-kestrova"
          icon={ClipboardText}
          onClick={() => setIsAboutOpen(true)}
        />
        <MarketContacts />
        <DrawerRow name="about-drawer.need-help.feedback" icon={ChatText} />
        <DrawerRow
          name="about-drawer.need-help.faq"
          icon={Question}
          {...(!has('about-drawer.need-help.faq.link') && { onClick: onFaqClick })}
        />
        <DrawerRow name="about-drawer.financial-knowledge" icon={Book} />
        {has('about-drawer.need-help.system-info') && <DeviceSystemInfo />}
        {showsVersions && <ModuleVersions />}
      </Section>
      <VersionButton onManyPresses={() => setShowsVersions(true)} />
      {has('icp') && <Icp />}
      {isAboutOpen && <AboutDetailPage onCloseAbout={() => setIsAboutOpen(false)} />}
    </div>
  );
}

/** A group of rows under its title, in the markets that have it. */
function Section({ name, children }: { name: string; children: ReactNode }) {
  const { t, has } = useDrawerTexts();
  if (!has(name)) return null;
  return (
    <section className={styles.section}>
      <h2>
        <Label variant="sectionTitle" color="zv-black-main">
          {t(`${name}.title`)}
        </Label>
      </h2>
      {children}
    </section>
  );
}

/** The one branch's address, or the way to the page that finds the nearest. */
function BranchLocation() {
  const { t } = useDrawerTexts();
  const name = 'about-drawer.visit-us.branch';
  const address = t(`${name}.location`, '');
  return address ? (
    <CollapsiblePanel
      title={t(`${name}.title`)}
      leftIcon={<Buildings aria-hidden />}
      expandContent={address}
    />
  ) : (
    <DrawerRow name={name} icon={Buildings} />
  );
}

function MarketContacts() {
  const { t, has } = useDrawerTexts();
  const name = 'about-drawer.need-help.contact-us';
  if (!has(name)) return null;
  return (
    <ContactUs
      title={t(`${name}.title`)}
      description={t(`${name}.description`)}
      leftIcon={<ChatTeardropText aria-hidden />}
      contactList={[
        { label: t(`${name}.local`), number: t(`${name}.local-number`) },
        { label: t(`${name}.oversea`), number: t(`${name}.oversea-number`) },
      ]}
      cssPrefix={SHARED_MODULE_SCOPE}
    />
  );
}

/** The app's version. Whoever presses it often enough wants to know more. */
function VersionButton({ onManyPresses }: { onManyPresses: () => void }) {
  const [presses, setPresses] = useState(0);
  const id = useId();

  const count = () => {
    const isEnough = presses + 1 === PRESSES_FOR_VERSIONS;
    setPresses(isEnough ? 0 : presses + 1);
    if (isEnough) onManyPresses();
  };

  return (
    <button
      type="button"
      className={styles.versionButton}
      id={id}
      aria-label="View app version details"
      aria-labelledby={`${id} ${id}-text`}
      onClick={count}
    >
      <span id={`${id}-text`}>
        <AppVersion /> <Copyright />
      </span>
    </button>
  );
}
