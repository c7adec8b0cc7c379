import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { useLocation, useNavigationType } from 'react-router';
import { safeSessionStorage } from '@/services/browserStorage';
import { TransitionDirection } from '@/services/navigation/TransitionDirection';
import { LAST_PATH_KEY } from '@/services/navigation/useRouterDirection';
import { chooseTransition } from './chooseTransition';
import { focusScreen } from './screenFocus';
import styles from './TransitionRoutes.module.css';

export interface TransitionRoutesProps {
  /** Paths that get the same name are one screen, which keeps its state and the focus. Each path is its own by default. */
  nameScreen?: (path: string) => string;
  children: ReactNode;
}

/** Moves each new screen of a module in: its children are the module's route table. */
export function TransitionRoutes({ nameScreen, children }: TransitionRoutesProps) {
  const { pathname, search, state } = useLocation();
  const navigationType = useNavigationType();
  const path = pathname + search;
  const screen = nameScreen?.(path) ?? path;
  const direction = chooseTransition({
    address: window.location.href,
    path,
    navigationType,
    requested: state?.transitionDirection,
    lastPath: safeSessionStorage.getItem(LAST_PATH_KEY),
  });

  // Only the next module's root forgets the page: changes inside this one are still judged by it.
  useEffect(() => safeSessionStorage.removeItem(LAST_PATH_KEY), []);

  const isReturn = navigationType === 'POP' || state?.transitionDirection === TransitionDirection.Pop;
  return (
    <EnteringScreen key={screen} name={screen} direction={direction} isReturn={isReturn}>
      {children}
    </EnteringScreen>
  );
}

interface EnteringScreenProps {
  name: string;
  direction: TransitionDirection;
  isReturn: boolean;
  children: ReactNode;
}

/** Keeps the direction that it came in with, so that drawing it again moves nothing. */
function EnteringScreen({ name, direction, isReturn, children }: EnteringScreenProps) {
  const [entry] = useState(direction);
  const screen = useRef<HTMLDivElement>(null);

  const enter = useEffectEvent(() =>
    screen.current ? focusScreen(screen.current, { name, isReturn }) : undefined,
  );
  useEffect(() => enter(), []);

  return (
    // biome-ignore lint/a11y/useSemanticElements: within a section, the page's top bar would be no banner
    <div ref={screen} role="group" className={styles.screen} data-transition={entry} tabIndex={-1}>
      {children}
    </div>
  );
}
