import { createIcon } from '@/icons/createIcon';

export const SvgQuestionBlue = /*#__PURE__*/ createIcon({
  name: 'SvgQuestionBlue',
  size: [51, 50],
  kind: 'fixed',
  draw: () => (
    <>
      <g stroke="#0C3A66" strokeWidth="2" strokeLinecap="round" strokeLinejoin="round">
        <circle cx="25.5" cy="25" r="19.3" />
        <path d="M25.5 29v-1.6c3.5 0 6.3-2.4 6.3-5.5s-2.8-5.5-6.3-5.5-6.3 2.4-6.3 5.5" />
      </g>
      <circle cx="25.5" cy="35.5" r="1.5" fill="#0C3A66" />
    </>
  ),
});
