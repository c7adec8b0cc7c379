/*
 * Opens settings pages with chosen services in the store, and checks which tabs, cards and
 * redirects come of them. The last table renders subtitles alone, without a page around them.
 */
import { expectAddress, holdPhone, openSettings } from '@kit/openSettings';
import { press } from '@kit/renderInModule';
import { render, screen, waitFor } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { settingsServices } from '../mock-answers/serviceMocks';
import type { Service } from '../stores/serviceRecords';
import { useServicingStore } from '../stores/useServicingStore';
import { renderSubTitle } from './renderSubTitle';

/**
 * The services have to be in the store by the time the page looks for its address, or it would
 * redirect to the landing.
 */
const open = (path: string, services: Service[] = settingsServices) =>
  openSettings(`/settings/${path}`, { prepare: () => useServicingStore.getState().setSystemData(services) });

// One address has only the service right, the other only the category.
it.each(['appconfig/unknown', 'unknown/security'])('leads from %s to the landing', async (path) => {
  await open(path);
  await expectAddress('');
});

it('shows what the phone can do, though one of its checks fails', async () => {
  const { answers, rejections } = holdPhone();
  // One check rejects and another answers unsupported, yet the remaining entry must still appear,
  // exactly once.
  rejections['zvSoftToken.checkRegistrationStatus'] = 'broken';
  answers['biometric.getType'] = 'unsupported';
  await open('appconfig/security');
  expect(await screen.findAllByRole('button', { name: 'Login Methods' })).toHaveLength(1);
  expect(screen.queryByText('DE Dazuvi Key')).toBeNull();

  await press('Communication');
  await expectAddress('/settings/appconfig/communication');
  // This category has a tab but no card left, so no empty group is drawn.
  expect(screen.queryByRole('group')).toBeNull();
});

it('makes no tab of a category without entries, and opens a secure address outside the app', async () => {
  const opened = vi.spyOn(window, 'open').mockImplementation(() => null);
  const entrys = [{ title: 'Guide', link: 'https://www.bank.example/guide' }];
  await open('s/a', [
    {
      id: 's',
      title: 'S',
      categories: [
        { id: 'a', title: 'A', entrys },
        { id: 'b', title: 'B' },
      ],
    },
  ]);
  await press('Guide');
  expect(opened).toHaveBeenCalledWith('https://www.bank.example/guide', '_system');
  expect(screen.queryByRole('button', { name: 'B' })).toBeNull();
});

// Only the first is markup. The others fail the pattern in turn: no closing tag, a line break that
// the dot doesn't match, and a closing tag in another case.
it.each([
  ['Now <b>on</b><script>steal()</script>', 'Now on'],
  ['One<br/>two', 'One<br/>two'],
  ['<b>One\ntwo</b>', '<b>One\ntwo</b>'],
  ['<b>One</B>', '<b>One</B>'],
])('shows the subtitle %j as %j', async (subTitle, text) => {
  const { container } = render(renderSubTitle({ subTitle }));
  await waitFor(() => expect(container.textContent).toBe(text));
});
