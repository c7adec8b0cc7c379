import { toScriptLiteral } from '@/services/bridge/toScriptLiteral';
import type { LegacyNavigation } from './LegacyNavigation';

/** The operation of the legacy application that opens each page; a market lists only what it offers. */
export type LegacyOperations = Readonly<Partial<Record<LegacyNavigation, string>>>;

function buildCall(operation: string, argument?: unknown): string {
  return `LegacyBridge.${operation}(${toScriptLiteral(argument)});`;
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
