import { fakeBackEnd, lateAnswer, restAccepted } from '@kit/fakeBackEnd';
import { renderInInvest } from '@kit/renderInInvest';
import { getAddress } from '@kit/renderInModule';
import { act, fireEvent, renderHook, screen } from '@testing-library/react';
import { MemoryRouter } from 'react-router';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Tavn } from './Tavn';
import { useSsoMessage } from './useSsoMessage';

const PARTNER = 'https://insurance.example';
const FIVE_MINUTES = 300_000;
const tokens = (number: number) =>
  restAccepted({ 'KVT-Access-Token': `A${number}`, 'KVT-Refresh-Token': `R${number}` });
const handOver = (number: number) => [`{"access-token":"A${number}","refresh-token":"R${number}"}`, PARTNER];

const wait = (milliseconds = 100) => act(() => vi.advanceTimersByTimeAsync(milliseconds));

function listenAsPartner() {
  const frame = screen.getByTitle<HTMLIFrameElement>('TAVN');
  const source = frame.contentWindow as Window;
  const heard = vi.spyOn(source, 'postMessage').mockImplementation(() => {}).mock.calls;
  const say = (data: unknown, origin = PARTNER) =>
    fireEvent(window, new MessageEvent('message', { data, origin, source }));
  return { frame, source, heard, say };
}

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

it('hands the partner his tokens when they come, when he asks, when he loads, and at each renewal', async () => {
  const sent = fakeBackEnd(restAccepted({ 'KVT-Access-Token': 'A0' }), tokens(1), tokens(2));
  const { unmount } = renderInInvest(<Tavn />);
  const { frame, heard, say } = listenAsPartner();
  await wait();
  say('{"event":"fetch-token"}');
  expect(heard).toEqual([]);

  await wait(FIVE_MINUTES);
  say('{"event":"fetch-token"}');
  await wait(FIVE_MINUTES);
  fireEvent.load(frame);
  expect(heard).toEqual([1, 1, 2, 2].map(handOver));

  unmount();
  await wait(FIVE_MINUTES);
  expect(sent.map(({ body }) => body)).toEqual(
    Array(3).fill('{"targetSystem":"INSURE","targetFunction":"TAVN","attributes":{}}'),
  );
});

it('follows the partner to a route, and ignores what is not his or not understood', async () => {
  fakeBackEnd(tokens(1));
  renderInInvest(<Tavn />);
  await wait();
  const { heard, say } = listenAsPartner();
  for (const data of [
    'fetch-token',
    '[]',
    { event: 'fetch-token' },
    '{"navigate":""}',
    '{"navigate":1}',
    '{"event":"fetch-context"}',
  ]) {
    say(data);
  }
  say('{"event":"fetch-token","navigate":"/a"}', 'https://evil.example');
  expect([heard, getAddress()]).toEqual([[], '/start']);
  say('{"navigate":"/logout"}');
  expect(getAddress()).toBe('/logout');
});

it('gives a context to a partner who asks a page that has one', () => {
  fakeBackEnd(lateAnswer().step);
  renderInInvest(<Tavn />);
  const { frame, source, heard } = listenAsPartner();
  const { contextMessageHandler } = renderHook(useSsoMessage, { wrapper: MemoryRouter }).result.current;
  for (const sender of [window, source]) {
    const event = new MessageEvent('message', {
      data: '{"event":"fetch-context"}',
      origin: PARTNER,
      source: sender,
    });
    contextMessageHandler(event, frame, { market: 'cn' });
  }
  expect(heard).toEqual([['{"context":{"market":"cn"}}', PARTNER]]);
});

it.each([
  ['a lost connection', 'ERR_NETWORK', 'Sorry, we are unable to process your request.'],
  ['an answer without data', restAccepted(), 'Sorry, we are unable to process your request.'],
  ['a refusal', { body: { status: '0', error: { title: 'Closed today' } } }, 'Closed today'],
])(
  'after %s takes the frame away, says so until the page is left, and renews no more',
  async (_, failure, title) => {
    const sent = fakeBackEnd(tokens(1), failure);
    const { rerender } = renderInInvest(<Tavn />);
    await wait(FIVE_MINUTES + 100);
    await wait(FIVE_MINUTES);
    expect([screen.queryByTitle('TAVN'), sent.length]).toEqual([null, 2]);
    expect(screen.getByText(title)).toBeTruthy();
    rerender(<p>Elsewhere</p>);
    expect(screen.queryByText(title)).toBeNull();
  },
);

it('can hold the frame back until the tokens are there', async () => {
  const first = lateAnswer();
  fakeBackEnd(first.step);
  renderInInvest(<Tavn waitsForTokens />);
  await wait();
  expect(screen.queryByTitle('TAVN')).toBeNull();
  first.arrive(tokens(1));
  await wait();
  const { frame, heard } = listenAsPartner();
  fireEvent.load(frame);
  expect(heard).toEqual([handOver(1)]);
});
