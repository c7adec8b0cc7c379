import { isInsidePhoneApp } from '@/services/bridge/hostKind';
import { DxaSdkConfigInitializer } from './DxaSdkConfigInitializer';
import { DxaSystemInfoChecker } from './DxaSystemInfoChecker';

/** What the module does beside its first page. It is fetched by itself, so that the page need not wait. */
export function DxaStartUpChecks() {
  return (
    <>
      {isInsidePhoneApp() && <DxaSdkConfigInitializer />}
      <DxaSystemInfoChecker />
    </>
  );
}
