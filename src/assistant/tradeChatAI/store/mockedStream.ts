/** The part of a streamed chat completion that the chat reads. */
export interface CompletionChunk {
  /**
   * Holds the next piece, not the text so far: the store appends it. Only the first choice is
   * read.
   */
  choices: { delta: { content: string } }[];
}

/**
 * Makes one event of each piece. Nothing is put between them, so spaces and line breaks must be
 * part of the pieces.
 */
const toChunks = (...pieces: string[]): CompletionChunk[] =>
  pieces.map((content) => ({ choices: [{ delta: { content } }] }));

/**
 * A test of the store matches the beginning and the closing "again." of the joined text.
 */
export const BaseStreamData = toChunks(
  '# Trading Analysis Report\n\n',
  '## Market Overview\n\n',
  'Bitcoin has traded in a narrow range over the past week, ',
  'while volumes have slowly come back.\n\n',
  '### Key Figures\n\n',
  '- Change over the week: +2.4%\n',
  '- Volume: 18% above the average\n',
  '- Share of the market: 52%\n\n',
  '## Outlook\n\n',
  'A close above the range would show that buyers have the upper hand. ',
  'Below it, the lows of last month come into view again.',
);

/**
 * Begins with an empty line because the base text ends within a paragraph, and the table must not
 * run into it.
 */
export const TableStreamData = toChunks(
  '\n\n| Asset | Price | Past day |\n| :--- | ---: | ---: |\n',
  '| Bitcoin | $68,240 | +1.2% |\n| Ethereum | $3,512 | +0.8% |\n| Solana | $158 | -0.6% |\n',
  '| XRP | $0.61 | +0.1% |\n| Cardano | $0.45 | -1.1% |\n| Dogecoin | $0.13 | +3.0% |\n',
  '| Avalanche | $34.18 | -0.4% |\n| Polkadot | $7.12 | +0.2% |\n',
);

/** Answers for development. */
export const MockedStream = {
  base: BaseStreamData,
  withTable: [...BaseStreamData, ...TableStreamData],
};
