/*
 * Puts the paragraphs of a notice into a drawer whose height depends on the width of the screen.
 * The drawer may be given no notice at all, and then shows a fixed English sentence.
 */
import { memo } from 'react';
import { useIsTablet } from '@/design-system/responsive/useIsTablet';
import { SafeHtml } from '@/design-system/text/SafeHtml';
import { useExternalLinkHandler } from '@/modules/shared/frame/useExternalLinkHandler';
import { ResponsiveDrawer } from '../common/ResponsiveDrawer';
import styles from './ImportantNotice.module.css';
import type { Notice } from './importantNotice';
import { parseNoticeLinks } from './parseNoticeLinks';

interface ImportantNoticeDrawerProps {
  isOpen: boolean;
  title: string;
  notice: Notice | undefined;
  onClose: () => void;
}

/** The whole notice. */
export function ImportantNoticeDrawer({ isOpen, title, notice, onClose }: ImportantNoticeDrawerProps) {
  const isPanel = useIsTablet();
  return (
    <ResponsiveDrawer
      show={isOpen}
      title={title}
      height={isPanel ? '595px' : '90%'}
      customContent={<ImportantNoticeContent notice={notice} />}
      onClose={onClose}
    />
  );
}

/**
 * Memoised on the notice, so a redraw of the drawer with the same object need not draw the
 * paragraphs again.
 */
const ImportantNoticeContent = memo(function ImportantNoticeContent({
  notice,
}: Pick<ImportantNoticeDrawerProps, 'notice'>) {
  const { handleLinkClick } = useExternalLinkHandler();
  // In English, as the notices themselves.
  if (!notice) return <p lang="en">No important notice available</p>;
  // The head is text with link marks, which parseNoticeLinks turns into elements, while the html
  // is markup and goes through SafeHtml. Empty strings are skipped, so a paragraph with neither
  // leaves just an empty div.
  return (
    <div className={styles.importantNoticeContent}>
      {notice.paragraphs.map(({ head, html }, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the list never changes
        <div key={place}>
          {head && <p>{parseNoticeLinks(head)}</p>}
          {html && <SafeHtml className={styles.noticeBody} html={html} onClick={handleLinkClick} />}
        </div>
      ))}
    </div>
  );
});
