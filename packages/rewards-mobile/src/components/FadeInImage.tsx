import { Image, type ImageProps } from 'expo-image';

interface FadeInImageProps extends Pick<ImageProps, 'style'> {
  url: string;
  /** In milliseconds, from when the picture has loaded. */
  duration?: number;
  contentFit?: ImageProps['contentFit'];
}

/** A picture of edited content; it says nothing that the texts beside it don't. */
export const FadeInImage = ({
  url,
  duration = 200,
  contentFit = 'cover',
  style,
}: FadeInImageProps) => (
  <Image aria-hidden contentFit={contentFit} source={url} style={style} transition={duration} />
);
