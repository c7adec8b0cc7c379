import { SERVICING_PREFIX_CLASS } from '../prefixClass';
import styles from './dialogPlacement.module.css';

/** For a dialog or drawer at the page's root, where the module's styles still reach it. */
export const atRoot = { appendToRoot: true, prefixClassName: SERVICING_PREFIX_CLASS } as const;

/** A short message or question: narrower on desktops, and its texts keep their line breaks. */
export const compactDialog = { ...atRoot, dialogClassName: styles.compactDialog };

/** A dialog that leaves the bottom of the screen for its middle from tablets on. */
export const centredDialog = { ...atRoot, dialogClassName: styles.centredDialog };

/** A drawer as high as its content, which on desktops is a card in the middle of the screen. */
export const cardDrawer = { ...atRoot, autoHeight: true, drawerClassName: styles.cardDrawer };
