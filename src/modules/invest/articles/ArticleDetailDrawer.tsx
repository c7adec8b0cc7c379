/*
 * Shows an article in a tall drawer: the page itself in a frame, and under it up to two buttons
 * that follow the addresses the article carries. The caller owns the article and the visibility;
 * the drawer keeps no state and reports closing through `onClose`. An `articleUrl` wins over the
 * article's own address, but one that is empty or only spaces falls back to it.
 */
import { useTranslation } from 'react-i18next';
import { PillButton } from '@/design-system/button/PillButton';
import { Drawer } from '@/design-system/drawer/Drawer';
import { OutsideFrame } from '@/design-system/frame/OutsideFrame';
import { useFollowLink } from '@/services/navigation/useFollowLink';
import type { ArticlePage } from '../api';
import { INVEST_PREFIX_CLASS } from '../prefixClass';
import styles from './ArticleDetailDrawer.module.css';

interface ArticleDetailDrawerProps {
  visible: boolean;
  onClose: () => void;
  /**
   * May be undefined while the drawer is already mounted, as before the first click in a list; the
   * frame then has no address of its own to show and no buttons appear.
   */
  article?: ArticlePage;
  /**
   * Only a missing title falls back to the wealth insights heading; an empty string is kept as it
   * is.
   */
  title?: string;
  /** In place of the article's own page. */
  articleUrl?: string;
  hideBottomButton?: boolean;
}

/** Shows an article where there is no phone app to do so. */
export function ArticleDetailDrawer({
  visible,
  onClose,
  article,
  title,
  articleUrl,
  hideBottomButton = false,
}: ArticleDetailDrawerProps) {
  const { t } = useTranslation();
  const follow = useFollowLink();
  // Undefined here removes the whole button bar. The bar hangs on the primary label, so a
  // secondary label alone shows no button.
  const cta = hideBottomButton ? undefined : article?.cta;
  return (
    <Drawer
      show={visible}
      appendToRoot
      prefixClassName={INVEST_PREFIX_CLASS}
      title={title ?? t('pages.wealthNeeds.wealthInsights')}
      height="calc(100% - max(40px, var(--zv-safe-area-inset-top)))"
      onClose={onClose}
      customContent={
        <div className={styles.viewer}>
          <OutsideFrame
            className={styles.page}
            title="Invest"
            address={articleUrl?.trim() || article?.['article-url']}
            allowFullScreen
          />
          {cta?.['primary-cta-label'] && (
            <div className={styles.actions}>
              {cta['secondary-cta-label'] && (
                <PillButton
                  variant="lightSecondary"
                  className={styles.secondary}
                  onClick={() => follow(cta['secondary-cta-url'])}
                >
                  {cta['secondary-cta-label']}
                </PillButton>
              )}
              <PillButton
                variant="lightPrimary"
                className={styles.primary}
                onClick={() => follow(cta['primary-cta-url'])}
              >
                {cta['primary-cta-label']}
              </PillButton>
            </div>
          )}
        </div>
      }
    />
  );
}
