import { CoinBell } from '@/icons/CoinBell';
import { useDialogChoice } from '@/modules/shared/dialogs/useDialogChoice';
import { useRavLinkSdk } from '@/services/bridge/useRavLinkSdk';
import { untilSessionEnds } from '@/services/session/untilSessionEnds';
import { useOneAtATime } from '@/services/session/useOneAtATime';
import { useChannelError } from '../useChannelError';
import { useContactTexts } from '../useContactTexts';
import { CLICK_TO_CHAT_ERROR_TEXTS, useClickToChat } from './useClickToChat';
import { useRavLinkContext } from './useRavLinkContext';

export function useClickToVideo() {
  const t = useContactTexts('contactUs.videoCall');
  const { choose } = useDialogChoice();
  const { checkPermission } = useRavLinkSdk();
  const { run } = useOneAtATime();
  const { reportFailure } = useChannelError(CLICK_TO_CHAT_ERROR_TEXTS);
  const { initClickToChat, processClickToChat } = useClickToChat();
  const { isPreLogin, getPreloginRavLinkUrl, ravLinkTargetSystem, ravLinkTargetFunctionVideo } =
    useRavLinkContext();

  /** The client may go on without a permission. */
  const mayGoOn = async (permission: 'CAMERA' | 'AUDIO_RECORD', dialog: string): Promise<boolean> =>
    (await untilSessionEnds(checkPermission(permission))) ||
    choose(
      { icon: <CoinBell />, title: t(`${dialog}.title`), content: t(`${dialog}.content`) },
      [
        { label: t('cancel'), type: 'overlaySecondary', answer: false },
        { label: t('proceedToVideo'), type: 'overlayPrimary', answer: true },
      ],
      false,
    );

  const clickToVideoHandler = () =>
    run(async () => {
      try {
        if (
          !(await mayGoOn('CAMERA', 'cameraDialog')) ||
          !(await mayGoOn('AUDIO_RECORD', 'microphoneDialog'))
        )
          return;
      } catch (error) {
        return reportFailure('The video call was not started:', error);
      }
      await (isPreLogin
        ? initClickToChat(getPreloginRavLinkUrl(ravLinkTargetFunctionVideo))
        : processClickToChat({
            targetSystem: ravLinkTargetSystem,
            targetFunction: ravLinkTargetFunctionVideo,
          }));
    });

  return { clickToVideoHandler };
}
