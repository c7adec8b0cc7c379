/*
 * Draws one statement as a row and decides what a tap does. Without a Chinese version the English
 * document opens at once. Otherwise the row puts both ways of opening into the data store and
 * opens the shared language dialog, so the choice made there comes back to this row's `onOpen`.
 */
import { useTranslation } from 'react-i18next';
import { ActivitiesApiPath, ActivitiesBasePath, type StatementRecord } from '../api';
import { StatementItemIcon } from '../common/icons';
import type { DocumentItemProps } from '../documents/DocumentList';
import { DocumentRow, type DocumentStatus } from '../documents/DocumentRow';
import { useDateFormat } from '../history/useDateFormat';
import { useActivitiesDataStore } from '../stores/useActivitiesDataStore';

/**
 * Statuses other than these two, such as the mock's A, get no tag.
 */
const STATUSES: Partial<Record<string, DocumentStatus>> = { S: 'requested', F: 'failed' };

/** A statement that exists in Chinese too asks for the language before it opens. */
export function EStatementItem({ transaction, onOpen }: DocumentItemProps<StatementRecord>) {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.landing.tab' });
  const { formatDate } = useDateFormat();
  const { fromSourceDisplay, fromSourceIndex, stmtGenDate } = transaction;
  const name = fromSourceDisplay?.trim() ?? '';
  const status = STATUSES[transaction.status ?? ''];

  const open = () => {
    const { hasChineseStmt, hasSimplifiedChineseStmt: isSimplified, chineseStmtIndex } = transaction;
    // Passes on the name and date as they were received; trimming and formatting are for display
    // alone.
    const statement = {
      basePath: ActivitiesBasePath.ESTATEMENT,
      operationPath: ActivitiesApiPath.DOWNLOAD_STATEMENT,
      date: stmtGenDate,
      name: fromSourceDisplay,
    };
    const onEnglish = () => onOpen({ ...statement, fromSourceIndex, language: 'en' });
    if (!hasChineseStmt) return onEnglish();

    // Read at the moment of the tap, so rows don't render again when the store changes.
    const { setDialogPdfHandlers, openPdfDialog } = useActivitiesDataStore.getState();
    // Set before the dialog opens, so that it never shows with another statement's handlers.
    setDialogPdfHandlers({
      onEnglish,
      // The Chinese document has an index of its own; with the English one the wrong document
      // would be asked for.
      onChinese: () =>
        onOpen({ ...statement, fromSourceIndex: chineseStmtIndex, language: isSimplified ? 'scn' : 'cn' }),
      chineseType: t(isSimplified ? 'download.simplifiedChinese' : 'download.traditionalChinese'),
    });
    openPdfDialog();
  };

  // An empty name stays empty instead of being looked up. A name without a translation is shown as
  // it came.
  return (
    <DocumentRow
      record={transaction}
      title={name && t(`estatements.titles.${name.toLowerCase()}`, { defaultValue: name })}
      date={formatDate(stmtGenDate, 'DDMMMYYYY')}
      accountIcon={StatementItemIcon}
      tag={status && { status, text: t(`download.status.${status}`) }}
      onOpen={open}
    />
  );
}
