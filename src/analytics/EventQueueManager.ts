import { quietly } from './quietly';

interface Job {
  data: object;
  action: (data: object) => void;
  delay: number;
}

const eventQueue: Job[] = [];
let isLocked = false;

function startNext(): void {
  const job = eventQueue.shift();
  isLocked = Boolean(job);
  if (!job) return;
  setTimeout(() => {
    quietly(() => job.action(job.data));
    startNext();
  }, job.delay);
}

/** Runs actions one after another, each after its own delay. One that fails doesn't hold up the next. */
export const EventQueueManager = {
  handleEventInQueue: (data: object = {}, action: Job['action'] = () => undefined, delay = 0): void => {
    eventQueue.push({ data, action, delay });
    if (!isLocked) startNext();
  },
};
