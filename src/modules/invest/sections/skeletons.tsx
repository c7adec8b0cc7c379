import { Skeleton } from '@/design-system/skeleton/Skeleton';
import styles from './skeletons.module.css';

const SLOTS = [0, 1, 2, 3];

const TitleBar = () => <Skeleton width="50%" className={styles.titleBar} />;

/** A title, and items for the rest of the bars. */
export function SkeletonWrapper({ nums = 2 }: { nums?: number }) {
  return (
    <div aria-busy>
      <TitleBar />
      <Skeleton count={nums - 1} className={styles.itemBar} />
    </div>
  );
}

export function ActionSkeleton() {
  return (
    <div className={styles.slots} aria-busy>
      {SLOTS.map((slot) => (
        <div key={slot} className={styles.slot}>
          <Skeleton circle width={50} height={50} />
          <Skeleton width="70%" />
        </div>
      ))}
    </div>
  );
}

export function InsuranceSkeleton() {
  return (
    <div>
      <SkeletonWrapper />
      <div className={styles.cards}>
        <Skeleton height={104} />
        <Skeleton height={104} />
      </div>
    </div>
  );
}

export function NeedHelpSkeleton() {
  return (
    <div aria-busy>
      <Skeleton height={90} />
    </div>
  );
}

export function ActionBottomSkeleton() {
  return (
    <div aria-busy>
      <TitleBar />
      <Skeleton height={40} />
    </div>
  );
}
