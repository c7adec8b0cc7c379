import { type ComponentType, memo, type ReactNode, useState } from 'react';
import { LandingClientFooter } from '@/modules/login/footer/LandingClientFooter';
import type { DocumentRecord } from '../api';
import { EmptyView } from '../common/EmptyView';
import { ErrorInfo } from '../common/ErrorInfo';
import { HistoryGroup } from '../common/HistoryGroup';
import type { HistoryListProps } from '../common/HistoryListProps';
import { useDateFormat } from '../history/useDateFormat';
import type { ActivityHistoryGroup } from '../stores/useActivitiesHistoryStore';
import { PdfDialog } from './PdfDialog';
import { type OpenDocument, useOpenDocument } from './useOpenDocument';

export interface DocumentItemProps<Row> {
  transaction: Row;
  onOpen: OpenDocument;
}

interface GroupsProps<Row> {
  groups: readonly ActivityHistoryGroup<Row>[];
  headingTemplate: 'MMMYYYY' | 'DDMMMYYYY';
  item: ComponentType<DocumentItemProps<Row>>;
}

interface DocumentListProps<Row> extends HistoryListProps, GroupsProps<Row> {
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
  ...rows
}: DocumentListProps<Row>) {
  const [pdfUrl, setPdfUrl] = useState<string>();
  return (
    <>
      {isError && <ErrorInfo errorMsg={errorMsg} errorSource={errorSource} onRetry={onRetry} />}
      {!isError && rows.groups.length === 0 && <EmptyView description={emptyMsg} />}
      {!isError && <StillGroups {...rows} onOpenDesktopPdf={setPdfUrl} />}
      <LandingClientFooter />
      <PdfDialog pdfUrl={pdfUrl} onClose={() => setPdfUrl(undefined)} />
    </>
  );
}

function Groups<Row extends DocumentRecord>({
  groups,
  headingTemplate,
  item: Item,
  onOpenDesktopPdf,
}: GroupsProps<Row> & { onOpenDesktopPdf: (url: string) => void }): ReactNode {
  const { formatDate } = useDateFormat();
  const open = useOpenDocument(onOpenDesktopPdf);
  return groups.map(({ title, historyList }) => (
    <HistoryGroup key={title} title={formatDate(title, headingTemplate)}>
      {historyList.map((row) => (
        <Item key={`${row.fromSource}-${row.fromSourceIndex}`} transaction={row} onOpen={open} />
      ))}
    </HistoryGroup>
  ));
}

/** Opening one document draws none of a thousand rows again. */
const StillGroups = memo(Groups) as typeof Groups;
