/** The mark of Hong Kong's deposit protection. */
export function HkDepositProtectionLogo() {
  // The label names the whole drawing as one image, and the footer's test finds the link by it, so
  // change both together. The viewBox equals width and height, so one unit of the drawing is one
  // pixel.
  return (
    <svg viewBox="0 0 200 65" width="200" height="65" fill="none" role="img" aria-label="Deposit Protection">
      <rect x="0.5" y="0.5" width="199" height="64" rx="6" fill="white" stroke="#0C3A66" />
      <path d="M14 16c8 0 14-2 18-6 4 4 10 6 18 6v15c0 12-7 19-18 24-11-5-18-12-18-24Z" fill="#0C3A66" />
      <path
        d="m23 31 7 7 12-14"
        stroke="#92E773"
        strokeWidth="4.5"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <g fill="#0C3A66" fontFamily="sans-serif" fontWeight="700">
        <text x="60" y="28" fontSize="17">
          存款保障
        </text>
        <text x="60" y="48" fontSize="12.5">
          Deposit Protection
        </text>
      </g>
    </svg>
  );
}
