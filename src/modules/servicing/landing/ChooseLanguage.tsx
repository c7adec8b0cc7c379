/*
 * Shows the language dialog for as long as it is mounted: isOpen is fixed to true, so closing it
 * means navigating back instead of changing a flag.
 */
import { useNavigate } from 'react-router';
import { LanguageDialog } from '@/modules/holdings/quick-actions/LanguageDialog';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import { centredDialog } from '../common/dialogPlacement';

/** The choice of the language, as a dialog over the landing. */
export function ChooseLanguage() {
  const { back } = useRouterDirection(useNavigate());
  return (
    <LanguageDialog
      isOpen
      keyPrefix="pages.chooseLanguage"
      hidesShellBars={false}
      prefixClassName={centredDialog.prefixClassName}
      dialogClassName={centredDialog.dialogClassName}
      onClose={() => back()}
    />
  );
}
