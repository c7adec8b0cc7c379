import type useEmblaCarousel from 'embla-carousel-react';

/** The engine's handle, for callers that tune it. */
export type CarouselEngine = NonNullable<ReturnType<typeof useEmblaCarousel>[1]>;
export type EngineOptions = NonNullable<Parameters<typeof useEmblaCarousel>[0]>;
export type EnginePlugins = NonNullable<Parameters<typeof useEmblaCarousel>[1]>;
