import type { FunctionComponent } from 'react';
import { useTranslation } from 'react-i18next';
import { DxaErrorIllustration } from '@/assets/login/DxaErrorIllustration';
import { DxaSadFaceIllustration } from '@/assets/login/DxaSadFaceIllustration';
import type { IconProps } from '@/icons/IconProps';
import { useGenericDialog } from '@/modules/shared/dialogs/useGenericDialog';
import { untilNextLogIn } from '@/services/session/logInNumber';
import { useDxaRedirect } from './useDxaRedirect';

interface DialogKind {
  Illustration: FunctionComponent<IconProps>;
  /** Stem of the texts "error.common.<stem>" and "error.common.<stem>_TITLE" for callers that give none. */
  stem: string;
  /** The key of the button's label. */
  ok: string;
  onClick?: () => void;
}

/** Tells a client who asks for a new password or user name why he gets none. */
export function useDxaForgotCredentialErrorDialog() {
  const { t } = useTranslation();
  const { showGenericDialog } = useGenericDialog();
  const { handleUnauthenticatedRedirect } = useDxaRedirect();

  const createDialog =
    ({ Illustration, stem, ok, onClick = () => {} }: DialogKind) =>
    (content = t(`error.common.${stem}`), title = t(`error.common.${stem}_TITLE`)): void => {
      showGenericDialog({
        icon: <Illustration width={240} height={240} />,
        title,
        content,
        actions: [{ label: t(ok), type: 'lightPrimary', onClick: untilNextLogIn(onClick) }],
      });
    };

  return {
    showInvalidDetailsError: createDialog({
      Illustration: DxaErrorIllustration,
      stem: 'ERR_FORGOT_PWD_INVALID_INPUT',
      ok: 'pages.forget-password.error-modal.action.ok',
    }),
    /** The device was judged unsafe: the journey ends on the log-in page. */
    showTMXDetailsError: createDialog({
      Illustration: DxaErrorIllustration,
      stem: 'GENERAL_EXCEPTION',
      ok: 'error.common.error-modal.action.ok',
      onClick: handleUnauthenticatedRedirect,
    }),
    showGeneralExceptionError: createDialog({
      Illustration: DxaSadFaceIllustration,
      stem: 'GENERAL_EXCEPTION',
      ok: 'pages.forget-password.error-modal.action.ok',
    }),
  };
}
