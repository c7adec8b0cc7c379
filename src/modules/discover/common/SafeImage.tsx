import { type ComponentProps, useState } from 'react';

/** A picture that adorns: it goes when it cannot be loaded. */
export function SafeImage({ src, alt = '', ...others }: ComponentProps<'img'>) {
  const [brokenSrc, setBrokenSrc] = useState<string>();
  if (!src || src === brokenSrc) return null;
  return <img {...others} src={src} alt={alt} onError={() => setBrokenSrc(src)} />;
}
