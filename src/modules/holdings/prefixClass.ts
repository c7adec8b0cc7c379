/** The module's style scope, for what is drawn at the page's root or inside another module. */
export const HOLDINGS_PREFIX_CLASS = 'mf__css-holdings';
