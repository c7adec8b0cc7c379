import { useNavigate } from 'react-router';
import { isMessageFromFrame } from '@/design-system/frame/frameAddress';
import { toLoggablePath } from '@/services/logging/describeFailure';
import { isFields } from '@/services/unknownValues';

export interface TokenPair {
  accessToken: string;
  refreshToken: string;
}

type Frame = HTMLIFrameElement | null;

/** The partner speaks in JSON text. Whatever else arrives, and whoever else sends, says nothing. */
function readMessage(event: MessageEvent, frame: Frame): Readonly<Record<string, unknown>> {
  if (!isMessageFromFrame(event, frame) || typeof event.data !== 'string') return {};
  try {
    const message: unknown = JSON.parse(event.data);
    return isFields(message) ? message : {};
  } catch {
    return {};
  }
}

function post(frame: Frame, origin: string, message: object): void {
  frame?.contentWindow?.postMessage(JSON.stringify(message), origin);
}

function handleTokenMessagePost(
  frame: Frame,
  origin: string,
  { accessToken, refreshToken }: TokenPair,
): void {
  post(frame, origin, { 'access-token': accessToken, 'refresh-token': refreshToken });
}

function tokenMessageHandler(event: MessageEvent, frame: Frame, tokens: TokenPair): void {
  if (readMessage(event, frame).event === 'fetch-token') handleTokenMessagePost(frame, event.origin, tokens);
}

function contextMessageHandler(event: MessageEvent, frame: Frame, context: unknown): void {
  if (readMessage(event, frame).event === 'fetch-context') post(frame, event.origin, { context });
}

/** The messages between the application and a partner's page in a frame. */
export function useSsoMessage() {
  const navigate = useNavigate();

  /** The partner's routes count from the application's root, not from the module's. */
  const navigateMessageHandler = (event: MessageEvent, frame: Frame): void => {
    const route = readMessage(event, frame).navigate;
    if (typeof route !== 'string' || route === '') return;
    console.log('===tavn, navigateMessageHandler', toLoggablePath(route));
    navigate(route);
  };

  return { handleTokenMessagePost, tokenMessageHandler, contextMessageHandler, navigateMessageHandler };
}
