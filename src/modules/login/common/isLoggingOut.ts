/**
 * Whether the log-out page is on its way. Whoever ends a session changes the address at once, but its status falls only
 * when that page opens: nobody may lead on in between.
 */
export const isLoggingOut = (): boolean => window.location.hash.startsWith('#/logout');
