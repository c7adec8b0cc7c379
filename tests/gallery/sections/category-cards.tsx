/*
 * Shows the exported components of the matching asset files, each as a figure captioned with its
 * export name.
 */
import type { ComponentProps, FunctionComponent } from 'react';

/**
 * Eager loading yields the modules themselves, not functions that import them, so Section can read
 * their exports while it renders.
 */
const files = import.meta.glob<Record<string, FunctionComponent<ComponentProps<'svg'>>>>(
  '../../../src/assets/category-cards/[A-Z]*.tsx',
  { eager: true },
);

export const title = 'Investment categories';

export function Section() {
  return (
    <div style={{ display: 'flex', flexWrap: 'wrap', gap: 16, padding: 8, background: '#e8ecf2' }}>
      {Object.values(files)
        .flatMap((file) => Object.entries(file))
        .map(([name, Art]) => (
          <figure key={name} style={{ margin: 0, maxWidth: '100%' }}>
            <Art style={{ maxWidth: '100%' }} />
            <figcaption>{name}</figcaption>
          </figure>
        ))}
    </div>
  );
}
