import { renderHook } from '@testing-library/react';
import { beforeEach, expect, it } from 'vitest';
import { useRestContext } from './useRestContext';
import { useUpdateAuthToken } from './useUpdateAuthToken';
import { useUserContext } from './useUserContext';

const {
  getRestRequestHeader,
  getKopaNonce,
  setRestContext,
  updateRestContext,
  resetRestRequestHeader,
  resetRestDynamicContext,
} = renderHook(() => useRestContext()).result.current;
const { getUserCommonContext, getUserFullName, resetUserContext, setUserCommonContext } = renderHook(() =>
  useUserContext(),
).result.current;

beforeEach(() => {
  resetRestRequestHeader();
  resetUserContext();
});

it('builds headers from the given fields alone', () => {
  expect(getKopaNonce()).toBe('');
  setRestContext({ country: 'AE' });
  expect(getRestRequestHeader()).toEqual({ country: 'AE', 'X-Market': 'AE' });
  updateRestContext({ locale: 'zh-HK', accessToken: undefined });
  expect(getRestRequestHeader()).toEqual({ country: 'AE', 'X-Market': 'AE', language: 'zh-HK' });
});

it('keeps the token when an empty one comes, and forgets all of the session at its end', () => {
  setRestContext({
    channel: 'C',
    kopaCookie: 'c',
    kopaNonce: 'n',
    kopaSessionId: 's',
    tmxSessionId: 't',
    icmId: 'i',
  });
  renderHook(() => useUpdateAuthToken()).result.current.updateAuthToken({
    accessToken: 'access',
    refreshToken: 'refresh',
  });
  updateRestContext({ accessToken: '' });
  expect(getRestRequestHeader()).toMatchObject({ Authorization: 'Bearer access', 'x-auth-token': 's' });
  expect(getUserCommonContext()).toEqual({ accessToken: 'access', refreshToken: 'refresh' });
  resetRestDynamicContext();
  expect(getRestRequestHeader()).toEqual({ channel: 'C' });
});

it.each([
  [{ customerNickName: 'Mo', customerName1: 'Amina', customerName2: 'Khan' }, 'Mo'],
  [{ customerNickName: '', customerName1: 'Amina', customerName2: 'Khan' }, 'Amina Khan'],
  [{ customerName1: 'Amina', customerName2: '' }, 'Amina'],
])('calls the client %o "%s"', (context, name) => {
  setUserCommonContext(context);
  expect(getUserFullName()).toBe(name);
});
