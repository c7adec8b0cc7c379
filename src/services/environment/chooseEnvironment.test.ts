/*
 * Checks the choice of the start environment with a table of addresses, build environments and
 * hosts. The URL parser splits an address into the same fields that a page's location has, so a
 * row exercises the reading of query, hash route, port and host name together. A last test checks
 * the recognition of the local machine on its own.
 */
import { describe, expect, it } from 'vitest';
import { chooseEnvironment, type PageHost } from './chooseEnvironment';
import { type Envs, isLocalMachine } from './environment';

type Case = [address: string, buildEnv: Envs, host: PageHost, expected: Envs];

/**
 * An empty parameter still counts as present: in "?env=&x=1#/login?env=sit" the query has env, so
 * the hash route is not read; the empty text names no environment and the port is not 8001, which
 * leaves the build's "dev".
 */
const cases: Case[] = [
  // a test build: the address chooses, wherever it is served
  ['https://bank.example/?env=uat', 'sit', 'browser', 'uat'],
  ['https://bank.example/#/login?env=sit', 'dev', 'browser', 'sit'],
  ['https://bank.example/?env=qa', 'dev', 'browser', 'dev'],
  ['https://bank.example/?env=&x=1#/login?env=sit', 'dev', 'browser', 'dev'],
  ['http://build.example:8001/', 'dev', 'browser', 'mock'],
  ['http://build.example:8001/?env=sit', 'dev', 'browser', 'sit'],
  ['https://bank.example/?account=8001#/8001', 'dev', 'browser', 'dev'],
  ['https://bank.example/?env=uat', 'sit', 'harmony-app', 'uat'],
  // a release: nobody's link leads out of production
  ['https://bank.example/?env=mock', 'prod', 'browser', 'prod'],
  ['https://bank.example:8001/', 'prod', 'browser', 'prod'],
  ['https://localhost.example/?env=mock', 'prod', 'browser', 'prod'],
  ['https://127.0.0.1.example/?env=mock', 'prod', 'stand-in', 'prod'],
  ['file:///app/index.html?env=mock', 'prod', 'browser', 'prod'],
  // a release that a developer serves to himself
  ['http://localhost:8001/', 'prod', 'browser', 'mock'],
  ['http://127.0.0.2:4000/?env=uat', 'prod', 'browser', 'uat'],
  ['http://[::1]:8001/', 'prod', 'stand-in', 'mock'],
  ['http://localhost:4000/', 'prod', 'stand-in', 'prod'],
  // the phone app, which may serve its pages from "localhost"
  ['http://localhost:8001/?env=mock', 'prod', 'phone-app', 'prod'],
  ['http://localhost:8001/?env=mock', 'prod', 'harmony-app', 'prod'],
  ['https://bank.example/?env=uat', 'sit', 'phone-app', 'prod'],
];

describe('the environment at start', () => {
  it.each(cases)('%s, built for %s, in a %s: %s', (address, buildEnv, host, expected) => {
    const { search, hash, port, hostname, protocol } = new URL(address);
    expect(chooseEnvironment({ search, hash, port, hostname, protocol, buildEnv, host })).toBe(expected);
  });

  it('takes no other machine for the local one', () => {
    // The pattern for 127.x.x.x is anchored at both ends, so a longer name that begins like a
    // local one fails; the empty text is the host name of a "file:" address.
    expect(['192.168.0.1', '127.0.0.1.example', 'localhost.example', ''].some(isLocalMachine)).toBe(false);
  });
});
