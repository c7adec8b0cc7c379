import type { ReactNode } from 'react';
import { Skeleton } from '@/design-system/skeleton/Skeleton';
import { L2PageWithHeader } from '@/modules/shared/communication/L2PageWithHeader';
import { useCatalogue } from '../articles/useCatalogue';
import { LoadFailure } from '../common/LoadFailure';
import styles from './libraries.module.css';

interface LibraryPageProps {
  title: string;
  placeholder: ReactNode;
  children: ReactNode;
}

/** The frame of the two libraries: it fetches the catalogue, and tells waiting and failure from an empty list. */
export function LibraryPage({ title, placeholder, children }: LibraryPageProps) {
  const { articleLoading, isError, retry } = useCatalogue();
  const content = isError ? <LoadFailure onRetry={retry} /> : children;
  return (
    <L2PageWithHeader backLabel={title}>
      <div className={styles.library} aria-busy={articleLoading}>
        {articleLoading ? placeholder : content}
      </div>
    </L2PageWithHeader>
  );
}

/** A block of the given height over so many rows. */
export function LibrarySkeleton({ headHeight, rows }: { headHeight: number; rows: number }) {
  return (
    <>
      <Skeleton height={headHeight} borderRadius={16} className={styles.placeholder} />
      <Skeleton height={100} count={rows} borderRadius={16} className={styles.placeholder} />
    </>
  );
}
