import { type ReactNode, use } from 'react';
import { type EdgeInsets, SafeAreaInsetsContext } from 'react-native-safe-area-context';

const NO_INSETS: EdgeInsets = { top: 0, right: 0, bottom: 0, left: 0 };

/** The edges that the device's rounded corners, camera and home bar take; none outside a provider. */
export const useInsets = (): EdgeInsets => use(SafeAreaInsetsContext) ?? NO_INSETS;

/** Everything inside already stands clear of the named edges, and must not add their insets again. */
export function ClearOfEdges({
  top = false,
  bottom = false,
  children,
}: {
  top?: boolean;
  bottom?: boolean;
  children: ReactNode;
}) {
  const insets = useInsets();
  const remaining = { ...insets, ...(top && { top: 0 }), ...(bottom && { bottom: 0 }) };
  return <SafeAreaInsetsContext value={remaining}>{children}</SafeAreaInsetsContext>;
}
