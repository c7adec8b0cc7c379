import { render } from '@testing-library/react';
import { expect, it } from 'vitest';
import { Envs } from '@/services/environment/environment';
import { ServiceContextProvider, useService } from '@/services/http/ServiceContext';
import { resolveBaseUrl } from './baseUrls';

const webPage = { protocol: 'https:', origin: 'https://dev.example' };
const localFile = { protocol: 'file:', origin: 'null' };

it.each([
  ['through the development proxy', Envs.SIT, 'https://sit.example', webPage, '/sit/ae/api/v4'],
  ['on the own origin in production', Envs.PROD, 'https://bank.example', webPage, '/ae/api/v4'],
  ['on the own origin when it is the domain', Envs.SIT, 'https://dev.example', webPage, '/ae/api/v4'],
  ['directly from a local file', Envs.SIT, 'https://sit.example', localFile, 'https://sit.example/ae/api/v4'],
])('a back end is reached %s', (_, env, domain, page, baseUrl) => {
  expect(resolveBaseUrl(env, domain, '/ae/api/v4', page)).toBe(baseUrl);
});

const Show = () => <p>{Object.values(useService()).join()}</p>;

it('keeps the base URLs of an enclosing provider unless the inner one overrides them', () => {
  const { container } = render(
    <ServiceContextProvider expBaseUrl="outer">
      <ServiceContextProvider expBaseUrl="inner" cslBaseUrl="inner">
        <Show />
      </ServiceContextProvider>
      <ServiceContextProvider override expBaseUrl="inner" assetBaseUrl="inner">
        <Show />
      </ServiceContextProvider>
    </ServiceContextProvider>,
  );
  expect([...container.querySelectorAll('p')].map((p) => p.textContent)).toEqual([
    'outer,inner,',
    'inner,,inner',
  ]);
});
