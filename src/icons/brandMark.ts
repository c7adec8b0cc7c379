/** The app's mark: a sail and its reflection, in the 19-unit frame of `Velmark`. */
export const brandMark = {
  sail: 'M4.9 3C10.8 3.2 15.7 5.5 19 9.5h-8.7C9 6.9 7.2 4.7 4.9 3Z',
  reflection: 'M4.9 16c4.6-.2 8.7-1.6 11.9-4.9h-6.6c-1.2 1.9-3 3.6-5.3 4.9Z',
};
