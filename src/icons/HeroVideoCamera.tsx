/*
 * Outlines a camera body and its lens at stroke width 1.5, each with a blue-to-green gradient of
 * its own placed in the drawing's coordinates.
 */
import { createIcon } from './createIcon';

export const HeroVideoCamera = /*#__PURE__*/ createIcon({
  name: 'HeroVideoCamera',
  size: 24,
  kind: 'fixed',
  strokeWidth: 1.5,
  // A gradient's name goes through id() where it is defined and url() where it is used, so both
  // calls must get the same string. The stroke prop follows the line spread so that the gradient
  // wins over a stroke set there.
  draw: ({ line, id, url }) => (
    <>
      <path
        d="M2.75 6h9a4 4 0 0 1 4 4v8h-9a4 4 0 0 1-4-4Z"
        {...line}
        stroke={url('paint0_linear_64612_243735')}
      />
      <path d="m15.75 10.5 5.5-3v9l-5.5-3" {...line} stroke={url('paint1_linear_64612_243735')} />
      <defs>
        <linearGradient
          id={id('paint0_linear_64612_243735')}
          x1="-11.9343"
          y1="8.66092"
          x2="-0.201678"
          y2="23.1949"
          gradientUnits="userSpaceOnUse"
        >
          <stop stopColor="#0080DB" />
          <stop offset="1" stopColor="#00A647" />
        </linearGradient>
        <linearGradient
          id={id('paint1_linear_64612_243735')}
          x1="12.7719"
          y1="9.64301"
          x2="20.157"
          y2="13.9631"
          gradientUnits="userSpaceOnUse"
        >
          <stop stopColor="#0080DB" />
          <stop offset="1" stopColor="#00A647" />
        </linearGradient>
      </defs>
    </>
  ),
});
