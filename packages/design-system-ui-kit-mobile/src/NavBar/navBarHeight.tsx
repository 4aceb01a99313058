import { createContext, type ReactNode, use, useState } from 'react';
import { useInsets } from '../Screen/safeArea';

/** Without the top safe area, in points. */
export const NAV_BAR_MIN_HEIGHT = 42;

interface NavBarHeight {
  /** From the screen's upper edge to the bar's lower one, in points. */
  navBarHeight: number;
  setNavBarHeight: (height: number) => void;
  topSafeInset: number;
}

const NavBarHeightContext = createContext<NavBarHeight>({
  navBarHeight: NAV_BAR_MIN_HEIGHT,
  setNavBarHeight: () => undefined,
  topSafeInset: 0,
});

export const useNavBarHeightContext = (): NavBarHeight => use(NavBarHeightContext);
export const useNavBarHeight = (): number => useNavBarHeightContext().navBarHeight;

export interface NavBarHeightProviderProps {
  /** A good guess spares the screen a jump once the bar is measured. */
  estimatedNavBarChildrenSize?: number;
  children: ReactNode;
}

export function NavBarHeightProvider({
  estimatedNavBarChildrenSize = 0,
  children,
}: NavBarHeightProviderProps) {
  const { top } = useInsets();
  const [navBarHeight, setNavBarHeight] = useState(
    NAV_BAR_MIN_HEIGHT + top + estimatedNavBarChildrenSize,
  );
  return (
    <NavBarHeightContext value={{ navBarHeight, setNavBarHeight, topSafeInset: top }}>
      {children}
    </NavBarHeightContext>
  );
}
