import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { Skeleton } from '../Skeleton';

const DEFAULT_WIDTH = 96;

/** A bar as high as the letters, in a space as high as the line, so that nothing moves later. */
export function TextSkeleton({
  font: { fontSize = 16, lineHeight = 24 } = {},
  width = DEFAULT_WIDTH,
  style,
  testID,
}: {
  font: TextStyle | undefined;
  width: number | undefined;
  style: StyleProp<ViewStyle>;
  testID: string | undefined;
}) {
  const bar = {
    width,
    maxWidth: '100%',
    height: fontSize,
    marginVertical: (lineHeight - fontSize) / 2,
    borderRadius: fontSize / 3,
  } as const;
  return (
    <View style={style} testID={testID}>
      <Skeleton style={bar} />
    </View>
  );
}
