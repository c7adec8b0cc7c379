import { useAppInfo } from '@/services/bridge/useAppInfo';
import { useRsaEncryptionConfig } from '@/services/crypto/useRsaEncryptionConfig';
import { useLocale } from '@/services/environment/useLocale';
import type { LoginRequestBase } from '../api';

export function useRequestBase(): (typeOfAuth: string) => LoginRequestBase {
  const { getLocale } = useLocale();
  const { appVersion } = useAppInfo();
  const { getRsaEncryptionConfig } = useRsaEncryptionConfig();

  return (typeOfAuth) => ({
    captcha: 'IsNewProcess',
    language: getLocale(),
    typeOfAuth,
    appVersion: appVersion || 'orvaneAppVersion',
    encryptFlag: getRsaEncryptionConfig().flag,
  });
}
