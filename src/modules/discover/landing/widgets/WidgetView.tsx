/*
 * Turns the widgets in the store into banner or single action components under one heading. A
 * widget's TemplateName field picks its component, and a press sends its clickThroughURL to the
 * product drawer's handler. The data is requested at mount unless the store already has it.
 */
import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { useRequestAtMount } from '@/services/http/useRequestAtMount';
import frame from '../../common/landingFrame.module.css';
import { withKeys } from '../../common/withKeys';
import { useGetWidgetData } from '../../data/postLoginLists';
import { useProductDetailDrawer } from '../../product-detail/useProductDetailDrawer';
import { type DiscoverWidget, WIDGET_TEMPLATE } from '../../records/postLoginRecords';
import { useWidgetStore } from '../../stores/useWidgetStore';
import { BannerWidget } from './BannerWidget';
import { SingleActionWidget } from './SingleActionWidget';
import { WidgetSkeleton } from './WidgetSkeleton';
import styles from './WidgetView.module.css';

/**
 * The first field of that name wins, and a missing one reads as an empty string.
 */
const readField = ({ fields }: DiscoverWidget, name: string) =>
  fields.find((field) => field.name === name)?.value ?? '';

/** What the bank recommends to this client. Nobody misses it, so a failure shows nothing. */
export const WidgetView = memo(function WidgetView() {
  const { t } = useTranslation();
  const { widgetData, widgetDataLoaded } = useWidgetStore();
  const { isLoading, getWidgetData } = useGetWidgetData();
  const { handleProductClick } = useProductDetailDrawer();
  useRequestAtMount(!widgetDataLoaded, getWidgetData);

  // With flatMap an empty array drops a widget, so the length tested below counts only those that
  // can be drawn.
  const widgets = withKeys(widgetData).flatMap(({ entry: widget, key }) => {
    const { title, imageURL: img } = widget;
    const onClick = () => handleProductClick(widget.clickThroughURL);
    switch (readField(widget, 'TemplateName')) {
      case WIDGET_TEMPLATE.BANNER:
        // A banner is nothing but its picture, so one without an address is dropped.
        return img ? <BannerWidget key={key} img={img} title={title} onClick={onClick} /> : [];
      case WIDGET_TEMPLATE.SINGLE_ACTION: {
        const content = { title, description: readField(widget, 'TemplateMessage') };
        return <SingleActionWidget key={key} img={img} content={content} onClick={onClick} />;
      }
      // An unknown template is skipped without disturbing the other widgets.
      default:
        return [];
    }
  });

  // Tested before the empty case, since a list not yet filled would otherwise hide the skeleton.
  if (isLoading) return <WidgetSkeleton />;
  if (widgets.length === 0) return null;
  return (
    <section className={styles.section}>
      <h2 className={frame.panelTitle}>{t('pages.landing.recommended-for-you')}</h2>
      <div className={styles.widgets}>{widgets}</div>
    </section>
  );
});
