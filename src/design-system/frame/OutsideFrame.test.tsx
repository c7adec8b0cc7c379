/*
 * Checks which address the frame really loads in each environment, and which events reach its
 * callbacks. The environment is set in the shared config store before each render, because the
 * address is worked out while rendering.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { useConfigStore } from '@/services/environment/useConfigStore';
import { OutsideFrame } from './OutsideFrame';

const PARTNER = 'https://partner.example';
const getFrame = () => screen.getByTitle<HTMLIFrameElement>('Partner');

// The third row has a host that merely begins with the partner's, so it must not be redirected in
// the mock environment. A null source means the attribute is absent.
it.each([
  ['prod', `${PARTNER}/a?b=1`, `${PARTNER}/a?b=1`],
  ['mock', `${PARTNER}/a?b=1`, `${window.location.origin}/stand-in/partner.example/a?b=1`],
  ['mock', 'https://partner.example.org/', 'https://partner.example.org/'],
  ['prod', 'javascript:alert(1)', null],
  ['prod', 'duradaze://landing', null],
  ['prod', '', null],
] as const)('in %s loads for "%s" %s', (env, address, source) => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  useConfigStore.getState().setEnv(env);
  render(<OutsideFrame address={address} title="Partner" />);
  // The attribute is read instead of the `src` property, which could not tell an absent address
  // from an empty one.
  expect(getFrame().getAttribute('src')).toBe(source);
});

it('hands on its errors, and only the messages of its own window and origin', () => {
  useConfigStore.getState().setEnv('prod');
  const heard: unknown[] = [];
  render(
    <OutsideFrame
      address={`${PARTNER}/a`}
      title="Partner"
      onMessage={({ data }) => heard.push(data)}
      onError={() => heard.push('error')}
    />,
  );
  const own = getFrame().contentWindow;
  // The first two messages each break just one condition, window or origin, so the test fails if
  // either check is dropped.
  for (const message of [
    { data: 'other window', source: window, origin: PARTNER },
    { data: 'other origin', source: own, origin: 'https://evil.example' },
    { data: 'hello', source: own, origin: PARTNER },
  ]) {
    fireEvent(window, new MessageEvent('message', message));
  }
  // The event is sent to the iframe element itself, where the component attaches its own listener.
  fireEvent.error(getFrame());
  expect(heard).toEqual(['hello', 'error']);
});
