/*
 * Draws grey placeholders while quick actions load, as many as the configuration says, and hides
 * them from screen readers.
 */
import { Repeated } from '@/design-system/skeleton/Repeated';
import { Skeleton } from '@/design-system/skeleton/Skeleton';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import styles from './QuickActionRow.module.css';

/** As many tiles as the market has quick actions. */
export function QuickActionSkeleton() {
  const { getConfigByKey } = useConfig();
  // A setting of "4" gives four tiles. A missing one or plain text becomes NaN and then 0, so no
  // tile is drawn.
  const count = Number(getConfigByKey(ModuleName.HOLDINGS, 'quickActionSkeletonCount')) || 0;
  return (
    <div className={styles.skeleton} aria-hidden>
      <Repeated times={count}>
        <Skeleton width={50} height={50} borderRadius="16px 16px 16px 4px" />
      </Repeated>
    </div>
  );
}
