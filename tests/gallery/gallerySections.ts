import type { ComponentType } from 'react';

/** What each file in sections/ exports. */
interface GallerySection {
  title: string;
  Section: ComponentType;
}

/** Imported after the core sheet, which must come first in the page. */
const found = import.meta.glob<GallerySection>('./sections/*.tsx', { eager: true });
export const sections = Object.entries(found).map(([path, section]) => ({
  ...section,
  name: path.replace(/^.*\/|\.tsx$/g, ''),
}));
