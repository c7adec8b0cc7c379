import { expect, it, vi } from 'vitest';
import { EventQueueManager } from './EventQueueManager';

it('runs actions one after another, also after one that fails', () => {
  vi.useFakeTimers();
  const done: unknown[] = [];
  const { handleEventInQueue } = EventQueueManager;
  handleEventInQueue({ id: 1 }, (data) => done.push(data), 300);
  handleEventInQueue({}, () => {
    throw new Error('broken');
  });
  handleEventInQueue({ id: 3 }, (data) => done.push(data), 100);
  vi.advanceTimersByTime(299);
  expect(done).toEqual([]);
  vi.advanceTimersByTime(50);
  expect(done).toEqual([{ id: 1 }]);
  vi.advanceTimersByTime(100);
  expect(done).toEqual([{ id: 1 }, { id: 3 }]);
  vi.useRealTimers();
});
