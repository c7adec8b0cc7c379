export const BuildMode = { DEVELOPMENT: 'development', RELEASE: 'release' } as const;
export type BuildMode = (typeof BuildMode)[keyof typeof BuildMode];

/** Whether the page comes from the development server or from a finished build. */
export const buildMode: BuildMode = import.meta.env.DEV ? BuildMode.DEVELOPMENT : BuildMode.RELEASE;
