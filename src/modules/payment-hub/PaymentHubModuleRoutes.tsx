import type { ReactNode } from 'react';
import { Route } from 'react-router';
import { paymentConfig } from '@/modules/activities/config';
import { ConfiguredAnalytics } from '@/modules/shared/frame/ConfiguredAnalytics';
import { ModuleFrame } from '@/modules/shared/frame/ModuleFrame';
import { ModuleName } from '@/services/configuration/moduleName';
import { PaymentHubLanding } from './landing/PaymentHubLanding';
import { paymentHubLocales } from './locales/en';
import { PaymentVirtualRoutesHandler } from './virtual-routes/PaymentVirtualRoutesHandler';

/** The hub describes no pages of its own; a host's analytics hold over these. */
const PAGE_CONFIG = {};

function Analytics({ children }: { children: ReactNode }) {
  return <ConfiguredAnalytics pageConfig={PAGE_CONFIG}>{children}</ConfiguredAnalytics>;
}

/** Where a retail client pays. A host mounts it at "/landing/payment/*", with `renderPaymentVirtualRoutes` below it. */
export function PaymentHubModuleRoutes() {
  return (
    <ModuleFrame
      module={ModuleName.PAYMENT}
      moduleConfig={paymentConfig}
      texts={paymentHubLocales}
      wrapper={Analytics}
      hosts={<PaymentVirtualRoutesHandler />}
    >
      <Route index element={<PaymentHubLanding />} />
    </ModuleFrame>
  );
}
