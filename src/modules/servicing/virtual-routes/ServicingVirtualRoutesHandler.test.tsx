import { holdPhone } from '@kit/openSettings';
import { getAddress, logOut } from '@kit/renderInModule';
import { renderInServicing } from '@kit/renderInServicing';
import { act, waitFor } from '@testing-library/react';
import { expect, it, onTestFinished, vi } from 'vitest';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfigStore } from '@/services/environment/useConfigStore';
import { AppEvent } from '@/services/events/AppEvent';
import { EventBus } from '@/services/events/EventBus';
import { ServicingVirtualRoutesHandler } from './ServicingVirtualRoutesHandler';
import { renderServicingVirtualRoutes } from './servicingVirtualRoutes';

function mount() {
  const prepare = () =>
    useConfigStore.getState().setConfig(ModuleName.COMMON, { landingRoute: { value: '/landing/holdings' } });
  renderInServicing(<ServicingVirtualRoutesHandler />, { prepare });
}

const follow = (path: string) =>
  act(async () =>
    renderServicingVirtualRoutes()
      .find(({ key }) => key === path)
      ?.props.element.props.onRoute(),
  );

function listen(event: typeof AppEvent.ForceRedirectLogin | typeof AppEvent.LogoutAction) {
  const listener = vi.fn();
  const bus = EventBus.getInstance();
  bus.on(event, listener);
  onTestFinished(() => bus.off(event, listener));
  return listener;
}

it.each([
  ['click-chat-enquiry', 'enquiry'],
  ['click-chat-product', 'prodServ'],
])('signs on to the chat service for %s', async (path, targetFunction) => {
  mount();
  await follow(path);
  expect(getAddress()).toBe(
    `/landing/common/sso?targetSystem=C2C&targetFunction=${targetFunction}&targetWebview=system`,
  );
});

it('leaves the page after a forgotten PIN of the certificate only, and runs a route each time', async () => {
  const { answers } = holdPhone();
  mount();
  await follow('change-cfca-pin');
  expect(getAddress()).toBe('/start');
  answers['zvCFCA.changePin'] = 'forgetPinSuccess';
  await follow('change-cfca-pin');
  expect(getAddress()).toBe('/landing/holdings');
});

it.each([
  ['change-soft-token-pin', 'zvSoftToken', 'ERR_SOFT_TOKEN_RE_LOGIN', AppEvent.ForceRedirectLogin],
  ['change-soft-token-pin', 'zvSoftToken', 'ERR_SOFT_TOKEN_DISABLED', AppEvent.LogoutAction],
  ['change-cfca-pin', 'zvCFCA', 'ERR_CFCA_PIN_LOCKED', AppEvent.ForceRedirectLogin],
] as const)('ends the session when %s fails in %s with %s', async (path, service, errorCode, event) => {
  holdPhone().rejections[`${service}.changePin`] = { errorCode };
  const listener = listen(event);
  mount();
  await follow(path);
  await waitFor(() => expect(listener).toHaveBeenCalledOnce());
});

it("does not end the next client's session", async () => {
  let fail: (failure: unknown) => void = () => {};
  holdPhone().answers['zvCFCA.changePin'] = new Promise((_, reject) => {
    fail = reject;
  });
  const listener = listen(AppEvent.ForceRedirectLogin);
  mount();
  await follow('change-cfca-pin');
  logOut();
  await act(async () => fail({ errorCode: 'ERR_CFCA_PIN_LOCKED' }));
  expect(listener).not.toHaveBeenCalled();
});
