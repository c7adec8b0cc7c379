import { describe, expect, it } from 'vitest';
import { describeEquityMaintenance } from './equityMaintenance';

/** In December 2026, in Singapore. */
const at = (day: number, time: string) => new Date(`2026-12-${day}T${time}:30+08:00`);

describe('the daily rest of the equities service', () => {
  const texts = { scheduledMessageEN: 'Back soon', scheduledMessageSC: '稍后恢复' };
  const lateEvening = { ...texts, startTime: '22:00', endTime: '23:30' };
  const overnight = { ...texts, startTime: '22:00', endTime: '02:00' };

  it.each([
    ['before it', lateEvening, at(20, '21:59'), ''],
    ['in it', lateEvening, at(20, '23:30'), '20 Dec 2026 22:00 SGT - 20 Dec 2026 23:30 SGT'],
    ['after it', lateEvening, at(20, '23:31'), ''],
    ['before midnight', overnight, at(20, '23:00'), '20 Dec 2026 22:00 SGT - 21 Dec 2026 02:00 SGT'],
    ['after midnight', overnight, at(21, '01:00'), '20 Dec 2026 22:00 SGT - 21 Dec 2026 02:00 SGT'],
    ['at the very start of the night', overnight, new Date('2026-12-20T22:00:00+08:00'), ''],
    ['in the last minute of the night', overnight, at(21, '02:00'), ''],
    [
      'in its only minute',
      { startTime: '09:00', endTime: '09:00' },
      at(20, '09:00'),
      '20 Dec 2026 09:00 SGT - 20 Dec 2026 09:00 SGT',
    ],
    ['after the night', overnight, at(21, '02:01'), ''],
    ['without an end', { startTime: '22:00' }, at(20, '23:00'), ''],
  ])('is named %s', (_, settings, now, maintenanceWindow) => {
    const state = describeEquityMaintenance(settings, 'en', now);
    expect(state.isUnderMaintenance ? state.maintenanceWindow : '').toBe(maintenanceWindow);
  });

  it.each([
    ['en', 'Back soon'],
    ['zh-CN', '稍后恢复'],
    ['vi', ''],
  ] as const)('is explained in %s', (locale, message) => {
    expect(describeEquityMaintenance(overnight, locale, at(20, '23:00')).maintenanceMessage).toBe(message);
  });
});

it.each([
  ['Upgrade - 3 Jan, 09:00 - 11:00', '3 Jan, 09:00 - 11:00'],
  ['Upgrade', 'Upgrade'],
  [undefined, ''],
])('takes the time of a maintenance by hand from the title %s', (title, maintenanceWindow) => {
  const settings = { maintenance: true, title, messageTC: '系統升級' };
  expect(describeEquityMaintenance(settings, 'zh-HK', at(20, '12:00'))).toEqual({
    isUnderMaintenance: true,
    maintenanceWindow,
    maintenanceMessage: '系統升級',
  });
});
