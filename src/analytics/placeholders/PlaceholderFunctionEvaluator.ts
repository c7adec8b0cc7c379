/*
 * Evaluates the call expressions of a page configuration against one table of named functions,
 * which the constructor fills. `handleFunctions` cuts a text at "+" and hands each call to
 * `execFunction`; that reads the arguments through `readArguments`, which comes back to
 * `execFunction` for a nested call, so the innermost call runs first. A call that fails yields the
 * empty text and the calls around it still run.
 */
import type { ConfigurationService } from '../ConfigurationService';
import { type Fields, follow, hasFields } from '../fields';
import { getDomElementById, getDomQuerySelector, getDomQuerySelectorAll } from './elementFunctions';

type PlaceholderFunction = (...values: unknown[]) => unknown;

const onText =
  (read: (argument: string) => unknown): PlaceholderFunction =>
  (value) =>
    read(String(value));

const BUILT_IN: Readonly<Record<string, PlaceholderFunction>> = {
  getDomQuerySelector: onText(getDomQuerySelector),
  getDomQuerySelectorAll: onText(getDomQuerySelectorAll),
  getDomElementById: onText(getDomElementById),
  // Both operands were read before the call, so neither is skipped. A missing element arrives as
  // '', which is falsy, and LogicalOR then takes the second operand.
  LogicalOR: (a, b) => a || b,
  LogicalAND: (a, b) => a && b,
  LogicalNOT: (a) => !a,
  Ternary: (condition, a, b) => (condition ? a : b),
};

const removeQuotes = (text: string) => text.replaceAll("'", '');

/** Cuts at the commas that stand outside parentheses. */
function splitArguments(text: string): string[] {
  const pieces = [''];
  let depth = 0;
  for (const character of text) {
    if (character === '(') depth += 1;
    if (character === ')') depth -= 1;
    if (character === ',' && depth === 0) pieces.push('');
    else pieces[pieces.length - 1] += character;
  }
  return pieces.map((piece) => piece.trim());
}

export interface PlaceholderSources {
  service: ConfigurationService;
  /** Texts for `getTranslation`; else those of the service. */
  translations?: Fields | undefined;
  /** The operations of the service that expressions may call. */
  appFunctions?: readonly string[] | undefined;
}

/**
 * Reads the small expressions of page configurations: calls of the named functions, one in another, and texts joined by
 * "+". Nothing else can be called.
 *
 *   Deposit: + getDomQuerySelector(('[data-analytics-id=card_1]')?.textContent)
 */
export class PlaceholderFunctionEvaluator {
  private readonly functions: ReadonlyMap<string, PlaceholderFunction>;

  constructor({ service, translations, appFunctions = [] }: PlaceholderSources) {
    // The texts are looked up at each call, not once here; `a?.b.c` is followed as a, b, c.
    const getTranslation = onText((path) => {
      const texts = hasFields(translations) ? translations : service.importTranslationsFromApp;
      return follow(texts, path.split(/\?*\./));
    });
    const ofApplication = appFunctions.map((name): [string, PlaceholderFunction] => [
      name,
      (...values) => (service as unknown as Record<string, PlaceholderFunction>)[name]?.(...values),
    ]);
    // A later entry replaces an earlier one of the same name, so an operation of the application
    // wins over a built-in.
    this.functions = new Map([
      ['getTranslation', getTranslation],
      ...Object.entries(BUILT_IN),
      ...ofApplication,
    ]);
  }

  getFuncPlaceholders(): string[] {
    return [...this.functions.keys()];
  }

  isExpression(text: string): boolean {
    return this.getFuncPlaceholders().some((name) => text.includes(name));
  }

  handleFunctions(text: string): unknown {
    // Without "+" the value keeps its type, such as an element or a boolean; with it the result is
    // one text, to which a falsy value adds nothing.
    if (!text.includes('+')) return this.execFunction(text);
    const pieces = text.split('+').map((piece) => piece.trim());
    return pieces
      .map((piece) => (this.isExpression(piece) ? this.execFunction(piece) || '' : removeQuotes(piece)))
      .join('');
  }

  /** The value of one call; the empty text when it is none, or fails. */
  execFunction(term: string): unknown {
    // The name ends at the first parenthesis and the argument at the last: `Ternary(LogicalNOT(a),
    // b, c)` gives `Ternary` and `LogicalNOT(a), b, c`.
    const [, name = '', argument = ''] = /^([^(]*)\((.*)\)/s.exec(term) ?? [];
    if (!name) return '';
    const run = this.functions.get(name);
    if (!run) {
      console.warn('Analytics: unknown function in the page configuration:', name);
      return '';
    }
    try {
      return run(...this.readArguments(argument)) ?? '';
    } catch {
      return '';
    }
  }

  private readArguments(text: string): unknown[] {
    const pieces = splitArguments(text);
    // A single argument keeps its quotes, because `getSelector` finds a selector by them.
    const readPlain = pieces.length > 1 ? removeQuotes : (piece: string) => piece;
    return pieces.map((piece) => (this.isExpression(piece) ? this.execFunction(piece) : readPlain(piece)));
  }
}
