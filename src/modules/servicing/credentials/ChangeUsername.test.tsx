import { expectAddress, openSettings } from '@kit/openSettings';
import { act, screen } from '@testing-library/react';
import { it } from 'vitest';
import { useChangeCredentialStore } from '@/modules/shared/change-credential/useChangeCredentialStore';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfigStore } from '@/services/environment/useConfigStore';

it.each([
  ['success', '/landing/holdings'],
  ['force-back', '/change-username'],
] as const)(
  'after the flow has ended with "%s" the client is at %s',
  async (completeChangeCredential, address) => {
    const prepare = () =>
      useConfigStore
        .getState()
        .setConfig(ModuleName.COMMON, { landingRoute: { value: '/landing/holdings' } });
    await openSettings('/change-username', { prepare });
    await screen.findByRole('dialog');
    await act(async () => useChangeCredentialStore.setState({ completeChangeCredential }));
    await expectAddress(address);
  },
);
