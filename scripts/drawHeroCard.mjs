/**
 * Draws the pictures of the net-worth card anew; run it by hand after a change of the drawing:
 *
 *   node scripts/drawHeroCard.mjs
 *
 * - `pose-*`: a ribbon of silk turns; played forth and back it loops.
 * - `shine-*`: a light passes over the first pose.
 * - `settle-*`: the last poses on the way back, while the picture moves to where the looping record holds it.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { chromium } from '@playwright/test';
import { provideChromium } from './chromium.mjs';

const FRAMES = fileURLToPath(new URL('../src/assets/animations/hero-card/', import.meta.url));
const ARTWORK = fileURLToPath(new URL('../src/assets/holdings/', import.meta.url));
const POSES = 41;
const SHINES = 10;
const SETTLES = 6;
const QUALITY = 0.3;

/** How far the ribbon has turned in a pose: it starts and ends gently. */
const turnOf = (pose) => (1 - Math.cos((Math.PI * pose) / (POSES - 1))) / 2;

const frames = [
  ...Array.from({ length: POSES }, (_, pose) => [`pose-${pose}`, { turn: turnOf(pose) }]),
  ...Array.from({ length: SHINES }, (_, index) => [
    `shine-${index}`,
    { turn: 0, shine: (index / SHINES) * 1.6 - 0.3 },
  ]),
  ...Array.from({ length: SETTLES }, (_, index) => {
    const way = turnOf(((index + 1) / SETTLES) * (POSES - 1));
    return [`settle-${index}`, { turn: turnOf(SETTLES - 1 - index), shift: [-4 * way, -10 * way] }];
  }),
];

/** Runs in the page. */
function drawRibbon({ turn, shine = -9, shift = [0, 0], size = [1700, 1080], quality }) {
  const [width, height] = [1700, 1080];
  const canvas = Object.assign(document.createElement('canvas'), { width: size[0], height: size[1] });
  const pen = canvas.getContext('2d');
  pen.scale(size[0] / width, size[1] / height);
  pen.fillStyle = '#010100';
  pen.fillRect(0, 0, width, height);
  pen.translate(...shift);
  pen.globalCompositeOperation = 'lighter';

  const glow = (x, y, radius, colour) => {
    const light = pen.createRadialGradient(x, y, 0, x, y, radius);
    light.addColorStop(0, colour);
    light.addColorStop(1, 'rgb(0 0 0 / 0)');
    pen.fillStyle = light;
    pen.fillRect(-50, -50, width + 100, height + 100);
  };
  glow(1050 + 120 * turn, 640 - 60 * turn, 760, 'rgb(6 62 138 / .62)');
  glow(700 - 80 * turn, 960, 620, 'rgb(4 67 133 / .4)');
  glow(1380 - 60 * turn, 330 + 60 * turn, 420, 'rgb(20 120 96 / .28)');

  const colours = [
    [0, [11, 86, 168]],
    [0.35, [31, 120, 220]],
    [0.62, [90, 176, 250]],
    [0.82, [120, 226, 190]],
    [1, [146, 231, 115]],
  ];
  const colourAt = (place) => {
    const next = Math.max(
      1,
      colours.findIndex(([stop]) => stop >= place),
    );
    const [[from, one], [to, other]] = [colours[next - 1], colours[next]];
    return one.map((part, index) => part + ((other[index] - part) * (place - from)) / (to - from));
  };

  const threads = 36;
  for (let thread = 0; thread <= threads; thread++) {
    const side = thread / threads - 0.5;
    const isHem = thread === 0 || thread === threads;
    pen.beginPath();
    for (let x = -20; x <= width + 20; x += 12) {
      const place = x / width;
      const spine =
        height * (0.86 - 0.44 * place) +
        90 * Math.sin(place * 4.2 + 1.1 + turn) +
        36 * Math.sin(place * 9 - turn * 1.4);
      const twist = Math.cos(place * 5.1 - 0.5 + turn * 1.1);
      const fold = 60 * side * side * Math.sin(place * 7 + turn * 1.3);
      pen.lineTo(x, spine + side * (330 + 120 * place) * twist + fold);
    }
    const strength = isHem ? 0.4 : 0.02 + 0.035 * Math.cos(side * Math.PI) ** 2;
    const thread2d = pen.createLinearGradient(0, 0, width, 0);
    for (let step = 0; step <= 16; step++) {
      const place = step / 16;
      const light = 0.25 + 1.1 * Math.sin(Math.PI * Math.min(1, place * 1.05));
      const sheen = 1 + 1.6 * Math.exp(-(((place - shine) / 0.12) ** 2));
      thread2d.addColorStop(
        place,
        `rgb(${colourAt(place).join(' ')} / ${Math.min(1, strength * light * sheen)})`,
      );
    }
    pen.filter = isHem ? 'none' : 'blur(7px)';
    pen.lineWidth = isHem ? 3 : 26;
    pen.strokeStyle = thread2d;
    pen.stroke();
  }

  // The record covers the upper left corner and the right and lower edge with black: the light ends before them.
  pen.filter = 'none';
  pen.translate(-shift[0], -shift[1]);
  pen.globalCompositeOperation = 'multiply';
  const darken = (x0, y0, x1, y1, from = 0) => {
    const shade = pen.createLinearGradient(x0, y0, x1, y1);
    for (let step = 0; step <= 8; step++) {
      const way = step / 8;
      const light = 255 * way * way * (3 - 2 * way);
      shade.addColorStop(from + (1 - from) * way, `rgb(${light} ${light} ${light})`);
    }
    pen.fillStyle = shade;
    pen.fillRect(0, 0, width, height);
  };
  darken(1550, 0, 1230, 0);
  darken(0, 930, 0, 700);
  darken(0, 0, 620, 480, 0.3);
  return canvas.toDataURL('image/jpeg', quality);
}

/** Runs in the page: the mark over water that gets calm. */
function drawLogo() {
  const canvas = Object.assign(document.createElement('canvas'), { width: 132, height: 196 });
  const pen = canvas.getContext('2d');
  const sail = new Path2D('M4.9 3C10.8 3.2 15.7 5.5 19 9.5h-8.7C9 6.9 7.2 4.7 4.9 3Z');
  const reflection = new Path2D('M4.9 16c4.6-.2 8.7-1.6 11.9-4.9h-6.6c-1.2 1.9-3 3.6-5.3 4.9Z');
  const shade = (y, height, ...colours) => {
    const metal = pen.createLinearGradient(0, y, 0, y + height);
    colours.forEach((colour, index) => {
      metal.addColorStop(index / (colours.length - 1), colour);
    });
    return metal;
  };
  pen.save();
  pen.translate(-38, 4);
  pen.scale(8.9, 8.9);
  pen.fillStyle = shade(3, 7, '#d9fbc9', '#92e773', '#4fb535');
  pen.fill(sail);
  pen.fillStyle = shade(11, 5, '#9ccbfa', '#4ca0f7', '#1c63b4');
  pen.fill(reflection);
  pen.restore();
  pen.lineCap = 'round';
  [74, 52, 32, 14].forEach((length, index) => {
    pen.strokeStyle = `rgb(111 173 242 / ${0.55 - index * 0.13})`;
    pen.lineWidth = 2;
    pen.beginPath();
    pen.moveTo(66 - length / 2 - 8 + index * 4, 160 + index * 10);
    pen.lineTo(66 + length / 2 - 8 + index * 4, 160 + index * 10);
    pen.stroke();
  });
  return canvas.toDataURL('image/png');
}

const toFile = (dataUri) => Buffer.from(dataUri.slice(dataUri.indexOf(',') + 1), 'base64');

/** Without the colour profile that the browser adds: it changes nothing, and some engines apply it at every drawing. */
function toPlainJpeg(dataUri) {
  const jpeg = toFile(dataUri);
  const name = jpeg.indexOf('ICC_PROFILE');
  if (name < 0) return jpeg;
  // Its segment begins with two bytes of marker and two of length.
  const end = name - 2 + jpeg.readUInt16BE(name - 2);
  return Buffer.concat([jpeg.subarray(0, name - 4), jpeg.subarray(end)]);
}

const browser = await chromium.launch({ executablePath: provideChromium() });
try {
  const page = await browser.newPage();
  mkdirSync(FRAMES, { recursive: true });
  mkdirSync(ARTWORK, { recursive: true });
  for (const [name, pose] of frames) {
    writeFileSync(
      `${FRAMES}${name}.jpg`,
      toPlainJpeg(await page.evaluate(drawRibbon, { ...pose, quality: QUALITY })),
    );
  }
  writeFileSync(`${ARTWORK}heroWebLogo.png`, toFile(await page.evaluate(drawLogo)));

  const layer = toPlainJpeg(
    await page.evaluate(drawRibbon, { turn: 1, size: [643, 360], quality: 0.6 }),
  ).toString('base64');
  writeFileSync(
    `${ARTWORK}heroCardLayer.svg`,
    `<svg xmlns="http://www.w3.org/2000/svg" width="444" height="195" viewBox="0 0 444 195" fill="none" aria-hidden="true">
  <defs>
    <clipPath id="frame"><path d="M0 0h444v195H0z"/></clipPath>
    <pattern id="light" width="1" height="1" patternContentUnits="objectBoundingBox">
      <image width="643" height="360" preserveAspectRatio="none" transform="matrix(0 .0015552 -.0027778 0 1 0)" href="data:image/jpeg;base64,${layer}"/>
    </pattern>
  </defs>
  <g clip-path="url(#frame)">
    <rect width="262.581" height="444" transform="translate(0 228.8) rotate(-90)" fill="url(#light)" opacity=".28"/>
  </g>
</svg>
`,
  );
} finally {
  await browser.close();
}
