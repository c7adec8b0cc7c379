import { wrapService } from './wrapService';

const securityKeyboardSdk = wrapService('securityKeyboard', ['get']);

export const useSecurityKeyboardSdk = () => securityKeyboardSdk;
