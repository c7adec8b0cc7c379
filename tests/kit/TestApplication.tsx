import { QueryClientProvider } from '@tanstack/react-query';
import type { i18n } from 'i18next';
import { type ReactNode, useMemo } from 'react';
import { I18nextProvider } from 'react-i18next';
import { GlobalComponents } from '@/modules/shared/dialogs/GlobalComponents';
import { createI18n } from '@/modules/shared/frame/createI18n';
import { MultiFactorForm } from '@/modules/shared/multi-factor/MultiFactorForm';
import { useMultiFactorForbiddenHandler } from '@/modules/shared/multi-factor/useMultiFactorForbiddenHandler';
import { Market } from '@/services/environment/environment';
import { AdapterProvider } from '@/services/http/AdapterContext';
import { QueryClientManager } from '@/services/http/QueryClientManager';
import { restAdapter } from '@/services/http/RestAdapter';
import { ServiceContextProvider } from '@/services/http/ServiceContext';

const sharedTexts = createI18n({ en: {} }, Market.SG).i18n;

interface TestApplicationProps {
  /** Without it the shared English texts. */
  i18n?: i18n;
  expBaseUrl?: string;
  children: ReactNode;
}

/** Texts and calls work as in the application. */
export function TestProviders({ i18n = sharedTexts, expBaseUrl = '/exp', children }: TestApplicationProps) {
  const { processMultiFactor: authenticate, completeMultiFactor: complete } =
    useMultiFactorForbiddenHandler();
  const adapter = useMemo(
    () => restAdapter.withHooks({ onForbidden: { authenticate, complete } }),
    [authenticate, complete],
  );
  return (
    <QueryClientProvider client={QueryClientManager.getQueryClient()}>
      <ServiceContextProvider expBaseUrl={expBaseUrl} assetBaseUrl="/assets">
        <AdapterProvider restAdapter={adapter}>
          <I18nextProvider i18n={i18n}>{children}</I18nextProvider>
        </AdapterProvider>
      </ServiceContextProvider>
    </QueryClientProvider>
  );
}

/** So do dialogs and second factors. */
export function TestApplication({ children, ...providers }: TestApplicationProps) {
  return (
    <TestProviders {...providers}>
      <GlobalComponents />
      <MultiFactorForm />
      {children}
    </TestProviders>
  );
}
