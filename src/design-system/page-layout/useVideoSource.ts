import { useEffect, useState } from 'react';
import { useDeviceInfo } from '@/services/environment/useDeviceInfo';

/**
 * The address to play a video from. The iPhone app's web view plays no video beside a page loaded from a local file, so
 * there the video is read into memory first.
 */
export function useVideoSource(src: string): string | undefined {
  const { isIOSNative } = useDeviceInfo();
  const needsCopy = isIOSNative && window.location.protocol === 'file:';
  const [copy, setCopy] = useState<{ of: string; address: string }>();

  useEffect(() => {
    if (!needsCopy) return;
    const loading = new AbortController();
    let objectUrl: string | undefined;
    readVideo(src, loading.signal)
      .then((video) => {
        if (loading.signal.aborted) return;
        objectUrl = URL.createObjectURL(video);
        setCopy({ of: src, address: objectUrl });
      })
      .catch(() => {
        if (!loading.signal.aborted) setCopy({ of: src, address: src });
      });
    return () => {
      loading.abort();
      if (objectUrl) URL.revokeObjectURL(objectUrl);
    };
  }, [src, needsCopy]);

  if (!needsCopy) return src;
  return copy?.of === src ? copy.address : undefined;
}

async function readVideo(src: string, signal: AbortSignal): Promise<Blob> {
  const response = await fetch(src, { signal });
  if (!response.ok) throw new Error(`Failed to fetch video: ${response.status}`);
  return response.blob();
}
