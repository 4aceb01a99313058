const REDACTED = '[redacted]';
/** Reports are small; whatever lies deeper is a library's own object and says nothing here. */
const MAX_DEPTH = 8;

const SECRET_NAME =
  /pass(word|code|phrase)|secret|cookie|authorization|signature|assertion|step_?up$|token$|[-_]?csrf|^x-pow$|^(otp|pin|tfa|cvv|cvc|ssn)(_?code)?$|tax_?id|private_?key|card_?number|mnemonic|seed_?phrase|(verification|confirmation|activation|security|recovery|backup|reset|sms|email)_?code/i;

// `name=value` in the query or the fragment of an address.
const ADDRESS_VALUE = /([?&#])([^=&#\s]+)=([^&#\s"']+)/g;
// Links that let in whoever follows them: the secret is part of the path.
const SECRET_LINK = /\b(reset-password|activate)\/[^/?#\s"']+/g;
const JSON_WEB_TOKEN = /\beyJ[\w-]+\.[\w-]+\.[\w-]*/g;

const ENTRY_FIELDS = ['field', 'type', 'errorClass', 'severity', 'msg'];

const isSecretName = (name: string) => SECRET_NAME.test(name);

/** An entry of the backend's errors repeats what the customer typed into the field that it names. */
const isTypedValue = (name: string, owner: object) =>
  name === 'value' && ENTRY_FIELDS.some((field) => field in owner);

function redactText(text: string, secrets: readonly string[]): string {
  const withoutKnown = secrets.reduce((rest, secret) => rest.split(secret).join(REDACTED), text);
  return withoutKnown
    .replace(JSON_WEB_TOKEN, REDACTED)
    .replace(SECRET_LINK, `$1/${REDACTED}`)
    .replace(ADDRESS_VALUE, (pair, separator: string, name: string) =>
      isSecretName(name) ? `${separator}${name}=${REDACTED}` : pair,
    );
}

function redact(value: unknown, secrets: readonly string[], depth: number): unknown {
  if (typeof value === 'string') return redactText(value, secrets);
  if (typeof value !== 'object' || value === null || value instanceof Date) return value;
  if (value instanceof Error) {
    const { name, message, stack } = value;
    return redact({ name, message, stack }, secrets, depth);
  }
  if (depth === MAX_DEPTH) return undefined;
  if (Array.isArray(value)) return value.map((item) => redact(item, secrets, depth + 1));
  return Object.fromEntries(
    Object.entries(value).map(([name, member]) => [
      name,
      (isSecretName(name) || isTypedValue(name, value)) && member !== undefined && member !== null
        ? REDACTED
        : redact(member, secrets, depth + 1),
    ]),
  );
}

/**
 * A copy of a value that may leave the device: passwords, tokens, codes and cookies are cut out,
 * found by the name they stand under. `secrets` are texts to cut out wherever they occur.
 */
export const redactSecrets = <Value>(value: Value, secrets: readonly string[] = []): Value =>
  redact(value, secrets, 0) as Value;
