import { QueryClient, QueryClientProvider, useMutation } from '@tanstack/react-query';
import axios from 'axios';
import { createInstance } from 'i18next';
import { createRoot } from 'react-dom/client';
import { I18nextProvider, initReactI18next, useTranslation } from 'react-i18next';
import { HashRouter, Route, Routes } from 'react-router';
import { create } from 'zustand';

/**
 * The least that a log-in page can be which is made with the application's libraries. The benchmark of the log-in page
 * takes it as its measure.
 */
const texts = { userName: 'Username', password: 'Password', logIn: 'Login' };
const i18n = createInstance();
void i18n.use(initReactI18next).init({ lng: 'en', resources: { en: { translation: texts } } });

const useFormStore = create(() => ({ userName: '', password: '' }));

function LogIn() {
  const { t } = useTranslation();
  const form = useFormStore();
  const { mutate } = useMutation({ mutationFn: (body: typeof form) => axios.post('/log-in', body) });
  return (
    <form onSubmit={() => mutate(form)}>
      {(['userName', 'password'] as const).map((name) => (
        <label key={name}>
          {t(name)}
          <input
            type={name === 'password' ? 'password' : 'text'}
            value={form[name]}
            onChange={(event) => useFormStore.setState({ [name]: event.target.value })}
          />
        </label>
      ))}
      <button type="submit">{t('logIn')}</button>
    </form>
  );
}

const root = document.getElementById('root');
if (root) {
  createRoot(root).render(
    <QueryClientProvider client={new QueryClient()}>
      <I18nextProvider i18n={i18n}>
        <HashRouter>
          <Routes>
            <Route path="*" element={<LogIn />} />
          </Routes>
        </HashRouter>
      </I18nextProvider>
    </QueryClientProvider>,
  );
}
