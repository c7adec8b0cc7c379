/*
 * Hangs the pages of the payment module under one frame, which gets the config sections, the texts
 * and the required login level once for all routes. The landing is the index route, and the
 * interim request and its result have paths of their own.
 */
import { Route } from 'react-router';
import { lazyPage } from '@/modules/shared/frame/lazyPage';
import { ModuleFrame } from '@/modules/shared/frame/ModuleFrame';
import { ModuleName } from '@/services/configuration/moduleName';
import { AuthStatus } from '@/services/session/useAuthStatusStore';
import { activitiesCommonConfig, paymentConfig } from './config';
import { InterimAcknowledgement } from './interim/InterimAcknowledgement';
import { InterimStatementRoute } from './interim/InterimStatementRoute';
import { ActivitiesLanding } from './landing/ActivitiesLanding';
import { activitiesLocales } from './locales/activitiesLocales';
import { INTERIM_RESULT_ROUTE, INTERIM_ROUTE } from './routes';

/**
 * The dynamic import lets the bundler keep the login page out of this chunk; the callback picks
 * out its named export.
 */
const PostOtpEntry = lazyPage(
  async () => (await import('@/modules/login/one-time-password/PostOtpEntry')).PostOtpEntry,
);

/** The client's statements and advices, and what he has earned and paid. */
export function ActivitiesModuleRoutes() {
  // The result route is a sibling of the interim route, so it replaces that page instead of
  // nesting in it.
  return (
    <ModuleFrame
      module={ModuleName.PAYMENT}
      moduleConfig={paymentConfig}
      commonConfig={activitiesCommonConfig}
      texts={activitiesLocales}
      authLevel={AuthStatus.PASSWORD_VERIFIED}
    >
      <Route index element={<ActivitiesLanding />} />
      <Route path={INTERIM_ROUTE} element={<InterimStatementRoute />} />
      <Route path={`${INTERIM_ROUTE}/${INTERIM_RESULT_ROUTE}`} element={<InterimAcknowledgement />} />
      <Route path="/post-otp-entry" element={<PostOtpEntry />} />
    </ModuleFrame>
  );
}
