/*
 * Walks through notifications by size, tone, buttons, press behaviour and loading state, and ends
 * with the flat variant. Sizes and tones are generated from lists; the other examples are written
 * out because their props differ. The section has no state, so closing or pressing a notification
 * leaves it on screen.
 */
import { Clock, InfoCircle, Trophy, Warning, WarningCircle } from '@frontend/design-system-icons';
import { Notification, ProFlatNotification, Text } from '@frontend/design-system-ui-kit-mobile';
import { Example } from '../Example';

/**
 * Each tone appears in its notification's title as well, so a new entry labels itself.
 */
const tones = ['neutral', 'primary', 'info', 'positive', 'warning', 'negative'] as const;
/**
 * Each size gets an example of its own, with a short text and a longer one that has a title and a
 * close button.
 */
const sizes = ['sm', 'md', 'lg'] as const;
/**
 * Keeps the buttons present while a press changes nothing.
 */
const nothing = () => undefined;

/**
 * In the tone list "negative" gets the warning icon and the other five tones the trophy, since a
 * trophy would contradict a negative message. In the button examples the second button has medium
 * emphasis, which ranks it below the first, and the third notification sets its direction to
 * "stacked" where the first two leave it out. The link example passes a render function instead of
 * a text, because part of the sentence has to be pressable; the explicit space before the link is
 * needed, as JSX drops the line break there. The loading example passes single spaces for title
 * and text.
 */
export default function NotificationSection() {
  return (
    <>
      {sizes.map((size) => (
        <Example key={size} title={`Size ${size}`}>
          <Notification size={size} icon={InfoCircle} text="Prices may be delayed." />
          <Notification
            size={size}
            icon={InfoCircle}
            tone="info"
            title="We are checking your documents"
            text="This takes up to two working days. You can trade in the meantime."
            onClose={nothing}
          />
        </Example>
      ))}
      <Example title="Tones">
        {tones.map((tone) => (
          <Notification
            key={tone}
            icon={tone === 'negative' ? WarningCircle : Trophy}
            text="Your reward arrives on Monday."
            title={`In tone ${tone}`}
            tone={tone}
            onClose={nothing}
          />
        ))}
      </Example>
      <Example title="With buttons, beside the text and below">
        <Notification
          icon={Warning}
          tone="warning"
          text="Could not load."
          buttonPropsList={[{ text: 'Try again', onPress: nothing }]}
        />
        <Notification
          icon={Warning}
          tone="negative"
          title="Your loan is close to its limit"
          text="Add collateral, or part of it is sold."
          buttonPropsList={[
            { text: 'Add collateral', onPress: nothing },
            { text: 'See the loan', emphasis: 'medium', onPress: nothing },
          ]}
        />
        <Notification
          direction="stacked"
          icon={InfoCircle}
          tone="primary"
          title="Verify your identity"
          text="It takes five minutes, and you can withdraw money afterwards."
          buttonPropsList={[
            { text: 'Verify', onPress: nothing },
            { text: 'Later', emphasis: 'medium', onPress: nothing },
          ]}
          onClose={nothing}
        />
      </Example>
      <Example title="Pressable, with an add-on or a link">
        <Notification
          addon={<Text type="label2">2</Text>}
          icon={Clock}
          title="Support has answered"
          text="Read the messages"
          onPress={nothing}
        />
        <Notification
          icon={InfoCircle}
          renderTextWithLink={() => (
            <Text type="body3">
              Not available in your region.{' '}
              <Text type="label3" textDecorationLine="underline" onPress={nothing}>
                Learn more
              </Text>
            </Text>
          )}
        />
      </Example>
      <Example title="Not there yet">
        <Notification icon={InfoCircle} skeleton title=" " text=" " />
      </Example>
      <Example title="Flat, in the Pro app">
        <ProFlatNotification
          title="Withdrawals are paused"
          text="We are looking into it."
          onClose={nothing}
        />
        <ProFlatNotification
          tone="negative"
          text="Your account is restricted. Read why."
          onPress={nothing}
        />
      </Example>
    </>
  );
}
