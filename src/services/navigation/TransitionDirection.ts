/** How the next page comes in; named in a route's navigation state as `transitionDirection`. */
export const TransitionDirection = {
  Push: 'push',
  Pop: 'pop',
  SlideDown: 'slideDown',
  None: 'none',
} as const;
export type TransitionDirection = (typeof TransitionDirection)[keyof typeof TransitionDirection];
