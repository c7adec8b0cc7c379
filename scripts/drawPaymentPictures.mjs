/**
 * Draws the raster pictures of the payment hub; run it by hand:
 *
 *   node scripts/drawPaymentPictures.mjs
 */
import { fileURLToPath } from 'node:url';
import { chromium } from '@playwright/test';
import { provideChromium } from './chromium.mjs';

const FOLDER = fileURLToPath(new URL('../src/modules/payment-hub/', import.meta.url));
const [BLUE, GREEN] = ['#0F7AED', '#38D200'];

const line = (path, colour, width) =>
  `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

/** A payment card of 120 by 76, placed by its centre. */
const card = (colour, place) => `
  <g transform="${place} translate(-60 -38)">
    <rect width="120" height="76" rx="9" fill="${colour}"/>
    <path d="M120 22v45a9 9 0 0 1-9 9H40c20-36 50-50 80-54z" fill="#fff" opacity=".16"/>
    <rect x="13" y="24" width="19" height="15" rx="3" fill="#f3dfa2"/>
    ${line('M14 58h16m8 0h16m8 0h16', '#fff', 3)}
  </g>`;

const PICTURES = {
  'icons/pay-bills': {
    size: [2842, 3125],
    box: '0 0 41 45',
    drawing: `<path d="M12 8h17a2 2 0 0 1 2 2v26H10V10a2 2 0 0 1 2-2z" fill="${BLUE}"/>
      ${line('M15 15h11m-11 6h7', '#fff', 2.5)}${line('M22 31h12', GREEN, 6)}`,
  },
  'icons/upi': {
    size: [1800, 900],
    box: '0 0 40 20',
    drawing: `<path d="M0 0h40v20H0z" fill="${BLUE}"/><path d="M0 16h40v4H0z" fill="${GREEN}"/>
      ${line('M12 8h16m-4-4 4 4-4 4', '#fff', 2.5)}`,
  },
  'submodule/pictures/card-0': {
    size: [251, 175],
    drawing:
      card(BLUE, 'translate(108 72) rotate(-12) scale(1.45)') +
      card('#1f8845', 'translate(148 108) scale(1.45)'),
  },
  'submodule/pictures/card-1': {
    size: [149, 183],
    drawing: card(BLUE, 'translate(74 91) rotate(-72) scale(1.25)'),
  },
  'submodule/pictures/card-2': {
    size: [148, 199],
    drawing: card('#1f8845', 'translate(74 99) rotate(-90) scale(1.45)'),
  },
  'submodule/pictures/card-3': {
    size: [149, 172],
    drawing: card('#7e919b', 'translate(74 86) rotate(-108) scale(1.2)'),
  },
  'submodule/pictures/click-to-pay': {
    size: [26, 16],
    drawing: `${line('M2 2h22v12H2z', '#fff', 1.5)}<circle cx="13" cy="8" r="3" fill="${GREEN}"/>`,
  },
};

const browser = await chromium.launch({ executablePath: provideChromium() });
const page = await browser.newPage();
for (const [name, { size, box = `0 0 ${size.join(' ')}`, drawing }] of Object.entries(PICTURES)) {
  await page.setViewportSize({ width: size[0], height: size[1] });
  await page.setContent(
    `<svg viewBox="${box}" style="position: fixed; inset: 0; width: 100%; height: 100%">${drawing}</svg>`,
  );
  await page.screenshot({ path: `${FOLDER}${name}.png`, omitBackground: true });
}
await browser.close();
