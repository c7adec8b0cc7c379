import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { type RsaEncryptionConfig, useRsaEncryptionConfig } from '@/services/crypto/useRsaEncryptionConfig';
import { useApiPath } from '@/services/http/useApiPath';
import { useRestPost } from '@/services/http/useRestPost';
import { BASE_PATH, SHARED_API_PATHS } from '../api';
import { encryptCredential } from './encryptCredential';

interface ChallengeCode {
  securityNonce: string;
  /** Base64 of its DER form. */
  publicKey: string;
}

type Encrypted<Value> = Value extends string ? string : { [Key in keyof Value]: string };

/** Encrypts credentials with the RSA key of the current log-in. */
export function useEncrypt() {
  const { getPath } = useApiPath();
  const { isConfigEnabled } = useConfig();
  const { getRsaEncryptionConfig, setRsaEncryptionConfig } = useRsaEncryptionConfig();
  // The second-factor form encrypts too, so a refusal here must not ask for another code in it.
  const { mutateAsync: fetchChallengeCode } = useRestPost<ChallengeCode | undefined, object>(
    { endpoint: getPath(BASE_PATH.SECURITY, SHARED_API_PATHS.CHALLENGE_CODE) },
    { skipForbiddenErrorHandler: true, onError: () => {} },
  );

  const encryptWith = (key: RsaEncryptionConfig, text: string) =>
    encryptCredential(text, key, isConfigEnabled(ModuleName.COMMON, 'enableIDP'));

  /** Encrypts with the key at hand. */
  const doRsaEncryption = (text: string): Promise<string> => encryptWith(getRsaEncryptionConfig(), text);

  /** Fetches a new key first. Of a record it encrypts every value. */
  const handleRsaEncryption = async <Value extends string | Readonly<Record<string, string>>>(
    value: Value,
  ): Promise<Encrypted<Value>> => {
    const { data: challenge } = (await fetchChallengeCode({})).data;
    if (challenge) {
      setRsaEncryptionConfig({
        flag: 'Y',
        exponent: '',
        modulus: '',
        encodePublicKey: challenge.publicKey,
        nonce: challenge.securityNonce,
      });
    }
    const key = getRsaEncryptionConfig();
    const encrypted =
      typeof value === 'string'
        ? await encryptWith(key, value)
        : Object.fromEntries(
            await Promise.all(
              Object.entries(value).map(
                async ([name, text]) => [name, await encryptWith(key, text)] as const,
              ),
            ),
          );
    return encrypted as Encrypted<Value>;
  };

  return { doRsaEncryption, handleRsaEncryption };
}
