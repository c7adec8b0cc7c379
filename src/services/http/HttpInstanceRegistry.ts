import axios, { type AxiosAdapter, type AxiosInstance } from 'axios';
import { answerFromMockServer } from '@/services/mock/mockServer';

const TIME_OUT_MS = 30_000;

/** The mock server answers what it knows in the mock environment; everything else goes to the network. */
const transport: AxiosAdapter = async (config) =>
  (await answerFromMockServer(config)) ?? axios.getAdapter('xhr')(config);

function createInstance(withCredentials: boolean): AxiosInstance {
  return axios.create({ withCredentials, timeout: TIME_OUT_MS, adapter: transport });
}

let commonInstance: AxiosInstance | undefined;
let assetInstance: AxiosInstance | undefined;

/** The two HTTP client instances of the page: with cookies for the back ends, without for static files. */
export const HttpInstanceRegistry = {
  getCommonInstance(baseUrl: string): AxiosInstance {
    commonInstance ??= createInstance(true);
    commonInstance.defaults.baseURL = baseUrl;
    return commonInstance;
  },

  getAssetInstance(baseUrl: string): AxiosInstance {
    assetInstance ??= createInstance(false);
    assetInstance.defaults.baseURL = baseUrl;
    return assetInstance;
  },
};
