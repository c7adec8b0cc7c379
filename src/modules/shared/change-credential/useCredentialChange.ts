import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useNavigate } from 'react-router';
import { useRestAdapter } from '@/services/http/AdapterContext';
import { describeFailure } from '@/services/logging/describeFailure';
import { useLatestRequest } from '@/services/session/latestRequest';
import { useOneAtATime } from '@/services/session/useOneAtATime';
import { useAcceptanceReport } from '../dialogs/useAcceptanceReport';
import { useLoading } from '../dialogs/useLoading';
import { isChangeForced } from './isChangeForced';
import { type CredentialType, ExpirationType, GENERAL_EXCEPTION } from './records';
import { useChangeCredentialErrors } from './useChangeCredentialErrors';
import { useChangeCredentialStore } from './useChangeCredentialStore';
import { useChangeUsernamePasswordAPI } from './useChangeUsernamePasswordAPI';
import type { PasswordForm, UsernameForm } from './useChangeUsernamePasswordForm';
import { useGetChangeUsernamePasswordParams } from './useGetChangeUsernamePasswordParams';

interface CredentialForms {
  passwordForm: PasswordForm;
  usernameForm: UsernameForm;
}

/** Sends what the client entered, and tells him when the back end refuses it. */
export function useCredentialChange(type: CredentialType, forms: CredentialForms) {
  const { isRunning: isSubmitting, run } = useOneAtATime();
  const [isChanged, setIsChanged] = useState(false);
  const submission = useLatestRequest();
  const { t } = useTranslation(undefined, { keyPrefix: `shared-modules.change-${type}` });
  const navigate = useNavigate();
  const { reportAcceptance, mayStillBeTold } = useAcceptanceReport();
  const restAdapter = useRestAdapter();
  const { showChangePasswordError } = useChangeCredentialErrors(forms);
  const { executeValidatePass, executeChangePass, executeChangeUsername, isLoading } =
    useChangeUsernamePasswordAPI();
  const { getChangePasswordParams, getChangeUsernameParams } = useGetChangeUsernamePasswordParams({
    passwordChangeForm: forms.passwordForm,
    usernameChangeForm: forms.usernameForm,
  });
  useLoadingOverlay(isLoading);

  const changePassword = async () => {
    const change = await getChangePasswordParams().catch((failure) => {
      console.error('ValidatePassword Error', describeFailure(failure));
      throw failure;
    });
    // Also a second factor that was cancelled here is a failure to the client: he asked for a change, not for a check.
    await executeValidatePass(change).catch((failure) => {
      throw failure ?? new Error(GENERAL_EXCEPTION);
    });
    const passType = isChangeForced() ? ExpirationType.FORCE : ExpirationType.DEFAULT;
    return executeChangePass({ ...change, passType });
  };
  const changeUsername = async () => executeChangeUsername(getChangeUsernameParams());

  const send = async (): Promise<void> => {
    const isWanted = submission.begin();
    try {
      const answer = await (type === 'password' ? changePassword() : changeUsername());
      const needsLogin = answer?.reLoginRequired === true;
      const openSuccess = () => {
        useChangeCredentialStore.getState().setReLoginRequired(needsLogin);
        setIsChanged(true);
      };
      reportAcceptance(isWanted, openSuccess, {
        title: t('successful.content-title'),
        content: t('successful.content-text'),
        button: t('action.Done'),
        onRead: needsLogin ? () => navigate('/logout?type=common') : undefined,
      });
    } catch (failure) {
      // Without a value: the client cancelled the second factor.
      if (failure && mayStillBeTold()) {
        showChangePasswordError(restAdapter.extractError?.(failure)?.description);
      }
    }
  };

  return { submit: () => run(send), isSubmitting, isChanged };
}

/** The overlay goes with the calls, and with the page. */
function useLoadingOverlay(isLoading: boolean): void {
  const { show, hide } = useLoading();
  useEffect(() => {
    if (isLoading) show();
    else hide();
    return hide;
  }, [isLoading, show, hide]);
}
