import { useState } from 'react';
import { Button } from '@/design-system/button/Button';
import { Drawer } from '@/design-system/drawer/Drawer';
import { CaretDown } from '@/icons/CaretDown';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { Envs, Locale, Market } from '@/services/environment/environment';
import { useConfigStore } from '@/services/environment/useConfigStore';
import { useEnvContext } from '@/services/environment/useEnvContext';
import { useRestContext } from '@/services/session/useRestContext';
import { isDevelopmentBuild } from '../loginBuild';
import styles from './EnvContextSelect.module.css';

const PICKERS = {
  market: { name: 'Market', values: Market, offered: 'availableMarkets', current: 'currentMarket' },
  env: { name: 'Env', values: Envs, offered: 'availableEnvs', current: 'currentEnv' },
} as const;

/** Lets a tester switch the market or the environment. */
export function EnvContextSelect({ type }: { type: keyof typeof PICKERS }) {
  const { name, values, offered, current } = PICKERS[type];
  const value = useConfigStore((state) => state[current]);
  const { getConfigByKey } = useConfig();
  const { setMarket, setEnv } = useEnvContext();
  const { updateRestContext } = useRestContext();
  const [isOpen, setIsOpen] = useState(false);
  if (!isDevelopmentBuild()) return null;

  const available = getConfigByKey(ModuleName.COMMON, offered)?.split(',') ?? [];
  const choices = Object.values<string>(values).filter((choice) => available.includes(choice));

  const enterMarket = (market = '') => {
    setMarket(market);
    updateRestContext({
      country: market.toUpperCase(),
      channel: 'HXNVRD',
      locale: Locale.EN,
      cslClientVersion: '2',
      cslTenantId: getConfigByKey(ModuleName.COMMON, 'cslTenantId'),
    });
  };

  return (
    <div className={styles.buttonContainer}>
      <Button variant="darkSecondary" radius="fullCorner" size="medium" onClick={() => setIsOpen(true)}>
        {`${name}: ${value.toUpperCase()}`}
        <CaretDown width={10} height={10} aria-hidden />
      </Button>
      <Drawer
        show={isOpen}
        autoHeight
        appendToRoot
        upperCase
        showSelectedEffect
        title={`Select ${name}`}
        items={choices}
        initialSelectedIndex={choices.indexOf(value)}
        onItemClick={(place) => {
          (type === 'market' ? enterMarket : setEnv)(choices[place]);
          setIsOpen(false);
        }}
        onClose={() => setIsOpen(false)}
      />
    </div>
  );
}
