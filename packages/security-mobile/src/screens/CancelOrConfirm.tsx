import { Button, type ButtonProps, Layout } from '@frontend/design-system-ui-kit-mobile';

/** The two buttons of a sheet that asks before something is given up. */
export const CancelOrConfirm = ({ cancel, confirm }: Record<'cancel' | 'confirm', ButtonProps>) => (
  <Layout gap={3} horizontal>
    <Layout flex>
      <Button emphasis="medium" size="xl" {...cancel} />
    </Layout>
    <Layout flex>
      <Button size="xl" tone="negative" {...confirm} />
    </Layout>
  </Layout>
);
