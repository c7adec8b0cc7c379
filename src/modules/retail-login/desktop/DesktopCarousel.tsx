import { memo, useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { OutsideLink } from '@/design-system/link/OutsideLink';
import { joinClasses } from '@/design-system/styles/joinClasses';
import styles from './DesktopCarousel.module.css';

const TEXTS = 'pages.login.desktop.carousel';
const SLIDES = ['slide1', 'slide2', 'slide3'];
const SLIDE_INTERVAL = 3000;

/** Three of the bank's offers in turn, in the markets that have texts for them. */
export const DesktopCarousel = memo(function DesktopCarousel() {
  const { i18n } = useTranslation();
  return i18n.exists(`${TEXTS}.slide1.heading`) && <Slides />;
});

function Slides() {
  const { t } = useTranslation(undefined, { keyPrefix: TEXTS });
  // A new record at every choice, so that the slide that is already shown gets its full time too.
  const [shown, setShown] = useState({ index: 0 });

  useEffect(() => {
    const timer = setTimeout(() => setShown({ index: (shown.index + 1) % SLIDES.length }), SLIDE_INTERVAL);
    return () => clearTimeout(timer);
  }, [shown]);

  return (
    <div className={styles.carousel}>
      {SLIDES.map((slide, index) => {
        const [link, linkText] = [t(`${slide}.link`), t(`${slide}.linkText`)];
        const isShown = index === shown.index;
        return (
          <div key={slide} className={joinClasses(styles.slide, isShown && styles.active)} inert={!isShown}>
            <p className={styles.heading}>{t(`${slide}.heading`)}</p>
            <h1 className={styles.content}>{t(`${slide}.content`)}</h1>
            {link && linkText && (
              <OutsideLink className={styles.link} address={link}>
                {linkText}
              </OutsideLink>
            )}
          </div>
        );
      })}
      <div className={styles.dots}>
        {SLIDES.map((slide, index) => (
          <button
            key={slide}
            type="button"
            className={joinClasses(styles.dot, index === shown.index && styles.activeDot)}
            aria-label={`Slide ${index + 1}`}
            aria-current={index === shown.index}
            onClick={() => setShown({ index })}
          />
        ))}
      </div>
    </div>
  );
}
