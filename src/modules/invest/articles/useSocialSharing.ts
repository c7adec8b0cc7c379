/*
 * Passes an article's title and address to the phone's share call and logs the outcome. The title
 * serves as message, subject and chooser heading alike.
 */
import { useSocialSharingSdk } from '@/services/bridge/useSocialSharingSdk';
import { describeFailure } from '@/services/logging/describeFailure';
import type { ArticlePage } from '../api';

export function useSocialSharing() {
  const { shareWithOptions } = useSocialSharingSdk();

  /** Opens the phone's share sheet; never rejects. */
  const handleSocialShare = async ({ title = '', 'article-url': url = '' }: ArticlePage): Promise<void> => {
    // Callers do not wait for the result, so a rejection let through here would go unhandled.
    try {
      const outcome = await shareWithOptions({
        message: title,
        subject: title,
        title,
        chooserTitle: title,
        url,
      });
      console.log('Social share res:', outcome);
    } catch (error) {
      console.error('Error sharing:', describeFailure(error));
    }
  };

  return { handleSocialShare };
}
