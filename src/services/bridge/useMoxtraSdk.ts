import { getBridge } from './bridge';
import { wrapService } from './wrapService';

const moxtraSdk = {
  ...wrapService('zvMoxtra', [
    'config',
    'isMoxtraInitialised',
    'changeLanguage',
    'show',
    'hide',
    'showChat',
    'showRM',
    'showLastView',
    'set2FAStatus',
    'logout',
  ]),
  getUnreadMessageCount: () => getBridge().zvMoxtra.triggerUnreadMessageCallback(),
};

export const useMoxtraSdk = () => moxtraSdk;
