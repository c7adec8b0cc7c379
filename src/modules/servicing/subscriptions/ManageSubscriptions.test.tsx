import { accepted, refused } from '@kit/fakeBackEnd';
import { expectAddress, isDisabled, openSettings, pressTwice, SYSTEM_ISSUES } from '@kit/openSettings';
import { press } from '@kit/renderInModule';
import { screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, it } from 'vitest';

const LOAD = '/mce/retrieveMceSettings';
const SAVE = '/mce/storeMceSettings';
const tick = async (name: RegExp) => userEvent.click(await screen.findByRole('checkbox', { name }));

it('sends every publication of the answer back, also one that it cannot show', async () => {
  const publicationTypes = [
    { key: 'IB', value: false },
    { key: 'NEW', value: true },
    { key: 'GMO', value: true },
  ];
  const sentTo = await openSettings('/manage-subscriptions', {
    answers: { [LOAD]: [accepted({ publicationTypes })] },
  });
  await tick(/Investment Briefing/);
  expect(screen.getAllByRole<HTMLInputElement>('checkbox').map(({ value }) => value)).toEqual(['GMO', 'IB']);
  await pressTwice('Submit');
  await expectAddress('/manage-subscriptions/success');
  expect(sentTo(SAVE).map(({ requestBody }) => requestBody)).toEqual([
    { publicationTypes: publicationTypes.map(({ key }) => ({ key, value: true })) },
  ]);
});

it('sends neither an unchanged nor an empty choice', async () => {
  await openSettings('/manage-subscriptions');
  for (const [name, canSend] of [
    [/Daily Notes/, true],
    [/Daily Notes/, false],
    [/Outlook/, true],
    [/Digest/, false],
  ] as const) {
    await tick(name);
    expect(isDisabled('Submit')).toBe(!canSend);
  }
});

it('says so when it has no publication to offer', async () => {
  const answer = accepted({ publicationTypes: [{ key: 'NEW', value: true }] });
  await openSettings('/manage-subscriptions', { answers: { [LOAD]: [answer] } });
  await screen.findByText(/no publications to subscribe to/);
});

it('tells of each failure, and has a way on', async () => {
  await openSettings('/manage-subscriptions', { answers: { [LOAD]: ['lost'], [SAVE]: [refused('E1')] } });
  await press('OK');
  await press('Try again');
  await tick(/Daily Notes/);
  await press('Submit');
  await screen.findByText(SYSTEM_ISSUES);
  await expectAddress('/manage-subscriptions');
});
