import type { ComponentProps } from 'react';

/** Says nothing that the text beside it doesn't. */
export function MaintenanceQuestionIcon(props: ComponentProps<'svg'>) {
  return (
    <svg viewBox="0 0 50 50" width="50" height="50" fill="none" aria-hidden="true" {...props}>
      {/* The whole circle can be tapped, not only its line. */}
      <circle cx="25" cy="25" r="23" fill="white" stroke="#0C3A66" strokeWidth="2" />
      <path
        d="M18.5 19.5a6.5 6.5 0 1 1 9.7 5.7c-2.2 1.3-3.2 2.6-3.2 5.3"
        stroke="#0C3A66"
        strokeWidth="2"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <circle cx="25" cy="36" r="1.6" fill="#0C3A66" />
    </svg>
  );
}
