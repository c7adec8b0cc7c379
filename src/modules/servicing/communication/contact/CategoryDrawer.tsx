/*
 * Wraps a heading and the caller's cards as the custom content of a design-system drawer. The open
 * state stays with the caller, since show, title and onClose pass through to Drawer unchanged.
 */
import type { ReactNode } from 'react';
import { Drawer } from '@/design-system/drawer/Drawer';
import { atRoot } from '../../common/dialogPlacement';
import styles from './CategoryDrawer.module.css';

interface CategoryDrawerProps {
  show: boolean;
  title: string;
  heading: string;
  onClose: () => void;
  /** Entry cards. */
  children: ReactNode;
}

/** The choices behind an entry of the contact tab. */
export function CategoryDrawer({ heading, children, ...drawer }: CategoryDrawerProps) {
  const content = (
    <div className={styles.drawerCategoryContainer}>
      <h2 className={styles.title}>{heading}</h2>
      {children}
    </div>
  );
  return <Drawer {...atRoot} {...drawer} autoHeight customContent={content} />;
}
