import type { ReactNode } from 'react';
import { CollapsiblePanel } from '@/design-system/collapsible/CollapsiblePanel';
import { SafeHtml } from '@/design-system/text/SafeHtml';
import { useEnvContext } from '@/services/environment/useEnvContext';
import { VariantUtils } from '@/services/formatting/VariantUtils';
import styles from './ContactUs.module.css';
import type { ContactEntry } from './records';

export interface ContactUsProps {
  title: string;
  leftIcon?: ReactNode;
  /** May be empty. */
  description: string;
  contactList: readonly ContactEntry[];
  /** The shared module's scope class, so that the panel looks the same wherever it stands. */
  cssPrefix: string;
}

/** The panel with the bank's phone numbers, each of which can be called. */
export function ContactUs({ title, leftIcon, description, contactList, cssPrefix }: ContactUsProps) {
  return (
    <CollapsiblePanel
      title={title}
      leftIcon={leftIcon}
      className={cssPrefix}
      expandElement={
        <div className={styles.contacts}>
          {description && <p>{description}</p>}
          {contactList
            .filter(({ label }) => label)
            .map(({ label, number }) => (
              <p key={`${label} ${number}`}>
                {label}
                <br />
                <ContactNumber text={number} />
              </p>
            ))}
        </div>
      }
    />
  );
}

function ContactNumber({ text }: { text: string }) {
  const { getMarket } = useEnvContext();
  const isMarkup = /[<@]/.test(text);
  if (isMarkup || !VariantUtils.getPhoneNumberRegex(getMarket()).test(text))
    return <SafeHtml tag="span" html={text} />;

  return text.split('/').map((number, place) => (
    <span key={number}>
      {place > 0 && ' / '}
      <a href={`tel:${number}`}>{number}</a>
    </span>
  ));
}
