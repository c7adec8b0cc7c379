/*
 * Builds one list of log-in accounts that share a password and user code, and differ by user name,
 * description and sometimes market.
 */
import type { TestAccount, TestAccounts } from '@/modules/retail-login/loginBuild';

const account = (username: string, description: string): TestAccount => ({
  username,
  description,
  pass: 'Password1',
  userCode: 'usercode',
});

/** Any other user name logs in like the first. */
const accounts = [
  account('client01', 'logs in'),
  account('wrongpass', 'is refused'),
  account('lockedout', 'is locked'),
  account('smsclient', 'gets a one-time password'),
  { ...account('idpclient', 'gets a code from the identity provider'), market: 'FK' },
  { ...account('oldpassword', 'must change his password'), market: 'IN' },
];

/**
 * Both keys share one array, so an edit reaches both.
 */
export const TEST_ACCOUNTS: TestAccounts = { rb: accounts, sme: accounts };
