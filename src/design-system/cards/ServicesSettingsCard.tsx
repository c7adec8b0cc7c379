import type { ComponentProps, ReactNode } from 'react';
import { Label } from '../label/Label';
import { joinClasses } from '../styles/joinClasses';
import { GradientCard } from './GradientCard';
import styles from './ServicesSettingsCard.module.css';
import { TextFontMix } from './TextFontMix';

export interface ServicesSettingsCardProps extends Omit<ComponentProps<'div'>, 'content' | 'title'> {
  title?: string;
  subTitle?: string;
  /** Stands before the subtitle in a heavier weight; not repeated when the subtitle begins with it. */
  subTitleBoldPrefix?: string;
  content?: ReactNode;
  /** Between the subtitle and the content. */
  customArea?: ReactNode;
  imageUrl?: string;
  variant?: string;
}

/** A card with a picture in its lower right corner. The properties of its element go to the inner card. */
export function ServicesSettingsCard({
  title,
  subTitle,
  subTitleBoldPrefix = '',
  content,
  customArea,
  imageUrl,
  variant = 'default',
  className,
  ...others
}: ServicesSettingsCardProps) {
  const normalSubTitle = subTitle?.startsWith(subTitleBoldPrefix)
    ? subTitle.slice(subTitleBoldPrefix.length)
    : subTitle;

  return (
    <GradientCard className={styles.contentWrapper}>
      <div className={joinClasses(styles.cardWrapper, styles[variant], className)} {...others}>
        <div className={styles.contentWrapper}>
          {title && <Label className={styles.title}>{title}</Label>}
          {subTitle && (
            <TextFontMix
              className={styles.subTitle}
              boldString={subTitleBoldPrefix}
              normalString={normalSubTitle}
            />
          )}
          {customArea && <div className={styles.customArea}>{customArea}</div>}
          {content && <div className={styles.content}>{content}</div>}
        </div>
        {imageUrl && <img className={styles.image} src={imageUrl} alt="" />}
      </div>
    </GradientCard>
  );
}
