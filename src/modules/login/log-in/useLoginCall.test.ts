import { accepted, fakeBackEnd } from '@kit/fakeBackEnd';
import { provideModule } from '@kit/renderInModule';
import { renderHook } from '@testing-library/react';
import { expect, it } from 'vitest';
import { StaleSessionError } from '@/services/session/sessionNumber';
import { dxaLoginTexts } from '../locales/dxaLoginTexts';
import { useLoginCall } from './useLoginCall';

it('sends nothing for a client who has left the page, but what clears up after him', async () => {
  const sent = fakeBackEnd(accepted());
  const wrapper = provideModule({ texts: dxaLoginTexts });
  const { result, unmount } = renderHook(
    () => ({ store: useLoginCall('/store', {}), clear: useLoginCall('/clear', { isCleanUp: true }) }),
    { wrapper },
  );
  const { store, clear } = result.current;
  unmount();
  await expect(store.mutateAsync({})).rejects.toThrow(StaleSessionError);
  await clear.mutateAsync({});
  expect(sent.map(({ url }) => url)).toEqual([expect.stringContaining('/clear')]);
});
