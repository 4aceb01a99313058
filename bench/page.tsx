import { Text } from 'react-native';
import '../src/startup/request';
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

export default function BenchmarkPage() {
  return <Text>Benchmarks</Text>;
}
