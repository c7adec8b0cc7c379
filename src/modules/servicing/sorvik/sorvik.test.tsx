import { accepted, lateAnswer, refused } from '@kit/fakeBackEnd';
import {
  type Answers,
  expectAddress,
  goHome,
  isDisabled,
  openSettings,
  pressTwice,
  SYSTEM_ISSUES,
} from '@kit/openSettings';
import { press } from '@kit/renderInModule';
import { act, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { describe, expect, it } from 'vitest';
import { sorvikKey } from '../mock-answers/sorvikMocks';

const VIEW = '/sorvik/sorvikView';
const DELETE = '/sorvik/deleteSorvik';
const INIT = '/sorvik/initSorvikAdd';
const ADD = '/sorvik/addSorvik';

describe('the linked markets', () => {
  it('disconnects the market on show, and tells when that is refused', async () => {
    const sentTo = await openSettings('/sorvik', { answers: { [DELETE]: [refused('E1')] } });
    await screen.findByText(/-1,491,744\.37/);
    await press('United Arab Emirates');
    await press('Disconnect United Arab Emirates Account');
    await press('Yes, please disconnect');
    await screen.findByText(SYSTEM_ISSUES);
    await press('OK');
    await press('Disconnect United Arab Emirates Account');
    await pressTwice('Yes, please disconnect');
    await expectAddress('/sorvik/disconnect/success');
    expect(sentTo(DELETE).map(({ requestBody }) => requestBody.countryCode)).toEqual(['AE', 'AE']);
  });

  it.each([
    ['hk', 1],
    ['SN', 0],
    [null, 0],
  ])(
    'draws a market whose fields are missing, and the protection of deposits for the centre %s',
    async (key, count) => {
      const productSummaryList = [
        {
          countryCode: 'BH',
          accountList: [{ availableBalance: 1234.5678 }, { availableBalance: null }],
        },
      ];
      const sentTo = await openSettings('/sorvik', {
        answers: {
          [VIEW]: [accepted({ productSummaryList })],
          '/see/cifPortfolioAccountMap': [accepted({ cifMap: { 1: { key } } })],
        },
      });
      await screen.findByText('1,234.568');
      screen.getByRole('button', { name: 'Disconnect BH Account' });
      await waitFor(() => expect(sentTo('/see/cifPortfolioAccountMap')).toHaveLength(1));
      await waitFor(() => expect(screen.queryAllByText(/Hong Kong Booking Centre/)).toHaveLength(count));
    },
  );

  it.each([
    ['returns to the landing', '', async () => {}],
    ['stays where he has gone meanwhile', '/landing/holdings', goHome],
  ])('a client who cannot see them %s', async (_, end, leave) => {
    await openSettings('/sorvik', { answers: { [VIEW]: ['lost'] } });
    await screen.findByText(SYSTEM_ISSUES);
    await leave();
    await press('OK');
    await expectAddress(end);
  });
});

describe('connecting a market', () => {
  async function fillIn(answers: Answers) {
    const sentTo = await openSettings('/sorvik/connect', {
      answers: { '/sorvik/sorvikCountry': ['lost'], ...answers },
    });
    await press('Try again');
    await waitFor(() => expect(screen.getByRole('combobox').dataset.disabled).not.toBe('true'));
    await userEvent.click(screen.getByRole('combobox'));
    await userEvent.click(await screen.findByText('Kenya'));
    await userEvent.type(screen.getByLabelText('Username'), 'abc');
    await userEvent.type(screen.getByLabelText('Password'), 'pw');
    expect(isDisabled('Connect')).toBe(true);
    await userEvent.click(screen.getByRole('checkbox'));
    expect(screen.getByRole('progressbar').getAttribute('aria-valuenow')).toBe('80');
    return sentTo;
  }

  it.each([
    ['Y', 'Y', 'a9993e364706816aba3e25717850c26c9cd0d89d', /^[\da-f]{512}$/],
    ['Y', 'N', 'abc', /^[\da-f]{512}$/],
    ['N', 'Y', 'abc', /^pw$/],
  ])('links once, with encryption %s and hashing %s', async (e2EEEnabled, userIdHash, username, password) => {
    const late = lateAnswer();
    const sentTo = await fillIn({ [INIT]: [late.step] });
    await press('Connect');
    await press('Connect');
    expect(screen.getByTestId('loading-overlay')).toBeTruthy();
    await act(async () => late.arrive(accepted({ ...sorvikKey, e2EEEnabled, userIdHash })));
    await expectAddress('/sorvik/connect/success');
    const { keyAlias, securityNonce } = sorvikKey;
    expect(sentTo(INIT)).toHaveLength(1);
    expect(sentTo(ADD).map(({ requestBody }) => requestBody)).toEqual([
      {
        country: 'KE',
        username,
        password: expect.stringMatching(password),
        termsAcceptance: true,
        e2EEEnabled,
        keyAlias,
        securityNonce,
      },
    ]);
  });

  it('goes on when the client leaves before the market has said how it wants the credentials', async () => {
    const late = lateAnswer();
    const sentTo = await fillIn({ [INIT]: [late.step] });
    await press('Connect');
    await goHome();
    await act(async () => late.arrive(accepted(sorvikKey)));
    await screen.findByRole('dialog', { name: /connected successfully/ });
    expect(sentTo(ADD)).toHaveLength(1);
  });

  it.each([
    ['asks for encryption without a key', accepted({ e2EEEnabled: 'Y' })],
    ['says nothing of encryption', accepted({ ...sorvikKey, e2EEEnabled: '' })],
    ['does not answer', 'lost'],
  ] as const)('sends nothing to a market that %s', async (_, answer) => {
    const sentTo = await fillIn({ [INIT]: [answer] });
    await press('Connect');
    await screen.findByText(SYSTEM_ISSUES);
    expect(sentTo(ADD)).toEqual([]);
  });

  it('keeps the inputs when the market does not know them', async () => {
    await fillIn({ [ADD]: [refused('ERR_SEC_VALIDATE_USER_FAILED')] });
    await press('Connect');
    await screen.findByText('You may have entered an incorrect Username or Password.');
    await press('OK');
    expect(isDisabled('Connect')).toBe(false);
  });
});
