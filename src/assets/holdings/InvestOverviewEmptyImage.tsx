/*
 * Paints a small city scene from back to front, with one gradient for the round sky and flat
 * colours for the rest.
 */
import { createIcon } from '@/icons/createIcon';

/** A white tower on green ground before a blue city. */
export const InvestOverviewEmptyImage = /*#__PURE__*/ createIcon({
  name: 'InvestOverviewEmptyImage',
  size: [200, 170],
  kind: 'fixed',
  // The order of the shapes matters: the buildings and the tower end at y = 140, and the green
  // ground, painted last, rises to 130 and hides their feet. The dashed lines take the pale colour
  // of the lower sky to look like windows, and a tinted shape over the tower's right half gives it
  // a shaded side.
  draw: ({ id, url }) => (
    <>
      <defs>
        <linearGradient id={id('sky')} x1="100" y1="10" x2="100" y2="150" gradientUnits="userSpaceOnUse">
          <stop stopColor="#C3DEFA" />
          <stop offset="1" stopColor="#ECF5FD" />
        </linearGradient>
      </defs>
      <circle cx="100" cy="82" r="70" fill={url('sky')} />
      <path d="M40 140V92h18v48ZM62 140V74h16v66ZM126 140V66h18v74ZM148 140V98h14v42Z" fill="#9CC8F5" />
      <path d="M70 84v46M134 76v54M49 102v28" stroke="#ECF5FD" strokeWidth="3" strokeDasharray="5 5" />
      <path d="M86 140 92 48h16l6 92Z" fill="white" />
      <path d="M100 48h8l6 92h-14Z" fill="#E1EEFB" />
      <path d="M90 48h20l-4-10H94ZM100 38V20" fill="#0474EC" stroke="#0474EC" strokeWidth="2" />
      <path
        d="M96 62h8M95.5 76h9M95 90h10M94.5 104h11"
        stroke="#0474EC"
        strokeWidth="2.5"
        strokeLinecap="round"
      />
      <path d="M16 146c20-12 48-16 84-16s64 4 84 16c-22 10-50 14-84 14s-62-4-84-14Z" fill="#51B679" />
      <path d="M30 146c20-7 42-10 70-10 20 0 38 2 54 6-30 0-60 8-88 12-14-2-26-4-36-8Z" fill="#7AD39C" />
    </>
  ),
});
