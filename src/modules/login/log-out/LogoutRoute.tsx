import { useSearchParams } from 'react-router';
import { lazyPage } from '@/modules/shared/frame/lazyPage';
import { RetryBoundary } from '@/modules/shared/frame/RetryBoundary';
import { ModuleName } from '@/services/configuration/moduleName';
import { useSessionEnd } from './useSessionEnd';

export const DxaLogout = lazyPage(async () => (await import('./DxaLogout')).DxaLogout);

/** An ordinary log-out. The query names every other reason, such as "sessionInvalid". */
const COMMON = 'common';

/** Where every session ends. It tells the back end whether or not the page that thanks the client can be fetched. */
export function LogoutRoute() {
  const [query] = useSearchParams();
  const type = query.get('type') || COMMON;
  const untilEnded = useSessionEnd(type === COMMON);
  return (
    <RetryBoundary module={ModuleName.LOGIN}>
      <DxaLogout type={type} isCommon={type === COMMON} untilEnded={untilEnded} />
    </RetryBoundary>
  );
}
