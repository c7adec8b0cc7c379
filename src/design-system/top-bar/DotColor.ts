/** Colours of the unread dots. */
export const DotColor = { red: '#D50000', green: '#3EB812' } as const;
