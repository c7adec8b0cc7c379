import { ast, defineRule, registerDiagnostic } from '@biomejs/runtime/plugin';

const CONSOLE_CALL = /^console\s*\.\s*(?:error|warn|info|log|debug)\s*\(([\s\S]*)\)$/;
const WHOLE_RECORD = /(?:^|,)\s*(error|err|e|exception|reason|failure|response|request|headers)\s*(?=[,}]|$)/;

export const noWholeErrorInLog = defineRule({
  query: ast('JS_CALL_EXPRESSION'),
  run(node) {
    const found = WHOLE_RECORD.exec(CONSOLE_CALL.exec(node.text)?.[1] ?? '');
    if (!found) return;
    registerDiagnostic(
      node,
      'error',
      `Tokens and passwords travel in whole errors, requests and answers. Log describeFailure(${found[1]}) from services/logging instead.`,
    );
  },
});
