import { toWebAddress } from '@/services/bridge/openableAddress';
import { toScriptLiteral } from '@/services/bridge/toScriptLiteral';
import { toStandInAddress } from '@/services/mock/standInAddress';
import type { SsoTokenAnswer } from '../api';

/** What signs the client on to the trading site. The fields are posted in their order. */
export interface SignOnForm {
  action: string;
  fields: Readonly<Record<string, string>>;
}

/** Nothing for an answer without a token, or whose address is no page of the web. */
export function readSignOnForm(answer: SsoTokenAnswer | null): SignOnForm | undefined {
  const address = toWebAddress(answer?.onlineEqtUrl);
  if (!address || !answer?.ssoToken) return undefined;
  return {
    action: toStandInAddress(address),
    fields: { ssoToken: answer.ssoToken, trackingId: answer.trackingId ?? '' },
  };
}

/** The browser leaves the application. */
export function postInOwnWindow({ action, fields }: SignOnForm): void {
  const form = Object.assign(document.createElement('form'), { method: 'POST', action });
  for (const [name, value] of Object.entries(fields)) {
    form.append(Object.assign(document.createElement('input'), { type: 'hidden', name, value }));
  }
  document.body.append(form);
  form.submit();
}

/** Posts the form from the blank page of the phone app's web view, which also runs it in every later page. */
export function buildInjectionScript({ action, fields }: SignOnForm): string {
  return `(function () {
  if (window.location.href !== 'about:blank') return;
  function post() {
    var form = document.createElement('form');
    form.method = 'POST';
    form.action = ${toScriptLiteral(action)};
    ${toScriptLiteral(Object.entries(fields))}.forEach(function (field) {
      var input = document.createElement('input');
      input.type = 'hidden';
      input.name = field[0];
      input.value = field[1];
      form.appendChild(input);
    });
    document.body.appendChild(form);
    form.submit();
  }
  if (document.readyState === 'loading') document.addEventListener('DOMContentLoaded', post);
  else post();
})();`;
}
