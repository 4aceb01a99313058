import { createContext, type ReactNode } from 'react';

/** What stands above the row of every nav bar below, such as the connectivity indicator. */
export const NavBarContext = createContext<{ defaultTop?: ReactNode }>({});

export const NavBarProvider = ({
  defaultTop,
  children,
}: {
  defaultTop?: ReactNode;
  children: ReactNode;
}) => <NavBarContext value={{ defaultTop }}>{children}</NavBarContext>;
