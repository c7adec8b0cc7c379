import { useTranslation } from 'react-i18next';
import { CoinBell } from '@/icons/CoinBell';
import { useLegacyContext } from '@/services/session/useLegacyContext';
import { type DialogChoice, useDialogChoice } from '../dialogs/useDialogChoice';
import { ExpirationType } from './records';
import { useChangeUsernamePasswordAPI } from './useChangeUsernamePasswordAPI';

interface Notice {
  title: string;
  description: string;
  /** Whether both texts end with the days that are left. */
  countsDays?: boolean;
  /** The label's key and type of each button, and whether it opens the page. */
  choices: readonly DialogChoice<boolean>[];
}

const CHANGE = { label: 'change-pass-word', type: 'lightPrimary', answer: true };
const LATER = { label: 'remind', type: 'overlaySecondary', answer: false };
const MUCH_LATER = { label: 'remind-delay', type: 'overlaySecondary', answer: false };

const NOTICES: Readonly<Record<string, Notice | undefined>> = {
  [ExpirationType.FORCE]: {
    title: 'expired-title',
    description: 'expired-description',
    choices: [CHANGE],
  },
  [ExpirationType.BANNER]: {
    title: 'title',
    description: 'description',
    countsDays: true,
    choices: [LATER, CHANGE],
  },
  [ExpirationType.REMINDER_WITH_DELAY]: {
    title: 'remind-delay-title',
    description: 'remind-delay-description',
    choices: [MUCH_LATER, LATER, CHANGE],
  },
};

/** Tells a client whose password has expired, or will, and asks whether to change it now. */
export function useExpiryNotice() {
  const { t } = useTranslation(undefined, { keyPrefix: 'shared-modules.change-password.notice' });
  const { getLegacyContext } = useLegacyContext();
  const { choose } = useDialogChoice();
  const { executeChangePass } = useChangeUsernamePasswordAPI();

  /** Whether to open the page; `otherwise` when there is nothing to tell. */
  const askForChange = async (otherwise: boolean): Promise<boolean> => {
    const { typeOfChangePWD = '', remainingDays } = getLegacyContext();
    const notice = NOTICES[typeOfChangePWD];
    if (!notice) return otherwise;

    const days = notice.countsDays ? `${remainingDays || 0} days` : '';
    return choose(
      {
        icon: <CoinBell width={240} height={240} />,
        title: t(notice.title) + days,
        content: t(notice.description) + days,
      },
      notice.choices.map((choice) => ({
        ...choice,
        label: t(`action.${choice.label}`),
        // The client goes on; if this fails, the notice simply comes again.
        onClick:
          choice === MUCH_LATER ? () => executeChangePass({ type: 'delay' }).catch(() => {}) : undefined,
      })),
      // An expired password leaves no other choice, whatever takes the notice away.
      typeOfChangePWD === ExpirationType.FORCE,
    );
  };

  return { askForChange };
}
