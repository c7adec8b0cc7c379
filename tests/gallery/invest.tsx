/*
 * Runs the invest module in a test shell with mock answers, and adds two routes of its own: one
 * with the module's sections together, one with the partner component in its waiting state. The
 * market and the verified status are set before the page starts, so the first render already sees
 * them. Clearing the module's cache is handed to the start function along with the page.
 */
import { Navigate, Route, Routes } from 'react-router';
import { investConfig } from '@/modules/invest/config';
import { InvestModuleRoutes } from '@/modules/invest/InvestModuleRoutes';
import { Tavn } from '@/modules/invest/insurance/Tavn';
import { investLocales } from '@/modules/invest/locales/investLocales';
import { investMockConfig } from '@/modules/invest/mocks';
import { INVEST_PREFIX_CLASS } from '@/modules/invest/prefixClass';
import { clearInvestCache } from '@/modules/invest/stores/useClearInvestCache';
import { OfferFeedbackSubscriber } from '@/modules/offers/core/OfferFeedbackSubscriber';
import { offersMocks } from '@/modules/offers/mocks';
import { ModuleName } from '@/services/configuration/moduleName';
import { Market } from '@/services/environment/environment';
import { AuthStatus, useAuthStatusStore } from '@/services/session/useAuthStatusStore';
import { readTestAddress, startTestPage, TestShell } from '../kit/startTestPage';
import { Sections } from './invest/Sections';

/** Under the module's own path, since the sections' links count from there. */
const SECTIONS = '/landing/invest/sections';

const CONFIG = { [ModuleName.INVEST]: investConfig };
/**
 * Where both tables have the same key, the invest module's answer wins because it is spread last.
 */
const ANSWERS = { ...offersMocks, ...investMockConfig };

const waitingPartner = (
  <div className={INVEST_PREFIX_CLASS}>
    <Tavn waitsForTokens />
  </div>
);

// Offers and insurance are on in "tw", insurance and help in "cn".
readTestAddress(Market.TW);
useAuthStatusStore.getState().setAuthStatus(AuthStatus.MFA_VERIFIED);
// The router prefers the more specific path, so the sections win over the module's wildcard
// whatever their order. Any other address is replaced by the sections, which keeps it out of the
// history.
startTestPage(
  <TestShell config={CONFIG} answers={ANSWERS} texts={investLocales}>
    <OfferFeedbackSubscriber />
    <Routes>
      <Route path={SECTIONS} element={<Sections />} />
      <Route path={`${SECTIONS}/tavn`} element={waitingPartner} />
      <Route path="/landing/invest/*" element={<InvestModuleRoutes />} />
      <Route path="*" element={<Navigate to={SECTIONS} replace />} />
    </Routes>
  </TestShell>,
  clearInvestCache,
);
