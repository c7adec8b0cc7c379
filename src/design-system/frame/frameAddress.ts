import { toWebAddress } from '@/services/bridge/openableAddress';
import { toStandInAddress } from '@/services/mock/standInAddress';

/** What `OutsideFrame` loads for an address: nothing unless it is a page of the web. */
export function toFrameAddress(address: string | null | undefined): string | undefined {
  const webAddress = toWebAddress(address);
  return webAddress && toStandInAddress(webAddress);
}

/** The origin that the page at this address speaks from, once `OutsideFrame` shows it. */
export function getFrameOrigin(address: string | null | undefined): string | undefined {
  const frameAddress = toFrameAddress(address);
  return frameAddress && new URL(frameAddress).origin;
}

/** False also when the frame's page has since led it to another site. */
export function isMessageFromFrame(event: MessageEvent, frame: HTMLIFrameElement | null): boolean {
  if (!frame?.src || !frame.contentWindow) return false;
  return event.source === frame.contentWindow && event.origin === new URL(frame.src).origin;
}
