import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { Coin } from '@/icons/Coin';
import { Happy } from '@/icons/Happy';
import { IllustrationFace } from '@/icons/IllustrationFace';
import { IllustrationFaceTransparentBg } from '@/icons/IllustrationFaceTransparentBg';
import { Search } from '@/icons/Search';
import { TickMark } from '@/icons/TickMark';
import { TickMarkTransparentBg } from '@/icons/TickMarkTransparentBg';
import { Transfer } from '@/icons/Transfer';
import { ZVPhone } from '@/icons/ZVPhone';

/** By the names that the texts choose from. */
const ILLUSTRATIONS = new Map(
  Object.entries({
    ZVPhone,
    Coin,
    Transfer,
    Search,
    Happy,
    TickMark,
    TickMarkTransparentBg,
    IllustrationFace,
    IllustrationFaceTransparentBg,
  }),
);

interface CarouselSlide {
  icon: ReactNode;
  title: string;
  subtitle: string;
}

/** The slides that introduce the app: a market has those that its texts describe. */
export function usePreLoginCarouselSlides(): CarouselSlide[] {
  const { t, i18n } = useTranslation(undefined, { keyPrefix: 'pages.pre-login.carousel' });
  return ['one', 'two', 'three', 'four', 'five']
    .filter((slide) => i18n.exists(`pages.pre-login.carousel.${slide}`))
    .map((slide) => {
      const Illustration = ILLUSTRATIONS.get(t(`${slide}.icon`));
      return {
        icon: Illustration && <Illustration enableVwConversion={false} aria-hidden />,
        title: t(`${slide}.title`),
        subtitle: t(`${slide}.subtitle`),
      };
    });
}
