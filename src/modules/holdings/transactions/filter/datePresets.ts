import dayjs from 'dayjs';
import type { TFunction } from 'i18next';
import { toRangeText } from '@/modules/shared/filters/rangeText';

export const DATE_PRESETS = ['ALL', '7', '30', '90'] as const;
export type DatePreset = (typeof DATE_PRESETS)[number];

const DATE_PRESET_DAYS = { 7: 7, 30: 30, 90: 90 } as const;

export function getPresetLabel(preset: DatePreset, t: TFunction): string {
  return t(preset === 'ALL' ? 'pages.filter.all' : `pages.filter.last${preset}Days`);
}

/** Nothing for the label of a range. */
export function presetFromLabel(label: string | undefined, t: TFunction): DatePreset | undefined {
  return DATE_PRESETS.find((preset) => getPresetLabel(preset, t) === label);
}

/** Today counts as one of the days; "ALL" has no range. */
export function getPresetRangeText(preset: DatePreset, today: Date): string {
  if (preset === 'ALL') return '';
  const from = dayjs(today).subtract(DATE_PRESET_DAYS[preset] - 1, 'day');
  return toRangeText({ from: from.toDate(), to: today });
}
