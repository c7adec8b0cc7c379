/** The module's style scope, for dialogs and drawers that are drawn at the page's root. */
export const SERVICING_PREFIX_CLASS = 'mf__css-servicing';
