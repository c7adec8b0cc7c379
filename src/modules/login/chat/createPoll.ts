import { describeFailure } from '@/services/logging/describeFailure';

interface PollOptions<Answer> {
  ask: () => Promise<Answer>;
  /** Not called once the poll has been stopped. */
  onAnswer: (answer: Answer) => void;
  /** Begins the line that tells of a failure. */
  failureMessage: string;
  /** Milliseconds from an answer, or a failure, to the next question. */
  interval: number;
}

/** Asks again and again. However often it is stopped and started, one question at most leads to the next. */
export function createPoll<Answer>({ ask, onAnswer, failureMessage, interval }: PollOptions<Answer>) {
  let run = 0;
  let timer: ReturnType<typeof setTimeout> | undefined;

  const stop = (): void => {
    run += 1;
    clearTimeout(timer);
  };

  const start = (delay = 0): void => {
    stop();
    const own = run;
    const tick = async () => {
      try {
        const answer = await ask();
        if (own === run) onAnswer(answer);
      } catch (error) {
        console.error(failureMessage, describeFailure(error));
      }
      if (own === run) timer = setTimeout(tick, interval);
    };
    timer = setTimeout(tick, delay);
  };

  return { start, stop };
}
