/** @jest-environment node */
import { VorlanScreenMotionModule } from './VorlanScreenMotionModule';

it('fades and moves between two scroll offsets, and rests outside them', () => {
  const keyframes = { inputRange: [0, 60], opacity: [0, 1], translateY: [4, 0] } as const;
  const at = (offset: number) => {
    const { opacity, transform } = VorlanScreenMotionModule.motionAt(keyframes, offset);
    return [opacity, transform[0]?.translateY];
  };
  expect([-20, 30, 90].map(at)).toEqual([
    [0, 4],
    [0.5, 2],
    [1, 0],
  ]);
});
