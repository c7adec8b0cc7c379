/**
 * The schema library asks by an empty `eval` whether it may compile its schemas. Deployments forbid that, and the browser
 * would report each attempt. To be imported before anything that brings the library.
 */
Object.assign(globalThis, { __zod_globalConfig: { jitless: true } });
