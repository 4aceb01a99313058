import {
  type PressedChangeEvent,
  PressHighlight,
  useIsPressed,
  usePressProgress,
} from '../primitives';
import { DropdownFace, type DropdownFaceProps, hasValue } from './DropdownFace';
import { useDropdownButtonStyle } from './useDropdownButtonStyle';

export type BaseDropdownButtonProps = DropdownFaceProps;

/** Shows the current choice like a field; `onPress` opens whatever offers the others. */
export function BaseDropdownButton({
  emphasis = 'medium',
  size = 'lg',
  ...props
}: BaseDropdownButtonProps) {
  const look = useDropdownButtonStyle({ emphasis, size });
  const { progress, onPressedChange: animateGround } = usePressProgress();
  const { isPressed, onPressedChange: switchColors } = useIsPressed();
  const placeholderColor = isPressed ? look.hoverPlaceholderColor : look.placeholderColor;
  return (
    <DropdownFace
      {...props}
      look={{
        ...look,
        iconColor: isPressed ? look.hoverIconColor : look.iconColor,
        textColor: hasValue(props.value) ? look.textColor : placeholderColor,
      }}
      onPressedChange={(event: PressedChangeEvent) => {
        animateGround(event);
        switchColors(event);
      }}
      renderGround={(corners) =>
        emphasis !== 'none' && (
          <PressHighlight
            color={look.backgroundColor}
            pressedColor={look.hoverBackgroundColor}
            progress={progress}
            style={corners}
          />
        )
      }
      size={size}
    />
  );
}
