/*
 * Translates between the page and the CSL back end in both directions. Outgoing, a context of
 * locale, country, tokens and ids becomes a flat set of headers without empty entries. Incoming,
 * an answer with an error body is turned into a thrown AxiosError to which the error is attached
 * in one form, whichever of the two body forms arrived.
 */
import { AxiosError, type AxiosResponse } from 'axios';
import type { Locale } from '@/services/environment/environment';
import { copyWithHooks } from './BaseRestAdapter';
import type { AdapterHooks } from './records';

/** The countries for which the country header is sent. */
const CSL_COUNTRY_MARKETS: readonly string[] = ['SG', 'LK', 'NP', 'BD', 'BN', 'VN', 'HK'];

export interface CslHeaderContext {
  locale: Locale;
  country?: string;
  accessToken?: string;
  transactionMode?: string;
  tmxSessionId?: string;
  appVersion?: string;
  deviceId?: string;
  tenantId?: string;
}

export type CslRequestHeader = Record<string, string>;

interface CslError {
  code?: string;
  title?: string;
  detail?: string;
}

/** The two forms of an error body. */
interface CslErrorBody {
  error?: string;
  errorTitle?: string;
  errorDescription?: string;
  errors?: CslError[];
}

export interface CslFailure {
  response?: Pick<AxiosResponse<CslErrorBody | undefined>, 'data'>;
  cslError?: CslError;
}

/** "en", "zh_HK" …; a locale without a country gives its language alone. */
function toCslLanguage(locale: Locale): string {
  // For example, "zh-HK" gives "zh_HK" and "vi" gives "vi"; English drops its country, so "en-GB"
  // would give "en".
  const [language = '', country] = locale.split('-');
  return language === 'en' || !country ? language : `${language}_${country.toUpperCase()}`;
}

class BaseCslAdapter {
  readonly hooks?: AdapterHooks;

  withHooks(hooks: AdapterHooks): this {
    return copyWithHooks(this, hooks);
  }
}

/** Builds the headers of the CSL back end and judges its answers. */
export class CslAdapter extends BaseCslAdapter {
  readonly type = 'CSL';
  override readonly hooks?: AdapterHooks;

  constructor(hooks?: AdapterHooks) {
    super();
    this.hooks = hooks;
  }

  buildHeaders(context: CslHeaderContext): CslRequestHeader {
    const country = context.country?.toUpperCase() ?? '';
    // Each entry is either its header value or something falsy. Country "hk" gives "HK", while
    // "ae" is not in the list and gives false.
    const optional = {
      country: CSL_COUNTRY_MARKETS.includes(country) && country,
      Authorization: context.accessToken && `Bearer ${context.accessToken}`,
      transaction_mode: context.transactionMode,
      'TMX-SESSION-ID': context.tmxSessionId,
      'APP-VERSION': context.appVersion,
      'DEVICE-ID': context.deviceId,
      'X-Tenant': context.tenantId,
    };
    // Drops empty strings as well as undefined and false, so an empty access token sends no
    // Authorization header.
    const present = Object.entries(optional).filter((entry): entry is [string, string] => Boolean(entry[1]));
    return {
      Language: toCslLanguage(context.locale),
      Locale: context.locale,
      ...Object.fromEntries(present),
    };
  }

  validateResponse(response: AxiosResponse<CslErrorBody | undefined>): void {
    // Judges the body alone, not the HTTP status: an answer with status 200 is refused too if it
    // has an error field.
    if (!response.data?.error && !response.data?.errors) {
      return;
    }
    const { config, request, status } = response;
    // The response goes into the AxiosError because extractError reads the body from there. The
    // code is the HTTP status as text, such as "200".
    throw this.extractError(
      new AxiosError('csl response error', String(status), config, request, response) as CslFailure,
    );
  }

  /** Attaches the back end's error to the failure that carries it, in one form. */
  extractError<Failure extends CslFailure>(failure: Failure): Failure {
    // The single-error form wins when both are present. With neither, the failure is returned
    // without a cslError being set; in every case it is the same object that came in.
    const body = failure.response?.data;
    if (body?.error) {
      failure.cslError = { code: body.error, title: body.errorTitle, detail: body.errorDescription };
    } else if (body?.errors?.[0]) {
      failure.cslError = body.errors[0];
    }
    return failure;
  }
}

export const cslAdapter = new CslAdapter();
