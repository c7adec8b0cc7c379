import { ast, defineRule, registerDiagnostic } from '@biomejs/runtime/plugin';

const OPENS_ADDRESS =
  /^(?:target\s*=\s*['"{]|window\s*\.\s*open\s*\(|(?:\w+\s*\.\s*)?location\s*(?:\.\s*href\s*)?=|(?:\w+\s*\.\s*)?location\s*\.\s*(?:assign|replace)\s*\()/;

/** The files through which every address is opened, see `toOpenableAddress`. */
const OPENERS = ['services/bridge/useBrowser.ts', 'design-system/link/OutsideLink.tsx'];

export const noUncheckedAddress = defineRule({
  query: ast('JSX_ATTRIBUTE', 'JS_CALL_EXPRESSION', 'JS_ASSIGNMENT_EXPRESSION'),
  run(node, { filePath }) {
    const file = filePath.replaceAll('\\', '/').split('/src/').pop();
    if (OPENERS.includes(file) || !OPENS_ADDRESS.test(node.text.trim())) return;
    registerDiagnostic(
      node,
      'error',
      'Addresses may come from outside and run a script. Use OutsideLink for a link, and useBrowser to open one.',
    );
  },
});
