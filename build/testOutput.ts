import { fileURLToPath } from 'node:url';

/** Where what only the tests need is built. The runner names a folder for each run. */
export const testOutput = process.env.TEST_OUTPUT ?? fileURLToPath(new URL('../.cache', import.meta.url));
