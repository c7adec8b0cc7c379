import { countLogIn } from '@/services/session/logInNumber';
import { endEarlierSession } from './endEarlierSession';

/** Every log-in begins here, before its first call: it inherits nothing, and what was begun before it is over. */
export function beginLogIn(): void {
  endEarlierSession();
  countLogIn();
}
