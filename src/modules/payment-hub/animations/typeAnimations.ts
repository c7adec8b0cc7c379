/*
 * Builds the moving icons for the kinds of payment from strokes that are drawn first and then
 * nudged along a direction. The records are made once, when the module loads, and a lookup hands
 * out the same object each time.
 */
import { animate, ellipse, group, type Point, path, stroke, trim } from '@/assets/animations/lottieParts';
import { TransactionType } from '../records/historyRecords';
import { EASE } from './createRecord';
import { along, BLUE, createTypeAnimation, drawn, grown, over, TEAL, through } from './iconParts';

/**
 * The y axis points down, so -1 is up: a distance of 7 along `UP_RIGHT` is the offset [7, -7].
 */
const RIGHT: Point = [1, 0];
const UP_RIGHT: Point = [1, -1];

/**
 * The head starts at frame 40, before the shaft is complete at 60. The rotation sits on the outer
 * group and so turns the movement as well: at 180 the arrow slides down and to the left.
 */
const ownArrow = (rotation: number) =>
  group(
    'Arrow',
    [
      group(
        'Moving',
        [
          group('Shaft', [through([-17, 1], [5, -21]), drawn(20, 60)]),
          group('Head', [through([-9, -21], [5, -21], [5, -7]), grown([40, 0], [60, 100])]),
        ],
        along(UP_RIGHT, [80, 0], [100, 7], [130, 0]),
      ),
    ],
    { rotation },
  );

const OAT = createTypeAnimation('ArrowsLeftRight', TEAL, [ownArrow(0), ownArrow(180)]);

/**
 * Only the width changes, between frames 20 and 60; the height stays at 24. One half widening from
 * 10 to 24 while another narrows from 24 to 10 makes the globe seem to turn.
 */
const meridian = (from: number, to: number) =>
  path(
    animate(
      [
        { frame: 20, value: ellipse([0, 0], from, 24) },
        { frame: 60, value: ellipse([0, 0], to, 24) },
      ],
      EASE,
    ),
  );

// An ellipse runs clockwise from its top: its first half is the right one.
const IntlTransaction = createTypeAnimation(
  'Globe',
  BLUE,
  [
    group('Left edge', [meridian(10, 24), trim(50, 100)]),
    group('Left meridian', [meridian(24, 10), trim(50, 100)]),
    group('Right edge', [path(ellipse([0, 0], 24)), trim(0, over([80, 50], [110, 25]))]),
    group('Upper meridian', [meridian(2, 10), trim(0, 25)]),
    group('Equator', [through([-24, 0], [24, 0])]),
    group(
      'Arrow',
      [
        group('Body', [through([10, 26], [24, 12]), drawn(100, 130)]),
        group('Head', [through([14, 12], [24, 12], [24, 22]), grown([100, 0], [130, 100])]),
      ],
      along(UP_RIGHT, [130, 0], [150, 7], [180, 0]),
    ),
  ],
  [
    group('Lower meridian', [meridian(2, 10), trim(25, 50), stroke(BLUE.line, 4)], {
      opacity: over([60, 100], [80, 0]),
    }),
  ],
);

/**
 * Shared by the card and the bill. It has no trim, so it is visible from the first frame and only
 * moves.
 */
const smallArrow = [through([5, 16], [24, 16]), through([17, 9], [24, 16], [17, 23])];

/**
 * One unbroken line draws the outline and then, back up from [24, 0] to [24, -7], the stripe. It
 * leaves the lower right corner open for the arrow.
 */
const CardTransaction = createTypeAnimation('CreditCard', BLUE, [
  group('Card', [
    through([-5, 17], [-25, 17], [-25, -18], [24, -18], [24, 0], [24, -7], [-25, -7]),
    drawn(20, 60),
  ]),
  group('Arrow', smallArrow, along(RIGHT, [80, 0], [100, 7], [120, 0])),
]);

const BillTransaction = createTypeAnimation('Paybill', BLUE, [
  group('Bill', [through([-5, 23], [-21, 23], [-21, -24], [17, -24], [17, -1]), drawn(20, 70)]),
  group(
    'Line and arrow',
    [through([-11, -10], [5, -10]), ...smallArrow],
    along(RIGHT, [90, 0], [110, 3], [130, 0]),
  ),
]);

/**
 * The arrow moves out to 6 while it is drawn, rests until frame 120, then swings to 13 and back
 * twice. The head reaches 92 percent at frame 60, a trim from 4 to 96, and fills up during the
 * rest.
 */
const OutgoingTransaction = createTypeAnimation('ArrowRight', BLUE, [
  group(
    'Arrow',
    [
      group('Shaft', [through([-22, 22], [10, -10]), drawn(20, 60)]),
      group('Head', [through([-14, -10], [10, -10], [10, 14]), grown([40, 0], [60, 92], [120, 100])]),
    ],
    along(UP_RIGHT, [40, 0], [60, 6], [120, 6], [140, 13], [170, 6], [190, 13], [220, 6]),
  ),
]);

/**
 * The key type admits undefined, so a payment without a type can be looked up and, like an
 * unlisted one, gets the outgoing arrow.
 */
const ANIMATIONS = new Map<string | undefined, typeof OAT>([
  [TransactionType.OWN_ACCOUNT, OAT],
  [TransactionType.INTER_TRANSFER, IntlTransaction],
  [TransactionType.CARD_PAYMENT, CardTransaction],
  [TransactionType.BILL_PAYMENT, BillTransaction],
]);

/** The moving icon of a kind of payment. */
export const chooseTypeAnimation = (type: string | undefined) => ANIMATIONS.get(type) ?? OutgoingTransaction;
