import { holdPhone } from '@kit/openSettings';
import { expect, it, vi } from 'vitest';
import { clearServicingCache } from './clearServicingCache';
import { useServicingFaqStore } from './useServicingFaqStore';
import { useServicingStore } from './useServicingStore';
import { useServicingVirtualRoutesStore } from './useServicingVirtualRoutesStore';

it('empties the stores, also of a route that still waits, and asks no phone in a browser', () => {
  const logged = vi.spyOn(console, 'error');
  useServicingStore.setState({
    activeCategory: { id: 'about' },
    systemData: [{ title: 'Mine' }],
    systemLoaded: true,
  });
  useServicingFaqStore.setState({ faqData: ['Why?'], faqDataLoaded: true });
  useServicingVirtualRoutesStore.getState().setVirtualRoute({ path: 'change-cfca-pin' });
  clearServicingCache();
  for (const store of [useServicingStore, useServicingFaqStore, useServicingVirtualRoutesStore]) {
    expect(store.getState()).toEqual(store.getInitialState());
  }
  expect(logged).not.toHaveBeenCalled();
});

it("logs the phone's chat out, though live banking never answers and the chat can't be hidden", () => {
  const { calls, answers, rejections } = holdPhone();
  answers['ravLink.forceQuitRavLink'] = new Promise(() => {});
  rejections['zvMoxtra.hide'] = 'not shown';
  clearServicingCache();
  expect(calls.map(({ method }) => method)).toEqual(['forceQuitRavLink', 'hide', 'logout']);
});
