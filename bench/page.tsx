import type { ComponentType } from 'react';
import { Text } from 'react-native';
import '../src/shell/startup/request';
import { measureAssistant } from './assistant';
import { KitChart, PlainChart } from './chartScenes';
import { measureFormatting } from './formatting';
import { PlainKeypad } from './keypadScenes';
import { KitList, PlainList } from './listScenes';
import type { Ratio } from './measure';
import { measureProofOfWork } from './proofOfWork';
import { measureRequest } from './request';
import { measureSearch } from './search';
import { measureTickerMemory, measureTickers } from './tickers';
import { PlainTransactions, Transactions } from './transactionScenes';
import { measureTransactionsBuilding } from './transactionsBuilding';

declare global {
  var runBenchmark: (name: PageBenchmark) => Promise<Ratio>;
  var runTickerMemory: (() => Promise<number[]>) | undefined;
  /** Given by the driver of the browser. */
  var readHeap: () => Promise<number>;
}

/** What is measured inside the app's own bundle; `npm run bench` opens this page and asks. */
const benchmarks = {
  request: measureRequest,
  proofOfWork: measureProofOfWork,
  formatting: measureFormatting,
  tickers: measureTickers,
  transactions: measureTransactionsBuilding,
  search: measureSearch,
  assistant: measureAssistant,
};

export type PageBenchmark = keyof typeof benchmarks;

globalThis.runBenchmark = (name) => benchmarks[name]();
globalThis.runTickerMemory = () => measureTickerMemory(globalThis.readHeap);

/** What is measured from outside, with real touches, under `?scene=`. */
const scenes: Record<string, ComponentType> = {
  KitChart,
  KitList,
  PlainChart,
  PlainKeypad,
  PlainList,
  PlainTransactions,
  Transactions,
};

export default function BenchmarkPage() {
  const Scene = scenes[new URLSearchParams(location.search).get('scene') ?? ''];
  return Scene ? <Scene /> : <Text>Benchmarks</Text>;
}
