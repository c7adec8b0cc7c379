import type { LegacyNavigation } from './LegacyNavigation';

/** The operation of the legacy application that opens each page; a market lists only what it offers. */
export type LegacyOperations = Readonly<Partial<Record<LegacyNavigation, string>>>;

/** A value as source text, safe also inside a page's script element. */
function toLiteral(value: unknown): string {
  const text = JSON.stringify(value) ?? '';
  return text.replace(
    /[<>\u2028\u2029]/g,
    (character) => `\\u${character.charCodeAt(0).toString(16).padStart(4, '0')}`,
  );
}

function buildCall(operation: string, argument?: unknown): string {
  return `LegacyBridge.${operation}(${toLiteral(argument)});`;
}

export function buildSetupScript(environment: object, login: object): string {
  return `${buildCall('setupEnv', environment)}\n${buildCall('login', login)}`;
}

export function buildNavigationScript(
  operations: LegacyOperations,
  target: LegacyNavigation,
  parameters?: object,
): string {
  const operation = operations[target];
  return operation ? buildCall(operation, parameters) : '';
}

/** Runs the statements once, as soon as the legacy application is there to take them. */
export function buildStartupScript(statements: string): string {
  return `var orvaneInitTimer = setInterval(function () {
  if (typeof LegacyBridge === 'undefined') return;
  clearInterval(orvaneInitTimer);
  ${statements}
}, 100);`;
}
