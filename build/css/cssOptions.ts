import type { CSSOptions } from 'vite';
import { createClassName } from './className.ts';
import { designPixels } from './designPixels.ts';

/** How every build of the application, its test pages included, reads style sheets. */
export const cssOptions: CSSOptions = {
  modules: { generateScopedName: createClassName },
  postcss: { plugins: [designPixels()] },
};
