import { useLegacyContextStore } from '@/services/session/useLegacyContext';
import { DXA_LOGIN_PREFIX_CLASS } from '../prefixClass';
import { ClientFooter } from './ClientFooter';

/** The client footer as other modules show it, for the booking centre of the client who has logged in. */
export function LandingClientFooter() {
  const isHongKong = useLegacyContextStore(({ context }) => context.invCntrNm === 'HK');
  return (
    <div className={DXA_LOGIN_PREFIX_CLASS}>
      <ClientFooter isHongKong={isHongKong} />
    </div>
  );
}
