/** The module's style scope, for what is drawn at the page's root. */
export const INVEST_PREFIX_CLASS = 'mf__css-invest';
