import type { IncomingMessage, ServerResponse } from 'node:http';

export function serveStandInPage(request: IncomingMessage, response: ServerResponse): boolean;
