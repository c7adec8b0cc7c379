/** Where the phone app's audio player stands. It goes by these numbers. */
export enum MediaState {
  PREPARE = 0,
  PLAY = 1,
  PAUSE = 2,
  STOP = 3,
  COMPLETED = 4,
  UNKNOWN = 5,
}

/** Its times are seconds. */
export interface MediaPlaybackInfo {
  currentTime: number;
  /** 0 until it is known. */
  duration: number;
  loadedTime: number;
  state: MediaState;
}

/** An episode, as the page asks for it and as the phone app reports it. */
export interface MediaStateDetail {
  id: string;
  url: string;
  /** For the phone's own media controls. */
  metadata: { title: string; album: string; artist: string; artworkUrl: string };
  /** A report may come without. */
  state?: MediaPlaybackInfo;
}
