import { expect, it } from 'vitest';
import { describeSwitch } from './describeSwitch';
import { placeDevice } from './placeDevice';

it.each([
  [
    'a phone grows in a large window',
    [402, 874],
    [1920, 1080],
    { transform: 'scale(1.174)', left: '50%', marginLeft: '-201px' },
  ],
  [
    'a laptop stands beside the panel',
    [1728, 1117],
    [1440, 900],
    { transform: 'scale(0.616)', left: '320px', transformOrigin: 'top left' },
  ],
  ['a laptop takes most of a narrow window', [1512, 982], [800, 900], { transform: 'scale(0.352)' }],
  ['a small phone is not scaled', [360, 780], [1920, 300], { transform: 'scale(1)', marginLeft: '-180px' }],
] as const)('%s', (_, device, window, styles) => {
  const toSize = ([width, height]: readonly [number, number]) => ({ width, height });
  expect(placeDevice(toSize(device), toSize(window))).toMatchObject(styles);
});

it.each([
  [':8001', ':8011', "Core's Beta Version"],
  [':8011', ':8001', "Core's Prod Version"],
  ['', ':8011', 'BETA'],
])('the switch on "%s" leads to "%s"', (from, to, name) => {
  expect(describeSwitch(`http://localhost${from}/preview.html?a=1#b`)).toEqual({
    text: `🔁 Switch to ${name}`,
    href: `http://localhost${to}/preview.html?a=1#b`,
  });
});
