/*
 * Draws a row of buttons in the order of ACTIONS, leaving out those for which useActionButtons
 * gives no handler. Narrow screens get smaller margins and smaller text.
 */
import { useIsNarrow } from '@frontend/design-system-core';
import { ArrowDown, ArrowTop, Convert, Plus, Transfer } from '@frontend/design-system-icons';
import { CircleIcon, Layout, Text, Touchable } from '@frontend/design-system-ui-kit-mobile';
import { useActionButtons } from '../../actionPanel';
import { useTranslation } from './texts';

/**
 * Each name is used three times: to look up the handler, as the React key and as the end of the
 * translation key. A new entry therefore needs a handler and a text under the same name.
 */
const ACTIONS = [
  ['deposit', ArrowDown],
  ['withdraw', ArrowTop],
  ['buy', Plus],
  ['convert', Convert],
  ['transfer', Transfer],
] as const;

/**
 * Equal shares of the row, so the buttons that remain spread over the full width when one is left
 * out.
 */
const COLUMN = { flex: 1 };

/** What can be done with the portfolio, within reach of the thumb. */
export function PortfolioActions() {
  const { t } = useTranslation();
  const actions = useActionButtons('portfolio-');
  const isNarrow = useIsNarrow();
  return (
    <Layout horizontal spacingBottom={5} spacingHorizontal={isNarrow ? 3 : 5}>
      {ACTIONS.map(
        ([name, icon]) =>
          actions[name] && (
            <Touchable key={name} style={COLUMN} onPress={() => actions[name]?.()}>
              <Layout align="center" gap={2}>
                <CircleIcon emphasis="low" icon={icon} size="lg" tone="brand" />
                <Text
                  // Beyond it, five words in a row would run into each other.
                  maxFontSizeMultiplier={1.2}
                  type={isNarrow ? 'caption2' : 'label3'}
                >
                  {t(`PORTFOLIO.ACTIONS.${name}`)}
                </Text>
              </Layout>
            </Touchable>
          ),
      )}
    </Layout>
  );
}
