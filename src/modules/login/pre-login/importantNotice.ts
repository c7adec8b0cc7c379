/*
 * Reads the nested notice document into a flat list of paragraphs and shortens a head for the
 * card. The fields are typed as unknown and turned into text one by one, so a missing field
 * doesn't cost the whole notice.
 */
import { asText, isFields } from '@/services/unknownValues';

export interface ImportantNoticeResponse {
  /** The notice document, or its JSON text. */
  data?: unknown;
}

interface NoticeDocument {
  importantNotice?: { importantNotice?: { language?: { en?: { data?: NoticeEntry[] } } } };
}

interface NoticeEntry {
  leftnote?: unknown;
  content?: { head?: unknown; content?: unknown }[];
}

export interface Notice {
  isMaintenance: boolean;
  paragraphs: { head: string; html: string }[];
}

const HEAD_LIMIT = 118;

function parseNoticeData(answer: ImportantNoticeResponse | undefined): NoticeDocument | undefined {
  try {
    // JSON text that can't be parsed throws and ends in the catch, so the caller sees it as no
    // notice.
    const data = typeof answer?.data === 'string' ? JSON.parse(answer.data) : answer?.data;
    return isFields(data) ? data : undefined;
  } catch {
    return undefined;
  }
}

/** The bank writes its notices in English only. */
export function readNotice(answer: ImportantNoticeResponse | undefined): Notice | undefined {
  // Only the first entry of the list is used; further ones are ignored.
  const entry = parseNoticeData(answer)?.importantNotice?.importantNotice?.language?.en?.data?.[0];
  if (!entry) return undefined;
  const content = Array.isArray(entry.content) ? entry.content : [];
  // A list of content is joined with commas: "a" and "b" become "a,b".
  return {
    isMaintenance: asText(entry.leftnote).toLowerCase().includes('maintenance'),
    paragraphs: content.map((item) => ({
      head: asText(item.head),
      html: Array.isArray(item.content) ? item.content.join() : asText(item.content),
    })),
  };
}

/** The first line of a notice, as the card shows it. */
export function truncateNoticeHead(text: string, limit = HEAD_LIMIT): string {
  // An empty head stays empty, so the mark never stands alone.
  if (!text) return '';
  // With 117 letters, a space and more text, the cut at 118 ends on the space, which trimEnd drops
  // before " »" is added.
  return `${text.length > limit ? text.slice(0, limit).trimEnd() : text} »`;
}
