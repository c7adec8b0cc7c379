/*
 * Covers the home with pictures that a tap turns one by one, on screens up to a width limit and
 * where the configuration allows it. GuideMask decides whether the guide is wanted and holds it
 * back until the first picture is decoded; GuideMaskPages then keeps the page and renders the
 * dialog. Closing goes through onClose, from a button, Escape or the tap on the last page.
 */
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useOverlayPanel } from '@/design-system/overlay/useOverlayPanel';
import { useMediaQuery } from '@/design-system/responsive/useMediaQuery';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { useHideShellBars } from '@/modules/shared/frame/useHideShellBars';
import { isInsidePhoneApp } from '@/services/bridge/hostKind';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { useProductDataStore } from '../model/useProductDataStore';
import { HOLDINGS_PREFIX_CLASS } from '../prefixClass';
import styles from './GuideMask.module.css';
import { useGuideMaskImages } from './useGuideMaskImages';

interface GuideMaskProps {
  onClose: () => void;
}

/** Shows a client around on phones and tablets, by pictures over the home. Wider browsers have a tour of their own. */
export function GuideMask({ onClose }: GuideMaskProps) {
  const { isConfigEnabled } = useConfig();
  // A width of 1200 gets the guide inside the phone app, but not in a browser.
  const isFitting = useMediaQuery({ maxWidth: isInsidePhoneApp() ? 1366 : 1023 });
  const isWanted = isFitting && isConfigEnabled(ModuleName.HOLDINGS, 'enableGuideMask');
  const images = useGuideMaskImages();
  // An unwanted guide passes no address, and so fetches no picture here.
  const hasPicture = useIsFetched(isWanted ? images[0] : undefined);
  return isWanted && hasPicture && <GuideMaskPages images={images} onClose={onClose} />;
}

/** Nothing covers the home before there is something to see. */
function useIsFetched(address: string | undefined): boolean {
  const [isFetched, setFetched] = useState(false);
  useEffect(() => {
    if (!address) return;
    const picture = new Image();
    picture.src = address;
    // The promise settles once the picture can be drawn. A failure is swallowed, which leaves the
    // flag false and the guide hidden.
    picture.decode().then(
      () => setFetched(true),
      () => undefined,
    );
  }, [address]);
  // The flag never falls back to false, so a changed address does not hide a guide that is already
  // shown.
  return isFetched;
}

/** What the pictures say, for those who don't see them: the steps of the tour on desktops. */
const PAGE_STEPS = [['first'], ['second'], ['third'], ['fourth'], ['fifth', 'sixth']];

function GuideMaskPages({ images, onClose }: GuideMaskProps & { images: readonly string[] }) {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.common' });
  const isLoading = useProductDataStore((state) => !state.productDataLoaded);
  const [index, setIndex] = useState(0);
  // If the list shrinks from five pictures to one, an index of 3 still counts as last, and the
  // picture shown is limited to 0 likewise.
  const isLast = index >= images.length - 1;
  const { backdropRef, panelRef, isRendered, place } = useOverlayPanel({
    isOpen: true,
    appendToRoot: true,
    prefixClassName: HOLDINGS_PREFIX_CLASS,
    onEscape: onClose,
  });
  useHideShellBars();
  if (!isRendered) return null;

  // One picture alone speaks for all six steps; of five, the last covers the fifth and the sixth.
  // The bold tags are taken out because an alt text is plain and would show them as they are.
  const describe = (page: number) =>
    (images.length > 1 ? (PAGE_STEPS[page] ?? []) : PAGE_STEPS.flat())
      .flatMap((step) => [t(`softLanding.steps.${step}.title`), t(`softLanding.steps.${step}.description`)])
      .join(' ')
      .replace(/<\/?bold>/g, '')
      .trim();
  return place(
    <div ref={backdropRef} className={joinClasses(styles.guideMask, isLoading && styles.loading)}>
      <div
        ref={panelRef}
        role="dialog"
        aria-modal="true"
        aria-label={t('softLanding.aria.overlay')}
        tabIndex={-1}
        className={styles.pages}
      >
        <button
          type="button"
          className={styles.nextButton}
          onClick={isLast ? onClose : () => setIndex(index + 1)}
        >
          {images.map((address, page) => (
            <img
              key={address}
              src={address}
              alt={describe(page)}
              className={joinClasses(
                styles.image,
                page !== Math.min(index, images.length - 1) && styles.waiting,
              )}
            />
          ))}
        </button>
        {images.length > 1 && (
          <button type="button" className={styles.closeButton} onClick={onClose}>
            {t(isLast ? 'guideMask.exit' : 'guideMask.skipAll')}
          </button>
        )}
      </div>
    </div>,
  );
}
