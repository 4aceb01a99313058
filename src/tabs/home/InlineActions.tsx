/*
 * Renders a row of round buttons for the main actions on the home screen. The exported component
 * checks whether the row should appear, and the inner one matches a fixed list of icons and labels
 * with the handlers it gets from the action panel.
 */
import { ArrowTop, Convert, Deposit, Plus } from '@frontend/design-system-icons';
import { CircleIcon, Layout, Text, Touchable } from '@frontend/design-system-ui-kit-mobile';
import { useActionButtons } from '../actionPanel';
import { useShouldShowExp286HomeInlineCtaButtons } from './tabBarCta';
import { useTranslation } from './texts';

/**
 * The order here is the order on screen. Each `id` must be a key of what `useActionButtons`
 * returns, and `as const` keeps the ids and labels literal for the type checker.
 */
const ACTIONS = [
  { id: 'buy', icon: Plus, label: 'HOME.ACTIONS.BUY' },
  { id: 'sell', icon: ArrowTop, label: 'HOME.ACTIONS.SELL' },
  { id: 'convert', icon: Convert, label: 'HOME.ACTIONS.CONVERT' },
  { id: 'deposit', icon: Deposit, label: 'HOME.ACTIONS.DEPOSIT' },
] as const;

/**
 * Kept apart from the check below so that the handlers are only set up when the row is shown. An
 * action without a handler is left out rather than disabled, so the row may have fewer than four
 * buttons.
 */
function Buttons() {
  const { t } = useTranslation();
  const actions = useActionButtons('home-');
  return (
    <Layout
      horizontal
      gap={5}
      justify="center"
      spacingHorizontal={5}
      spacingTop={6}
      testID="InlineActions"
    >
      {ACTIONS.filter(({ id }) => actions[id]).map(({ id, icon, label }) => (
        <Touchable key={id} accessibilityRole="button" onPress={() => actions[id]?.()}>
          <Layout align="center" gap={2} spacingHorizontal={3}>
            <CircleIcon emphasis="medium" icon={icon} size="lg" tone="brand" />
            <Text type="label3">{t(label)}</Text>
          </Layout>
        </Touchable>
      ))}
    </Layout>
  );
}

/** Buying and selling below the total, for those whose tab bar doesn't offer them. */
export const InlineActions = () => (useShouldShowExp286HomeInlineCtaButtons() ? <Buttons /> : null);
