import { useEffect, useEffectEvent } from 'react';
import { useNavigate } from 'react-router';
import { ChangeCredential } from '@/modules/shared/change-credential/ChangeCredential';
import {
  ChangeCredentialCompleteType,
  type CredentialType,
} from '@/modules/shared/change-credential/records';
import { useChangeUsernamePassword } from '@/modules/shared/change-credential/useChangeUsernamePassword';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import { useLatestRequest } from '@/services/session/latestRequest';

/** Hands the change to the shared flow, and leads on when that has ended. */
export function ChangeUsername({ type }: { type: CredentialType }) {
  const { goto, back } = useRouterDirection(useNavigate());
  const { getConfig } = useConfig();
  const { handleChangeUsername, handleChangePass } = useChangeUsernamePassword();
  const flow = useLatestRequest();

  const run = useEffectEvent(async () => {
    const isWanted = flow.begin();
    // A flow that fails has led on by itself, or was taken away.
    const end = await (type === 'username' ? handleChangeUsername() : handleChangePass(true)).catch(
      () => undefined,
    );
    if (!isWanted()) return;
    if (end === ChangeCredentialCompleteType.SUCCESS) goto(getConfig(ModuleName.COMMON).landingRoute ?? '/');
    if (end === ChangeCredentialCompleteType.BACK) back();
  });
  useEffect(() => void run(), []);

  return <ChangeCredential />;
}
