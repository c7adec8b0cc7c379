/** The groups of `pages` for notices and contacts. */
export const communicationEn = {};
