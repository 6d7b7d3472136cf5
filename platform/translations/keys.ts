import { platformConfigStore } from '@/platform/config/store';
import type { MessageKey } from './messages';

export type Messages = Readonly<Record<string, string>>;

/** A key written out must be one of the table's, or begin like one; keys that arrive at run time are plain text. */
export type KnownKey<Key extends string> = Key extends MessageKey ? Key : [Extract<MessageKey, Key>] extends [never] ? never : Key;

const lowerFirst = (text: string): string => text.charAt(0).toLowerCase() + text.slice(1);
const brandSegment = (brand: string): string => (brand === brand.toUpperCase() ? brand.toLowerCase() : lowerFirst(brand));

const { isMonobrand, monobrandKey } = platformConfigStore.applicationType;

const brandSuffixes = (segment: string): string[] => [`.mobile.${segment}`, `.${segment}.mobile`, `.${segment}`, '.mono.mobile', '.mono'];

/** Endings of the texts made for this build, the most particular first */
const suffixes = [...(isMonobrand && monobrandKey ? brandSuffixes(brandSegment(monobrandKey)) : []), '.mobile'];

export function resolveKey(key: string, messages: Messages | undefined): string {
  const suffix = messages && suffixes.find((ending) => Object.hasOwn(messages, key + ending));
  return suffix ? key + suffix : key;
}

/** The key of which the given one is a variant for this build */
export function toBareKey(key: string): string | undefined {
  const suffix = suffixes.find((ending) => key.endsWith(ending));
  return suffix && key.slice(0, -suffix.length);
}

/** Writes a backend name the way that keys do: `beauty_advisor` and `BeautyAdvisor` give `beautyAdvisor`. */
export function toKeySegment(name: string): string {
  const words = name.match(/[A-Z]+(?![a-z])|[A-Z]?[a-z0-9]+/g) ?? [];
  return lowerFirst(words.map((word) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase()).join(''));
}
