/*
 * Draws a round sign-in button for one identity provider, with the provider's name in its
 * accessibility label. `icon` picks both the logo and that name. The touchable reports when a
 * press begins and ends, and the local `pressed` state recolours the logo to match; the sign-in
 * itself is left to `onPress`.
 */
import { getFoundationalComponent } from '@frontend/design-system-core';
import { LogoApple } from '@frontend/design-system-icons';
import { Touchable } from '@frontend/design-system-ui-kit-mobile';
import { type IdentityProvider, PROVIDER_NAMES } from '@frontend/security-mobile';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Google } from './Google';
import { useTranslation } from './texts';

export const APPLE_ICON_SIZE = 24;
export const GOOGLE_ICON_SIZE = 36;
/**
 * At this scale the 52-point circle shrinks to about 51 points while held.
 */
export const BUTTON_PRESSED_SCALE = 0.98;

const Apple = getFoundationalComponent(LogoApple);

interface SocialSignInButtonProps {
  onPress: () => void;
  icon: IdentityProvider;
  disabled?: boolean;
}

/** Its colours are the providers' own, the same in every theme. */
export function SocialSignInButton({ onPress, icon, disabled }: SocialSignInButtonProps) {
  const { t } = useTranslation();
  // Needed because the logos take their pressed look as props. `activeOpacity` stays at 1, so a
  // press shows through colour and scale, and fading is kept for the disabled state.
  const [pressed, setPressed] = useState(false);
  return (
    <View style={[styles.box, disabled && styles.disabled]}>
      <Touchable
        accessibilityLabel={t('SOCIAL_SIGN_IN_BUTTON_LABEL', { provider: PROVIDER_NAMES[icon] })}
        accessibilityState={{ disabled }}
        activeOpacity={1}
        activeScale={BUTTON_PRESSED_SCALE}
        disabled={disabled}
        onPress={onPress}
        onPressedChange={({ nativeEvent }) => setPressed(nativeEvent.value)}
        style={[styles.box, styles.circle]}
      >
        {icon === 'apple' ? (
          <Apple color={pressed ? '#686B82' : '#000000'} size={APPLE_ICON_SIZE} />
        ) : (
          <Google pressed={pressed} size={GOOGLE_ICON_SIZE} />
        )}
        <View style={[StyleSheet.absoluteFill, styles.outline]} />
      </Touchable>
    </View>
  );
}

/**
 * A radius of 26 is half of 52, which makes the box a circle; change them together. The outline is
 * a layer of its own over the logo, so its border takes no room from the content.
 */
const styles = StyleSheet.create({
  box: { width: 52, height: 52 },
  disabled: { opacity: 0.4 },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 26,
    backgroundColor: '#FFFFFF',
  },
  outline: { borderWidth: 1, borderRadius: 26, borderColor: '#747775' },
});
