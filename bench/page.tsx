import type { ComponentType } from 'react';
import { Text } from 'react-native';
import '../src/startup/request';
import { KitChart, PlainChart } from './chartScenes';
import { KitList, PlainList } from './listScenes';
import type { Ratio } from './measure';
import { measureProofOfWork } from './proofOfWork';
import { measureRequest } from './request';

declare global {
  var runBenchmarks: (() => Promise<Ratio[]>) | undefined;
}

/** What is measured inside the app's own bundle; `npm run bench` opens this page and asks. */
const benchmarks = [measureRequest, measureProofOfWork];

globalThis.runBenchmarks = async () => {
  const ratios: Ratio[] = [];
  for (const measure of benchmarks) ratios.push(await measure());
  return ratios;
};

/** What is measured from outside, with real touches, under `?scene=`. */
const scenes: Record<string, ComponentType> = { KitChart, KitList, PlainChart, PlainList };

export default function BenchmarkPage() {
  const Scene = scenes[new URLSearchParams(location.search).get('scene') ?? ''];
  return Scene ? <Scene /> : <Text>Benchmarks</Text>;
}
