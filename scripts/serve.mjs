import { giveUp, installDependencies, requireNode } from './prepare.mjs';

/** Installs what is missing and starts a development server; `config` goes over the project's own. */
export async function serve(port, config = {}) {
  requireNode();
  installDependencies();
  const { createServer } = await import('vite');
  try {
    const server = await createServer({ ...config, server: { port, strictPort: true } });
    await server.listen();
  } catch (error) {
    if (!String(error).includes('already in use')) throw error;
    giveUp(`Port ${port} is taken, perhaps by an earlier start. Stop that program and start again.`);
  }
}
