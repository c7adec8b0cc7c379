import { createIcon } from './createIcon';

export const TransactionListEmpty = /*#__PURE__*/ createIcon({
  name: 'TransactionListEmpty',
  size: [242, 89],
  kind: 'fixed',
  draw: () => (
    <>
      <g opacity="0.7">
        <rect x="16" y="24" width="58" height="44" rx="6" fill="#E7F1FC" />
        <rect x="25" y="35" width="40" height="5" rx="2.5" fill="#C3DEFA" />
        <rect x="25" y="46" width="26" height="5" rx="2.5" fill="#C3DEFA" />
      </g>
      <g opacity="0.7">
        <rect x="168" y="24" width="58" height="44" rx="6" fill="#E7F1FC" />
        <rect x="177" y="35" width="40" height="5" rx="2.5" fill="#C3DEFA" />
        <rect x="177" y="46" width="26" height="5" rx="2.5" fill="#C3DEFA" />
      </g>
      <path
        d="M90 6h62a6 6 0 0 1 6 6v69l-8.25-5-8.25 5-8.25-5-8.25 5-8.25-5-8.25 5-8.25-5-8.25 5-8.25-5L84 81V12a6 6 0 0 1 6-6Z"
        fill="#C3DEFA"
      />
      <rect x="96" y="20" width="32" height="5" rx="2.5" fill="white" />
      <rect x="96" y="33" width="50" height="5" rx="2.5" fill="white" />
      <rect x="96" y="46" width="42" height="5" rx="2.5" fill="white" />
      <circle cx="156" cy="64" r="14" fill="#0F7AED" />
      <path d="M150.5 64h11" stroke="white" strokeWidth="3.5" strokeLinecap="round" strokeLinejoin="round" />
    </>
  ),
});
