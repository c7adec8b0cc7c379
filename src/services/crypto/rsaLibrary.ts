// Only the RSA part of the library: the whole of it would be three times as large.
import 'node-forge/lib/rsa.js';
import forge from 'node-forge/lib/forge.js';

export { forge };
