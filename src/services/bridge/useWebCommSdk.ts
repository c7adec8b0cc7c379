import { wrapService } from './wrapService';

const webCommSdk = wrapService('zvWebComm', [
  'zvKeyRegistration',
  'getFidoStatus',
  'fidoRegistration',
  'fidoDeregistration',
]);

export const useWebCommSdk = () => webCommSdk;
