/*
 * Draws a small button with a translated label and an arrow that is hidden from screen readers.
 */
import { useTranslation } from 'react-i18next';
import { Button, type ButtonProps } from '@/design-system/button/Button';
import { ArrowCircleRight } from '@/icons/ArrowCircleRight';
import styles from './ReadMoreWithIcon.module.css';

/**
 * Callers can set only these two props, so the look stays the same everywhere.
 */
export function ReadMoreWithIcon(props: Pick<ButtonProps, 'onClick' | 'aria-label'>) {
  const { t } = useTranslation();
  return (
    <Button size="small" variant="lightSecondary" className={styles.readMoreContainer} {...props}>
      {t('pages.pre-login.action.read-more')}
      <ArrowCircleRight aria-hidden />
    </Button>
  );
}
