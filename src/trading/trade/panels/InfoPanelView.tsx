/*
 * Shows a panel of information whose content useInfoPanelView works out from the route's
 * parameters. The icon and the button appear only when that hook supplies them, and the footer
 * title needs the button text too, since it sits in the same block.
 */
import { Button, CircleIcon, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { useCloseThen, useRouteParams } from '../../../base/navigation';
import { PanelSheet } from './PanelSheet';
import { useInfoPanelView } from './useInfoPanelView';

export function InfoPanelView() {
  // The button hands openLink to closeThen instead of calling it, so that closing the panel and
  // opening the link stay one step.
  const closeThen = useCloseThen();
  const { title, text, icon, buttonText, footerTitle, openLink } = useInfoPanelView(
    useRouteParams<'InfoPanel', 'root'>(),
  );
  return (
    <PanelSheet title={title}>
      {icon && <CircleIcon emphasis="low" icon={icon} size="xl" tone="primary" />}
      <Text tone="neutral" type="body2">
        {text}
      </Text>
      {buttonText && (
        <Layout gap={3} spacingTop={3}>
          {footerTitle && (
            <Text textAlign="center" type="label3">
              {footerTitle}
            </Text>
          )}
          <Button
            emphasis="medium"
            onPress={() => closeThen(openLink)}
            size="xxl"
            text={buttonText}
            tone="primary"
          />
        </Layout>
      )}
    </PanelSheet>
  );
}
