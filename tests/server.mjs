import { createReadStream, readFileSync, statSync } from 'node:fs';
import { createServer } from 'node:http';
import { extname, join, normalize } from 'node:path';
import { fileURLToPath } from 'node:url';
import { answerMockDownload } from '../build/mockDownloads.mjs';
import { serveStandInPage } from '../build/standInPages.mjs';

/**
 * Serves the release as it was built, and beside it what only tests need: the gallery under /gallery/, the release with
 * access to its stores under /with-traces/, and the stand-ins for the phone app, put into the page before the application
 * when the address has a `host`. With `deployed` in its address a page comes with the headers that the README advises.
 */
const top = fileURLToPath(new URL('..', import.meta.url));
const output = process.env.TEST_OUTPUT ?? join(top, '.cache');
const FOLDERS = [
  { prefix: '/gallery/', folder: join(output, 'gallery') },
  { prefix: '/with-traces/', folder: join(output, 'with-traces') },
  { prefix: '/platform-host/', folder: join(output, 'platform-host') },
  { prefix: '/', folder: process.env.TEST_OUTPUT ? join(output, 'release') : join(top, 'dist') },
];
const HOST_SCRIPT = '<script src="/platform-host/hostScript.js"></script>';

const README = readFileSync(join(top, 'README.md'), 'utf8');
const DEPLOYMENT_HEADERS = new Headers(
  /```http\n(.*?)\n```/s
    .exec(README)[1]
    .split('\n')
    .map((line) => line.split(/: (.*)/, 2)),
);

const TYPES = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
  '.mp4': 'video/mp4',
  '.m3u8': 'application/vnd.apple.mpegurl',
};

function findFile(pathname) {
  const { prefix, folder } = FOLDERS.find((entry) => pathname.startsWith(entry.prefix));
  const path = normalize(decodeURIComponent(pathname.slice(prefix.length)) || 'index.html');
  if (path.startsWith('..')) return undefined;
  const file = join(folder, path);
  return statSync(file, { throwIfNoEntry: false })?.isFile() ? file : undefined;
}

/** A player seeks by asking for a range of bytes. */
function sendFile(file, range, response) {
  const { size } = statSync(file);
  const [, from, to] = /^bytes=(\d+)-(\d*)$/.exec(range ?? '') ?? [];
  response.setHeader('Accept-Ranges', 'bytes');
  if (from === undefined) {
    response.setHeader('Content-Length', size);
    createReadStream(file).pipe(response);
    return;
  }
  const start = Number(from);
  const end = Math.min(to ? Number(to) : size, size - 1);
  if (start > end) {
    response.writeHead(416, { 'Content-Range': `bytes */${size}` }).end();
    return;
  }
  response.writeHead(206, {
    'Content-Range': `bytes ${start}-${end}/${size}`,
    'Content-Length': end - start + 1,
  });
  createReadStream(file, { start, end }).pipe(response);
}

function serveFile(request, response) {
  if (serveStandInPage(request, response)) return;
  const { pathname, searchParams } = new URL(request.url, 'http://localhost');
  const file = findFile(pathname);
  if (!file) {
    response.writeHead(404).end();
    return;
  }
  response.setHeader('Content-Type', TYPES[extname(file)] ?? 'application/octet-stream');
  response.setHeader('Cache-Control', 'no-store');
  if (searchParams.has('deployed')) response.setHeaders(DEPLOYMENT_HEADERS);
  if (file.endsWith('.html') && searchParams.has('host')) {
    response.end(readFileSync(file, 'utf8').replace('<head>', `<head>${HOST_SCRIPT}`));
  } else {
    sendFile(file, request.headers.range, response);
  }
}

const server = createServer((request, response) =>
  answerMockDownload(request, response, () => serveFile(request, response)),
);

const port = Number(process.env.TEST_PORT ?? 8100);
server.listen(port, 'localhost', () => console.log(`Test server: http://localhost:${port}/`));
