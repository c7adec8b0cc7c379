import { type ReactNode, useEffect, useState } from 'react';
import { useLocation, useNavigationType } from 'react-router';
import { safeSessionStorage } from '@/services/browserStorage';
import type { TransitionDirection } from '@/services/navigation/TransitionDirection';
import { LAST_PATH_KEY } from '@/services/navigation/useRouterDirection';
import { chooseTransition } from './chooseTransition';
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
  const direction = chooseTransition({
    address: window.location.href,
    path,
    navigationType,
    requested: state?.transitionDirection,
    lastPath: safeSessionStorage.getItem(LAST_PATH_KEY),
  });

  // Only the next module's root forgets the page: changes inside this one are still judged by it.
  useEffect(() => safeSessionStorage.removeItem(LAST_PATH_KEY), []);

  return (
    <EnteringScreen key={nameScreen?.(path) ?? path} direction={direction}>
      {children}
    </EnteringScreen>
  );
}

interface EnteringScreenProps {
  direction: TransitionDirection;
  children: ReactNode;
}

/** Keeps the direction that it came in with, so that drawing it again moves nothing. */
function EnteringScreen({ direction, children }: EnteringScreenProps) {
  const [entry] = useState(direction);
  return (
    <div className={styles.screen} data-transition={entry}>
      {children}
    </div>
  );
}
