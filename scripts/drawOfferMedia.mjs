/**
 * Draws the pictures of the offers' test page and records its clips; run it by hand, with ffmpeg on the path:
 *
 *   node scripts/drawOfferMedia.mjs
 *
 * All show one landscape in several lights. In the clips its ridges drift; the wide one is also cut into a playlist.
 */
import { execFileSync } from 'node:child_process';
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { fileURLToPath } from 'node:url';
import { chromium } from '@playwright/test';
import { provideChromium } from './chromium.mjs';

const FOLDER = fileURLToPath(new URL('../tests/gallery/public/offers/', import.meta.url));
const SECONDS = 20;
const FRAMES_PER_SECOND = 12;

/** The top of the sky, the horizon, the sun and the ridges. */
const LIGHTS = {
  morning: ['#f4f9ff', '#d3e6fb', '#ffffff', '#5b9be0'],
  meadow: ['#f5fbf5', '#d9f0e0', '#ffffff', '#58ad8c'],
  sand: ['#fffaf2', '#f7e5c9', '#ffffff', '#d2a264'],
  night: ['#071c36', '#124478', '#2d659f', '#04162b'],
  forest: ['#062a2c', '#0f5552', '#22766c', '#03191a'],
  dusk: ['#14285a', '#e79a6b', '#ffe3b3', '#101f45'],
};

const WIDE = [480, 270];
const UPRIGHT = [270, 480];

const PICTURES = {
  ...Object.fromEntries(
    ['morning', 'meadow', 'sand', 'night', 'forest'].map((light) => [light, { light, size: [720, 480] }]),
  ),
  'wide-poster': { light: 'dusk', size: WIDE },
  'upright-poster': { light: 'dusk', size: UPRIGHT },
  // Where the banner looks when there are no offers.
  'content/images/sales': { light: 'dusk', size: [720, 280] },
  'content/images/engagement': { light: 'meadow', size: [360, 210] },
  'content/images/insights': { light: 'morning', size: [360, 210] },
};

/** Runs in the page. */
function drawLandscape({ colours: [sky, horizon, sun, ridge], size: [width, height], time, quality }) {
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  const pen = canvas.getContext('2d');
  const air = pen.createLinearGradient(0, 0, 0, height * 0.8);
  air.addColorStop(0, sky);
  air.addColorStop(1, horizon);
  pen.fillStyle = air;
  pen.fillRect(0, 0, width, height);

  pen.fillStyle = sun;
  pen.arc(width * 0.8, height * (0.48 - time * 0.008), Math.min(width, height) * 0.11, 0, 2 * Math.PI);
  pen.fill();

  pen.fillStyle = ridge;
  for (let row = 0; row < 4; row += 1) {
    pen.globalAlpha = 0.16 + row * 0.08;
    pen.beginPath();
    pen.moveTo(0, height);
    for (let x = 0; x <= width; x += 2) {
      const way = (x / width) * 6 + row * 2.1 + time * 0.06 * (row + 1);
      const swell = 0.035 * Math.sin(way) + 0.015 * Math.sin(way * 2.3 + row);
      pen.lineTo(x, height * (0.8 + row * 0.08 - (0.24 * x) / width + swell));
    }
    pen.lineTo(width, height);
    pen.fill();
  }
  return canvas.toDataURL('image/jpeg', quality).split(',')[1];
}

const browser = await chromium.launch({ executablePath: provideChromium() });
const page = await browser.newPage();

async function draw({ light, size, time = 0, quality = 0.8 }) {
  const picture = await page.evaluate(drawLandscape, { colours: LIGHTS[light], size, time, quality });
  return Buffer.from(picture, 'base64');
}

const ffmpeg = (command, input) =>
  execFileSync('ffmpeg', ['-v', 'error', '-y', ...command.split(' ')], { cwd: FOLDER, input });

async function record(name, size) {
  const frames = [];
  for (let frame = 0; frame < SECONDS * FRAMES_PER_SECOND; frame += 1) {
    frames.push(await draw({ light: 'dusk', size, time: frame / FRAMES_PER_SECOND, quality: 0.98 }));
  }
  const coding = `-c:v libx264 -preset veryslow -crf 29 -g ${5 * FRAMES_PER_SECOND} -vf scale=out_range=tv,format=yuv420p`;
  const reading = `-f image2pipe -c:v mjpeg -framerate ${FRAMES_PER_SECOND} -i -`;
  ffmpeg(`${reading} ${coding} -movflags +faststart ${name}.mp4`, Buffer.concat(frames));
}

for (const [name, scene] of Object.entries(PICTURES)) {
  mkdirSync(dirname(FOLDER + name), { recursive: true });
  writeFileSync(`${FOLDER}${name}.jpg`, await draw(scene));
}
await record('wide', WIDE);
await record('upright', UPRIGHT);
ffmpeg('-i wide.mp4 -c copy -hls_playlist_type vod -hls_segment_type fmp4 -hls_flags single_file wide.m3u8');
await browser.close();
