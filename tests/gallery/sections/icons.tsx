/*
 * Collects the exports of the capitalised icon files at build time and lays them out as captioned
 * tiles in one wrapping row. Each icon is drawn twice, and a style element at the end decides by
 * the width of the svg whether the second drawing shows.
 */
import type { CSSProperties, FunctionComponent } from 'react';
import type { IconProps } from '@/icons/IconProps';

const files = import.meta.glob<Record<string, FunctionComponent<IconProps>>>(
  '../../../src/icons/[A-Z]*.tsx',
  { eager: true },
);

/**
 * An export name is also the React key, so it must be unique across the files.
 */
const icons = Object.values(files).flatMap((file) => Object.entries(file));

const sheet: CSSProperties = { display: 'flex', flexWrap: 'wrap', gap: 8 };

/**
 * Matches by prefix: CoinBell falls under Coin and gets order 1.
 */
const LARGE =
  /^(?:Coin|CommonError|Happy|Illustration|LanguageS|ListE|Logout|Popup|Search|TickM|TransactionL|Transfer|ZVP)/;

const tile = (name: string): CSSProperties => ({
  display: 'grid',
  justifyItems: 'center',
  alignContent: 'end',
  gap: 6,
  minWidth: 104,
  padding: 8,
  // Large pictures stand together after the small ones.
  order: LARGE.test(name) ? 1 : 0,
  fontSize: 10,
  color: name.endsWith('White') ? 'white' : '#191919',
  background: name.endsWith('White') ? '#0c3a66' : '#f6f7f9',
});

export const title = 'Icons';

/** Every icon at its own size, and small ones enlarged beside it, so that an uneven line shows. */
export function Section() {
  // The copy is hidden unless its width attribute is listed: 24 matches the longer selector, which
  // outranks the hiding rule, and grows to 64px.
  return (
    <div style={sheet}>
      {icons.map(([name, Icon]) => (
        <figure key={name} style={{ ...tile(name), margin: 0 }}>
          <div style={{ display: 'flex', alignItems: 'end', gap: 8, maxWidth: '100%' }}>
            <Icon enableVwConversion={false} role="img" />
            <Icon enableVwConversion={false} className="enlarged" aria-hidden />
          </div>
          <figcaption>{name}</figcaption>
        </figure>
      ))}
      <style>{`
        .gallery svg.enlarged { display: none }
        ${[16, 18, 19, 24, 25, 27, 30].map((width) => `.gallery svg.enlarged[width="${width}"]`).join()} { display: block; width: 64px; height: 64px }
      `}</style>
    </div>
  );
}
