import { ast, defineRule, registerDiagnostic } from '@biomejs/runtime/plugin';

/** `noRestrictedGlobals` and `noRestrictedImports` of biome.json know only the bare names. */
const SUBSTITUTES = [
  [
    /^(?:window|globalThis|self)\s*\??\.\s*(?:local|session)Storage$/,
    'A browser that blocks cookies throws here. Use safeLocalStorage or safeSessionStorage of services/browserStorage.',
  ],
  [
    /^React\s*\.\s*lazy$/,
    'It keeps a failure for ever, so that trying again is in vain. Use lazyPage, which asks anew.',
  ],
];

export const noPlainGlobals = defineRule({
  query: ast('JS_STATIC_MEMBER_EXPRESSION'),
  run(node) {
    const message = SUBSTITUTES.find(([pattern]) => pattern.test(node.text.trim()))?.[1];
    if (message) registerDiagnostic(node, 'error', message);
  },
});
