import { type ComponentProps, useEffect, useEffectEvent, useImperativeHandle, useMemo, useRef } from 'react';
import { joinClasses } from '../styles/joinClasses';
import { isMessageFromFrame, toFrameAddress } from './frameAddress';
import styles from './OutsideFrame.module.css';

interface OutsideFrameProps extends Omit<ComponentProps<'iframe'>, 'src' | 'srcDoc' | 'onError'> {
  /** Anything but a web address leaves the frame empty. */
  address: string | undefined;
  title: string;
  /** Gets only what this frame's window sends from the origin of its address. The data is still to be checked. */
  onMessage?: (event: MessageEvent<unknown>) => void;
  onError?: () => void;
}

/** Shows a page of another system, filling its parent. */
export function OutsideFrame({
  address,
  title,
  onMessage,
  onError,
  className,
  ref,
  ...others
}: OutsideFrameProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  useImperativeHandle<HTMLIFrameElement | null, HTMLIFrameElement | null>(ref, () => frame.current, []);
  const source = useMemo(() => toFrameAddress(address), [address]);

  const receive = useEffectEvent((event: MessageEvent) => {
    if (isMessageFromFrame(event, frame.current)) onMessage?.(event);
  });
  const fail = useEffectEvent(() => onError?.());
  useEffect(() => {
    const element = frame.current;
    const handleMessage = (event: MessageEvent) => receive(event);
    const handleError = () => fail();
    window.addEventListener('message', handleMessage);
    // React listens to no error of a frame.
    element?.addEventListener('error', handleError);
    return () => {
      window.removeEventListener('message', handleMessage);
      element?.removeEventListener('error', handleError);
    };
  }, []);

  return (
    <iframe
      {...others}
      ref={frame}
      title={title}
      src={source}
      className={joinClasses(styles.frame, className)}
    />
  );
}
