import type { Tone } from '@frontend/design-system-core';
import type { FormattableValue } from '@frontend/formatting-core';
import { changeTrend } from '../../../markets/markets';

export const getValueChangeTone: (value: FormattableValue) => Tone = changeTrend;
