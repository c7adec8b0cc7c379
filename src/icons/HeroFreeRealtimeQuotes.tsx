/*
 * A green clipboard frame with a blue clip and three green text lines.
 */
import { createIcon } from './createIcon';

export const HeroFreeRealtimeQuotes = /*#__PURE__*/ createIcon({
  name: 'HeroFreeRealtimeQuotes',
  size: 64,
  kind: 'fixed',
  // The frame is one outline that runs round the outside and back along the inside, 6 units thick
  // and open at the top from x 18.5 to 45.5; that leaves 3 units on either side of the clip. The
  // lines are 8.5 apart, 18 units long for the first two and 10 for the last.
  draw: () => (
    <>
      <path
        d="M9 17a7 7 0 0 1 7-7h1.5a1 1 0 0 1 1 1v4.33c0 .37-.3.67-.67.67H17a2 2 0 0 0-2 2v32.5c0 1.1.9 2 2 2h30a2 2 0 0 0 2-2V18a2 2 0 0 0-2-2h-.82a.67.67 0 0 1-.68-.67V11a1 1 0 0 1 1-1H48a7 7 0 0 1 7 7v34.5a7 7 0 0 1-7 7H16a7 7 0 0 1-7-7z"
        fill="#38D200"
        fillRule="evenodd"
        clipRule="evenodd"
      />
      <path d="M21.5 9.5a4 4 0 0 1 4-4h13a4 4 0 0 1 4 4v4a4 4 0 0 1-4 4h-13a4 4 0 0 1-4-4z" fill="#0F7AED" />
      <path
        d="M23 26.5a2.5 2.5 0 0 0 2.5 2.5h13a2.5 2.5 0 0 0 0-5h-13a2.5 2.5 0 0 0-2.5 2.5"
        fill="#38D200"
        fillRule="evenodd"
        clipRule="evenodd"
      />
      <path
        d="M23 35a2.5 2.5 0 0 0 2.5 2.5h13a2.5 2.5 0 0 0 0-5h-13A2.5 2.5 0 0 0 23 35"
        fill="#38D200"
        fillRule="evenodd"
        clipRule="evenodd"
      />
      <path
        d="M23 43.5a2.5 2.5 0 0 0 2.5 2.5h5a2.5 2.5 0 0 0 0-5h-5a2.5 2.5 0 0 0-2.5 2.5"
        fill="#38D200"
        fillRule="evenodd"
        clipRule="evenodd"
      />
    </>
  ),
});
