import type { ComponentProps } from 'react';
import { Label } from '@/design-system/label/Label';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { SafeHtml } from '@/design-system/text/SafeHtml';
import styles from './ClickToPayCard.module.css';
import { cardImages, iconC2P } from './pictures';

interface ClickToPayCardProps extends ComponentProps<'div'> {
  /** A key of `cardImages`. */
  iconName?: string;
  /** Markup. Its first "src=" is given the Click-to-Pay mark. */
  subtitle?: string;
  /** Anything but "column" is a row. */
  direction?: string;
}

/** A card picture with its words, for a dark ground inside the scope "mf__css-payment-submodule". */
export function ClickToPayCard({
  className,
  iconName,
  title,
  subtitle,
  direction,
  ...others
}: ClickToPayCardProps) {
  const layout = direction === 'column' ? styles.clickToPayCardColumn : styles.clickToPayCardRow;
  return (
    <div {...others} className={joinClasses(layout, className)}>
      {iconName && (
        <div className={styles.clickToPayIcon}>
          <img src={cardImages[iconName]} alt="" />
        </div>
      )}
      <div className={styles.contentContainer}>
        {title && (
          <Label variant="subTitle" color="zv-grey-white">
            {title}
          </Label>
        )}
        {subtitle && (
          <SafeHtml className={styles.subtitle} html={subtitle.replace('src=', `src="${iconC2P}"`)} />
        )}
      </div>
    </div>
  );
}
