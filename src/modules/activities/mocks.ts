import { holdingsMocks } from '@/modules/holdings/mocks';
import { getUrlParam } from '@/services/environment/urlParams';
import type { MockConfig, MockDataStore, MockHandler } from '@/services/mock/records';
import { DxaResponseStatus } from '@/services/private-bank/envelope';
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

/** The address parameter `mockRows` gives every CIF that many payments and advices. */
const rowCount = Number(getUrlParam('mockRows')) || undefined;

/** Its portfolios never get an interim statement. */
const FAILING_CENTRE = 'UK';

/** Of the client whose holdings the home shows. */
const cifs = (holdingsMocks['/see/cifPortfolioAccountMap']('').responseBody as AccountMaps).cifMap ?? {};
const getCentre = (cifId: string) => cifs[cifId]?.key ?? '';

/** Under this key the mock server notes that a portfolio's interim statement was requested today. */
const toInterimKey = ({ cifId, portfolioNo }: InterimStatementRequest) =>
  `interim ${cifId}-${portfolioNo} ${getToday().format('YYYY-MM-DD')}`;

function answer<Request>(getBody: (request: Request, store: MockDataStore) => object): MockHandler {
  return (store, { requestBody }) => ({
    responseHeader: { status: DxaResponseStatus.SUCCESS },
    responseBody: getBody(JSON.parse(requestBody).requestBody, store),
  });
}

export const activitiesMockConfig: MockConfig = {
  [ESTATEMENT + ActivitiesApiPath.VIEW_E_STATMENT]: answer<EStatementRequest>((request, store) => ({
    statementsList: getStatements(request, getCentre(request.cifId), toInterimKey(request) in store),
  })),
  [ESTATEMENT + ActivitiesApiPath.INTERIM_STATEMENT]: answer<InterimStatementRequest>((request, store) => {
    if (getCentre(request.cifId) === FAILING_CENTRE) return { interimStatus: InterimStatus.FAILED };
    if (toInterimKey(request) in store) return { interimStatus: InterimStatus.ALREADY_REQUESTED };
    store[toInterimKey(request)] = true;
    return { interimStatus: InterimStatus.SUBMITTED };
  }),
  [EADVICE + ActivitiesApiPath.VIEW_E_ADVICE]: answer<EAdviceRequest>((request) => ({
    adviceList: getAdvices(request, getCentre(request.cifId), rowCount),
  })),
  [INCOME_EXPENSE + ActivitiesApiPath.INCOME_EXPENSE_TXN]: answer<IncomeExpenseRequest>((request) => ({
    ...getIncome(request, rowCount),
    cifCurrencyMap: Object.fromEntries(
      Object.entries(cifs).map(([id, { key }]) => [id, getCurrencies(key).join(', ')]),
    ),
  })),
};
