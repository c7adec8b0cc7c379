/** What the folder of a style sheet decides: its scope class and from which viewport width its lengths stop growing. */
export interface StyleSheet {
  /** The design system's and the shell's sheets measure with `--px-unit-402`; feature modules with plain vw and px. */
  kind: 'core' | 'module';
  scopeClass: string;
  /** The width from which one design pixel is one pixel. */
  fullSizeFrom: number;
}

/** Scope names that differ from the module's folder name. */
const SCOPE_NAMES: Record<string, string> = {
  activities: 'payment',
  'payment-hub': 'payment',
  'retail-login': 'login',
  shared: 'shared-module',
};

/** Modules whose lengths keep growing with the viewport up to another width than 402 px. */
const FULL_SIZE_FROM: Record<string, number> = { holdings: 500, servicing: 500 };

export const DESIGN_WIDTH = 402;

/** The sheet at `path`, or nothing when it is not one of the application's own (a library's, that of a page beside it). */
export function describeStyleSheet(path: string): StyleSheet | undefined {
  const inSource = pathInSource(path);
  if (inSource === undefined || inSource.startsWith('pages/')) return undefined;

  const module = /^modules\/([^/]+)\//.exec(inSource)?.[1];
  if (module === undefined) {
    return { kind: 'core', scopeClass: 'mf__css-core', fullSizeFrom: DESIGN_WIDTH };
  }
  const suffix = inSource.startsWith(`modules/${module}/submodule/`) ? '-submodule' : '';
  return {
    kind: 'module',
    scopeClass: `mf__css-${SCOPE_NAMES[module] ?? module}${suffix}`,
    fullSizeFrom: FULL_SIZE_FROM[module] ?? DESIGN_WIDTH,
  };
}

/** The path below `src/`, without a bundler's query; nothing for files elsewhere. */
export function pathInSource(path: string): string | undefined {
  const plain = path.replaceAll('\\', '/').replace(/\?.*$/, '');
  if (plain.includes('/node_modules/')) return undefined;
  return /(?:^|\/)src\/((?:design-system|shell|modules|pages|platform)\/.+)$/.exec(plain)?.[1];
}
