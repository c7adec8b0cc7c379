/*
 * Lays out the plainest card, with title, tags and description and an arrow beside the title. It
 * reads no benefits or picture, so it suits a product that has neither.
 */
import { joinClasses } from '@/design-system/styles/joinClasses';
import { CaretRight } from '@/icons/CaretRight';
import type { DiscoverProduct } from '../../records/postLoginRecords';
import card from './ProductCard.module.css';
import { ProductTags } from './ProductTags';

/** For a product that has no figure to show. */
export function DescribeCard({ data: { title, tags, description } }: { data: DiscoverProduct }) {
  // An empty description leaves no element behind. The arrow is decoration and hidden from screen
  // readers.
  return (
    <div className={card.content}>
      <div className={card.first_line}>
        <div className={joinClasses(card.title, card.oneLine)}>{title}</div>
        <CaretRight className={card.right_icon} strokeWidth={1} width={24} height={24} aria-hidden />
      </div>
      <ProductTags tags={tags} />
      {description && <div className={card.desc}>{description}</div>}
    </div>
  );
}
