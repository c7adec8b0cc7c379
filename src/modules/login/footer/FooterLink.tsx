import type { ReactNode } from 'react';
import styles from './ClientFooter.module.css';

/** Leads to the bank's public web site, in a window of its own. */
export function FooterLink({ address, children }: { address: string; children: ReactNode }) {
  return (
    <a className={styles.legalFooterLink} href={address} target="_blank" rel="noopener noreferrer">
      {children}
    </a>
  );
}
