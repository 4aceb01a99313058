/*
 * Throws a ring of small stars out from a point and lets them sink and fade. `StarBurst` fixes the
 * random pieces once and runs a single shared progress value from 0 to 1. Each `Piece` derives its
 * position, turn and opacity from that value in an animated style, so the frames need no React
 * render.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import {
  BLAST_POSITION,
  BLAST_RADIUS,
  type BurstPiece,
  CONFETTI_CONTAINER_SIZE,
  DEFAULT_BLAST_DURATION,
  DEFAULT_BOXES_COUNT,
  FLAKE_SIZE,
  generatePIBoxesArray,
  ICON_CONTAINER_SIZE,
  STAR_COLORS,
} from './burst';
import { StarParticle } from './stars';

/** The pieces fly out, and then sink and fade for twice as long. */
const BLASTS_PER_BURST = 3;
/**
 * 144 - 48 - 60 = 36, which brings the centre of a piece thrown straight down at full reach to the
 * lower edge of the area.
 */
const FALL_DISTANCE = CONFETTI_CONTAINER_SIZE - BLAST_POSITION.y - BLAST_RADIUS;

interface PieceProps {
  piece: BurstPiece;
  /**
   * In radians, from the right and clockwise on screen, since y grows downwards.
   */
  angle: number;
  /** From 0 to 1, over the whole burst. */
  progress: SharedValue<number>;
}

function Piece({ piece, angle, progress }: PieceProps) {
  const style = useAnimatedStyle(() => {
    const time = progress.get();
    // The blast takes a third of the burst, shifted by the piece's delay. With a delay of 0.3 it
    // runs from a time of 0.1 to about 0.43, and clamping holds it still before and after.
    const blast = Math.min(Math.max(time * BLASTS_PER_BURST - piece.delayBlast, 0), 1);
    // The offset lies between -100 and 100, so the factor runs from 0.5 to 1 and pieces end 30 to
    // 60 points out. The cubic part slows them down: halfway through the blast they have covered
    // 87.5% of the way.
    const reach = BLAST_RADIUS * (0.75 + piece.randomOffsetX / 400) * (1 - (1 - blast) ** 3);
    const turn = (piece.clockwise ? 1 : -1) * piece.maxRotation.z * time;
    // A piece stays hidden until its delay is over, or it would be seen waiting at the centre.
    return {
      opacity: blast === 0 ? 0 : 1 - time ** 2,
      transform: [
        { translateX: BLAST_POSITION.x - FLAKE_SIZE.width / 2 + reach * Math.cos(angle) },
        {
          translateY:
            BLAST_POSITION.y -
            FLAKE_SIZE.height / 2 +
            reach * Math.sin(angle) +
            FALL_DISTANCE * time ** 2,
        },
        { rotate: `${piece.initialRotation + turn}rad` },
      ],
    };
  });
  return (
    <StarParticle color={STAR_COLORS[piece.colorIndex]} size={FLAKE_SIZE.width} style={style} />
  );
}

/** Plays once as it mounts, around the middle of the star. */
export function StarBurst() {
  // Generated in the state's initializer, so a later render doesn't shuffle pieces already in
  // flight.
  const [pieces] = useState(() => generatePIBoxesArray(DEFAULT_BOXES_COUNT, STAR_COLORS.length));
  const progress = useSharedValue(0);
  useEffect(() => {
    // 300 ms times 3 makes 900 ms. Progress is linear because each piece applies its own easing to
    // it.
    const duration = DEFAULT_BLAST_DURATION * BLASTS_PER_BURST;
    progress.set(withTiming(1, { duration, easing: Easing.linear }));
  }, [progress]);
  return (
    <View style={styles.area} testID="StarBurst">
      {pieces.map((piece, place) => {
        // Spreads the pieces evenly, 20 degrees apart for 18 of them. The angles are distinct, so
        // they can serve as keys.
        const angle = (2 * Math.PI * place) / pieces.length;
        return <Piece key={angle} angle={angle} piece={piece} progress={progress} />;
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  area: {
    position: 'absolute',
    left: ICON_CONTAINER_SIZE / 2 - BLAST_POSITION.x,
    top: ICON_CONTAINER_SIZE / 2 - BLAST_POSITION.y,
    width: CONFETTI_CONTAINER_SIZE,
    height: CONFETTI_CONTAINER_SIZE,
    pointerEvents: 'none',
  },
});
