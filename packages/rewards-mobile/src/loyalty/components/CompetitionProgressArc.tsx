import { Foundation } from '@frontend/design-system-core';
import { View } from 'react-native';
import { Path, Svg } from 'react-native-svg';

const WIDTH = 170;
const HEIGHT = 104;
const RADIUS = 82.31;
const SWEEP_DEGREES = 205;
const LENGTH = (SWEEP_DEGREES * Math.PI * RADIUS) / 180;

/** From the lower left, over the top, to the lower right. */
const ARC = `M4.5 102.68A${RADIUS} ${RADIUS} 0 1 1 165.22 102.68`;

const stroke = { d: ARC, fill: 'none', strokeLinecap: 'round', strokeWidth: 5.1 } as const;

/** A horseshoe that fills from its left end; `value` is a percentage. */
export function CompetitionProgressArc({ value }: { value: number }) {
  const percent = Math.min(100, Math.max(0, value));
  const { green, grey } = Foundation.color;
  return (
    <View
      accessibilityRole="progressbar"
      accessibilityValue={{ min: 0, max: 100, now: Math.round(percent) }}
      accessible
      aria-valuemax={100}
      aria-valuemin={0}
      aria-valuenow={Math.round(percent)}
    >
      <Svg height={HEIGHT} viewBox={`0 0 ${WIDTH} ${HEIGHT}`} width={WIDTH}>
        <Path {...stroke} stroke={grey[900]} />
        {/* A dash of no length would still have its round ends. */}
        {percent > 0 && (
          <Path
            {...stroke}
            stroke={green[200]}
            strokeDasharray={[(LENGTH * percent) / 100, LENGTH]}
          />
        )}
      </Svg>
    </View>
  );
}
