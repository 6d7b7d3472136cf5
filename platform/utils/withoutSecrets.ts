const secrets = new Set([
  'password',
  'pass',
  'oldPassword',
  'newPassword',
  'hash',
  'code',
  'authToken',
  'token',
  'refreshToken',
  'access_token',
  'refresh_token',
]);

/** A copy for the log, without anything that would open an account */
export function withoutSecrets(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(withoutSecrets);
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(
    Object.entries(value)
      .filter(([name]) => !secrets.has(name))
      .map(([name, entry]) => [name, withoutSecrets(entry)]),
  );
}

const names = [...secrets].join('|');
const inText = new RegExp(String.raw`("(?:${names})"\s*:\s*)"(?:[^"\\]|\\.)*"`, 'g');
/** In a record that stands as a text inside another one, each quote has its backslash. */
const inNestedText = new RegExp(String.raw`(\\"(?:${names})\\"\s*:\s*)\\"(?:[^"\\]|\\\\(?:\\.|[^\\]))*\\"`, 'g');
const inAddress = new RegExp(String.raw`([?&](?:${names})=)[^&\s"'\\]+`, 'g');

/** The same for a text that may hold records or headers */
export const hideSecrets = (text: string): string =>
  text
    .replace(inText, '$1"…"')
    .replace(inNestedText, '$1\\"…\\"')
    .replace(inAddress, '$1…')
    .replace(/\b(Bearer|Basic) [\w.~+/=-]+/g, '$1 …')
    .replace(/\beyJ[\w-]+\.[\w-]+\.[\w-]*/g, '…');
