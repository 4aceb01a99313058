import { type ScrollViewProps, StyleSheet, View } from 'react-native';
import { useScreenListProps } from './screenList';

/** The properties of a scroll view, with its content clear of the screen's header and edges. */
export function useScrollViewLayout<Props extends ScrollViewProps>({
  contentContainerStyle,
  children,
  ...props
}: Props) {
  const screen = useScreenListProps(contentContainerStyle, false);
  const contentStyle = StyleSheet.flatten(screen.contentContainerStyle);
  const { flexGrow } = contentStyle ?? {};
  return {
    ...props,
    scrollIndicatorInsets: screen.scrollIndicatorInsets,
    // Paddings and gaps belong to the inner view, which the keyboard never resizes.
    contentContainerStyle: flexGrow ? { flexGrow } : undefined,
    children: <View style={contentStyle}>{children}</View>,
  };
}
