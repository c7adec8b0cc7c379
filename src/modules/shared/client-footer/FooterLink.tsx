/*
 * Gives a link inside the legal lines the footer's link style and leaves the address and the
 * visible text to the caller.
 */
import type { ReactNode } from 'react';
import { OutsideLink } from '@/design-system/link/OutsideLink';
import styles from './ClientFooter.module.css';

/** Leads to the bank's public web site. */
export function FooterLink({ address, children }: { address: string; children: ReactNode }) {
  return (
    <OutsideLink className={styles.legalFooterLink} address={address}>
      {children}
    </OutsideLink>
  );
}
