/*
 * Flattens dated groups into one run of headings and rows, so that the windowed list can treat
 * both as entries. Each row gets the same open function, which is given the setter of the dialog's
 * URL; closing the dialog clears that URL again.
 */
import { type ComponentType, useState } from 'react';
import { LandingClientFooter } from '@/modules/shared/client-footer/LandingClientFooter';
import { EmptyView } from '@/modules/shared/frame/EmptyView';
import type { DocumentRecord } from '../api';
import { ErrorInfo } from '../common/ErrorInfo';
import { GroupHeading } from '../common/GroupHeading';
import type { HistoryListProps } from '../common/HistoryListProps';
import { WindowedList } from '../common/WindowedList';
import type { ActivityHistoryGroup } from '../stores/useActivitiesHistoryStore';
import { PdfDialog } from './PdfDialog';
import { type OpenDocument, useOpenDocument } from './useOpenDocument';

export interface DocumentItemProps<Row> {
  transaction: Row;
  onOpen: OpenDocument;
}

interface DocumentListProps<Row> extends HistoryListProps {
  groups: readonly ActivityHistoryGroup<Row>[];
  headingTemplate: 'MMMYYYY' | 'DDMMMYYYY';
  item: ComponentType<DocumentItemProps<Row>>;
  errorSource: string;
  emptyMsg: string;
  onRetry: () => void;
}

/** Statements or advices: failed, empty or filled, with the dialog in which a browser shows one. */
export function DocumentList<Row extends DocumentRecord>({
  isError,
  errorMsg,
  errorSource,
  emptyMsg,
  onRetry,
  groups,
  headingTemplate,
  item: Item,
}: DocumentListProps<Row>) {
  const [pdfUrl, setPdfUrl] = useState<string>();
  const open = useOpenDocument(setPdfUrl);
  // Rows of different groups become siblings here, so keys must differ across the whole list and
  // not just within a group. A group with two rows yields three entries.
  const entries = groups.flatMap(({ title, historyList }) => [
    <GroupHeading key={title} title={title} template={headingTemplate} />,
    ...historyList.map((row) => (
      <Item key={`${row.fromSource}-${row.fromSourceIndex}`} transaction={row} onOpen={open} />
    )),
  ]);
  // A group without rows still adds its heading, so the empty view stands only when there are no
  // groups at all.
  const list =
    entries.length > 0 ? (
      <WindowedList entries={entries} usualHeight={72} />
    ) : (
      <EmptyView description={emptyMsg} />
    );

  // An error hides the list even if groups are present, while the footer and the dialog stay.
  return (
    <>
      {isError ? <ErrorInfo errorMsg={errorMsg} errorSource={errorSource} onRetry={onRetry} /> : list}
      <LandingClientFooter />
      <PdfDialog pdfUrl={pdfUrl} onClose={() => setPdfUrl(undefined)} />
    </>
  );
}
