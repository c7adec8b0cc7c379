import type { SVGProps } from 'react';

export function FilterCalendarIcon(props: SVGProps<SVGSVGElement>) {
  return (
    <svg width={24} height={24} viewBox="0 0 24 24" fill="none" aria-hidden="true" {...props}>
      <g stroke="#212121" strokeWidth={1.5} strokeLinecap="round" strokeLinejoin="round">
        <rect x={3.75} y={3.75} width={16.5} height={16.5} rx={0.75} />
        <path d="M7.5 2.25v3M16.5 2.25v3M3.75 8.25h16.5" />
      </g>
    </svg>
  );
}
