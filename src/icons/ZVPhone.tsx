import { brandMark } from './brandMark';
import { createIcon } from './createIcon';

const TILT = 'rotate(-10 120 119.5)';
const BODY = { x: 57.25, y: 8, width: 125.5, height: 223, rx: 20, transform: TILT };

export const ZVPhone = /*#__PURE__*/ createIcon({
  name: 'ZVPhone',
  size: [241, 240],
  kind: 'fixed',
  draw: ({ id, url }) => (
    <>
      <mask
        id={id('mask0_1170_62774')}
        style={{ maskType: 'alpha' }}
        maskUnits="userSpaceOnUse"
        x="42"
        y="2"
        width="156"
        height="235"
      >
        <rect {...BODY} fill="#CDF4BF" />
      </mask>
      <g mask={url('mask0_1170_62774')}>
        <g style={{ mixBlendMode: 'darken' }}>
          <rect {...BODY} fill="#0B56A8" style={{ fill: 'black', opacity: 0.3 }} />
        </g>
        <rect
          x="70"
          y="21"
          width="100"
          height="197"
          rx="12"
          transform={TILT}
          stroke="#C3DEFA"
          strokeWidth="5"
        />
        <rect
          x="90.3691"
          y="35.7964"
          width="31.1625"
          height="6.23249"
          rx="3.11625"
          transform="rotate(-10 90.3691 35.7964)"
          fill="#C3DEFA"
        />
      </g>
      <g clipPath={url('clip0_1170_62774')}>
        <path
          d={brandMark.sail + brandMark.reflection}
          transform="translate(119.5 115.8) rotate(-10) scale(3.1) translate(-11.95 -9.5)"
          fill="white"
          fillRule="evenodd"
          clipRule="evenodd"
        />
      </g>
      <defs>
        <clipPath id={id('clip0_1170_62774')}>
          <rect
            width="46.8593"
            height="71.6672"
            fill="white"
            transform="translate(90.2119 84.5815) rotate(-10)"
          />
        </clipPath>
      </defs>
    </>
  ),
});
