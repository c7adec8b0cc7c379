export const notificationTextPatterns = {
  /** It ends before a sentence's full stop. */
  emailPattern: /([a-z\d._-]+@[a-z\d._-]+\.[a-z\d_-]+)/gi,
  /** The addresses that a notice's text may hold: four schemes, and paths. */
  allowedUriForDescription: /^(?:mailto:|tel:|https:|duradaze:|[^:]*$)/,
} as const;
