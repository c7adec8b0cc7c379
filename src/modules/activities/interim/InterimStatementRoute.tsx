import { Navigate } from 'react-router';
import { useIsDesktop } from '@/design-system/responsive/useIsDesktop';
import { FixedWidthContext } from '@/design-system/responsive/useMediaQuery';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { LANDING_PATH } from '../routes';
import { InterimStatement } from './InterimStatement';

/** At this width the form's frame keeps its back button, which its desktop form lacks. */
const PHONE_WIDTH = 390;

/** Only clients order statements. */
export function InterimStatementRoute() {
  const isDesktop = useIsDesktop();
  const isManager = useDxaLoginStore((state) => state.isRMUser);
  if (isManager) return <Navigate to={LANDING_PATH} replace />;
  return (
    <FixedWidthContext value={PHONE_WIDTH}>
      <InterimStatement isDesktop={isDesktop} />
    </FixedWidthContext>
  );
}
