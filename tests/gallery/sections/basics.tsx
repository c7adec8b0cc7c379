/*
 * Shows each listed label variant with the same sample text, a swatch per colour token, spinners
 * and a button that opens a full-screen loader. The swatches are not listed by hand: each render
 * searches the loaded style sheets again. One boolean drives the loader, and a timer clears it.
 */
import { type CSSProperties, useState } from 'react';
import { ScreenReaderAnnouncer } from '@/design-system/announcer/ScreenReaderAnnouncer';
import { FullScreenLoading } from '@/design-system/full-screen-loading/FullScreenLoading';
import { Label, type LabelVariant } from '@/design-system/label/Label';
import { Spinner } from '@/design-system/spinner/Spinner';

export const title = 'Type, colours and loading';

const VARIANTS: LabelVariant[] = [
  'title',
  'formTitle',
  'subTitle',
  'headTitle',
  'cardTitle',
  'holdingTitle',
  'pageTitle',
  'subHeadTitle',
  'formSubTitle',
  'greeting',
  'sectionTitle',
  'subText',
  'totalLabel',
  'holdingDesc',
  'link',
  'secondaryLink',
  'currency',
  'boldFont',
  'normalFont',
  'disabled',
];

const column: CSSProperties = { display: 'grid', gap: 8, marginBottom: 32 };
const row: CSSProperties = { display: 'flex', flexWrap: 'wrap', gap: 12, marginBottom: 32 };

/** Every colour that the tokens define, read from the page's own style sheets. */
function readColourTokens(): string[] {
  // Reading cssRules throws for a cross-origin sheet loaded without CORS, so each sheet of the
  // page must be readable.
  const rules = [...document.styleSheets].flatMap((sheet) => [...sheet.cssRules]);
  const names = rules.flatMap((rule) =>
    rule instanceof CSSStyleRule && rule.selectorText.includes(':root') ? [...rule.style] : [],
  );
  const root = getComputedStyle(document.documentElement);
  // The Set drops names that several rules declare, which would otherwise repeat as React keys. A
  // value such as #0083f8 passes the pattern, while 16px does not.
  return [...new Set(names)].filter((name) => /^(?:#|rgb)/.test(root.getPropertyValue(name).trim()));
}

export function Section() {
  const [isLoading, setIsLoading] = useState(false);

  const load = () => {
    setIsLoading(true);
    // Nothing else resets the flag, so this timer is what ends the loader, six seconds after the
    // click.
    setTimeout(() => setIsLoading(false), 6000);
  };

  // slice(2) drops the two leading dashes from a caption, so --zv-blue-main reads zv-blue-main,
  // while var() needs the full name.
  return (
    <>
      <div style={column}>
        {VARIANTS.map((variant) => (
          <Label key={variant} variant={variant}>
            {variant}: SGD 1,482,905.17 – Số dư khả dụng 可用余额
          </Label>
        ))}
      </div>
      <div style={row}>
        {readColourTokens().map((name) => (
          <figure key={name} style={{ width: 150, margin: 0, fontSize: 11 }}>
            <div
              style={{ height: 32, borderRadius: 8, border: '1px solid #dfdfdf', background: `var(${name})` }}
            />
            <figcaption style={{ overflowWrap: 'anywhere' }}>{name.slice(2)}</figcaption>
          </figure>
        ))}
      </div>
      <div style={row}>
        <div
          style={{ width: 56, height: 56, padding: 8, borderRadius: 8, background: 'var(--zv-blue-main)' }}
        >
          <Spinner />
        </div>
        <div style={{ width: 56, height: 56, padding: 8 }}>
          <Spinner variant="lightSecondary" ariaLabel="Loading accounts" />
        </div>
        <button type="button" onClick={load}>
          Load the whole screen
        </button>
        <ScreenReaderAnnouncer message="Shown to screen readers only" />
      </div>
      <FullScreenLoading loading={isLoading} message="One moment, please" appendToRoot />
    </>
  );
}
