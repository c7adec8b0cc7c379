import {
  byMarket,
  type ConfigEntry,
  type ConfigSection,
  FlagValue,
} from '@/services/environment/configEntry';
import { Envs, Market } from '@/services/environment/environment';
import { deploymentSettings } from '@/services/settings';

const { Y, N } = FlagValue;
const { production, test } = deploymentSettings.chatHosts;

const CHAT_MARKETS = [Market.AE, Market.IN, Market.TW];
const TEST_ENVIRONMENTS = [Envs.DEV, Envs.SIT, Envs.UAT, Envs.PT, Envs.OAT];

/** An address of the chat service, which only some markets have. */
const chatAddress = (path: string): ConfigEntry => ({
  value: '',
  markets: Object.fromEntries(
    CHAT_MARKETS.map((market) => {
      const testEnvs = market === Market.TW ? [...TEST_ENVIRONMENTS, Envs.MOCK] : TEST_ENVIRONMENTS;
      const address = `/${market}/mxchat${path}`;
      const env = Object.fromEntries(testEnvs.map((name) => [name, test + address]));
      return [market, { value: production + address, env }];
    }),
  ),
});

/** The "servicing" section of the retail business unit. */
export const servicingConfig = {
  /** "NATIVE": the phone keeps them. "SERVICE" and "NOTIFICATION_HUB": one of the two back ends does. */
  notificationDataSource: byMarket('NATIVE', { ae: 'NOTIFICATION_HUB', tw: 'SERVICE' }),
  enableInboxNotification: byMarket(N, { ae: Y, in: Y, tw: Y }),
  enableContactSupport: byMarket(Y, { fk: N }),
  enablePhoneList: byMarket(N, { tw: Y }),
  enableChangePW: byMarket(N, { in: Y }),
  enableFetchServicingSettings: { value: N },
  hideL2EntryLeftIcon: byMarket(N, { tw: Y }),
  /** The client agrees to terms before he enrols for biometric log-in. */
  enableBioTnc: byMarket(Y, { tw: N, fk: N }),
  enableScreenshotSetting: byMarket(N, { tw: Y }),

  /** Live banking takes the place of the choice between chats. */
  ravLinkEnabled: byMarket(N, { in: Y }),
  ravLinkTargetSystem: byMarket('C2C_MVP2', { cn: 'C2C' }),
  ravLinkChatTargetFunction: byMarket('', { cn: 'C' }),
  ravLinkVideoTargetFunction: byMarket('', { cn: 'V' }),

  /** The chat with relationship managers asks for a second factor before a transaction. */
  relvo2FAEnabled: byMarket(N, { in: Y, tw: Y }),
  moxtraRetryCount: { value: '3' },
  moxtraDomain: chatAddress(''),
  moxtraMep: chatAddress('/zvb-integration/api/v1'),
  moxtraApi: chatAddress('/v1'),

  // Known to deployments, read by no screen.
  enableFetchServicingActions: byMarket(Y, { cn: N }),
  maskUserName: byMarket(N, { cn: Y }),
} satisfies ConfigSection;

/** The "servicing" section of the small-business unit. */
export const servicingSmeConfig = {
  enableInboxNotification: { value: N },
} satisfies ConfigSection;
