import { brandMark } from './brandMark';
import { createIcon } from './createIcon';

export const ZvBrand = /*#__PURE__*/ createIcon({
  name: 'ZvBrand',
  size: 36,
  kind: 'fixed',
  draw: () => (
    <>
      <rect x=".5" y=".5" width="35" height="35" rx="9.5" fill="white" stroke="#EFEFEF" />
      <path d={brandMark.sail} transform="translate(1 4.2) scale(1.45)" fill="#38D200" />
      <path d={brandMark.reflection} transform="translate(1 4.2) scale(1.45)" fill="#0473EA" />
    </>
  ),
});
