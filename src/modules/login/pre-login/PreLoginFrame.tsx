import type { ReactNode } from 'react';
import { WebLoginLayout } from '../login-page/WebLoginLayout';
import { DxaLanguageSelect } from './DxaLanguageSelect';
import { HelpAndAbout } from './HelpAndAbout';
import { ImportantNotice } from './ImportantNotice';
import { PreLoginChecks } from './PreLoginChecks';
import { WealthInsights } from './WealthInsights';

interface PreLoginFrameProps {
  /** The card with which the client logs in. */
  children: ReactNode;
  isSpacious?: boolean;
}

/** What a browser shows around the log-in: the same page, whichever card stands in it. */
export function PreLoginFrame({ children, isSpacious }: PreLoginFrameProps) {
  return (
    <>
      <WebLoginLayout
        isSpacious={isSpacious}
        actions={
          <>
            <HelpAndAbout />
            <DxaLanguageSelect isWebLayout />
          </>
        }
        notice={<ImportantNotice isWebLayout />}
        insights={<WealthInsights isWebLayout />}
      >
        {children}
      </WebLoginLayout>
      <PreLoginChecks />
    </>
  );
}
