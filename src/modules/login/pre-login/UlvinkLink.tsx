/*
 * Draws an icon button that opens a translated address outside the app, or nothing when the
 * configuration doesn't enable it.
 */
import { useTranslation } from 'react-i18next';
import { DotsNine } from '@/icons/DotsNine';
import { useBrowser } from '@/services/bridge/useBrowser';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';

/** Leads to the barrier-free web site, in deployments that have one. */
export function UlvinkLink() {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.pre-login' });
  const { isConfigEnabled } = useConfig();
  const { openExternal } = useBrowser();
  if (!isConfigEnabled(ModuleName.LOGIN, 'enableUlvinkLink')) return null;
  // The icon is hidden from screen readers, so the aria-label is the only name this button has for
  // them.
  return (
    <button type="button" aria-label="Barrier-free banking" onClick={() => openExternal(t('ulvinkUrl'))}>
      <DotsNine width={24} height={24} color="#ffffff" aria-hidden />
    </button>
  );
}
