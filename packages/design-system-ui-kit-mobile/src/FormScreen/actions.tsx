import type { ReactNode } from 'react';
import { Button, type ButtonProps } from '../Button';
import { Layout } from '../Layout';

/** The foot of a screen, within reach of the thumb. */
export const Actions = ({ children }: { children: ReactNode }) => (
  <Layout gap={3} spacingBottom={4} spacingHorizontal={5} spacingTop={3}>
    {children}
  </Layout>
);

export const MainAction = (props: ButtonProps) => <Button fullWidth size="xxl" {...props} />;

export const OtherAction = (props: ButtonProps) => (
  <Button emphasis="none" fullWidth tone="brand" {...props} />
);
