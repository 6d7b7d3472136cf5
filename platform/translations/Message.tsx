import { useReactiveVar } from '@apollo/client/react';
import { createElement, Fragment, type ReactNode } from 'react';
import { holdText } from '@/platform/utils/holdText';
import { formatParts, type MessageValue, orUnformatted } from './formatMessage';
import { localeStoreVar } from './localeStore';

/** What a message is filled in with: texts, elements, and renderers of the words between its tags */
export type RichValues = Record<string, MessageValue | ReactNode | ((words: ReactNode) => ReactNode)>;

/** A message in the current language, which follows a change of language by itself */
export function Message({ id, values = {} }: { id: string; values?: RichValues }): ReactNode {
  const { locale, translations } = useReactiveVar(localeStoreVar);
  const message = translations?.[id] ?? id;
  return orUnformatted(message, () => toNode(formatParts<ReactNode>(message, locale, withKeys(values), toNode)));
}

// Spread, because the pieces have fixed places and so need no keys.
const toNode = (parts: ReactNode): ReactNode =>
  Array.isArray(parts) ? createElement(Fragment, null, ...parts.map((part: ReactNode) => holdText(part))) : holdText(parts);

const withKeys = (values: RichValues) =>
  Object.fromEntries(
    Object.entries(values).map(([name, value]) => [
      name,
      typeof value === 'function' ? (words: ReactNode[]) => value(toNode(words)) : value,
    ]),
  );
