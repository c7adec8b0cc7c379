import { DxaLanguageSelect } from './DxaLanguageSelect';
import { HelpAndAbout } from './HelpAndAbout';
import { ImportantNotice } from './ImportantNotice';
import { News } from './News';
import { PreLoginChecks } from './PreLoginChecks';
import { WealthInsights } from './WealthInsights';

/** What a browser shows around the log-in card, by its place in the layout. */
export const webNews = {
  actions: (
    <>
      <HelpAndAbout />
      <DxaLanguageSelect isWebLayout />
    </>
  ),
  notice: (
    <News>
      <ImportantNotice isWebLayout />
    </News>
  ),
  insights: (
    <News>
      <WealthInsights isWebLayout />
    </News>
  ),
  checks: <PreLoginChecks />,
};
