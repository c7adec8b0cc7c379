/*
 * Translates one advice record into the props of a document row: a readable title, a date with an
 * optional time, and a tag when the advice can't be opened. A tap passes the record's index, date
 * and name on to onOpen as a download request.
 */
import { useTranslation } from 'react-i18next';
import { ActivitiesApiPath, ActivitiesBasePath, type AdviceRecord } from '../api';
import { CifIcon } from '../common/icons';
import type { DocumentItemProps } from '../documents/DocumentList';
import { DocumentRow, type DocumentStatus } from '../documents/DocumentRow';
import { useDateFormat } from '../history/useDateFormat';

/**
 * A status without an entry gives no tag, which leaves the row enabled.
 */
const STATUSES: Partial<Record<string, DocumentStatus>> = { SUBMITTED: 'requested', REJECTED: 'failed' };

/** The back end calls a day's advice "eAdvices", and one of the running day "Interim Advice, 10:30 AM". */
function readName(name: string): { titleKey?: string; time?: string } {
  // The part after the comma, "10:30 AM", becomes the time; without a comma it is undefined and
  // the row shows the date alone.
  if (name.includes('Interim Advice')) return { titleKey: 'interimAdvice', time: name.split(',')[1]?.trim() };
  return name === 'eAdvices' ? { titleKey: 'consolidatedAdvice' } : {};
}

/** Advices come in English only. */
export function EAdviceItem({ transaction, onOpen }: DocumentItemProps<AdviceRecord>) {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.landing.tab.eadvices.labels' });
  const { formatDate } = useDateFormat();
  const { fromSourceDisplay, fromSourceIndex, adviceGenDate, adviceStatus } = transaction;
  // The untranslated name also goes into the download request, and is the title when no key fits.
  const name = fromSourceDisplay ?? '';
  const { titleKey, time } = readName(name);
  const status = STATUSES[adviceStatus ?? ''];

  return (
    <DocumentRow
      record={transaction}
      title={titleKey ? t(titleKey) : name}
      date={formatDate(adviceGenDate, 'DDMMMYYYY') + (time ? t('asOf', { time }) : '')}
      accountIcon={CifIcon}
      tag={status && { status, text: t(`status.${status}`) }}
      onOpen={() =>
        onOpen({
          basePath: ActivitiesBasePath.EADVICE,
          operationPath: ActivitiesApiPath.DOWNLOAD_ADVICE,
          fromSourceIndex,
          language: 'en',
          date: adviceGenDate,
          name,
        })
      }
    />
  );
}
