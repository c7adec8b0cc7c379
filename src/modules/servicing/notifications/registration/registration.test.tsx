import { lateAnswer, restAccepted, restRefused } from '@kit/fakeBackEnd';
import {
  answerByPath,
  findDialog,
  getPage,
  goTo,
  openCommunication,
  stepBack,
} from '@kit/renderCommunication';
import { logOut, press } from '@kit/renderInModule';
import { renderInServicing } from '@kit/renderInServicing';
import { startPhone } from '@kit/startPhone';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { describe, expect, it, vi } from 'vitest';
import { useNotificationStore } from '@/modules/shared/notifications/useNotificationStore';
import { Market } from '@/services/environment/environment';
import { useCommunicationHubStore } from '../../stores/useCommunicationHubStore';
import { SwitchItem } from '../settings/SwitchItem';

const IN = { market: Market.IN };
const introduce = (source: string) => `/notification/registration-introduction?source=${source}`;
const getSource = () => useCommunicationHubStore.getState().registrationSource;
const WITH_TOKEN = {
  'zvSoftToken.checkOfflinePinStatus': true,
  'zvSoftToken.checkRegistrationStatus': true,
  'tnc.open': 'agree',
};
const REGISTERED = { 'notificationService.getRegistrationInfo': { isRegistered: true } };

async function agreeAndProceed() {
  const terms = await screen.findByRole('checkbox');
  await act(async () => terms.click());
  await press('Proceed');
}

describe('the registration', () => {
  it('registers once, also when the welcome notices fail, and returns to where it began', async () => {
    const phone = startPhone({
      answers: { ...WITH_TOKEN, 'deviceInfo.getDeviceUUID': 'IN-7' },
      rejections: { 'notificationService.addNotifications': 'full' },
    });
    const getSent = answerByPath({ '/enable': restAccepted({}) });
    await openCommunication(introduce('inboxhome'), IN);
    await agreeAndProceed();
    const turnOn = screen.getByRole('button', { name: 'Understand and Turn on' });
    fireEvent.click(turnOn);
    fireEvent.click(turnOn);

    await screen.findByText('Push notification is set');
    expect(getSent('/enable')).toEqual([
      { deviceId: 'IN-7', option: { PUSH_NOTIFICATION: true, MARKETING_ALERT: true } },
    ]);
    expect(phone.getCalls('notificationService.setRegistrationInfo')).toMatchObject([
      [{ isRegistered: true, deviceRegistrationId: 'host-device-registration' }],
    ]);
    await press('Done');
    expect([getPage(), getSource()]).toEqual(['/start', '']);
  });

  it('does not tick the box when the terms are closed, and forgets its source when the client steps back', async () => {
    startPhone({ answers: { 'tnc.open': 'close' } });
    await openCommunication(introduce('login'), IN);
    await agreeAndProceed();
    expect([getPage(), getSource()]).toEqual([introduce('login'), 'login']);
    await stepBack();
    expect(getSource()).toBe('');
  });

  it('passes a registered phone straight to the result, which leads one step back', async () => {
    startPhone({ answers: REGISTERED });
    await openCommunication('/inbox', IN);
    await goTo(introduce('inboxhome'));
    await press('Login');
    expect(getPage()).toBe('/inbox');
  });

  it.each([
    ['login', ['Cancel']],
    ['relogin', ['Cancel', 'Login']],
  ])('lets the waiting %s go on when the client declines', async (source, buttons) => {
    startPhone();
    const goOn = vi.fn();
    await openCommunication(introduce(source), {
      ...IN,
      prepare: () => useNotificationStore.getState().setNotificationProcessPendingTask(goOn),
    });
    for (const name of buttons) await press(name);
    expect(goOn).toHaveBeenCalledOnce();
  });

  it.each([
    [restAccepted({}), 'Push notification is set', 'Done'],
    [restRefused(), /We couldn't update your notification settings/, 'Continue'],
  ])('tells a client who has stepped back how it ended: %#', async (answer, title, button) => {
    startPhone({ answers: WITH_TOKEN });
    const late = lateAnswer();
    const getSent = answerByPath({ '/enable': late.step });
    await openCommunication(introduce('inboxhome'), IN);
    await agreeAndProceed();
    await press('Understand and Turn on');
    await waitFor(() => expect(getSent('/enable')).toHaveLength(1));
    await stepBack();
    await act(async () => late.arrive(answer));
    await findDialog(title);
    await press(button);
    expect(getPage()).toBe(introduce('inboxhome'));
  });

  it('writes nothing to the phone when the session ends first', async () => {
    const phone = startPhone();
    const late = lateAnswer();
    const getSent = answerByPath({ '/enable': late.step });
    await openCommunication('/notification/registration-confirmation', IN);
    await press('Understand and Turn on');
    await waitFor(() => expect(getSent('/enable')).toHaveLength(1));
    logOut();
    await act(async () => late.arrive(restAccepted({})));
    expect(phone.getCalls('notificationService.setRegistrationInfo')).toEqual([]);
    expect(getPage()).toBe('/notification/registration-confirmation');
  });
});

describe('the settings', () => {
  const SWITCH = 'Notification Inbox Alerts';
  const findSwitch = (name: string, pressed: boolean) => screen.findByRole('button', { name, pressed });

  it('turn the inbox on after the terms, and show the error page when it cannot be turned off', async () => {
    startPhone({ answers: WITH_TOKEN });
    const getSent = answerByPath({ '/enable': restAccepted({}), '/disable': restRefused() });
    await openCommunication('/notification/manage', IN);
    await press(SWITCH);
    await findSwitch(SWITCH, true);
    await press(SWITCH);
    await press('Yes');
    await screen.findByText('Oops!');
    expect(getSent('/disable')).toEqual([
      { deviceId: 'IN-host-device-in', option: { PUSH_NOTIFICATION: false, MARKETING_ALERT: false } },
    ]);
    await press('Continue');
    await findSwitch(SWITCH, true);
  });

  it.each([
    ['setting', '/registration/device-feature', { pushToken: 'host-push-token' }],
    ['type', '/common-preference/inbox-notification', {}],
  ])('of the kind "%s" stand as the back end last said', async (type, path, identity) => {
    startPhone();
    const page = (status: boolean) =>
      restAccepted({
        configList: [
          {
            id: 'all',
            label: 'All',
            status: true,
            isExpandedByDefault: true,
            childrenList: [{ id: 'offers', label: 'Offers', status }],
          },
        ],
      });
    const answers = { [`${path}/fetch`]: page(false), [`${path}/configure`]: restRefused() } as Parameters<
      typeof answerByPath
    >[0];
    const getSent = answerByPath(answers);
    await openCommunication(`/notification/manage/${type}`, IN);
    await press('Offers');
    await press('OK');
    await findSwitch('Offers', false);

    Object.assign(answers, { [`${path}/fetch`]: page(true), [`${path}/configure`]: restAccepted({}) });
    await press('Offers');
    await findSwitch('Offers', true);
    expect(getSent('/configure').at(-1)).toEqual({ ...identity, id: 'offers', status: true });
  });

  it('have a switch that moves by itself where nobody decides for it', async () => {
    renderInServicing(<SwitchItem title="Alone" isSwitchChecked />);
    await press('Alone');
    await findSwitch('Alone', false);
  });

  it('are left when they cannot be read', async () => {
    answerByPath({ '/fetch': restRefused() });
    await openCommunication('/notification/manage/type', IN);
    await findDialog(/unable to process/);
    await press('OK');
    expect(getPage()).toBe('/start');
  });
});
