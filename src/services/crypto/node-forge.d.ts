/**
 * Types two deep import paths of node-forge, the first with the package's own types.
 */
declare module 'node-forge/lib/forge.js' {
  import forge = require('node-forge');
  export = forge;
}
declare module 'node-forge/lib/rsa.js';
