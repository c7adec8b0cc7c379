/*
 * Draws a settings page with a single switch for screenshots. The switch has no state of its own:
 * it shows the flag of the shared store, and that flag also decides whether a press forbids or
 * allows. Only allowing brings up a message.
 */
import { useTranslation } from 'react-i18next';
import { CoinBell } from '@/icons/CoinBell';
import { DeviceMobile } from '@/icons/DeviceMobile';
import { useScreenshotControl } from '@/modules/shared/device/useScreenshotControl';
import { useScreenshotControlStore } from '@/modules/shared/device/useScreenshotControlStore';
import { useOneAtATime } from '@/services/session/useOneAtATime';
import { PageHeading } from '../common/PageHeading';
import { ServicingLayout } from '../common/ServicingLayout';
import { SwitchRow } from '../common/SwitchRow';
import { useMessageDialog } from '../common/useMessageDialog';

/** Allows or forbids screenshots of the Android app. */
export function ManageScreenShot() {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.screenshot' });
  const isEnabled = useScreenshotControlStore((store) => store.isEnabled);
  const { enable, disable } = useScreenshotControl();
  const showMessage = useMessageDialog();
  const { run } = useOneAtATime();

  // The message opens before enable is called, so it explains the setting and does not report an
  // outcome. It reuses the title and subtitle of the page. The result of enable is returned, so
  // that run receives it as it does that of disable.
  const allow = () => {
    showMessage({ icon: <CoinBell />, title: t('title'), content: t('subtitle'), button: t('action.ok') });
    return enable();
  };

  return (
    <ServicingLayout backGroundEnabled>
      <PageHeading title={t('title')} subtitle={t('subtitle')} />
      <SwitchRow
        isCard
        icon={<DeviceMobile width={24} height={24} aria-hidden />}
        label={t('toggle')}
        isOn={isEnabled}
        onPress={() => run(isEnabled ? disable : allow)}
      />
    </ServicingLayout>
  );
}
