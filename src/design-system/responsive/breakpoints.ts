/** The widths from which screens take their tablet and their desktop form. */
export const breakpoints = { tablet: '768px', desktop: '1024px' } as const;
