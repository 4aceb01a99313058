import { parseExecuteQuoteError } from '@frontend/cts-core';
import { useState } from 'react';
import { type CodeRefusal, toFailureStep } from './failures';

/** The second factor of the next trade, for customers whose trades need one. */
export function useTradeCode() {
  const [code, setCode] = useState('');
  const [step, setStep] = useState<'asked' | CodeRefusal>();

  /** Without a refusal, a trade that came with a code is taken to have had a wrong one. */
  const ask = (refusal: CodeRefusal = 'WRONG') => setStep((last) => (last ? refusal : 'asked'));

  /** True where a trade lacked nothing but the right code. */
  function isAskedBy(error: unknown): boolean {
    const reason = parseExecuteQuoteError(error);
    const next = reason && toFailureStep(reason, { fundingType: 'balance', isScheduled: false });
    if (next?.step !== 'askCode') return false;
    ask(next.refusal);
    return true;
  }

  function forget() {
    setCode('');
    setStep(undefined);
  }

  return {
    code,
    setCode,
    step,
    ask,
    isAskedBy,
    forget,
    isMissing: step !== undefined && code === '',
    /** Goes with the execution. */
    confirmation: { tfa: code ? { otp: code } : undefined },
  };
}

export type TradeCode = ReturnType<typeof useTradeCode>;
