import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useParams } from 'react-router';
import { useGenericDialog } from '@/modules/shared/dialogs/useGenericDialog';
import { useLatestRequest } from '@/services/session/latestRequest';
import { useIsOpen } from '@/services/session/useIsOpen';
import { findServiceIcon } from '../../common/serviceIconMap';
import { useNotificationNavigation } from '../useNotificationNavigation';
import { CommonManageNotificationView } from './CommonManageNotificationView';
import {
  type SettingPage,
  type SwitchChange,
  useNotificationSettingService,
  useNotificationTypeService,
} from './settingServices';

function useSettingService(type: string | undefined) {
  const { getNotificationSetting, setNotificationSetting } = useNotificationSettingService();
  const { getNotificationType, setNotificationType } = useNotificationTypeService();
  if (type === 'setting') return { read: getNotificationSetting, write: setNotificationSetting };
  return type === 'type' ? { read: getNotificationType, write: setNotificationType } : undefined;
}

/** A page of switches of the back end. They always stand as it last said. */
export function ManageNotificationTypePage() {
  const { t } = useTranslation(undefined, {
    keyPrefix: 'pages.notification.manageNotification.genericError',
  });
  const { showGenericDialog } = useGenericDialog();
  const { goBack } = useNotificationNavigation();
  const service = useSettingService(useParams().type);
  const request = useLatestRequest();
  const isOpen = useIsOpen();
  const [page, setPage] = useState<SettingPage>({});
  const [isLoading, setLoading] = useState(false);

  /** Without a change it is the first reading, after whose failure there is nothing to stay for. */
  const load = async (change?: SwitchChange): Promise<void> => {
    if (!service) return;
    const isWanted = request.begin();
    setLoading(true);
    try {
      if (change) await service.write(change);
      const read = await service.read();
      if (isWanted()) setPage(read);
    } catch (error) {
      if (!error || !isWanted()) return;
      showGenericDialog({
        icon: findServiceIcon(t('icon')),
        title: t('title'),
        content: t('content'),
        actions: [{ label: t('ok'), onClick: () => !change && isOpen() && goBack() }],
      });
    } finally {
      if (isWanted()) setLoading(false);
    }
  };

  const loadFirst = useEffectEvent(() => void load());
  useEffect(() => loadFirst(), []);

  return (
    <CommonManageNotificationView
      isLoading={isLoading}
      data={page}
      onSwitchChange={(change) => !isLoading && load(change)}
    />
  );
}
