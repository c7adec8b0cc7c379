import { onSessionEnd } from '../session/sessionNumber';

/** Shows a layer once more. False when that is no longer possible. */
export type Reopening = () => boolean;

/** What closes each open layer, by the name of its entry. */
const openLayers = new Map<string, () => void>();
const reopenings = new Map<string, Reopening>();

/** The layers over the page at the present entry of the history, the top one last. */
const getLayers = (): readonly string[] => window.history.state?.layers ?? [];

export const isLayerEntry = () => getLayers().length > 0;

/** Gives the layer an entry on top of the page's own, or the one on which the client has come back to it. */
export function openLayer(close: () => void, reopen?: Reopening): string {
  const name = (!waiting && findClosedTop()) || Math.random().toString(36).slice(2);
  openLayers.set(name, close);
  if (reopen) reopenings.set(name, reopen);
  ensureEntry(name);
  return name;
}

/** The layer has gone, and its entry goes too if the client still stands there. */
export function closeLayer(name: string): void {
  // Whoever ends a session leads on by himself.
  if (!openLayers.delete(name)) return;
  // In development React leaves and comes back at once.
  queueMicrotask(() => {
    if (findClosedTop() && !waiting) stepBack();
  });
}

function findClosedTop(): string | undefined {
  const top = getLayers().at(-1);
  return top !== undefined && !openLayers.has(top) ? top : undefined;
}

/** Past the router, for which the page stays the same: its fields are kept. */
function ensureEntry(name: string): void {
  afterStepBack(() => {
    const layers = getLayers();
    if (!openLayers.has(name) || layers.includes(name)) return;
    window.history.pushState({ ...window.history.state, layers: [...layers, name] }, '');
  });
}

/** What waits for a step back that has been asked for; undefined while there is none. */
let waiting: (() => void)[] | undefined;
let patience: ReturnType<typeof setTimeout>;

function stepBack(): void {
  waiting ??= [];
  window.history.back();
  waitAtMost(10);
}

/** Another navigation may have cancelled the step. Turns are counted, since a busy page hears of it late. */
function waitAtMost(turns: number): void {
  clearTimeout(patience);
  patience = setTimeout(() => (turns > 1 ? waitAtMost(turns - 1) : goOn()), 50);
}

function goOn(): void {
  clearTimeout(patience);
  const runs = waiting ?? [];
  waiting = undefined;
  for (const run of runs) run();
}

/** Removing an entry takes the browser a moment. Whoever opened a page meanwhile would be carried back from it. */
export function afterStepBack(run: () => void): void {
  if (waiting) waiting.push(run);
  else run();
}

/** The client has gone back or forward, or an entry has been removed. */
function follow(): void {
  const layers = getLayers();
  for (const [name, close] of [...openLayers].reverse()) {
    // What has opened during a removal has no entry yet.
    if (waiting || layers.includes(name)) continue;
    close();
    // One that is busy stays, and must not lose its entry.
    setTimeout(() => ensureEntry(name));
  }
  const closed = findClosedTop();
  if (closed && !reopenings.get(closed)?.()) stepBack();
  else goOn();
}

window.addEventListener('popstate', follow);

onSessionEnd(() => {
  openLayers.clear();
  reopenings.clear();
});
