/*
 * Answers the module's four requests in place of the server. `answer` reads the request, has a
 * handler build the body and wraps it. The CIFs and their centres come from the holdings mocks, so
 * both modules know the same client. The shared store links two of the requests: a submitted
 * interim statement leaves a note there, which the statement list looks up under the same key.
 */
import { holdingsMocks } from '@/modules/holdings/mocks';
import { mockRowCount } from '@/services/mock/mockRowCount';
import type { MockConfig, MockDataStore, MockHandler } from '@/services/mock/records';
import { accept, readRequest } from '@/services/private-bank/mockEnvelopes';
import {
  ActivitiesApiPath,
  ActivitiesBasePath,
  type EAdviceRequest,
  type EStatementRequest,
  type IncomeExpenseRequest,
  type InterimStatementRequest,
  InterimStatus,
} from './api';
import type { AccountMaps } from './filters/accountOptions';
import { getToday } from './mock-client/mockDays';
import { getAdvices, getStatements } from './mock-client/mockDocuments';
import { getCurrencies, getIncome } from './mock-client/mockIncome';

const { ESTATEMENT, EADVICE, INCOME_EXPENSE } = ActivitiesBasePath;

/** Its portfolios never get an interim statement. */
const FAILING_CENTRE = 'UK';

/** Of the client whose holdings the home shows. */
const cifs = (holdingsMocks['/see/cifPortfolioAccountMap']('').responseBody as AccountMaps).cifMap ?? {};
/**
 * An unknown CIF gives an empty centre, which still gets statements, advices and income, with the
 * default currencies.
 */
const getCentre = (cifId: string) => cifs[cifId]?.key ?? '';

/** Under this key the mock server notes that a portfolio's interim statement was requested today. */
const toInterimKey = ({ cifId, portfolioNo }: InterimStatementRequest) =>
  `interim ${cifId}-${portfolioNo} ${getToday().format('YYYY-MM-DD')}`;

/**
 * Handlers see the typed request and the store, and return the bare body; reading and wrapping
 * stay in this one place.
 */
function answer<Request>(getBody: (request: Request, store: MockDataStore) => object): MockHandler {
  return (store, { requestBody }) => accept(getBody(readRequest(requestBody), store));
}

export const activitiesMockConfig: MockConfig = {
  [ESTATEMENT + ActivitiesApiPath.VIEW_E_STATMENT]: answer<EStatementRequest>((request, store) => ({
    statementsList: getStatements(request, getCentre(request.cifId), toInterimKey(request) in store),
  })),
  [ESTATEMENT + ActivitiesApiPath.INTERIM_STATEMENT]: answer<InterimStatementRequest>((request, store) => {
    // Checked before the store is touched, so a failed request leaves no note and fails again the
    // next time.
    if (getCentre(request.cifId) === FAILING_CENTRE) return { interimStatus: InterimStatus.FAILED };
    // The key holds the day, so a second request is turned down today but accepted tomorrow.
    if (toInterimKey(request) in store) return { interimStatus: InterimStatus.ALREADY_REQUESTED };
    // From now on today's statement list begins with an interim statement of status S, if its
    // filter lets that through.
    store[toInterimKey(request)] = true;
    return { interimStatus: InterimStatus.SUBMITTED };
  }),
  [EADVICE + ActivitiesApiPath.VIEW_E_ADVICE]: answer<EAdviceRequest>((request) => ({
    adviceList: getAdvices(request, getCentre(request.cifId), mockRowCount),
  })),
  [INCOME_EXPENSE + ActivitiesApiPath.INCOME_EXPENSE_TXN]: answer<IncomeExpenseRequest>((request) => ({
    ...getIncome(request, mockRowCount),
    cifCurrencyMap: Object.fromEntries(
      Object.entries(cifs).map(([id, { key }]) => [id, getCurrencies(key ?? '').join(', ')]),
    ),
  })),
};
