/*
 * Runs the validation call of useServicingOtp against a faked back end, and checks its outcome,
 * its address and what reaches the console.
 */
import { accepted, fakeBackEnd, getPaths, refused } from '@kit/fakeBackEnd';
import { renderHookInModule } from '@kit/renderInModule';
import { act } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { ModuleName } from '@/services/configuration/moduleName';
import { useServicingOtp } from './useServicingOtp';

it('has a code checked by itself, and logs a refusal without the code', async () => {
  const logged = vi.spyOn(console, 'error').mockImplementation(() => {});
  // The answers are used up in order: the first check is accepted, the second refused.
  const sent = fakeBackEnd(accepted(), refused('ERR_SEC_OTP_EXPIRED'));
  const { result } = renderHookInModule({ name: ModuleName.SERVICING, texts: { en: {} } }, useServicingOtp);
  const check = () => act(() => result.current.executeValidateOtp({ otpToken: '654321' }));
  expect(await check()).toMatchObject({ isAccepted: true });
  expect(await check()).toMatchObject({ isAccepted: false, code: 'ERR_SEC_OTP_EXPIRED' });
  expect(getPaths(sent)[0]).toBe('/exp/security/validateOtp');
  // The lookahead rejects the typed digits anywhere in the logged arguments, while the rest
  // demands the log label. JSON text escapes line breaks, so the dots reach across all of it.
  expect(JSON.stringify(logged.mock.calls)).toMatch(/^(?!.*654321).*Error validating OTP/);
});
