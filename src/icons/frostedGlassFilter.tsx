const HARD_ALPHA = '0 0 0 0 0 0 0 0 0 0 0 0 0 0 0 0 0 0 127 0';

const HIGHLIGHTS = [
  { dy: 1.04202, alpha: 0.25, below: 'shape', result: 'topEdge' },
  { dy: -1.04202, alpha: 0.1, below: 'topEdge', result: 'bottomEdge' },
];

/** A soft shadow around a pane of glass, and light along its top and bottom edges. */
export function frostedGlassFilter(id: string) {
  return (
    <filter
      id={id}
      x="5"
      y="-8"
      width="135"
      height="156"
      filterUnits="userSpaceOnUse"
      colorInterpolationFilters="sRGB"
    >
      <feFlood floodOpacity="0" result="background" />
      <feColorMatrix in="SourceAlpha" values={HARD_ALPHA} result="hardAlpha" />
      <feOffset dy="8.33617" />
      <feGaussianBlur stdDeviation="3.12606" />
      <feComposite in2="hardAlpha" operator="out" />
      <feColorMatrix values="0 0 0 0 0 0 0 0 0 0 0 0 0 0 0 0 0 0 0.1 0" />
      <feBlend in2="background" result="shadow" />
      <feBlend in="SourceGraphic" in2="shadow" result="shape" />
      {HIGHLIGHTS.map(({ dy, alpha, below, result }) => (
        <Highlight key={result} dy={dy} alpha={alpha} below={below} result={result} />
      ))}
    </filter>
  );
}

function Highlight({ dy, alpha, below, result }: (typeof HIGHLIGHTS)[number]) {
  return (
    <>
      <feColorMatrix in="SourceAlpha" values={HARD_ALPHA} result="hardAlpha" />
      <feOffset dy={dy} />
      <feGaussianBlur stdDeviation="0.521011" />
      <feComposite in2="hardAlpha" operator="arithmetic" k2="-1" k3="1" />
      <feColorMatrix values={`0 0 0 0 1 0 0 0 0 1 0 0 0 0 1 0 0 0 ${alpha} 0`} />
      <feBlend in2={below} result={result} />
    </>
  );
}
