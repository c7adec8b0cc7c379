/**
 * Draws the pages of the guide for phones and tablets anew, in every language; run it by hand after a change of the
 * drawing or of the desktop tour's texts, which they carry too:
 *
 *   node scripts/drawGuidePages.mjs
 */
import { mkdirSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { fileURLToPath } from 'node:url';
import { chromium } from '@playwright/test';
import { build } from 'esbuild';
import { provideChromium } from './chromium.mjs';

const pathTo = (path) => fileURLToPath(new URL(path, import.meta.url));
const PICTURES = pathTo('../src/assets/holdings/guide-mask/');
const font = readFileSync(
  createRequire(import.meta.url).resolve('@fontsource-variable/mulish/files/mulish-latin-wght-normal.woff2'),
  'base64',
);

const LANGUAGES = { En: 'en', ZhHk: 'zh-HK', ZhCn: 'zh-CN' };
/** Sizes in pixels of the page, and how many of the picture each one takes. */
const SCREENS = {
  Phone: { width: 402, height: 852, scale: 2 },
  Tablet: { width: 768, height: 1024, scale: 1 },
  Landscape: { width: 1024, height: 800, scale: 1 },
};
/** The steps of the tour that each page tells of. */
const PAGES = [['first'], ['second'], ['third'], ['fourth'], ['fifth', 'sixth']];

async function readSteps(language) {
  const { outputFiles } = await build({
    entryPoints: [pathTo(`../src/modules/holdings/locales/${language}.ts`)],
    bundle: true,
    write: false,
    format: 'esm',
  });
  const source = Buffer.from(outputFiles[0].contents).toString('base64');
  const [texts] = Object.values(await import(`data:text/javascript;base64,${source}`));
  return texts.pages.common.softLanding.steps;
}

const WHITE = '#fff';
const BLUE = '#0574ea';
const DEEP = '#044385';
const SKY = '#c3defa';
const PALE = '#e8f3fe';
const GREEN = '#38d200';
const LIME = '#92e773';

const bar = (x, y, width, height, fill, r = height / 2) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${r}" fill="${fill}"/>`;
const tile = (x, y, path, fill = DEEP) =>
  `<g transform="translate(${x} ${y})"><path d="M22 0h18a10 10 0 0 1 10 10v18a22 22 0 0 1-22 22H10A10 10 0 0 1 0 40V22A22 22 0 0 1 22 0Z" fill="${fill}"/><path d="${path}" fill="none" stroke="#fff" stroke-width="2.6" stroke-linecap="round" stroke-linejoin="round"/></g>`;
const card = (x, y, width, height, content = '') =>
  `<g filter="url(#lift)">${bar(x, y, width, height, WHITE, 22)}</g>${content}`;

const ICONS = {
  home: 'M14 24 25 15l11 9M17 23v12h16V23M25 35v-7',
  sheet: 'M16 13h12l6 6v18H16ZM21 25h8M21 31h8',
  rise: 'M14 35h22M17 30v-5M25 30V20M33 30V14',
  grid: 'M15 15h7v7h-7zM28 15h7v7h-7zM15 28h7v7h-7zM28 28h7v7h-7z',
  chart: 'M13 32l7-8 6 5 11-13',
  words: 'M14 18h11M19.500 15v3M23 18c-1 6-4 9-8 11M17 22c2 4 4 5 7 6M25 36l5-13 5 13M27 32h6',
};

/** One picture of 320 by 240 a page. */
const ART = [
  // the menu, its first entry chosen
  `${card(
    10,
    82,
    300,
    92,
    [0, 1, 2, 3]
      .map((at) => tile(32 + at * 69, 103, Object.values(ICONS)[at], at ? '#9bb8d6' : DEEP))
      .join(''),
  )}<circle cx="57" cy="128" r="40" fill="none" stroke="${LIME}" stroke-width="4"/>`,
  // what the wealth is made of, and how it grew
  card(
    14,
    20,
    292,
    200,
    `
    <g transform="translate(92 120)" fill="none" stroke-width="26">
      <circle r="46" stroke="${BLUE}" pathLength="100" stroke-dasharray="41 59"/>
      <circle r="46" stroke="${GREEN}" pathLength="100" stroke-dasharray="27 73" stroke-dashoffset="-42"/>
      <circle r="46" stroke="${SKY}" pathLength="100" stroke-dasharray="17 83" stroke-dashoffset="-70"/>
      <circle r="46" stroke="${DEEP}" pathLength="100" stroke-dasharray="11 89" stroke-dashoffset="-88"/>
    </g>
    ${[34, 52, 44, 72, 92].map((height, at) => bar(186 + at * 21, 166 - height, 12, height, at === 4 ? GREEN : BLUE, 6)).join('')}
    ${bar(184, 178, 100, 4, SKY)}`,
  ),
  // the tiles
  card(
    2,
    70,
    316,
    106,
    ['chart', 'rise', 'sheet', 'grid', 'words']
      .map((name, at) => `${tile(16 + at * 59.5, 86, ICONS[name])}${bar(22 + at * 59.5, 148, 38, 7, SKY)}`)
      .join(''),
  ),
  // documents
  `<g transform="rotate(-9 120 130)">${card(58, 34, 130, 172, bar(76, 58, 70, 9, SKY) + bar(76, 82, 94, 6, PALE) + bar(76, 98, 94, 6, PALE))}</g>
   <g transform="rotate(6 190 130)">${card(134, 30, 136, 180, `${bar(154, 54, 62, 10, DEEP)}${[0, 1, 2, 3].map((at) => bar(154, 82 + at * 20, 58, 6, SKY) + bar(226, 82 + at * 20, 24, 6, at % 2 ? GREEN : BLUE)).join('')}${bar(154, 172, 96, 14, PALE)}`)}</g>`,
  // shares that rise, and settings
  card(
    14,
    26,
    190,
    148,
    `<path d="M36 142 74 106l28 18 36-46 44-22" fill="none" stroke="${GREEN}" stroke-width="6" stroke-linecap="round" stroke-linejoin="round"/><circle cx="182" cy="56" r="9" fill="${GREEN}"/>${bar(36, 152, 146, 4, SKY)}`,
  ) +
    card(
      166,
      112,
      140,
      102,
      [0, 1, 2]
        .map(
          (at) =>
            `${bar(186, 134 + at * 27, 100, 5, SKY)}<circle cx="${[262, 206, 240][at]}" cy="${136.5 + at * 27}" r="9" fill="${[BLUE, DEEP, GREEN][at]}"/>`,
        )
        .join(''),
    ),
];

/** Chinese sentences would else break anywhere. */
const markUp = (text) =>
  text
    .replaceAll('<bold>', '<b>')
    .replaceAll('</bold>', '</b>')
    .replace(/。(?=.)/g, '。<br>');

function drawPage(lang, steps, page, { isOnlyPage = false } = {}) {
  const told = (isOnlyPage ? PAGES.flat() : PAGES[page]).map((step) => steps[step]);
  const [title] = told.flatMap((step) => step.title || []);
  const isLast = isOnlyPage || page === PAGES.length - 1;
  const next = isLast ? 'm19 28 6 6 12-13' : 'm25 19 9 9-9 9';
  return `<!doctype html><html lang="${lang}"><style>
    @font-face { font-family: Mulish; font-weight: 200 1000; src: url(data:font/woff2;base64,${font}) }
    * { box-sizing: border-box; margin: 0 }
    body { display: flex; flex-direction: column; align-items: center; justify-content: center; height: 100vh;
      padding: 90px 34px 40px; background: rgb(8 36 66 / .9); color: #fff; text-align: center;
      font: 400 18px/1.5 Mulish, 'Noto Sans CJK ${lang === 'zh-CN' ? 'SC' : 'HK'}', sans-serif }
    svg { flex: none }
    .art { width: 320px; margin-bottom: 40px }
    .text { min-height: 200px }
    h1 { max-width: 500px; margin-bottom: 16px; font-size: 22px; font-weight: 600; line-height: 1.35; text-wrap: balance; word-break: keep-all }
    p { max-width: 480px; text-wrap: balance }
    p + p { margin-top: 12px }
    b { color: ${LIME}; font-weight: 700 }
    .dots { display: flex; gap: 10px; margin: 20px 0 24px }
    i { width: 8px; height: 8px; border-radius: 4px; background: rgb(255 255 255 / .35) }
    i.now { width: 24px; background: ${LIME} }
    .only { padding-top: 40px; font-size: 15px }
    .only .art { width: 260px; margin-bottom: 16px }
    @media (min-width: 700px) { .art { width: 400px } body { font-size: 21px } h1 { font-size: 27px } }
  </style><body class="${isOnlyPage ? 'only' : ''}">
    <svg class="art" viewBox="0 0 320 240"><defs><filter id="lift" x="-20%" y="-20%" width="140%" height="150%">
      <feDropShadow dy="8" stdDeviation="9" flood-color="#021a33" flood-opacity=".45"/></filter></defs>${ART[page]}</svg>
    <div class="text">
      ${title ? `<h1>${title}</h1>` : ''}${told.map(({ description }) => `<p>${markUp(description)}</p>`).join('')}
    </div>
    <div class="dots">${isOnlyPage ? '' : PAGES.map((_, at) => `<i class="${at === page ? 'now' : ''}"></i>`).join('')}</div>
    <svg width="56" height="56" viewBox="0 0 56 56" fill="none" stroke="#fff" stroke-linecap="round" stroke-linejoin="round">
      <circle cx="28" cy="28" r="26" stroke-width="1.500" stroke-opacity=".6"/><path d="${next}" stroke-width="3"/></svg>
  </body></html>`;
}

const browser = await chromium.launch({ executablePath: provideChromium() });
try {
  mkdirSync(PICTURES, { recursive: true });
  const draw = async ({ width, height, scale }, pictures) => {
    const page = await browser.newPage({ viewport: { width, height }, deviceScaleFactor: scale });
    for (const [name, html] of pictures) {
      await page.setContent(html);
      await page.evaluate(() => document.fonts.ready);
      await page.screenshot({ path: `${PICTURES}${name}.png`, omitBackground: true });
    }
    await page.close();
  };

  for (const [language, lang] of Object.entries(LANGUAGES)) {
    const steps = await readSteps(lang);
    for (const [screen, size] of Object.entries(SCREENS)) {
      await draw(
        size,
        PAGES.map((_, page) => [`guideMask${screen}${language}${page + 1}`, drawPage(lang, steps, page)]),
      );
    }
  }
  const english = await readSteps(LANGUAGES.En);
  await draw({ width: 405, height: 852, scale: 3 }, [
    ['guideMaskFallback', drawPage('en', english, 0, { isOnlyPage: true })],
  ]);
} finally {
  await browser.close();
}
