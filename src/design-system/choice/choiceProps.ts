export type Orientation = 'vertical' | 'horizontal';

/** "boxField" draws the whole label as a bordered box. */
export type EntryVariant = 'normal' | 'boxField';
