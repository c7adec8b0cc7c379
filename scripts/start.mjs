import { giveUp, installDependencies, requireNode } from './prepare.mjs';

/** On this port the page chooses the mock environment by itself. */
const PORT = 8001;
const HOW_TO_LOG_IN =
  'any user name of 6 letters or more, any password of 12 or more; nothing leaves this machine';

requireNode();
installDependencies();

const { createServer } = await import('vite');
try {
  const server = await createServer({ server: { port: PORT, strictPort: true } });
  await server.listen();
  console.log(`
  Private banking, mock environment

    Open       http://localhost:${PORT}/
    As a phone http://localhost:${PORT}/?host=ios (or android, harmony)
    Log in     ${HOW_TO_LOG_IN}
    As manager http://localhost:${PORT}/#/login/rm?uid=1234567
    Stop       Ctrl+C
`);
} catch (error) {
  if (!String(error).includes('already in use')) throw error;
  giveUp(`Port ${PORT} is taken, perhaps by another "npm start". Stop that program and start again.`);
}
