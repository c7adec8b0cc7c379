/*
 * Builds the Lottie record of the hero card from a list of pictures. One branch of compositions
 * shows the pictures in turn, cut to a rounded card; the other nests the metal border: sheen,
 * clipped metal, masked metal, holder and, cut to the outline, the border. Compositions refer to
 * each other by ids handed down from `createHeroCardRecord`. In the layer lists order matters:
 * earlier layers lie on top, and a matte must stand directly before the layer that it cuts.
 */
import {
  animate,
  compositionLayer,
  type Easing,
  fill,
  group,
  hold,
  imageLayer,
  nullLayer,
  type Point,
  rectangle,
  shapeLayer,
} from './lottieParts';

const FRAMES = 600;
/** Layers last one frame longer than the record. */
const end = FRAMES + 1;
const CARD: Point = [1641, 966];
const PICTURE: Point = [1615, 941];
/**
 * The border is drawn small and enlarged about 4.4 times by the 'Stroke' layer: its outline of
 * 371.4777 × 220.0346 becomes about 1641 × 965, the size of the card.
 */
const BORDER: Point = [373, 221];
const METAL: Point = [372, 221];
const BLACK = [0, 0, 0, 1];
const NEAR_BLACK = [1 / 255, 1 / 255, 0, 1];

/** Shown only where the layer before it in the list is opaque … */
const matted = <Layer extends object>(layer: Layer) => ({ ...layer, tt: 1 });
/** … which is not drawn itself. */
const matte = <Layer extends object>(layer: Layer) => ({ ...layer, td: 1 });

const composition = (id: string, layers: readonly object[]) => ({ id, layers });

interface HeroCardPictures {
  /** Data URIs of 1700 × 1080 pixels in the order in which they are shown, 30 a second; the last one stays. */
  pictures: readonly string[];
  /** Where the sequence stands in the card, and its frames beside that point. */
  centre: Point;
  /**
   * Added to `centre` it gives the image's upper left corner: [771, 518] and [-816, -530] put it
   * at [-45, -12], so 1700 × 1080 pixels cover the whole picture area.
   */
  offset: Point;
}

/** The moving picture of the net-worth card, framed by a metallic border whose sheen sweeps across it and back. */
export function createHeroCardRecord({ pictures, centre, offset }: HeroCardPictures) {
  // The 600 frames have room for 180 pictures: the last begins at frame 597, and one more would
  // begin at 600, where the record ends.
  const count = pictures.length;
  // Images take the ids 1 to count and the sequence takes '0', so the other compositions follow:
  // 181 to 187 for 180 pictures. The length must match the number of names here, which the cast
  // hides from the compiler.
  const [pictureId, holderId, maskedId, borderId, outlineId, clippedId, sheenId] = Array.from(
    { length: 7 },
    (_, index) => String(count + 1 + index),
  ) as [string, string, string, string, string, string, string];
  // The sequence begins with the second image and ends with the first.
  const toId = (place: number) => ((place + 1) % count) + 1;
  // Sorted while the ids are still numbers; as texts, '10' would come before '2'.
  const images = pictures
    .map((p, place) => ({ id: toId(place), w: 1700, h: 1080, u: '', e: 1, p }))
    .toSorted((one, other) => one.id - other.id)
    .map((image) => ({ ...image, id: String(image.id) }));

  // The picture's corner lands at [850 - 835, 540 - 528] = [15, 12], which leaves a margin for the
  // border around it.
  return {
    v: '5.7.5',
    fr: 100,
    ip: 0,
    op: FRAMES,
    w: CARD[0],
    h: CARD[1],
    nm: 'Comp 1',
    ddd: 0,
    metadata: {},
    assets: [
      composition('0', drawSequence(count, centre, offset)),
      composition(pictureId, drawPicture()),
      ...images,
      composition(holderId, drawHolder(maskedId)),
      composition(borderId, drawBorder(outlineId, holderId)),
      composition(outlineId, drawOutline()),
      composition(clippedId, drawClippedMetal(sheenId)),
      composition(maskedId, drawMaskedMetal(clippedId)),
      composition(sheenId, drawSheen()),
    ],
    layers: [
      nullLayer({ index: 1, name: '', end, position: [850, 540] }),
      compositionLayer({
        index: 2,
        parent: 1,
        name: 'Masked Group 1',
        end,
        asset: pictureId,
        size: PICTURE,
        position: [-835, -528],
      }),
      nullLayer({
        index: 3,
        name: 'Stroke',
        end,
        position: [1096.9884, 754.6498],
        anchor: [248, 172],
        scale: [441.8075, 438.7499, 100],
      }),
      nullLayer({ index: 4, parent: 3, name: 'DXA.CEM', end, position: [198, 110], anchor: [192, 110] }),
      compositionLayer({
        index: 5,
        parent: 4,
        name: 'frame',
        end,
        asset: borderId,
        size: BORDER,
        position: [179, 110],
        anchor: [186, 110],
      }),
    ],
    markers: [],
  };
}

/** The first timeline frame at which the image at that place of the sequence is seen. */
const firstFrame = (place: number) => Math.round((place * 10) / 3);

/** Exactly one image is opaque at any time. */
function showAtPlace(place: number, count: number) {
  // The picture at place 1 is hidden from frame 0, shown from 3 and hidden from 7, the very frame
  // in which place 2 appears. Place 0 gets no hiding key, since it would fall on frame 0 together
  // with its showing key; the last place has no end.
  return hold([
    ...(place > 0 ? [[0, 0] as const] : []),
    [firstFrame(place), 100],
    ...(place < count - 1 ? [[firstFrame(place + 1), 0] as const] : []),
  ]);
}

function drawSequence(count: number, centre: Point, offset: Point) {
  // Covers count their place from [835, 528]. They lie over the pictures along the lower edge,
  // along the right edge and in the upper left corner: the third spans about 0 to 154 across and 0
  // to 111 down.
  const cover = (index: number, name: string, size: Point, place: Point, colour: readonly number[]) =>
    shapeLayer({ index, name, end, position: [835, 528] }, [
      group(name, [rectangle([0, 0], size), fill(colour)], { position: place }),
    ]);
  // Indices must stay unique: covers have 1 to 3, the parent of the images 4, the images 5 to
  // count + 4. The place passed to `showAtPlace` undoes `toId`: asset 1 gets place count - 1,
  // asset 2 gets place 0.
  return [
    cover(1, 'Shape Layer 5', [1629.5173, 20.2709], [-35.624, 402.6354], NEAR_BLACK),
    cover(2, 'Shape Layer 4', [110.6973, 977.7597], [723.7856, -76.1089], NEAR_BLACK),
    cover(3, 'Shape Layer 3', [154.0675, 110.6647], [-757.7932, -472.5816], BLACK),
    nullLayer({ index: 4, name: 'Group Layer 1', end, position: centre }),
    ...Array.from({ length: count }, (_, index) =>
      imageLayer({
        index: 5 + index,
        parent: 4,
        name: `Layer ${count - index}`,
        end,
        asset: String(index + 1),
        position: offset,
        opacity: showAtPlace((index - 1 + count) % count, count),
      }),
    ),
    drawBox(count + 5, 'Shape Layer 2 - box', PICTURE, [835, 528], [-27.5, -57.5]),
  ];
}

/** Spans the composition and draws nothing. */
function drawBox(index: number, name: string, size: Point, position: Point, place: Point = [0, 0]) {
  return shapeLayer({ index, name, end, position }, [rectangle(place, size), fill(BLACK, 0)]);
}

/**
 * The yellow of the first layer is never seen, as a matte lends only its opacity. Its rectangle
 * fills the 1615 × 941 area almost exactly and gives the pictures their round corners.
 */
function drawPicture() {
  const name = 'Shape Layer 2';
  return [
    matte(
      shapeLayer({ index: 1, name, end, position: [835, 528] }, [
        group(name, [rectangle([0, 0], [1613.9613, 940.6849], 65.7142), fill([1, 214 / 255, 64 / 255, 1])], {
          position: [-27.8463, -57.5715],
        }),
      ]),
    ),
    matted(
      compositionLayer({
        index: 2,
        name: 'Masked Group 1',
        end,
        asset: '0',
        size: PICTURE,
        position: [-27.5, -57.5],
        anchor: [-27.5, -57.5],
      }),
    ),
  ];
}

function drawBorder(outline: string, holder: string) {
  // Equal position and anchor leave both layers unmoved, so outline and metal stay aligned.
  const placement = { end, size: BORDER, position: [186.5, 110.5], anchor: [186.5, 110.5] } as const;
  return [
    matte(compositionLayer({ ...placement, index: 1, name: '', asset: outline })),
    matted(compositionLayer({ ...placement, index: 2, name: 'frame', asset: holder })),
  ];
}

/** A band along the inner side of the card's outline: the outer half of the stroke is cut off. */
function drawOutline() {
  const name = 'Shape Layer 1';
  const card = rectangle([186.3568, 110.0173], [371.4777, 220.0346], 19.1871);
  const still = (k: number | readonly number[]) => ({ a: 0, k });
  // Half of 5.66 remains, 2.83, or about 12.5 pixels once enlarged. The value 1 for `lc` and `lj`
  // means butt ends and mitred corners, unlike the round ones of `stroke` in lottieParts.
  const stroke = { ty: 'st', c: still(BLACK), o: still(100), w: still(5.66), lc: 1, lj: 1, ml: 4 };
  return [
    nullLayer({ index: 1, name: '', end }),
    matte(
      shapeLayer({ index: 2, parent: 1, name: `${name}:0-stroke-mask`, end }, [
        group(name, [card]),
        fill(BLACK),
      ]),
    ),
    matted(shapeLayer({ index: 3, parent: 1, name: `${name}:0`, end }, [group(name, [card, stroke])])),
  ];
}

function drawHolder(masked: string) {
  return [
    compositionLayer({ index: 1, name: 'Vorir', end, asset: masked, size: METAL }),
    drawBox(2, 'Shape Layer 1 - box', BORDER, [186.5, 110.5]),
  ];
}

/**
 * Half a turn about its own centre leaves the rectangle covering 0 to 372 across and 0 to 220
 * down.
 */
const turnedCard = (name: string) =>
  group(name, [rectangle([0, 0], [372, 220]), fill(BLACK)], { position: [186, 110], rotation: 180 });

function drawMaskedMetal(clipped: string) {
  return [
    matte(shapeLayer({ index: 1, name: 'Fill mask', end }, [turnedCard('Fill mask')])),
    matted(
      compositionLayer({
        index: 2,
        name: 'Vorir',
        end,
        asset: clipped,
        size: METAL,
        position: [186, 110.5],
        anchor: [186, 110.5],
      }),
    ),
  ];
}

const GRADIENT = 'Solid & linear gradient';

/**
 * The sheen is painted on a square far larger than the card, so it is cut here to the outline that
 * `drawMaskedMetal` uses as well.
 */
function drawClippedMetal(sheen: string) {
  return [
    nullLayer({ index: 1, name: '', end }),
    matte(
      shapeLayer({ index: 2, parent: 1, name: `${GRADIENT}:0:0:rg-shape-mask`, end }, [turnedCard(GRADIENT)]),
    ),
    matted(
      compositionLayer({
        index: 3,
        parent: 1,
        name: `${GRADIENT}:0:0:rg-precomp`,
        end,
        asset: sheen,
        size: METAL,
      }),
    ),
    drawBox(4, 'Fill mask - box', METAL, [186, 110.5]),
  ];
}

/**
 * Shared by `sweep` and `getSheenRotation`; were they to turn at different frames, the rotation
 * would no longer fit the gradient's points.
 */
const TURNING_FRAME = 456;
/**
 * Both control points lie on the diagonal, so the movement is linear. `getSheenRotation` relies on
 * that, as it interpolates in proportion to the frame.
 */
const STEADY: Easing = [0.25, 0.25, 0.75, 0.75];
/** Where the gradient begins and ends at first, and at the turning frame. */
const REST = { start: [-185.99999, -110.00002], end: [185.99998, 109.99999] } as const;
/**
 * Points are relative to the card's centre, and `drawSheen` turns them by 180 degrees. The
 * gradient's start thus goes from the lower right corner, [372, 220], to about [98, 226], along
 * the lower edge.
 */
const TURN = { start: [87.86959, -116.4472], end: [-181.34785, 110.00001] } as const;

const sweep = (side: keyof typeof REST) =>
  animate<Point>(
    [
      { frame: 0, value: REST[side] },
      { frame: TURNING_FRAME, value: TURN[side] },
      { frame: FRAMES, value: REST[side] },
    ],
    STEADY,
  );

/** The direction, in degrees, from the gradient's start to its end. */
export function getSheenRotation(frame: number): number {
  // Rises from 0 to 1 up to the turning frame and falls back to 0: frame 228 gives 0.5, and so
  // does 528, as 72 / 144.
  const way = frame <= TURNING_FRAME ? frame / TURNING_FRAME : (FRAMES - frame) / (FRAMES - TURNING_FRAME);
  // Interpolates the points, not the angle. The angle therefore changes unevenly, which is why
  // `drawSheen` writes a rotation key for each frame.
  const between = (side: keyof typeof REST, axis: 0 | 1) =>
    REST[side][axis] + (TURN[side][axis] - REST[side][axis]) * way;
  const [across, down] = [between('end', 0) - between('start', 0), between('end', 1) - between('start', 1)];
  // `across` changes its sign on the way; `atan2` still gives a steady angle, from 30.6 to about
  // 139.9 degrees, where a plain arctangent would jump.
  return (Math.atan2(down, across) * 180) / Math.PI;
}

/** Positions and greys of the metal. */
const METAL_STOPS = [
  [0.07606678456068039, 212],
  [0.33636363636363636, 164],
  [0.578125, 243],
  [0.7909090909090909, 143],
  [1, 255],
] as const;

/**
 * Lottie expects one flat list: position, red, green and blue of each stop, then position and
 * opacity of each. Five stops make 20 + 10 numbers, and `p` tells a player where the second part
 * begins.
 */
const radialGradient = (
  stops: readonly (readonly [position: number, grey: number])[],
  start: object,
  gradientEnd: object,
) => ({
  ty: 'gf',
  o: { a: 0, k: 100 },
  r: 1,
  t: 2,
  g: {
    p: stops.length,
    k: {
      a: 0,
      k: [
        ...stops.flatMap(([position, grey]) => [position, grey / 255, grey / 255, grey / 255]),
        ...stops.flatMap(([position]) => [position, 1]),
      ],
    },
  },
  s: start,
  e: gradientEnd,
});

function drawSheen() {
  const start = sweep('start');
  // The two scales cancel out: 80.101 % of 124.8424 % is 100 %.
  const square = group(
    GRADIENT,
    [rectangle([-186, -116.4472], [1842.9557, 1842.9557])],
    // Takes back the gradient's depth, so that the square stays one.
    { scale: [100, 124.8424] },
  );
  // A radial gradient takes only its radius from the distance between start and end, so its
  // direction must come from the rotation. With the start as both position and anchor, the group
  // is flattened and turned about the gradient's own moving centre.
  const metal = group(GRADIENT, [square, radialGradient(METAL_STOPS, start, sweep('end'))], {
    position: start,
    anchor: start,
    scale: [100, 80.101],
    rotation: hold(Array.from({ length: FRAMES + 1 }, (_, frame) => [frame, getSheenRotation(frame)])),
  });
  // Start and end may coincide, since the background that uses them has opacity 0.
  const origin = { a: 0, k: [0, 0] };
  return [
    nullLayer({ index: 1, name: '', end }),
    shapeLayer({ index: 2, parent: 1, name: `${GRADIENT}:0:0:rg-foreground`, end }, [
      group(GRADIENT, [metal], { position: [186, 110], rotation: 180 }),
    ]),
    shapeLayer({ index: 3, parent: 1, name: `${GRADIENT}:0:0:rg-background`, end }, [
      group(GRADIENT, [rectangle([186, 110.5], METAL), radialGradient([[0, 255]], origin, origin)], {
        opacity: 0,
      }),
    ]),
  ];
}
