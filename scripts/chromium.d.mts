export function findChromium(): string | undefined;
export function findHeadlessShell(): string | undefined;
export function provideChromium(): string;
