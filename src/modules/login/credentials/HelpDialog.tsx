import type { ReactNode } from 'react';
import { Dialog } from '@/design-system/dialog/Dialog';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { Question } from '@/icons/Question';
import { DXA_LOGIN_PREFIX_CLASS } from '../prefixClass';
import styles from './HelpDialog.module.css';

export interface HelpDialogProps {
  isOpen: boolean;
  onClose: () => void;
  title: string;
  /** Each line of a text is a paragraph; an element stands unchanged. */
  body: ReactNode;
  okLabel: string;
  /** Puts room between the paragraphs. */
  spacedBody?: boolean;
}

/** Explains one field of a form. */
export function HelpDialog({ isOpen, onClose, title, body, okLabel, spacedBody = false }: HelpDialogProps) {
  const paragraphs =
    typeof body === 'string'
      ? // biome-ignore lint/suspicious/noArrayIndexKey: lines may repeat, and a paragraph is its place
        body.split('\n').map((line, index) => <p key={`${title}-p-${index}`}>{line}</p>)
      : body;

  return (
    <Dialog
      isOpen={isOpen}
      closeOnClickOverlay
      onClose={onClose}
      appendToRoot
      prefixClassName={DXA_LOGIN_PREFIX_CLASS}
      dialogClassName={styles.dialog}
      dialogAriaLabel={title}
      isSmallIcon
      icon={<Question width={50} height={50} color="#0B56A8" aria-hidden />}
      title={title}
      content={<div className={joinClasses(styles.body, spacedBody && styles.spacedBody)}>{paragraphs}</div>}
      actions={[{ label: okLabel, type: 'overlayPrimary', onClick: onClose }]}
    />
  );
}
