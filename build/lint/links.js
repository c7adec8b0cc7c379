import { ast, defineRule, registerDiagnostic } from '@biomejs/runtime/plugin';

const OPENS_WINDOW = /^(?:target\s*=\s*['"{]|window\s*\.\s*open\s*\()/;

/** The files through which every address is opened, see `toOpenableAddress`. */
const OPENERS = ['services/bridge/useBrowser.ts', 'design-system/link/OutsideLink.tsx'];

export const noUncheckedAddress = defineRule({
  query: ast('JSX_ATTRIBUTE', 'JS_CALL_EXPRESSION'),
  run(node, { filePath }) {
    const file = filePath.replaceAll('\\', '/').split('/src/').pop();
    if (OPENERS.includes(file) || !OPENS_WINDOW.test(node.text.trim())) return;
    registerDiagnostic(
      node,
      'error',
      'Addresses may come from outside and run a script. Use OutsideLink for a link, and useBrowser to open one.',
    );
  },
});
