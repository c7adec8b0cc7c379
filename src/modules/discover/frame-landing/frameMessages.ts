import { z } from 'zod';
import { ModuleName } from '@/services/configuration/moduleName';

export const MethodType = {
  HIDDEN_NAV_BAR: 'hiddenNavBar',
  SHOW_NAV_BAR: 'showNavBar',
  ROUTER_GO_TO: 'routerGoTo',
} as const;

/** What the market's page may ask of the application around it. */
export const frameMessageSchema = z.discriminatedUnion('type', [
  z.object({ type: z.literal([MethodType.HIDDEN_NAV_BAR, MethodType.SHOW_NAV_BAR]) }),
  z.object({
    type: z.literal(MethodType.ROUTER_GO_TO),
    data: z.object({ pathname: z.string().catch(''), module: z.enum(ModuleName).nullish() }),
  }),
]);
