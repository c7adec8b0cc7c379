import { accepted, fakeBackEnd } from '@kit/fakeBackEnd';
import { QueryClientProvider } from '@tanstack/react-query';
import { render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { I18nextProvider } from 'react-i18next';
import { MemoryRouter, useLocation } from 'react-router';
import { expect, it, vi } from 'vitest';
import { createI18n } from '@/modules/shared/frame/createI18n';
import { Market } from '@/services/environment/environment';
import { QueryClientManager } from '@/services/http/QueryClientManager';
import { dxaLoginTexts } from '../locales/dxaLoginTexts';
import { LogoutDialog } from './LogoutDialog';

const { i18n } = createI18n(dxaLoginTexts, Market.SG);

const Path = () => <output>{useLocation().pathname}</output>;

it.each([
  ['Login again', [], '/pre-login', 1],
  ['Submit', ['Good'], '/login', 2],
])('"%s" closes the dialog and leads on', async (button, before, path, calls) => {
  const sent = fakeBackEnd(accepted({ sessionId: 'session-1', userId: 'client-1' }), accepted());
  const onClose = vi.fn();
  render(
    <QueryClientProvider client={QueryClientManager.getQueryClient()}>
      <I18nextProvider i18n={i18n}>
        <MemoryRouter initialEntries={['/landing']}>
          <Path />
          <LogoutDialog onClose={onClose} />
        </MemoryRouter>
      </I18nextProvider>
    </QueryClientProvider>,
  );
  for (const name of [...before, button]) await userEvent.click(screen.getByRole('button', { name }));

  await waitFor(() => expect(screen.getByRole('status', { hidden: true }).textContent).toBe(path));
  expect(onClose).toHaveBeenCalledOnce();
  expect(sent).toHaveLength(calls);
});
