/** The chat's lines on the console. */
export function logWithLabel(label: string, message: string, data?: unknown): void {
  const line = [`%c [${label}] ${message}`, 'color: green; font-size:14px;'];
  console.log(...line, ...(data === undefined ? [] : [data]));
}
