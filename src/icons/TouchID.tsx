import { createIcon } from './createIcon';

export const TouchID = /*#__PURE__*/ createIcon({
  name: 'TouchID',
  size: 40,
  kind: 'line',
  strokeWidth: 2,
  draw: ({ line, id }) => (
    <>
      <g id={id('Fingerprint')}>
        <path id={id('Vector')} d="M4.7 20.9v-2.1a14.8 14.8 0 0 1 5.4 -11.4" {...line} />
        <path id={id('Vector_2')} d="M14.6 4.9a14.8 14.8 0 0 1 19.7 13.9c0 3.2 -0.2 6.2 -0.7 8.9" {...line} />
        <path id={id('Vector_3')} d="M7.7 27c1.2 -2.5 2 -5.2 2 -8.2a9.8 9.8 0 0 1 13.8 -9" {...line} />
        <path id={id('Vector_4')} d="M28.4 14.5a9.8 9.8 0 0 1 1 4.3c0 4.9 -0.6 9.3 -2 13.3" {...line} />
        <path
          id={id('Vector_5')}
          d="M11.1 30.7c2.2 -3.2 3.4 -7.1 3.4 -11.9a4.9 4.9 0 0 1 9.8 0c0 1.5 0 3 -0.2 4.3"
          {...line}
        />
        <path id={id('Vector_6')} d="M23.2 28.2c-0.7 2.5 -1.5 4.7 -2.7 6.8" {...line} />
        <path id={id('Vector_7')} d="M19.5 18.8c0 6.4 -1.7 11.3 -4.9 15.3" {...line} />
      </g>
    </>
  ),
});
