/*
 * Lets one pick a market and language, then start a password or user-name change and see how its
 * promise settles. Section first shows the place buttons; a click fills the shared stores and
 * swaps in Screen, which mounts the dialogs and ChangeCredential beside the openers. The stores
 * live outside these components, and nothing here resets them.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { useState } from 'react';
import { I18nextProvider } from 'react-i18next';
import { MemoryRouter } from 'react-router';
import { Button } from '@/design-system/button/Button';
import { ChangeCredential } from '@/modules/shared/change-credential/ChangeCredential';
import { useChangeUsernamePassword } from '@/modules/shared/change-credential/useChangeUsernamePassword';
import { GlobalComponents } from '@/modules/shared/dialogs/GlobalComponents';
import { useInitI18n } from '@/modules/shared/frame/useInitI18n';
import { ModuleName } from '@/services/configuration/moduleName';
import { Locale, Market } from '@/services/environment/environment';
import { useConfigStore } from '@/services/environment/useConfigStore';
import { useLocaleStore } from '@/services/environment/useLocaleStore';
import { QueryClientManager } from '@/services/http/QueryClientManager';
import { useLegacyContextStore } from '@/services/session/useLegacyContext';

export const title = 'Change of a password or user name';

/**
 * Kept outside the component, so useInitI18n gets the same object on each render.
 */
const TEXTS = { en: {}, 'zh-TW': {} };
const EXPIRY = ['', 'force', 'banner', 'reminder-with-delay'];

function Openers() {
  const { handleChangePass, handleChangeUsername } = useChangeUsernamePassword();
  const [end, setEnd] = useState('');
  // Both outcomes are handled, so a rejected change ends as text in the status line and not as an
  // unhandled rejection.
  const start = (change: () => Promise<unknown>) =>
    change().then(
      (answer) => setEnd(`Went on: ${answer}`),
      (reason) => setEnd(`Stopped: ${reason}`),
    );
  const changePassword = (typeOfChangePWD: string) => {
    // Written before the change starts, so whatever reads the store during it finds this button's
    // type and not the one pressed before.
    useLegacyContextStore.getState().setLegacyContext({ typeOfChangePWD, remainingDays: 5 });
    return handleChangePass(true);
  };
  return (
    <div style={{ display: 'flex', flexWrap: 'wrap', gap: 12 }}>
      {EXPIRY.map((type) => (
        <Button key={type} onClick={() => start(() => changePassword(type))}>
          {`Password ${type}`}
        </Button>
      ))}
      <Button onClick={() => start(handleChangeUsername)}>User name</Button>
      <p role="status">{end}</p>
    </div>
  );
}

function Screen() {
  return (
    <I18nextProvider i18n={useInitI18n(TEXTS)}>
      <GlobalComponents />
      <ChangeCredential />
      <Openers />
    </I18nextProvider>
  );
}

/**
 * as const makes each entry a fixed pair, so market and locale keep their own types when
 * destructured.
 */
const PLACES = [
  [Market.IN, Locale.EN],
  [Market.TW, Locale.EN],
  [Market.TW, Locale.ZH_TW],
] as const;

/** Nothing answers here: a change that is sent ends in the general message. */
export function Section() {
  // Nothing sets this back, so another place can be picked only after Section is mounted anew.
  const [place, setPlace] = useState<string>();
  return (
    <MemoryRouter>
      <QueryClientProvider client={QueryClientManager.getQueryClient()}>
        {place ? (
          <Screen />
        ) : (
          PLACES.map(([market, locale]) => (
            <Button
              key={market + locale}
              variant="lightSecondary"
              onClick={() => {
                // The stores are filled before setPlace, because Screen mounts on the render which
                // that causes and must find market, setting and locale in place.
                useConfigStore.getState().setMarket(market);
                useConfigStore
                  .getState()
                  .setConfig(ModuleName.LOGIN, { enableChangePassword: { value: 'Y' } });
                useLocaleStore.getState().setLocale(locale);
                setPlace(market + locale);
              }}
            >{`${market} ${locale}`}</Button>
          ))
        )}
      </QueryClientProvider>
    </MemoryRouter>
  );
}
