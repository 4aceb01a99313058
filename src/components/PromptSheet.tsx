/*
 * Builds a sheet with an icon, a message and a column of buttons from plain props. Actions without
 * a handler are dropped first, and what remains decides the emphasis of the buttons and the
 * wording of the closing one.
 */
import type { IconComponent, Tone } from '@frontend/design-system-core';
import {
  BOTTOM_SHEET_SPACING,
  BottomSheet,
  Button,
  InfoContent,
  Layout,
} from '@frontend/design-system-ui-kit-mobile';
import { useRootNavigation } from '../navigation';
import { useTranslation } from './texts';

interface PromptSheetProps {
  icon: IconComponent;
  tone: Tone;
  title: string;
  body: string;
  /** The most useful first. One without `onPress` leads nowhere in this build, and is left out. */
  actions?: { text: string; onPress: (() => void) | undefined }[];
  testID: string;
}

/** A route shown as a sheet that the app opens by itself. Every button closes it. */
export function PromptSheet({ icon, tone, title, body, actions = [], testID }: PromptSheetProps) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  // If the first of two actions has no handler, the second moves to place 0 and gets the high
  // emphasis, with "not now" below it. If none is left, the closing button gets the high emphasis
  // and says "got it".
  const offered = actions.filter(({ onPress }) => onPress);
  return (
    <BottomSheet accessibilityLabel={title} isScreensPanel>
      <Layout gap={7} spacingHorizontal={BOTTOM_SHEET_SPACING} spacingTop={5} testID={testID}>
        <InfoContent
          align="center"
          body={body}
          decoration={<InfoContent.Icon icon={icon} tone={tone} />}
          title={title}
        />
        <Layout gap={3}>
          {offered.map(({ text, onPress }, place) => (
            <Button
              key={text}
              emphasis={place === 0 ? 'high' : 'medium'}
              size="xxl"
              text={text}
              onPress={() => {
                // The sheet is a route itself, so it goes before the action runs. The other way
                // round, going back could close the screen that the action has just opened.
                navigation.goBack();
                onPress?.();
              }}
            />
          ))}
          <Button
            emphasis={offered.length > 0 ? 'none' : 'high'}
            size="xxl"
            text={t(offered.length > 0 ? 'PROMPT.NOT_NOW' : 'PROMPT.GOT_IT')}
            onPress={() => navigation.goBack()}
          />
        </Layout>
      </Layout>
    </BottomSheet>
  );
}
