import type { StyleProp, ViewStyle } from 'react-native';

export interface FilmProps {
  uri: string;
  isPlaying: boolean;
  isMuted?: boolean;
  loop?: boolean;
  fit?: 'cover' | 'contain';
  style?: StyleProp<ViewStyle>;
  /** The first frame is there. */
  onReady?: () => void;
  /** The share that has been played. */
  onProgress?: (share: number) => void;
  onEnd?: () => void;
  onFail?: () => void;
}
