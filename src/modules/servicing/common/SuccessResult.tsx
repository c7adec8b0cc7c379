/*
 * Fills ResultPage with the texts of one kind of success and decides where its button leads. The
 * kind comes from the route's props, the CIF from the path, the log-out wish from the query and
 * another target from the navigation's state.
 */
import { useTranslation } from 'react-i18next';
import { useLocation, useNavigate, useParams, useSearchParams } from 'react-router';
import { successTickAnimation } from '@/assets/animations/successTick';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import { SERVICING_HOME } from '../paths';
import { ResultPage } from './ResultPage';
import { SuccessResultType } from './SuccessResultType';

interface SuccessResultProps {
  type?: SuccessResultType;
  /** Where its button leads, unless the navigation's state names another page. */
  redirectTo?: string;
}

/** Says that a setting has been changed. */
export function SuccessResult({
  type = SuccessResultType.MANAGE_SUBSCRIPTIONS,
  redirectTo = SERVICING_HOME,
}: SuccessResultProps) {
  // The type becomes part of the key: with 'manageAlerts', t('title') reads
  // pages.manageAlerts.result.success.title.
  const { t } = useTranslation(undefined, { keyPrefix: `pages.${type}.result.success` });
  const navigate = useNavigate();
  const { goto } = useRouterDirection(navigate);
  const { cifId = '' } = useParams();
  const [query] = useSearchParams();
  // Takes redirectTo out of the state and keeps the rest for the next page: { redirectTo: '/a', x:
  // 1 } leads to /a with { x: 1 }. Without a state the prop decides.
  const { redirectTo: target = redirectTo, ...state } = useLocation().state ?? {};

  const leave = () => {
    // Only the exact text 'true' logs out, since useCifSuccess also writes logout=false. The other
    // way replaces this entry, so that going back does not show the success again.
    if (query.get('logout') === 'true') navigate('/logout?type=common');
    else goto(target, { replace: true, state });
  };

  return (
    <ResultPage
      animation={successTickAnimation}
      header={t('header')}
      title={t('title', { cifId })}
      body={t('body')}
      button={t('button')}
      onDone={leave}
    />
  );
}
