import { act, screen, within } from '@testing-library/react';
import { Route, Routes, useNavigate } from 'react-router';
import { paymentConfig } from '@/modules/activities/config';
import { InterimAcknowledgement } from '@/modules/activities/interim/InterimAcknowledgement';
import { InterimStatementRoute } from '@/modules/activities/interim/InterimStatementRoute';
import { ActivitiesLanding } from '@/modules/activities/landing/ActivitiesLanding';
import { activitiesLocales } from '@/modules/activities/locales/activitiesLocales';
import { clearActivitiesCache } from '@/modules/activities/stores/clearActivitiesCache';
import { useProductDataStore } from '@/modules/holdings/model/useProductDataStore';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { ModuleName } from '@/services/configuration/moduleName';
import { press, renderInModule, type TestedModule } from './renderInModule';

export const activitiesModule: TestedModule = {
  name: ModuleName.PAYMENT,
  texts: activitiesLocales,
  config: paymentConfig,
  clearCache: clearActivitiesCache,
  stores: [useDxaLoginStore, useProductDataStore],
};

/** An account map with one portfolio for each CIF code. */
export function toAccountMap(...codes: string[]) {
  const byId = <Entry,>(create: (code: string) => Entry) =>
    Object.fromEntries(codes.map((code, index) => [index + 1, create(code)]));
  return {
    cifMap: byId((code) => ({ key: code.slice(0, 2), value: code })),
    portfolioMap: byId((code) => [{ key: '1', value: `${code}-1` }]),
    accountMap: {},
    portfolioRefCCYMap: {},
    masked: false,
  };
}

interface Options {
  /** After "/landing/payment". */
  path?: string;
  /** The codes of the client's CIFs; null leaves him without an account map. */
  cifs?: string[] | null;
  isManager?: boolean;
  otpValidated?: boolean;
  enableIncomeExpense?: boolean;
  prepare?: () => void;
}

function OtherPage() {
  const navigate = useNavigate();
  return (
    <button type="button" onClick={() => navigate(-1)}>
      Step back
    </button>
  );
}

/** The module's pages; every other address shows only a button "Step back". */
export function renderInActivities({
  path = '',
  cifs = ['SN118091', 'HK356980', 'JE1011065971'],
  isManager = false,
  otpValidated = true,
  enableIncomeExpense = true,
  prepare,
}: Options = {}) {
  return renderInModule(
    activitiesModule,
    <Routes>
      <Route path="/landing/payment">
        <Route index element={<ActivitiesLanding />} />
        <Route path="interimstatement" element={<InterimStatementRoute />} />
        <Route path="interimstatement/interim-acknowledgement" element={<InterimAcknowledgement />} />
      </Route>
      <Route path="*" element={<OtherPage />} />
    </Routes>,
    {
      path: `/landing/payment${path}`,
      prepare() {
        const login = useDxaLoginStore.getState();
        useDxaLoginStore.setState({ isRMUser: isManager });
        login.setCommonJourneyContext({ otpValidated, enableIncomeExpense });
        if (cifs && !isManager) login.setCifPortfolioAccountMap(toAccountMap(...cifs));
        prepare?.();
      },
    },
  );
}

export const getBodies = (sent: readonly { body: string | undefined }[]) =>
  sent.map(({ body }) => JSON.parse(body ?? '').requestBody);

export const getPill = (title: string) =>
  screen.getByRole('button', { name: new RegExp(`^Filter by ${title} `), hidden: true });

/** Opens a filter and taps its options; a multi-select is then applied. */
export async function chooseFilter(title: string, ...labels: string[]) {
  await press(new RegExp(`^Filter by ${title} `));
  const drawer = within(await screen.findByRole('dialog', { name: title }));
  for (const name of labels) await act(async () => drawer.getByRole('option', { name }).click());
  await act(async () => drawer.queryByRole('button', { name: 'Apply' })?.click());
}
