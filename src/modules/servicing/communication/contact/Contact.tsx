/*
 * Builds the contact page from a list of optional entries and two closing sections. Configuration
 * flags, the client's eligible channels and the presence of a text decide which entries appear,
 * and their order in the list is their order on the screen. Each entry calls its own hooks, so
 * those of a channel run only while its entry is mounted. The closing sections open addresses
 * taken from the texts, and the questions fall back to a drawer when no address is given.
 */
import { type ReactNode, useState } from 'react';
import { EntryCard } from '@/design-system/entry-card/EntryCard';
import { ArrowSquareUpRight } from '@/icons/ArrowSquareUpRight';
import { BuildingColored } from '@/icons/BuildingColored';
import { CaretRight } from '@/icons/CaretRight';
import { ChatCircleTextColored } from '@/icons/ChatCircleTextColored';
import { HeroVideoCamera } from '@/icons/HeroVideoCamera';
import { QuestionColored } from '@/icons/QuestionColored';
import { useEligibleCommType } from '@/modules/shared/communication/useEligibleCommType';
import { SHARED_MODULE_SCOPE } from '@/modules/shared/frame/withPrefixProvider';
import { ContactUs } from '@/modules/shared/help/ContactUs';
import { DrawerType, UsefulLinkDrawer } from '@/modules/shared/help/UsefulLinkDrawer';
import { useDrawerTexts } from '@/modules/shared/help/useDrawerTexts';
import { useBrowser } from '@/services/bridge/useBrowser';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { useClickToVideo } from '../live-banking/useClickToVideo';
import { useContactTexts } from '../useContactTexts';
import { CallUsEntry } from './CallUsEntry';
import { ClickToChatEntry } from './ClickToChatEntry';
import styles from './Contact.module.css';
import { FraudSupportEntry } from './FraudSupportEntry';
import { RelvoEntry } from './RelvoEntry';

/** The ways in which this client can reach the bank. */
export function Contact() {
  const t = useContactTexts('contactUs');
  const { isConfigEnabled } = useConfig();
  const { showRelvo, showC2Video, showC2Chat, showC2Call } = useEligibleCommType();
  // Has to stay below the hooks, which React needs in the same order on each render. With the flag
  // off the branches and the questions disappear too, not just the channels.
  if (!isConfigEnabled(ModuleName.SERVICING, 'enableContactSupport')) return null;

  // An entry that is not offered leaves a falsy value, which filter(Boolean) drops, so that
  // entries.length can decide on the heading and the divider. With only showC2Chat and showC2Call
  // true and the rest falsy, two elements remain. They reach React as an array, hence the keys.
  const entries = [
    showRelvo && <RelvoEntry key="relvo" />,
    isConfigEnabled(ModuleName.SERVICING, 'enablePhoneList') && <PhoneListEntry key="phones" />,
    showC2Video && <VideoCallEntry key="video" />,
    showC2Chat && <ClickToChatEntry key="chat" />,
    showC2Call && <CallUsEntry key="call" />,
    t('FraudSupport.title', { defaultValue: '' }) && <FraudSupportEntry key="fraud" />,
  ].filter(Boolean);

  return (
    <div className={styles.contactContainer}>
      {entries.length > 0 && (
        <>
          <Section title={t('sectionTitle')}>{entries}</Section>
          <hr className={styles.divider} />
        </>
      )}
      <VisitUsSection />
      <NeedHelpSection />
    </div>
  );
}

function Section({ title, children }: { title: string; children: ReactNode }) {
  return (
    <section className={styles.serviceGroupContainer}>
      <h2 className={styles.serviceGroupHeader}>{title}</h2>
      {children}
    </section>
  );
}

/**
 * Draws nothing where the texts lack the contact group. Otherwise each line takes two keys:
 * 'local' gives the label and 'local-number' the number.
 */
function PhoneListEntry() {
  const { t, has } = useDrawerTexts();
  const group = 'about-drawer.need-help.contact-us';
  if (!has(group)) return null;
  return (
    <ContactUs
      title={t(`${group}.title`)}
      description={t(`${group}.description`)}
      leftIcon={<ChatCircleTextColored aria-hidden />}
      contactList={['local', 'oversea'].map((line) => ({
        label: t(`${group}.${line}`),
        number: t(`${group}.${line}-number`),
      }))}
      cssPrefix={SHARED_MODULE_SCOPE}
    />
  );
}

function VideoCallEntry() {
  const t = useContactTexts('contactUs.videoCall');
  const { clickToVideoHandler } = useClickToVideo();
  return (
    <EntryCard
      leftIcon={<HeroVideoCamera aria-hidden />}
      title={t('title')}
      description={t('desc')}
      onClick={clickToVideoHandler}
    />
  );
}

function VisitUsSection() {
  const t = useContactTexts('visitUs');
  const { open } = useBrowser();
  return (
    <Section title={t('sectionTitle')}>
      <EntryCard
        leftIcon={<BuildingColored aria-hidden />}
        rightIcon={<ArrowSquareUpRight color="#AAAAAA" aria-hidden />}
        title={t('title')}
        description={t('desc')}
        onClick={() => open(t('link'))}
      />
    </Section>
  );
}

function NeedHelpSection() {
  const t = useContactTexts('needHelp');
  const { open } = useBrowser();
  const [isFaqOpen, setFaqOpen] = useState(false);
  // With an address the tap goes to the browser, without one it opens the FAQ drawer on this page.
  // The default matters because i18next normally answers a missing key with the key itself, which
  // would pass for an address.
  const link = t('link', { defaultValue: '' });
  return (
    <Section title={t('sectionTitle')}>
      <EntryCard
        leftIcon={<QuestionColored aria-hidden />}
        rightIcon={<CaretRight color="#AAAAAA" aria-hidden />}
        title={t('title')}
        description={t('desc')}
        onClick={() => (link ? open(link) : setFaqOpen(true))}
      />
      <UsefulLinkDrawer
        appendToRoot
        visible={isFaqOpen}
        defaultDrawerType={DrawerType.FAQ}
        onClose={() => setFaqOpen(false)}
      />
    </Section>
  );
}
