import excellent from '@/assets/login/rating/excellent.svg';
import fair from '@/assets/login/rating/fair.svg';
import good from '@/assets/login/rating/good.svg';
import poor from '@/assets/login/rating/poor.svg';
import veryGood from '@/assets/login/rating/very-good.svg';

/** The scale by which a client judges his visit. */
export const RATING_OPTIONS = [
  { value: 1, icon: poor, labelKey: 'poor' },
  { value: 2, icon: fair, labelKey: 'fair' },
  { value: 3, icon: good, labelKey: 'good' },
  { value: 4, icon: veryGood, labelKey: 'very-good' },
  { value: 5, icon: excellent, labelKey: 'excellent' },
] as const;
