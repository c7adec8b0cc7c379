import type { ReactNode } from 'react';
import { SvgInternetError } from '../internet/SvgInternetError';
import { leaveFocusToScreen } from '../transitions/screenFocus';
import styles from './Notice.module.css';
import { SHARED_MODULE_SCOPE } from './withPrefixProvider';

interface NoticeProps {
  title: string;
  message: string;
  /** The way on, if there is one. */
  children?: ReactNode;
}

/** Stands where a page would be that could not be had. */
export function Notice({ title, message, children }: NoticeProps) {
  return (
    <div className={SHARED_MODULE_SCOPE}>
      <section ref={leaveFocusToScreen} className={styles.notice}>
        <SvgInternetError width={140} height={140} aria-hidden />
        <h1 className={styles.title}>{title}</h1>
        <p className={styles.message}>{message}</p>
        {children}
      </section>
    </div>
  );
}
