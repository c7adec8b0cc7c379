import type { Plugin } from 'vite';

export function mockDownloads(): Plugin;
