import { readFileSync, statSync } from 'node:fs';
import { extname, join } from 'node:path';
import { text } from 'node:stream/consumers';
import { fileURLToPath } from 'node:url';

/** As in src/services/mock/standInAddress.ts. */
const PREFIX = '/stand-in/';
const PAGES = fileURLToPath(new URL('../src/platform/pages', import.meta.url));

const TYPES = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.svg': 'image/svg+xml',
};

/** A file by its name; a path without an ending gets the nearest "index.html" on the way up. */
function findPage(path) {
  // The address parser has taken out every "..", and nothing here decodes one.
  const steps = path.split('/').filter(Boolean);
  const isFile = Object.hasOwn(TYPES, extname(path));
  const candidates = isFile
    ? [steps]
    : [...steps.map((_, up) => [...steps.slice(0, steps.length - up), 'index.html']), ['index.html']];
  return candidates
    .map((candidate) => join(PAGES, ...candidate))
    .find((file) => statSync(file, { throwIfNoEntry: false })?.isFile());
}

/** A page finds the fields of a form that was posted to it in `window.postedFields`. */
async function addPostedFields(page, request) {
  const fields = Object.fromEntries(new URLSearchParams(await text(request)));
  const literal = JSON.stringify(fields).replaceAll('<', '\\u003c');
  return String(page).replace('<head>', () => `<head><script>window.postedFields = ${literal};</script>`);
}

/** Answers "/stand-in/<host>/<path>" from src/platform/pages/<host>/<path>. False for any other request. */
export function serveStandInPage(request, response) {
  const { pathname } = new URL(request.url, 'http://localhost');
  if (!pathname.startsWith(PREFIX)) return false;

  const file = findPage(pathname.slice(PREFIX.length));
  if (!file) {
    response.writeHead(404).end();
    return true;
  }
  response.setHeader('Content-Type', TYPES[extname(file)] ?? 'application/octet-stream');
  response.setHeader('Cache-Control', 'no-store');
  const content = readFileSync(file);
  if (request.method === 'POST') {
    addPostedFields(content, request).then(
      (page) => response.end(page),
      () => response.destroy(),
    );
  } else {
    response.end(content);
  }
  return true;
}
