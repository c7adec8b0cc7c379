import { act, render, screen } from '@testing-library/react';
import { use, useEffect, useState } from 'react';
import { beforeEach, expect, it, vi } from 'vitest';
import { useConfig } from '@/services/configuration/useConfig';
import { Envs } from '@/services/environment/environment';
import { useConfigStore } from '@/services/environment/useConfigStore';
import { AdapterContext } from '@/services/http/AdapterContext';
import { useService } from '@/services/http/ServiceContext';
import { useApiPath } from '@/services/http/useApiPath';
import { useRestPost } from '@/services/http/useRestPost';
import { hasMockServer, shutdownMockServer } from '@/services/mock/mockServer';
import { ModuleServiceProvider } from './ModuleServiceProvider';

const store = useConfigStore.getState();

beforeEach(() => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  vi.stubGlobal('location', new URL('http://localhost/?mockDelay=0'));
  useConfigStore.setState({ currentConfig: { common: {} }, currentEnv: Envs.MOCK });
  shutdownMockServer();
});

/** Posts as soon as it is there, and shows the answer. */
function Total({ name = 'holdings' }) {
  const { getPath } = useApiPath();
  const { mutateAsync } = useRestPost<{ total: number }>({ endpoint: getPath(`/${name}`, '/total') });
  const [total, setTotal] = useState<number>();
  // biome-ignore lint/correctness/useExhaustiveDependencies: asks once
  useEffect(() => {
    mutateAsync({}).then((response) => setTotal(response.data.data.total));
  }, []);
  return total && <p>{`${name} ${total}`}</p>;
}

const answer = (total: number) => () => ({ status: '1', data: { total } });

it.each([
  ['table', { '/holdings/total': answer(7) }],
  ['table loaded on demand', async () => ({ '/holdings/total': answer(7) })],
])("answers a page's first request in the mock environment from its module's %s", async (_, mockConfig) => {
  render(
    <ModuleServiceProvider module="holdings" mockConfig={mockConfig}>
      <Total />
    </ModuleServiceProvider>,
  );
  expect(await screen.findByText('holdings 7')).toBeTruthy();
});

function Facts() {
  const { getConfigByKey } = useConfig();
  const { restAdapter, cslAdapter } = use(AdapterContext);
  const facts = [
    getConfigByKey('common', 'expContextPath'),
    getConfigByKey('holdings', 'own'),
    useService().expBaseUrl,
    cslAdapter.type,
    Object.entries(restAdapter.hooks ?? {}).flatMap(([name, hook]) => (hook ? [name] : [])),
  ];
  return <p>{facts.join(' ')}</p>;
}

it('lets the outermost provider decide configuration, base URLs and handlers', () => {
  store.setEnv(Envs.PROD);
  const { container } = render(
    <ModuleServiceProvider
      module="core"
      commonConfig={{ expContextPath: { value: '/outer' } }}
      httpProviderProps={{ onRestUnauthorizedError: () => {} }}
    >
      <ModuleServiceProvider
        module="holdings"
        commonConfig={{ expContextPath: { value: '/inner' } }}
        moduleConfig={{ own: { value: 'own' } }}
        httpProviderProps={{ onRestDefaultError: () => {} }}
      >
        <Facts />
      </ModuleServiceProvider>
    </ModuleServiceProvider>,
  );
  expect(container.textContent).toBe('/outer own /outer CSL onUnauthorized');
  expect(container.querySelector('.mf__css-core.mf__css-core-ae > .mf__css-holdings')).toBeTruthy();
  expect(hasMockServer()).toBe(false);
});

it('follows the environment: every mounted module answers again when it returns to mock', async () => {
  const tree = (key: string) => (
    <ModuleServiceProvider module="core" mockConfig={{ '/core/total': answer(1) }}>
      <ModuleServiceProvider module="holdings" mockConfig={{ '/holdings/total': answer(2) }}>
        {key && [<Total key="core" name="core" />, <Total key="holdings" />]}
      </ModuleServiceProvider>
    </ModuleServiceProvider>
  );
  const { rerender } = render(tree(''));
  act(() => store.setEnv(Envs.PROD));
  expect(hasMockServer()).toBe(false);
  act(() => store.setEnv(Envs.MOCK));
  rerender(tree('ask'));
  expect(await screen.findByText('core 1')).toBeTruthy();
  expect(await screen.findByText('holdings 2')).toBeTruthy();
});

it('draws nothing when its configuration cannot be registered', () => {
  const report = vi.spyOn(console, 'error').mockImplementation(() => {});
  const broken = {
    get key(): never {
      throw new Error('Unreadable');
    },
  };
  const { container } = render(
    <ModuleServiceProvider module="holdings" moduleConfig={broken}>
      <Facts />
    </ModuleServiceProvider>,
  );
  expect(container.innerHTML).toBe('');
  expect(report).toHaveBeenCalledWith('Failed to initialize configs ❌:', { message: 'Unreadable' });
});
