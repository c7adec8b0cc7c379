import { type ReactNode, useEffect, useState } from 'react';
import { describeFailure } from '@/services/logging/describeFailure';
import { untilIdle } from '@/services/untilIdle';
import { WebLoginLayout } from '../common/WebLoginLayout';
import type { webNews } from './webNews';

interface PreLoginFrameProps {
  /** The card with which the client logs in. */
  children: ReactNode;
  isSpacious?: boolean;
}

/** What a browser shows around the log-in, whichever card stands in it. The card comes first and can be used at once. */
export function PreLoginFrame({ children, isSpacious }: PreLoginFrameProps) {
  const [{ checks, ...news }, setNews] = useState<Partial<typeof webNews>>({});

  useEffect(() => {
    untilIdle()
      .then(() => import('./webNews'))
      .then(
        (module) => setNews(module.webNews),
        (error) => console.error('The news could not be fetched:', describeFailure(error)),
      );
  }, []);

  return (
    <>
      <WebLoginLayout isSpacious={isSpacious} {...news}>
        {children}
      </WebLoginLayout>
      {checks}
    </>
  );
}
