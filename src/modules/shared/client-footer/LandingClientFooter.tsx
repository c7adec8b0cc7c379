import { useLegacyContextStore } from '@/services/session/useLegacyContext';
import { SHARED_MODULE_SCOPE } from '../frame/withPrefixProvider';
import { ClientFooter } from './ClientFooter';

/** The client footer for the booking centre of the client who has logged in. */
export function LandingClientFooter() {
  const isHongKong = useLegacyContextStore(({ context }) => context.invCntrNm === 'HK');
  return (
    <div className={SHARED_MODULE_SCOPE}>
      <ClientFooter isHongKong={isHongKong} />
    </div>
  );
}
