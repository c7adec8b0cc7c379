import { useEffect, useEffectEvent, useState } from 'react';
import { CollapsiblePanel } from '@/design-system/collapsible/CollapsiblePanel';
import { Server } from '@/icons/Server';
import { useAppInfo } from '@/services/bridge/useAppInfo';
import { useDeviceInfo } from '@/services/environment/useDeviceInfo';
import { useEnvContext } from '@/services/environment/useEnvContext';
import { describeFailure } from '@/services/logging/describeFailure';
import { AuthStatus, useAuthStatusStore } from '@/services/session/useAuthStatusStore';
import styles from './DeviceSystemInfo.module.css';
import { useDrawerTexts } from './useDrawerTexts';

const UNKNOWN = '-';

/** What the phone says of itself, one question after the other. */
function useDeviceFacts() {
  const { getDeviceUUID, getDeviceVersion } = useDeviceInfo();
  const { getMarket } = useEnvContext();
  const [deviceId, setDeviceId] = useState(UNKNOWN);
  const [osVersion, setOsVersion] = useState(UNKNOWN);

  const ask = useEffectEvent(async () => {
    try {
      setDeviceId(await getDeviceUUID(getMarket()));
    } catch (error) {
      console.error('GET Device UUID Error:', describeFailure(error));
    }
    try {
      setOsVersion(await getDeviceVersion());
    } catch (error) {
      console.error('GET Device Version Error:', describeFailure(error));
    }
  });
  useEffect(() => {
    void ask();
  }, []);

  return { deviceId, osVersion };
}

export function DeviceSystemInfo() {
  const { t } = useDrawerTexts();
  const { appVersion } = useAppInfo();
  const isLoggedIn = useAuthStatusStore(({ status }) => status !== AuthStatus.UNAUTHENTICATED);
  const { deviceId, osVersion } = useDeviceFacts();
  const facts = [
    { name: 'mobile-version', value: appVersion?.trim() || UNKNOWN },
    { name: 'os-version', value: osVersion },
    ...(isLoggedIn ? [{ name: 'device-id', value: deviceId }] : []),
  ];

  return (
    <CollapsiblePanel
      title={t('about-drawer.need-help.system-info.title')}
      leftIcon={<Server aria-hidden />}
      expandElement={
        <dl className={styles.facts}>
          {facts.map(({ name, value }) => (
            <div key={name}>
              <dt>{t(`about-drawer.need-help.system-info.${name}`)}</dt>
              <dd>{value}</dd>
            </div>
          ))}
        </dl>
      }
    />
  );
}
