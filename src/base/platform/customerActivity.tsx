import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Subject } from 'rxjs';

const touches$ = new Subject<unknown>();

/** Tells each time that the customer does something. */
export const customerActivity$ = touches$.asObservable();

/** Touches reach it from every screen and sheet, whoever else takes them. */
export const CustomerActivityRoot = ({ children }: { children: ReactNode }) => (
  <View onTouchStart={() => touches$.next(undefined)} style={{ flex: 1 }}>
    {children}
  </View>
);
