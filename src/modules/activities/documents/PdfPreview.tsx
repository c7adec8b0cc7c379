import PDFObject from 'pdfobject';
import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { OutsideLink } from '@/design-system/link/OutsideLink';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { ActivitiesLoadingOverlay } from '../common/ActivitiesLoadingOverlay';
import { keepPdfEmbedded, type PdfStatus } from './keepPdfEmbedded';
import styles from './PdfDialog.module.css';
import { withPdfOpenParams } from './withPdfOpenParams';

function embed(url: string, container: HTMLElement, title: string): HTMLElement | undefined {
  // The library's own notice would write the address into HTML.
  if (!PDFObject.supportsPDFs) return undefined;
  const viewer = PDFObject.embed(withPdfOpenParams(url), container);
  viewer.title = title;
  viewer.tabIndex = 0;
  return viewer;
}

/** One document in the browser's own viewer, or a link to it where the browser has none. */
export function PdfPreview({ url }: { url: string }) {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.components.pdf' });
  const containerRef = useRef<HTMLDivElement>(null);
  const [status, setStatus] = useState<PdfStatus>('loading');
  const title = t('title');

  useEffect(() => {
    const container = containerRef.current;
    if (container) return keepPdfEmbedded(container, () => embed(url, container, title), setStatus);
  }, [url, title]);

  return (
    <>
      <div ref={containerRef} className={joinClasses(styles.document, status !== 'shown' && styles.hidden)} />
      {status === 'loading' && <ActivitiesLoadingOverlay className={styles.loading} />}
      {status === 'unsupported' && (
        <p className={styles.notice} role="status">
          {t('notInline')} <OutsideLink address={url}>{t('download')}</OutsideLink>
        </p>
      )}
    </>
  );
}
