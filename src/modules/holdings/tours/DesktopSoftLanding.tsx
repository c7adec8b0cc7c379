/*
 * Lays a dialog over the desktop home and leads through a fixed list of steps. DesktopSoftLanding
 * keeps the position and decides what the main button does; SoftLandingStep finds the rectangle of
 * the step's target, measures its own panel and lets getSoftLandingLayout place panel, connector
 * and anchor ball from both. Closing is left to the owner through onClose, which the close button,
 * Escape and the last step's button share.
 */
import { useLayoutEffect, useState } from 'react';
import { Trans, useTranslation } from 'react-i18next';
import { useOverlayPanel } from '@/design-system/overlay/useOverlayPanel';
import { useIsDesktop } from '@/design-system/responsive/useIsDesktop';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { XSolid } from '@/icons/XSolid';
import { useHideShellBars } from '@/modules/shared/frame/useHideShellBars';
import { HOLDINGS_PREFIX_CLASS } from '../prefixClass';
import styles from './DesktopSoftLanding.module.css';
import { getSoftLandingLayout } from './softLandingLayout';
import { SOFT_LANDING_STEPS } from './softLandingSteps';
import { useFrozenPage } from './useFrozenPage';
import { useSoftLandingTargetRect } from './useSoftLandingTargetRect';

interface DesktopSoftLandingProps {
  onClose: () => void;
}

/** Walks a client through the home in a desktop browser. A narrower window interrupts it. */
export function DesktopSoftLanding({ onClose }: DesktopSoftLandingProps) {
  const isDesktop = useIsDesktop();
  // Kept here rather than in the step, so that a client who narrows the window and widens it again
  // goes on where he was, as long as this component stays mounted.
  const [index, setIndex] = useState(0);
  // With six steps the last index is 5; there the main button closes the tour instead of moving on
  // to 6.
  const isLast = index === SOFT_LANDING_STEPS.length - 1;

  if (!isDesktop) return null;
  // The step has no key, so one instance serves the whole tour and the overlay is not opened anew
  // between steps.
  return (
    <SoftLandingStep
      index={index}
      isLast={isLast}
      onClose={onClose}
      onNext={isLast ? onClose : () => setIndex(index + 1)}
    />
  );
}

interface SoftLandingStepProps {
  index: number;
  isLast: boolean;
  onClose: () => void;
  onNext: () => void;
}

const TITLE_ID = 'desktop-soft-landing-title';
const DESCRIPTION_ID = 'desktop-soft-landing-description';
/**
 * Used for an index outside the list, so that the fields can be taken out without a check.
 */
const NO_STEP = { key: '', target: '', placement: 'top' } as const;

function SoftLandingStep({ index, isLast, onClose, onNext }: SoftLandingStepProps) {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.common.softLanding' });
  const { key, target, placement } = SOFT_LANDING_STEPS[index] ?? NO_STEP;
  // Open from mount on: to close the panel, the owner unmounts the step. Escape works on the last
  // step too, where the close button is absent.
  const { backdropRef, panelRef, isRendered, place } = useOverlayPanel({
    isOpen: true,
    appendToRoot: true,
    prefixClassName: HOLDINGS_PREFIX_CLASS,
    onEscape: onClose,
  });
  useHideShellBars();
  useFrozenPage(panelRef);

  const rect = useSoftLandingTargetRect(target);
  const [panelSize, setPanelSize] = useState({ width: 0, height: 0 });
  // Runs after every render, since the texts of another step can change the panel's size, and
  // before the browser paints, so that a layout from an outdated size does not show.
  useLayoutEffect(() => {
    const { offsetWidth: width = 0, offsetHeight: height = 0 } = panelRef.current ?? {};
    // Returning the known object for an equal size lets React stop; a new object each time would
    // render without end.
    setPanelSize((known) => (known.width === width && known.height === height ? known : { width, height }));
  });
  const { panelPositionStyle, panelArrowClassName, connectorStyle, anchorBallStyle } = getSoftLandingLayout(
    rect,
    panelSize,
    placement,
  );

  // Stays below the hooks, which have to run in the same order at every render.
  if (!isRendered) return null;
  // With a title, aria-labelledby outranks the aria-label; without one, the general label names
  // the dialog.
  const title = t(`steps.${key}.title`);
  return place(
    <div
      ref={backdropRef}
      role="presentation"
      className={joinClasses(styles.overlay, !rect && styles.dimmed)}
      data-testid="desktop-soft-landing-overlay"
    >
      {rect && (
        <div
          className={styles.targetHighlight}
          style={{ ...rect }}
          data-testid={`desktop-soft-landing-${placement === 'left' ? 'sidebar' : 'target'}-highlight`}
        />
      )}
      {connectorStyle && (
        <div
          className={styles.connector}
          style={connectorStyle}
          data-testid="desktop-soft-landing-connector"
        />
      )}
      {anchorBallStyle && (
        <div
          className={styles.anchorBall}
          style={anchorBallStyle}
          data-testid="desktop-soft-landing-anchor-ball"
        />
      )}
      <section
        ref={panelRef}
        role="dialog"
        aria-modal="true"
        aria-label={t('aria.overlay')}
        aria-labelledby={title ? TITLE_ID : undefined}
        aria-describedby={DESCRIPTION_ID}
        tabIndex={-1}
        className={joinClasses(styles.panel, styles[panelArrowClassName])}
        style={panelPositionStyle}
        data-testid="desktop-soft-landing-panel"
      >
        {!isLast && (
          <button
            type="button"
            className={styles.closeButton}
            aria-label={t('actions.close')}
            data-testid="desktop-soft-landing-close"
            onClick={onClose}
          >
            <XSolid width={14} height={14} color="#6B6E73" aria-hidden />
          </button>
        )}
        <div aria-live="polite">
          {title && (
            <h2 id={TITLE_ID} className={styles.title}>
              {title}
            </h2>
          )}
          <p id={DESCRIPTION_ID} className={styles.description}>
            <Trans t={t} i18nKey={`steps.${key}.description`} components={{ bold: <strong /> }} />
          </p>
        </div>
        <div className={styles.actionRow}>
          <span className={styles.stepIndicator}>
            {index + 1}/{SOFT_LANDING_STEPS.length}
          </span>
          <button
            type="button"
            className={styles.primaryButton}
            data-testid="desktop-soft-landing-next"
            onClick={onNext}
          >
            {t(isLast ? 'actions.startExploring' : 'actions.next')}
          </button>
        </div>
      </section>
    </div>,
  );
}
