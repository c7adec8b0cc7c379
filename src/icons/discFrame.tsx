import type { Brush } from './createIcon';

const CENTER = { cx: 120.515, cy: 120.289, transform: 'rotate(1.02892 120.515 120.289)' };

/** The blue disc with its pale ring, on which the large pictures of dialogs stand. */
export function discFrame({ id, url }: Brush, maskId: string) {
  return (
    <>
      <mask
        id={id(maskId)}
        style={{ maskType: 'alpha' }}
        maskUnits="userSpaceOnUse"
        x="38"
        y="38"
        width="165"
        height="165"
      >
        <circle {...CENTER} r="82.2801" fill="#D9D9D9" />
      </mask>
      <g mask={url(maskId)}>
        <g style={{ mixBlendMode: 'darken' }}>
          <circle {...CENTER} r="82.2801" fill="#0B56A8" />
        </g>
        <circle {...CENTER} r="67.9874" stroke="#C3DEFA" strokeWidth="8.99492" />
      </g>
    </>
  );
}
