/*
 * Three centred bars 3.5 units apart, shrinking downwards from 11 to 6 to 2 units long.
 */
import { createIcon } from './createIcon';

export const FilterListThin = /*#__PURE__*/ createIcon({
  name: 'FilterListThin',
  size: 16,
  kind: 'line',
  draw: ({ line }) => (
    <>
      <path d="M5 8h6" {...line} />
      <path d="M2.5 4.5h11" {...line} />
      <path d="M7 11.5h2" {...line} />
    </>
  ),
});
