/*
 * Draws the end of a flow in two panels, the animation with its header above, the title, text and
 * single button below. It holds no texts and no navigation of its own: the caller hands in
 * finished strings and decides in onDone where the button leads. Once the page stands, the focus
 * moves to its title.
 */
import { useEffect, useRef } from 'react';
import { AnimationPlayer, type AnimationPlayerProps } from '@/design-system/animation/AnimationPlayer';
import { PillButton } from '@/design-system/button/PillButton';
import { PageLayout } from '@/design-system/page-layout/PageLayout';
import frame from './formFrame.module.css';
import styles from './ResultPage.module.css';

interface ResultPageProps {
  animation: AnimationPlayerProps['animationData'];
  header: string;
  title: string;
  /**
   * An empty string leaves the paragraph out altogether.
   */
  body: string;
  button: string;
  onDone: () => void;
}

/** The last page of a flow: how it ended, and the one way on. */
export function ResultPage({ animation, header, title, body, button, onDone }: ResultPageProps) {
  // The button that led here is gone; a screen reader goes on with the result.
  const heading = useRef<HTMLHeadingElement>(null);
  // The empty list runs this once, after the first drawing, so a later render does not pull the
  // focus back from the button. The heading can take the focus only because of its tabIndex of -1,
  // which also keeps it out of the tab order.
  useEffect(() => heading.current?.focus({ preventScroll: true }), []);

  return (
    <PageLayout variant="gradient" safeAreaBottomClassName={frame.safeAreaBottom}>
      <div className={styles.confirmationPage}>
        <div className={styles.headerPanel}>
          <AnimationPlayer className={styles.animationIcon} animationData={animation} aria-hidden />
          <p className={styles.header}>{header}</p>
        </div>
        <div className={styles.bottomPanel}>
          <h1 ref={heading} tabIndex={-1} className={styles.title}>
            {title}
          </h1>
          {body && <p className={styles.content}>{body}</p>}
          <PillButton
            type="button"
            variant="lightPrimary"
            size="large"
            className={styles.button}
            isFullWidth
            onClick={onDone}
          >
            {button}
          </PillButton>
        </div>
      </div>
    </PageLayout>
  );
}
