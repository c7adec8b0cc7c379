import { serve } from './serve.mjs';

/** On this port the page chooses the mock environment by itself. */
const PORT = 8001;

await serve(PORT);
console.log(`
  Private banking, mock environment; nothing leaves this machine

    Open       http://localhost:${PORT}/
    As a phone http://localhost:${PORT}/?host=ios (or android, harmony)
    Log in     any user name of 6 to 16 letters, any password of 12 to 20 characters, any six digits as a code
    As manager http://localhost:${PORT}/#/login/rm?uid=1234567
    Stop       Ctrl+C
`);
