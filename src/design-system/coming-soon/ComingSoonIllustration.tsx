/*
 * Draws one SVG scene in fixed colours: a backdrop, then a page preview, a laptop and a person,
 * each from a component without props. They share one coordinate system, so moving a part means
 * changing its own numbers. The rows of code and the keys are computed from small tables, the
 * other shapes are written out.
 */
import { createIcon } from '@/icons/createIcon';

const SLATE = '#3f3d56';
const INK = '#2f2e41';
const PALE = '#f2f2f2';
const GREY = '#e6e6e6';
const GREEN = '#3aea8e';
const SKIN = '#ffb6b6';

/** The rows of code on the laptop's screen: indentation, then the lengths of the dashes. */
const CODE = [
  [0, 46, 22],
  [18, 64],
  [18, 30, 52, 18],
  [36, 40, 26],
  [36, 74],
  [18, 24, 38],
  [0, 34],
  [0, 58, 30, 20],
  [18, 44],
] as const;

/**
 * The keyboard widens towards its lower edge. Row 0 starts at x 236 with a step of 18, so its last
 * key, 15, begins at 506; row 2 starts at 224 with a step of 19.5, so its last key begins at
 * 516.5.
 */
const KEY_ROWS = [0, 1, 2];
const KEYS = Array.from({ length: 16 }, (_, index) => index);

/** Somebody at work on a page: a laptop full of code and, above it, the page that is to come. */
export const ComingSoonIllustration = /*#__PURE__*/ createIcon({
  name: 'ComingSoon',
  size: [786.81995, 572.25773],
  kind: 'fixed',
  // SVG paints in source order: the laptop covers a corner of the preview, and the person's hand
  // lies over the laptop, so the order of the parts matters.
  draw: () => (
    <>
      <path
        d="M96 398C40 300 88 176 206 146c86-22 122 26 208 12s138-62 220-14 122 170 70 262-150 104-296 108S150 492 96 398Z"
        fill={PALE}
      />
      <circle cx="148" cy="74" r="46" fill={PALE} />
      <path d="M560 0h170a56 56 0 0 1 56 56v150c-34-104-110-178-226-206Z" fill={SLATE} />
      <path d="M0 570h787v2H0Z" fill={SLATE} />

      <PagePreview />
      <Laptop />
      <Person />
    </>
  ),
});

/**
 * The dark bar has the same corner radius of 12 as the white page below it, so their upper corners
 * coincide; change both together.
 */
function PagePreview() {
  return (
    <>
      <rect x="70" y="150" width="250" height="186" rx="12" fill="white" />
      <path d="M70 178v-16a12 12 0 0 1 12-12h226a12 12 0 0 1 12 12v16Z" fill={SLATE} />
      {[88, 102, 116].map((x) => (
        <circle key={x} cx={x} cy="164" r="4" fill="white" />
      ))}
      {[159, 163, 167].map((y) => (
        <rect key={y} x="286" y={y} width="18" height="2" rx="1" fill="white" />
      ))}
      <rect x="92" y="200" width="84" height="112" rx="6" fill={GREY} />
      <rect x="194" y="204" width="104" height="18" rx="9" fill={GREEN} />
      <rect x="194" y="240" width="104" height="12" rx="6" fill={GREY} />
      <rect x="194" y="264" width="72" height="12" rx="6" fill={GREY} />
    </>
  );
}

function Laptop() {
  return (
    <>
      <rect x="222" y="272" width="316" height="214" rx="14" fill={INK} />
      <rect x="234" y="284" width="292" height="190" rx="6" fill={GREEN} />
      {CODE.map(([indent, ...dashes], row) => {
        // The left edge of the next dash, moved on by each length plus a gap of 8. The row `[18,
        // 30, 52, 18]` has dashes at 274, 312 and 372.
        let x = 256 + indent;
        return dashes.map((length) => {
          // Kept before `x` moves on; since lengths are positive, it is also a unique key within
          // the row.
          const start = x;
          x += length + 8;
          return (
            <rect key={start} x={start} y={304 + row * 18} width={length} height="6" rx="3" fill="white" />
          );
        });
      })}
      <path d="M222 486h316l36 66a12 12 0 0 1-11 18H197a12 12 0 0 1-11-18Z" fill={SLATE} />
      {KEY_ROWS.flatMap((row) =>
        KEYS.map((key) => (
          <rect
            key={`${row}-${key}`}
            x={236 - row * 6 + key * (18 + row * 0.75)}
            y={496 + row * 14}
            width={13 + row}
            height="9"
            rx="2"
            fill={INK}
          />
        )),
      )}
      <rect x="334" y="544" width="92" height="18" rx="4" fill={INK} />
    </>
  );
}

/**
 * The shapes overlap in this order: the torso covers the base of the neck, the hand covers the end
 * of the sleeve, and the hair comes last, over the head.
 */
function Person() {
  return (
    <>
      <path d="M612 400h74l18 156h-34l-22-112-10 112h-34Z" fill={INK} />
      <path d="M602 556h38v14h-54c0-8 6-12 16-14Zm68 0h34c10 2 16 6 16 14h-50Z" fill={SLATE} />
      <path d="M634 240h32v34h-32Z" fill={SKIN} />
      <path d="M620 268c18-10 42-10 60 0 18 8 22 26 20 52l-8 88h-86l-4-92c-2-24 2-40 18-48Z" fill={GREEN} />
      <path d="m618 286-46 60-44-14-6 18 54 22c6 2 10 0 14-4l44-52Z" fill={SLATE} />
      <circle cx="522" cy="340" r="11" fill={SKIN} />
      <ellipse cx="648" cy="220" rx="26" ry="31" fill={SKIN} />
      <path
        d="M620 216c-6-30 12-46 34-44 26 2 36 24 30 52-2 14-6 24-12 30 2-16 0-28-8-36-14 4-30 4-44-2Z"
        fill={INK}
      />
    </>
  );
}
