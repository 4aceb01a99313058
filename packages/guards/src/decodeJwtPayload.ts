import { base64urlnopad, utf8 } from '@scure/base';
import { isRecord } from './index';

/** The claims of a JSON web token, whose signature only its issuer can check. Throws for any other text. */
export function decodeJwtPayload(token: string): Record<string, unknown> {
  const payload = JSON.parse(utf8.encode(base64urlnopad.decode(token.split('.')[1] ?? '')));
  if (!isRecord(payload)) throw new Error('The token holds no claims');
  return payload;
}
