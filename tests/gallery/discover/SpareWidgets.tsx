/*
 * Draws the multiple-actions widget around a group of highlighted figures, inside the class and
 * scope that discover's styles need, in a column of at most 480 pixels.
 */
import { DISCOVER_SCOPE } from '@/modules/discover/common/scope';
import { HighlightLabelGroup } from '@/modules/discover/landing/widgets/spare-layouts/HighlightLabelGroup';
import { MultipleActionsWidget } from '@/modules/discover/landing/widgets/spare-layouts/MultipleActionsWidget';

/**
 * The second row has no comment, so both forms of a row are drawn.
 */
const FIGURES = [
  { label: 'Interest', value: '7.25%', comment: 'a year' },
  { label: 'Term', value: '18 months' },
];

export function SpareWidgets() {
  return (
    <main className={`mf__css-core ${DISCOVER_SCOPE}`} style={{ maxWidth: 480, padding: 15 }}>
      <MultipleActionsWidget title="Fixed Deposit" description={['Lock in today’s rate.', 'Terms apply.']}>
        <HighlightLabelGroup rows={FIGURES} />
      </MultipleActionsWidget>
    </main>
  );
}
