/*
 * Checks which back end a build gets, including `staging` and `dev`, which have no entry and fall
 * back to `sit`.
 */
import { expect, it } from 'vitest';
import { deploymentSettings } from '@/services/settings';
import { getExpDomain } from './commonConfig';

const { sit, uat, production } = deploymentSettings.origins;

it.each([
  ['prod', production],
  ['mock', uat],
  ['staging', sit],
  ['dev', sit],
] as const)('a build for %s talks to %s', (env, domain) => {
  expect(getExpDomain(env)).toBe(domain);
});
