/*
 * Draws a transaction notice as one page: title and date in a frame, then a header row, a
 * description, cards of facts and a foldable disclaimer. The category sub type and the text in the
 * notice's payload decide what shows. The payload is parsed once at the top, and the result goes
 * down to the sections together with the settings of a structured product, if it is one. Without a
 * readable payload just the description is left, with an offer to try again where the caller gave
 * one. Data comes in through props; the single piece of state is whether the disclaimer is
 * unfolded.
 */
import { useState } from 'react';
import { Skeleton } from '@/design-system/skeleton/Skeleton';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { CaretDown } from '@/icons/CaretDown';
import { CaretUp } from '@/icons/CaretUp';
import { FailureNotice } from '@/modules/shared/frame/FailureNotice';
import { PortfolioIcon } from '../artwork/inboxIcons';
import { NoticeFrame, type NoticePlace } from '../notice/NoticeFrame';
import { formatNotificationTimestamp } from '../text/formatNotificationTimestamp';
import styles from './CommonTransactionDetail.module.css';
import { DetailCard } from './DetailCard';
import { getEquityOrderFields, otherOrderFields } from './equityOrderFields';
import { formatPortfolioWithCentre } from './fieldValues';
import { readTransactionPayload } from './readTransactionPayload';
import {
  composeDetailTitle,
  getProductDateFields,
  getProductTermFields,
  getStructuredProductConfig,
  type StructuredProductConfig,
} from './structuredProducts';
import type { TransactionPayload } from './TransactionPayload';
import { statusBadgeStyle, translateTransactionStatus } from './transactionStatus';
import type { TransactionNotice } from './useTransactionDetail';
import { useTransactionTexts } from './useTransactionTexts';

/**
 * What it inherits from NoticePlace is not read here but handed on to the frame as it came, in the
 * loading state too.
 */
interface CommonTransactionDetailProps extends NoticePlace {
  isLoading?: boolean;
  /**
   * Null while not loading gives an empty frame.
   */
  notification: TransactionNotice | null;
  /** "EQT" for an equity order, "LCT" for a structured product, in any case. */
  categorySubType?: string;
  /** Asks for the details again; offered where there are none. */
  onRetry?: (() => void) | undefined;
}

/**
 * Shared by the sections that need a parsed payload, so callers must check it for null first.
 */
interface SectionProps {
  payload: TransactionPayload;
  /** Given for a structured product. */
  product: StructuredProductConfig | undefined;
}

/** What happened to an order or a structured product. */
export function CommonTransactionDetail({
  isLoading = false,
  notification,
  categorySubType,
  onRetry,
  ...place
}: CommonTransactionDetailProps) {
  // Called before the early return because hooks must run in the same order on each render.
  const t = useTransactionTexts();
  // Loading wins over a notice that is already there. Without either, the child is false, which
  // React draws as nothing.
  if (isLoading || !notification) return <NoticeFrame {...place}>{isLoading && placeholders}</NoticeFrame>;

  // A missing or different sub type is no error: it ends in the general order card with translated
  // labels.
  const kind = categorySubType?.toUpperCase();
  const payload = readTransactionPayload(notification.payload);
  // The sub type alone makes it a structured product. An absent payload or an unknown event code
  // still gets the default settings, so the title keeps its product heading.
  const product = kind === 'LCT' ? getStructuredProductConfig(payload?.lctEventTypeCode) : undefined;
  // Of disclaimerText only its presence counts here; the words shown come from the translated
  // texts.
  return (
    <NoticeFrame
      {...place}
      title={composeDetailTitle(product, notification.subject)}
      date={formatNotificationTimestamp(notification.timestamp)}
    >
      <div className={styles.content}>
        {payload && <HeaderRow payload={payload} product={product} />}
        <Description payload={payload} product={product} description={notification.description} />
        {payload && <Cards payload={payload} product={product} isEquity={kind === 'EQT'} />}
        {!payload && onRetry && <FailureNotice message={t('loadFailed')} onRetry={onRetry} />}
        {payload?.disclaimerText && <Disclaimer />}
      </div>
    </NoticeFrame>
  );
}

function HeaderRow({ payload: { transactionStatus, portfolio }, product }: SectionProps) {
  const t = useTransactionTexts();
  const status = transactionStatus ?? '';
  // A product takes its badge from its settings and ignores the status: LCT_AQ_KO gives "Knocked
  // Out" in blue. For an order both the wording and the colour follow from the status.
  const badge = product ? product.badgeLabel : translateTransactionStatus(status, t);
  // Avoids an empty row, for instance for a product without a badge label and without a portfolio.
  if (!badge && !portfolio) return null;
  return (
    <div className={styles.headerRow}>
      {badge && (
        <p
          className={joinClasses(
            styles.badge,
            styles[`badge--${product ? 'blue' : statusBadgeStyle(status)}`],
          )}
        >
          {badge}
        </p>
      )}
      {portfolio && (
        <p className={styles.portfolio}>
          <PortfolioIcon aria-hidden />
          {formatPortfolioWithCentre(portfolio)}
        </p>
      )}
    </div>
  );
}

/**
 * An extending interface can't widen payload to allow null, so the property is taken out and
 * declared anew.
 */
interface DescriptionProps extends Omit<SectionProps, 'payload'> {
  payload: TransactionPayload | null;
  description: string;
}

/** Without details the notice's own text tells what happened. */
function Description({ payload, product, description }: DescriptionProps) {
  const t = useTransactionTexts();
  // Also the first half of the text keys below: "lctKo" leads to lctKoBodyText and lctKoSubInfo,
  // "lct" to lctBodyText and lctSubInfo. It is falsy without a payload or a product, and then the
  // notice's description is used.
  const event = payload && product && (product.isKnockedOut ? 'lctKo' : 'lct');
  if (!event && !description) return null;
  const dates = { knockOutDate: payload?.knockOutDate ?? '', tradeDate: payload?.tradeDate ?? '' };
  // The smaller line refers to the details below, so it is left out when there is no payload and
  // hence no card.
  return (
    <div className={styles.description}>
      <p>{t('descriptionTitle')}</p>
      <p>{event ? t(`${event}BodyText`, dates) : description}</p>
      {payload && (
        <p className={styles.subInfo}>{event ? t(`${event}SubInfo`, dates) : t('descriptionSubInfo')}</p>
      )}
    </div>
  );
}

/**
 * Exactly one branch draws. The two render helpers are plain functions without hooks, which is why
 * they may be called conditionally.
 */
function Cards({ payload, product, isEquity }: SectionProps & { isEquity: boolean }) {
  const t = useTransactionTexts();
  if (product) return renderLctProductTerms(payload, product);
  if (isEquity) return renderEquityOrderDetails(payload);
  // Here the label is a text key. The entries are copied, not changed, because the list is a
  // shared constant that is also used to recognise payloads.
  const fields = otherOrderFields.map((field) => ({ ...field, label: t(field.label) }));
  return <DetailCard title={t('orderDetailsTitle')} fields={fields} payload={payload} />;
}

/**
 * Title and labels are fixed English, unlike the general order card. The event code picks the
 * fields, and an unknown one gets the fallback list.
 */
const renderEquityOrderDetails = (payload: TransactionPayload) => (
  <DetailCard title="Order Details" fields={getEquityOrderFields(payload.eventCodeType)} payload={payload} />
);

/**
 * The terms need the payload itself, since the length of a level decides its cell's width; the
 * dates depend on the settings alone.
 */
const renderLctProductTerms = (payload: TransactionPayload, product: StructuredProductConfig) => (
  <>
    <DetailCard title="Product Terms" fields={getProductTermFields(payload)} payload={payload} />
    <DetailCard title="Dates" fields={getProductDateFields(product)} payload={payload} />
  </>
);

/**
 * Starts folded, with the text clamped by a style. The whole text is in the page either way, and
 * the button reports its state through aria-expanded.
 */
function Disclaimer() {
  const t = useTransactionTexts();
  const [isExpanded, setExpanded] = useState(false);
  // The capital letter matters: JSX treats a lower-case name as an HTML tag.
  const Caret = isExpanded ? CaretUp : CaretDown;
  return (
    <div className={styles.disclaimer}>
      <p className={joinClasses(!isExpanded && styles.clamped)}>{t('disclaimerText')}</p>
      <button
        type="button"
        className={styles.disclaimer__toggle}
        aria-expanded={isExpanded}
        onClick={() => setExpanded(!isExpanded)}
      >
        {t(isExpanded ? 'showLess' : 'showMore')}
        <Caret width={14} height={14} aria-hidden />
      </button>
    </div>
  );
}

// The key keeps the content from taking over this box, which the title then pushes down.
const placeholders = (
  <div key="placeholders">
    <Skeleton height={28} style={{ marginBottom: 8 }} />
    <Skeleton width={200} height={16} style={{ marginBottom: 20 }} />
    <Skeleton width={80} height={16} style={{ marginBottom: 16 }} />
    <Skeleton count={3} style={{ marginBottom: 8 }} />
    <Skeleton width={120} height={22} style={{ margin: '16px 0 14px' }} />
    <Skeleton count={6} height={38} style={{ marginBottom: 12 }} />
  </div>
);
