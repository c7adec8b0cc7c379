import { posix } from 'node:path';

/** Also what is imported as a type, for its effect, or when it is needed. */
const IMPORT = /\b(?:from|import)\s*\(?\s*'((?:@\/|\.\.?\/)[^']+)'/g;

/** For each file or folder the neighbours that it imports from, each with one such import in words. */
type Graph = Map<string, Map<string, string>>;

/** The two neighbours that hold these files, or are these files. A folder's name ends in "/". */
function findNeighbours(...files: [string, string]): string[] {
  const paths = files.map((file) => file.replace(/\.tsx?$/, '').split(/(?<=\/)/));
  const [first = [], second = []] = paths;
  const fork = first.findIndex((step, depth) => step !== second[depth]);
  return paths.map((steps) => steps.slice(0, fork + 1).join(''));
}

function buildGraph(sources: Record<string, string>): Graph {
  const graph: Graph = new Map();
  for (const [file, text] of Object.entries(sources)) {
    for (const [, source = ''] of text.matchAll(IMPORT)) {
      const imported = source.startsWith('@/') ? source.slice(2) : posix.join(posix.dirname(file), source);
      const [from = '', to = ''] = findNeighbours(file, imported);
      graph.set(from, (graph.get(from) ?? new Map()).set(to, `${file} imports ${source}`));
    }
  }
  return graph;
}

/** The fewest imports that lead from a folder back to it. */
function findWayBack(graph: Graph, folder: string): string[] | undefined {
  const ways = new Map<string, string[]>([[folder, []]]);
  for (const [place, way] of ways) {
    for (const [next, step] of graph.get(place) ?? []) {
      if (next === folder) return [...way, step];
      if (!ways.has(next)) ways.set(next, [...way, step]);
    }
  }
  return undefined;
}

/**
 * Each circle through a folder, as the imports that make it. The linter sees only circles of files.
 * `sources` are texts by their path under src/.
 */
export function findFolderCircles(sources: Record<string, string>): string[][] {
  const graph = buildGraph(sources);
  const circles = new Map<string, string[]>();
  for (const place of graph.keys()) {
    const circle = place.endsWith('/') && findWayBack(graph, place);
    if (circle) circles.set([...circle].sort().join(), circle);
  }
  return [...circles.values()];
}
