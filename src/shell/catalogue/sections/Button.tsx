/*
 * Shows the button by size, by tone and emphasis, in its loading, disabled and skeleton states,
 * with a background of its own, as a bare face and in a column. The lists below drive the loops
 * and label the buttons. No button here has a handler, as only the looks are on show.
 */
import {
  type ButtonSize,
  type Emphasis,
  type Tone,
  useTheme,
  vdsVariables,
} from '@frontend/design-system-core';
import { Fingerprint, Plus } from '@frontend/design-system-icons';
import { Button, ButtonGradient, Layout } from '@frontend/design-system-ui-kit-mobile';
import { Example } from '../Example';

/**
 * The type checks each name but not that the list is complete, so a size added to ButtonSize has
 * to be added here by hand.
 */
const sizes: ButtonSize[] = ['xxl', 'xl', 'lg', 'md', 'sm', 'xs', 'xxs'];
const emphases: Emphasis[] = ['high', 'medium', 'low', 'none'];
/**
 * One example per tone, each with the four emphases: 28 buttons.
 */
const tones: Tone[] = ['primary', 'neutral', 'brand', 'positive', 'negative', 'warning', 'info'];

export default function ButtonSection() {
  // The active theme's name picks the set of colours, so the gradient below changes with the
  // theme. The button passes its corner radius to renderBackground, which hands it on to keep the
  // gradient in the same shape.
  const { brand, info } = vdsVariables['TYPE&ICONS'][useTheme()].color;
  return (
    <>
      <Example title="Main action">
        <Button text="Review order" size="xxl" />
        <Button text="Use a passkey" size="xxl" emphasis="none" iconStart={Fingerprint} />
      </Example>
      <Example title="Sizes" horizontal wrap align="center">
        {sizes.map((size) => (
          <Button key={size} text={size} size={size} iconEnd={Plus} />
        ))}
      </Example>
      {tones.map((tone) => (
        <Example key={tone} title={tone} horizontal wrap>
          {emphases.map((emphasis) => (
            <Button key={emphasis} text={emphasis} size="sm" tone={tone} emphasis={emphasis} />
          ))}
        </Example>
      ))}
      <Example title="Loading, disabled and not there yet">
        <Button text="Loading" loading />
        <Button text="Disabled" disabled />
        <Button text="Not there yet" skeleton />
      </Example>
      <Example title="Own background">
        <Button
          text="Gradient"
          renderBackground={({ borderRadius }) => (
            <ButtonGradient borderRadius={borderRadius} colors={[brand, info]} />
          )}
        />
      </Example>
      <Example title="Only its face, on a card that is pressed as a whole">
        <Button.Face text="Take a look" size="sm" />
      </Example>
      <Example title="In a column that aligns to its start">
        <Layout align="start" gap={4}>
          <Button text="As wide as its label" size="md" />
          <Button text="Full width" size="md" fullWidth />
        </Layout>
      </Example>
    </>
  );
}
