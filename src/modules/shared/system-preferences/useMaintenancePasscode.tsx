/*
 * Shows a dialog with a text field and puts what was typed into the system preference store as
 * maintenancePassCode. The code stays in memory and is not written to local storage with the other
 * preferences.
 */
import { useTranslation } from 'react-i18next';
import { BasicInput } from '@/design-system/text-input/BasicInput';
import { useSystemPreferenceStore } from '@/services/navigation/useSystemPreferenceStore';
import { useGenericDialog } from '../dialogs/useGenericDialog';

const maintenancePasscodeDialogTag = 'maintenancePasscodeDialogTag';

/** Asks for the passcode with which the back end lets a tester in during a maintenance. */
export function useMaintenancePasscode() {
  const { t } = useTranslation(undefined, {
    keyPrefix: 'shared-modules.system-info.maintenance.passcode',
  });
  const { showGenericDialog, hide } = useGenericDialog();
  const close = () => hide(maintenancePasscodeDialogTag);

  const showPasscodeNotice = (): void => {
    // A plain variable is enough, as nothing is drawn from it. It starts empty whenever the dialog
    // is opened.
    let typed = '';
    const submit = () => {
      // A blank entry leaves an earlier passcode untouched, though the dialog closes all the same.
      // Other entries are stored with their spaces.
      if (typed.trim()) {
        useSystemPreferenceStore.getState().updateSystemPreference({ maintenancePassCode: typed });
      }
      close();
    };

    // Removes a dialog that is still open, so that there is one field and one variable behind it.
    close();
    showGenericDialog({
      tag: maintenancePasscodeDialogTag,
      priority: 900,
      autoDismiss: false,
      title: t('title'),
      content: (
        <BasicInput
          id="maintenance-passcode-input"
          type="text"
          entryVariant="boxField"
          aria-label={t('title')}
          placeholder={t('placeholder')}
          onChange={(event) => {
            typed = event.target.value;
          }}
        />
      ),
      actions: [
        { label: t('cancel'), onClick: close },
        { label: t('save'), onClick: submit },
      ],
    });
  };

  return { showPasscodeNotice };
}
