/*
 * Shows one card that opens a drawer with the fraud lines, two for personal and two for priority
 * clients. The open state is local, unlike that of the chat drawer, and only a tap on the card
 * sets it to true. Numbers and notes come from the texts, so they can differ between markets
 * without a change here.
 */
import { useState } from 'react';
import { EntryCard } from '@/design-system/entry-card/EntryCard';
import { OutsideLink } from '@/design-system/link/OutsideLink';
import { HeroIdentityconfirm } from '@/icons/HeroIdentityconfirm';
import { HeroLinkNewAccounts } from '@/icons/HeroLinkNewAccounts';
import { ShieldWarningColored } from '@/icons/ShieldWarningColored';
import { useContactTexts } from '../useContactTexts';
import { CategoryDrawer } from './CategoryDrawer';

/** The numbers at which a client reports fraud. */
export function FraudSupportEntry() {
  const t = useContactTexts('contactUs.FraudSupport');
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <EntryCard
        leftIcon={<ShieldWarningColored aria-hidden />}
        title={t('title')}
        description={t('desc')}
        onClick={() => setOpen(true)}
      />
      <CategoryDrawer
        show={isOpen}
        title={t('title')}
        heading={t('category.title')}
        onClose={() => setOpen(false)}
      >
        <FraudSupportCategory />
      </CategoryDrawer>
    </>
  );
}

function FraudSupportCategory() {
  const t = useContactTexts('contactUs.FraudSupport.category');
  // One text is both what the link shows and what it dials: a personalNumber of '1' shows 1 and
  // leads to tel:1. The key is needed because customContent gets the paragraphs as an array.
  const drawNumber = (key: string, note = '') => (
    <p key={key}>
      <OutsideLink address={`tel:${t(key)}`}>{t(key)}</OutsideLink> {note}
    </p>
  );
  return (
    <>
      <EntryCard
        leftIcon={<HeroIdentityconfirm aria-hidden />}
        title={t('personalBnk')}
        customContent={[drawNumber('personalNumber'), drawNumber('personalOverseaNumber')]}
      />
      <EntryCard
        leftIcon={<HeroLinkNewAccounts aria-hidden />}
        title={t('priorityBnk')}
        customContent={[
          drawNumber('priorityNumber', t('24h')),
          drawNumber('priorityOverseaNumber', t('24hOverseas')),
        ]}
      />
    </>
  );
}
