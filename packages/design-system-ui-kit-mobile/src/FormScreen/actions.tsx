import { type ReactNode, use } from 'react';
import { BottomSheetContext } from '../BottomSheet/sheetContext';
import { Button, type ButtonProps } from '../Button';
import { Layout } from '../Layout';

/** The foot of a screen or a sheet, within reach of the thumb. Under a sheet's words nothing fades. */
export const Actions = ({ children }: { children: ReactNode }) => (
  <Layout
    gap={3}
    spacingBottom={4}
    spacingHorizontal={5}
    spacingTop={use(BottomSheetContext) ? 6 : 3}
  >
    {children}
  </Layout>
);

export const MainAction = (props: ButtonProps) => <Button fullWidth size="xxl" {...props} />;

export const OtherAction = (props: ButtonProps) => (
  <Button emphasis="none" fullWidth tone="brand" {...props} />
);
