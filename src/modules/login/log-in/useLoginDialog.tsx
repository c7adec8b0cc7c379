import type { FunctionComponent, MouseEvent, ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { DxaErrorIllustration } from '@/assets/login/DxaErrorIllustration';
import { useIsDesktop } from '@/design-system/responsive/useIsDesktop';
import type { IconProps } from '@/icons/IconProps';
import type { GenericDialogOptions } from '@/modules/shared/dialogs/dialogQueue';
import { useGenericDialog } from '@/modules/shared/dialogs/useGenericDialog';
import { useBrowser } from '@/services/bridge/useBrowser';
import { untilNextLogIn } from '@/services/session/logInNumber';
import { createErrorMessage } from './createErrorMessage';

export interface LoginDialog extends Pick<GenericDialogOptions, 'tag' | 'actions'> {
  illustration?: FunctionComponent<IconProps>;
  title?: ReactNode;
  content?: ReactNode;
}

/** Shows what the log-in has to say. Without texts of its own a dialog has the general ones. */
export function useLoginDialog() {
  const { t } = useTranslation();
  const isDesktop = useIsDesktop();
  const { open } = useBrowser();
  const { showGenericDialog } = useGenericDialog();

  const openLink = (event: MouseEvent<HTMLElement>) => {
    event.preventDefault();
    event.stopPropagation();
    const link = event.target instanceof Element && event.target.closest('a');
    if (link) open(link.href);
  };

  const showDialog = ({ illustration: Illustration = DxaErrorIllustration, ...dialog }: LoginDialog) => {
    const { title, content } = createErrorMessage(t);
    const message = { title: dialog.title ?? title, content: dialog.content ?? content };
    const hasLink = Object.values(message).some((text) => typeof text === 'string' && /<a\s/i.test(text));
    showGenericDialog({
      ...dialog,
      ...message,
      // It may stay open over a log-in that begins by a link: then its buttons only close it.
      actions: dialog.actions.map((action) => ({ ...action, onClick: untilNextLogIn(action.onClick) })),
      icon: <Illustration width={240} height={240} />,
      dialogClassName: isDesktop ? 'desktop-dialog' : undefined,
      parseTextAsHTML: true,
      onMessageClick: hasLink ? openLink : undefined,
    });
  };

  return { showDialog };
}
