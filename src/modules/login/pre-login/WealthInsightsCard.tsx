/*
 * Draws a title, a heading, a summary and a button in a gradient card, in a web and a phone
 * variant. The variant decides the border, the extra wrapper class and which button is used; both
 * buttons call onReadMore and bear the same label.
 */
import { useTranslation } from 'react-i18next';
import { Button } from '@/design-system/button/Button';
import { GradientCard } from '@/design-system/cards/GradientCard';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { ReadMoreWithIcon } from './ReadMoreWithIcon';
import styles from './WealthInsightsCard.module.css';

interface WealthInsightsCardProps {
  isWebLayout: boolean;
  title: string;
  /**
   * When this or the summary is undefined, its paragraph is still drawn, but empty.
   */
  heading: string | undefined;
  summary: string | undefined;
  onReadMore: () => void;
}

/**
 * The radii run clockwise from the top left corner, so each corner of the phone card is rounded
 * differently.
 */
const GLASS = {
  borderWidth: '10px',
  borderRadius: '35px 12px 55px 24px',
  borderColorStyle: { background: 'rgb(0 0 0 / 40%)' },
};
/**
 * Takes away the border and its background. It names no radius, so the web card keeps whatever
 * GradientCard uses by itself.
 */
const NO_BOX = { borderWidth: 0, borderColorStyle: { background: 'none' } };

export function WealthInsightsCard({
  isWebLayout,
  title,
  heading,
  summary,
  onReadMore,
}: WealthInsightsCardProps) {
  const { t } = useTranslation();
  return (
    <section className={joinClasses(styles.cardWrapper, isWebLayout && styles.webCardWrapper)}>
      <GradientCard {...(isWebLayout ? NO_BOX : GLASS)}>
        <div className={styles.content}>
          <h2 className={styles.title}>{title}</h2>
          <p className={styles.subtitle}>{heading}</p>
          <p className={styles.summary}>{summary}</p>
          {isWebLayout ? (
            <ReadMoreWithIcon onClick={onReadMore} />
          ) : (
            <Button
              size="small"
              variant="lightSecondary"
              className={styles.readMoreButton}
              onClick={onReadMore}
            >
              {t('pages.pre-login.action.read-more')}
            </Button>
          )}
        </div>
      </GradientCard>
    </section>
  );
}
