import type { ReactNode } from 'react';

/** The pages of notices and contacts that stand outside the module's own guard. */
export const openCommunicationRoutes: ReactNode = null;

/** Those behind it. */
export const communicationRoutes: ReactNode = null;
