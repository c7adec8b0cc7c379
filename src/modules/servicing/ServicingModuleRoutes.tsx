/*
 * Joins the settings pages and the communication pages into one module and hands them to the
 * shared frame with their configuration, texts and screen names. Each of the two groups brings two
 * sets of routes: the open ones go in through `openRoutes`, the others as children, next to the
 * level PASSWORD_VERIFIED. A new page therefore has to be put into the right set of its group.
 */
import { ModuleFrame } from '@/modules/shared/frame/ModuleFrame';
import { ModuleName } from '@/services/configuration/moduleName';
import { AuthStatus } from '@/services/session/useAuthStatusStore';
import { communicationRoutes, openCommunicationRoutes } from './communicationRoutes';
import { servicingTexts } from './locales/servicingTexts';
import { nameServicingScreen } from './paths';
import { openSettingsRoutes, settingsRoutes } from './settingsRoutes';
import { useServicingConfig } from './useServicingConfig';

/** Where a client looks after his own affairs, and where he and the bank reach each other. */
export function ServicingModuleRoutes() {
  const { getCommonConfig, getServicingConfig } = useServicingConfig();
  return (
    <ModuleFrame
      module={ModuleName.SERVICING}
      moduleConfig={getServicingConfig()}
      commonConfig={getCommonConfig()}
      texts={servicingTexts}
      nameScreen={nameServicingScreen}
      authLevel={AuthStatus.PASSWORD_VERIFIED}
      openRoutes={
        <>
          {openSettingsRoutes}
          {openCommunicationRoutes}
        </>
      }
    >
      {settingsRoutes}
      {communicationRoutes}
    </ModuleFrame>
  );
}
