/*
 * Decides which registry a text belongs to: that of the nearest provider, otherwise that of its
 * screen. Texts and the list of notes share their numbers only if both arrive at the same
 * registry.
 */
import { NavigationContext } from '@react-navigation/native';
import { createContext, type ReactNode, use, useState } from 'react';
import { FootnotesRegistry } from './FootnotesRegistry';

export const MarkdownFootnotesContext = createContext<FootnotesRegistry | null>(null);

/** Numbers the footnotes inside on their own. */
export function MarkdownFootnotesContextProvider({ children }: { children: ReactNode }) {
  // The initializer runs once, so the registry outlives later renders of the provider.
  const [registry] = useState(() => new FootnotesRegistry());
  return <MarkdownFootnotesContext value={registry}>{children}</MarkdownFootnotesContext>;
}

/**
 * Weak keys don't keep the navigation object of a closed screen in memory.
 */
const registriesOfScreens = new WeakMap<object, FootnotesRegistry>();

function registryOf(screen: object): FootnotesRegistry {
  const registry = registriesOfScreens.get(screen) ?? new FootnotesRegistry();
  registriesOfScreens.set(screen, registry);
  return registry;
}

/** Texts without a provider around them share the registry of their screen. */
export function useFootnotesRegistry(): FootnotesRegistry {
  const given = use(MarkdownFootnotesContext);
  const screen = use(NavigationContext);
  // Outside of any screen the context object serves as the key, so such texts share one registry.
  return given ?? registryOf(screen ?? MarkdownFootnotesContext);
}
