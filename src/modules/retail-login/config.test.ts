import { expect, it } from 'vitest';
import { resolveConfigEntry } from '@/services/environment/configEntry';
import type { Envs, Locale, Market } from '@/services/environment/environment';
import { loginConfig } from './config';
import type { LoginSetting } from './useLoginSettings';

it.each<[LoginSetting, Market, Envs, Locale, RegExp]>([
  ['enableBypassSoftTokenModal', 'ae', 'prod', 'en', /N/],
  ['enableBypassSoftTokenModal', 'cn', 'staging', 'en', /N/],
  ['enableBypassSoftTokenModal', 'tw', 'sit', 'en', /Y/],
  ['ralForgotPasswordUrl', 'cn', 'uat', 'zh-CN', /uat.*\/cn\/zh\//],
  ['ralForgotPasswordUrl', 'cn', 'prod', 'zh-HK', /^$/],
  ['openAccountUrl', 'ae', 'prod', 'en', /^$/],
  ['openAccountUrl', 'vn', 'sit', 'en', /^https:/],
  ['tmxOrgId', 'fk', 'prod', 'en', /^$/],
  ['tmxOrgId', 'fk', 'dev', 'en', /^[a-z\d]{8}$/],
])('%s in %s, %s, %s is %s', (key, market, env, locale, value) => {
  expect(resolveConfigEntry(loginConfig[key], { market, env, locale })).toMatch(value);
});
