/*
 * Shares which video plays and how far each one has come. A single id marks the playing one, so
 * naming another replaces it, while the progress of each stays under its own media id.
 */
import { create } from 'zustand';

interface MediaRecord {
  /** In whole seconds. */
  currentTime?: number;
  duration?: number;
  isLoading?: boolean;
}

interface MediaControlState {
  /** Of the one video that may play; empty while none does. */
  playingId: string;
  mediaStates: Readonly<Record<string, MediaRecord>>;
  setPlayingId: (playingId: string) => void;
  setCurrentTime: (mediaId: string, currentTime: number) => void;
  setDuration: (mediaId: string, duration: number) => void;
  setIsLoading: (mediaId: string, isLoading: boolean) => void;
  resetMediaControlStore: () => void;
}

export const useMediaControlStore = create<MediaControlState>((set) => {
  // Merges into the record and creates it on first use: a duration of 30 followed by a time of 5
  // leaves both. Records of other ids keep their identity.
  const update = (mediaId: string, fields: MediaRecord) =>
    set(({ mediaStates }) => ({
      mediaStates: { ...mediaStates, [mediaId]: { ...mediaStates[mediaId], ...fields } },
    }));
  return {
    playingId: '',
    mediaStates: {},
    setPlayingId: (playingId) => set({ playingId }),
    setCurrentTime: (mediaId, currentTime) => update(mediaId, { currentTime }),
    setDuration: (mediaId, duration) => update(mediaId, { duration }),
    setIsLoading: (mediaId, isLoading) => update(mediaId, { isLoading }),
    resetMediaControlStore: () => set({ playingId: '', mediaStates: {} }),
  };
});
