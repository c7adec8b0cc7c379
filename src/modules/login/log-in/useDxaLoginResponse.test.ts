import { accepted, fakeBackEnd } from '@kit/fakeBackEnd';
import { renderInLogin } from '@kit/renderInLogin';
import { act } from '@testing-library/react';
import { expect, it } from 'vitest';
import { useDxaMutation } from '@/services/private-bank/useDxaMutation';
import { useUserContextStore } from '@/services/session/useUserContext';
import { useDxaLoginResponse } from './useDxaLoginResponse';

it('adds the tokens of a second factor to what is known of the client', async () => {
  const tokens = { accessToken: 'a2', refreshToken: 'r2' };
  fakeBackEnd(accepted({ ...tokens, other: 1 }));
  const { app } = renderInLogin(() => ({
    ...useDxaLoginResponse(),
    ...useDxaMutation<typeof tokens>({ endpoint: '/sms' }),
  })).current;
  useUserContextStore.getState().setUserCommonContext({ userId: 'lin', accessToken: 'a1' });

  app.persistSmsMultiFactorSetupResponse(await act(() => app.mutateAsync()));
  expect(useUserContextStore.getState().commonContext).toEqual({ userId: 'lin', ...tokens });
});
