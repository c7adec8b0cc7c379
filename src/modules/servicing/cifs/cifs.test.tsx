/*
 * Runs the CIF pages against a fake back end, from opening an address to the text shown, the
 * requests sent and the address reached. Each path has a list of answers that are used up in
 * order, so a second entry is what a retry or reload receives. The cases cover the list and its
 * removals, the success addresses and the form for adding.
 */
import { accepted, refused } from '@kit/fakeBackEnd';
import {
  type Answers,
  expectAddress,
  isDisabled,
  openSettings,
  pressTwice,
  SYSTEM_ISSUES,
} from '@kit/openSettings';
import { press } from '@kit/renderInModule';
import { screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { describe, expect, it, vi } from 'vitest';
import { useProductDataRefreshStore } from '@/modules/shared/log-in/useProductDataRefreshStore';

const VIEW = '/see/cifView';
const REMOVE = '/manage/deleteCif';
const ADD = '/manage/addCif';

/**
 * view(3) gives one CIF with index 3 whose code "HK7003" is shown as 7003, so tests can name a row
 * by its id.
 */
const view = (...ids: number[]) =>
  accepted({
    cifsVOList: ids.map((cifId) => ({
      cifId,
      investmentCenter: 'HK',
      baseCurrency: 'USD',
      groupValues: { NET_WORTH: -1234.5 },
    })),
    cifMap: Object.fromEntries(ids.map((id) => [id, { key: 'HK', value: `HK700${id}` }])),
  });

describe('the list', () => {
  it('says that it failed; once it is there, the rest of the application follows it', async () => {
    const refreshProductData = vi.fn(async () => {});
    useProductDataRefreshStore.setState({ refreshProductData });
    // The first reading is lost and the second, after the retry, brings one CIF.
    const sentTo = await openSettings('/manage-cif', { answers: { [VIEW]: ['lost', view(3)] } });
    await press('Try again');
    // Number, badge, caption and amount run together, because textContent puts nothing between
    // elements.
    expect((await screen.findByRole('listitem')).textContent).toBe('7003HKNet Position: USD -1,234.50');
    await waitFor(() => expect(refreshProductData).toHaveBeenCalledOnce());
    // Only the accepted list set off a refresh; the lost one did not.
    expect(sentTo('/see/cifPortfolioAccountMap')).toHaveLength(1);
  });

  // With two CIFs the client returns to the list; with one he is logged out.
  it.each([
    [[3, 4], '/manage-cif'],
    [[3], '/logout?type=common'],
  ])('removes one of %j, and goes on to %s', async (ids, next) => {
    const sentTo = await openSettings('/manage-cif', { answers: { [VIEW]: [view(...ids)] } });
    await press('Remove CIF 7003 (HK)');
    expect(screen.queryAllByText(/is the final CIF/)).toHaveLength(ids.length === 1 ? 1 : 0);
    await pressTwice('Yes, remove it');
    await screen.findByText('CIF - 7003(HK) has been removed from the account.');
    // The array has to match in length too, so this also proves that the second press sent
    // nothing.
    expect(sentTo(REMOVE)).toMatchObject([{ requestBody: { index: '3' } }]);
    await press('Done');
    await expectAddress(next);
  });

  // After the refusal view(4) stays unused and both rows remain; after the lost call it is read,
  // and one row is left.
  it.each([
    [refused('E1'), 2],
    ['lost', 1],
  ] as const)(
    'tells of a failed removal, and looks again when it may have happened',
    async (answer, count) => {
      await openSettings('/manage-cif', { answers: { [VIEW]: [view(3, 4), view(4)], [REMOVE]: [answer] } });
      await press('Remove CIF 7003 (HK)');
      await press('Yes, remove it');
      await screen.findByText(SYSTEM_ISSUES);
      await press('OK');
      await waitFor(() => expect(screen.getAllByRole('button', { name: /^Remove CIF/ })).toHaveLength(count));
    },
  );
});

// None of these passes isCifName: the first two have no brackets, and the third has letters before
// them.
it.each([
  ['add', 'Call%205555%200100'],
  ['add', '12345'],
  ['remove', 'Call(HK)'],
])("shows no words of a link's own on the page after %s: %s", async (change, words) => {
  await openSettings(`/manage-cif/${change}/success/${words}`);
  await expectAddress('/manage-cif');
});

// The counterpart of the table above: digits and hyphens before a two-letter centre are accepted.
it('names a CIF whose number has a hyphen', async () => {
  await openSettings('/manage-cif/remove/success/102319-1(SN)');
  await screen.findByText('CIF - 102319-1(SN) has been removed from the account.');
});

describe('the form', () => {
  // Leaves the form complete but unsent. Without an answer the list for ADD is empty.
  async function fillIn(answer: Answers[string][number] | undefined, number = '12345') {
    const sentTo = await openSettings('/manage-cif/add', { answers: { [ADD]: answer ? [answer] : [] } });
    await userEvent.type(await screen.findByLabelText('CIF Number'), number);
    await userEvent.click(screen.getByRole('combobox'));
    await userEvent.click(await screen.findByText('Hong Kong'));
    await userEvent.click(await screen.findByRole('radio'));
    return sentTo;
  }

  it('adds a CIF whose terms are accepted, and only then', async () => {
    const sentTo = await fillIn(accepted());
    // fillIn has already accepted the terms, so this click takes the acceptance back.
    await userEvent.click(screen.getByRole('radio'));
    expect(isDisabled('Add')).toBe(true);
    // The text beside the radio toggles it as well.
    await userEvent.click(screen.getByText('I accept the'));
    await pressTwice('Add');
    await screen.findByText('CIF - 12345(HK) has been added successfully.');
    expect(sentTo(ADD)).toMatchObject([
      { requestBody: { cifNumber: '12345', investmentCentre: 'HK', tAndCFlag: true } },
    ]);
  });

  it('takes digits only', async () => {
    // The centre and the terms are in order, so the letter alone keeps the button disabled. The
    // message shows because moving on to the centre has left the number field.
    await fillIn(undefined, '12a');
    expect(screen.getByText('Please enter numeric value(s).')).toBeTruthy();
    expect(isDisabled('Add')).toBe(true);
  });

  // The two known codes have texts of their own; the other two cases end in the same general one.
  it.each([
    [refused('ERR_ADD_CIF_DUPLICATE'), /already added/],
    [refused('ERR_ADD_CIF_FULL'), /Ref: 600/],
    [undefined, /Ref: 500/],
    ['lost', /Ref: 500/],
  ] as const)('tells why it was not added: %j', async (answer, message) => {
    await fillIn(answer);
    await press('Add');
    await screen.findByText(message);
  });
});
