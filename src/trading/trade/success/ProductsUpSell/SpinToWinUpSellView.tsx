/*
 * Draws a dark full-screen offer to play the spin game, with the jackpot amount in its text. A
 * background layer holds the picture and the fan of prizes, and the words and buttons are laid
 * over it at the bottom. Playing closes this screen before the game is opened, while declining
 * just goes back.
 */
import { useAppDimensions } from '@frontend/design-system-core';
import {
  Actions,
  InfoContent,
  MainAction,
  OtherAction,
  useTakesBottom,
} from '@frontend/design-system-ui-kit-mobile';
import { useSpinJackpotText } from '@frontend/rewards-core';
import { PrizeFan } from '@frontend/rewards-mobile';
import { Image, type ImageProps } from 'expo-image';
import { memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useCloseThen, useRootNavigation } from '../../../../base/navigation';
import { DarkTheme } from '../../../../base/theme';

import { useNavigateToSpinGame } from '../successOffers/spinToWin';
import { useTranslation } from '../texts';

const spinToWinBackground = require('./spinToWinBackground.png');

const FADE_IN_MS = 1500;

/**
 * The picture comes before the children, so they are painted over it. The styles constant is
 * declared further down, which works because the default is read only when the component renders.
 */
const ImageBackgroundWithChildren = ({
  containerStyle = styles.filling,
  children,
  ...image
}: ImageProps & { containerStyle?: StyleProp<ViewStyle>; children: ReactNode }) => (
  <View style={containerStyle}>
    <Image {...image} />
    {children}
  </View>
);

const SpinToWinUpSellBackground = memo(function SpinToWinUpSellBackground({
  children,
}: {
  children: ReactNode;
}) {
  // The prizes start a quarter of the way down: on a window 800 high their top is at 200.
  const { height } = useAppDimensions();
  return (
    <ImageBackgroundWithChildren
      containerStyle={styles.night}
      contentFit="cover"
      source={spinToWinBackground}
      style={styles.image}
      transition={FADE_IN_MS}
    >
      <View style={[styles.prizes, { top: height / 4 }]}>
        <PrizeFan />
      </View>
      {children}
    </ImageBackgroundWithChildren>
  );
});

export function SpinToWinUpSellView() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const closeThen = useCloseThen();
  // This is undefined while the game can't be opened. The play button is then left out and only
  // the way to decline remains.
  const openSpinGame = useNavigateToSpinGame();
  const amount = useSpinJackpotText();
  return (
    <DarkTheme lightStatusBar>
      <SpinToWinUpSellBackground>
        <View style={styles.content}>
          <InfoContent
            align="center"
            body={t('PTL.SUCCESS.SPIN_TO_WIN.DESCRIPTION', { amount })}
            spacing={7}
            title={t('PTL.SUCCESS.SPIN_TO_WIN.TITLE')}
          />
          <SafeAreaView edges={['bottom']} onLayout={useTakesBottom()}>
            <Actions>
              {openSpinGame && (
                <MainAction
                  onPress={() => closeThen(openSpinGame)}
                  text={t('PTL.SUCCESS.SPIN_TO_WIN.PLAY')}
                />
              )}
              <OtherAction onPress={() => navigation.goBack()} text={t('PTL.SUCCESS.NOT_NOW')} />
            </Actions>
          </SafeAreaView>
        </View>
      </SpinToWinUpSellBackground>
    </DarkTheme>
  );
}

/**
 * The picture is stretched over the whole container and then moved up by 200, which leaves a strip
 * of that height at the bottom where the night colour shows. The prizes are positioned absolutely,
 * so they take no room from the content, which flex-end pushes to the lower edge.
 */
const styles = StyleSheet.create({
  filling: { flex: 1 },
  // The colour at the picture's lower edge.
  night: { flex: 1, backgroundColor: '#0c0c14' },
  image: { ...StyleSheet.absoluteFill, transform: [{ translateY: -200 }] },
  prizes: { position: 'absolute', alignSelf: 'center' },
  content: { flex: 1, justifyContent: 'flex-end' },
});
