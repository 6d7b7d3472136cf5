import { type FormatXMLElementFn, IntlMessageFormat } from 'intl-messageformat';

export type MessageValue = string | number | null | undefined;
type TagRenderer<Result> = FormatXMLElementFn<Result>;
type Values<Result> = Record<string, MessageValue | Result | TagRenderer<Result>>;

type Compiled = { formatter: IntlMessageFormat; tags: string[] };

const compiled = new Map<string, Compiled>();

function compile(message: string, locale: string | undefined): Compiled {
  const key = `${locale}|${message}`;
  let found = compiled.get(key);
  if (!found) {
    const tags = Array.from(message.matchAll(/<([\w-]+)>/g), ([, tag]) => tag!);
    found = { formatter: new IntlMessageFormat(message, locale), tags };
    compiled.set(key, found);
  }
  return found;
}

/**
 * Fills in a message of the ICU syntax, in pieces where a value or tag is more than text.
 * A tag for which the caller has no renderer leaves the words that it marks.
 */
export function formatParts<Result>(
  message: string,
  locale: string | undefined,
  values: Values<Result> | undefined,
  plainTag: TagRenderer<Result>,
): string | Result | (string | Result)[] {
  // Most messages are plain, and parsing them would be most of the work.
  if (!/[{<']/.test(message)) return message;
  const { formatter, tags } = compile(message, locale);
  const plain = Object.fromEntries(tags.map((tag) => [tag, plainTag]));
  return formatter.format<Result>({ ...plain, ...values } as Parameters<typeof formatter.format<Result>>[0]);
}

export const formatText = (message: string, locale: string | undefined, values?: Record<string, MessageValue>): string =>
  String(formatParts<string>(message, locale, values, (words) => words.join('')));

/** Shows a message as it stands when it cannot be filled in: better than nothing, and remote texts may hold mistakes. */
export function orUnformatted<Result>(message: string, format: () => Result): Result | string {
  try {
    return format();
  } catch (error) {
    console.warn('Cannot format a message', error);
    return message;
  }
}
