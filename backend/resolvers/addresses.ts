/*
 * Turns the paths that content holds into addresses the app can open, field by field, as the
 * answer is put together. A path that starts with a slash gets the address of the running server
 * in front; anything else, null included, passes unchanged. Because this happens in the resolvers,
 * stored content never contains the server's address.
 */
import { existsSync, statSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import type { GraphQLContext } from '../context.ts';
import type { Resolvers } from './types.ts';

const files = fileURLToPath(new URL('../files', import.meta.url));

/** Content holds paths; people get addresses. */
const full = (path: string | null | undefined, { state }: GraphQLContext) => (path?.startsWith('/') ? state.address + path : path);

/**
 * Joins with & where the path has a query already: for a reader in French "/survey?id=3" becomes
 * "/survey?id=3&language=fr". Without a user it is "en".
 */
const withLanguage = (path: string, { user }: GraphQLContext) =>
  `${path}${path.includes('?') ? '&' : '?'}language=${user?.language ?? 'en'}`;

/**
 * Makes the resolver for one link field, so that events in lists and event details share the same
 * four.
 */
const eventLink =
  (name: 'icsFile' | 'joinLink' | 'recordingLink' | 'addressLink') =>
  (event: Partial<Record<typeof name, string | null>>, _: unknown, context: GraphQLContext) =>
    full(event[name], context);
const eventLinks = {
  icsFile: eventLink('icsFile'),
  joinLink: eventLink('joinLink'),
  recordingLink: eventLink('recordingLink'),
  addressLink: eventLink('addressLink'),
};

export const addresses: Resolvers = {
  ImageDTO: { url: ({ url }, _, context) => full(url, context) },
  ImageStyles: {
    sm: ({ sm }, _, context) => full(sm, context),
    md: ({ md }, _, context) => full(md, context),
    lg: ({ lg }, _, context) => full(lg, context),
    xl: ({ xl }, _, context) => full(xl, context),
  },
  HeroBackgrounds: {
    desktop: ({ desktop }, _, context) => full(desktop, context),
    tablet: ({ tablet }, _, context) => full(tablet, context),
    mobile: ({ mobile }, _, context) => full(mobile, context),
  },
  TaxonomyHeroImage: {
    original: ({ original }, _, context) => full(original, context),
    tablet: ({ tablet }, _, context) => full(tablet, context),
    mobile: ({ mobile }, _, context) => full(mobile, context),
  },
  DocumentDTO: {
    url: ({ url }, _, context) => full(url, context),
    // Reads the stored path and not the full address, as the file is looked for on disk. Asking
    // existsSync first matters, since statSync throws for a missing file.
    size: ({ url }) => (url && existsSync(files + url) ? statSync(files + url).size : null),
  },
  // Modules and surveys open as pages of their own, which don't know who reads them.
  ArticulateFileBFF: { url: ({ url }, _, context) => full(url && withLanguage(url, context), context) },
  ExtendedSurveyTeaserDTO: { survey: ({ survey }, _, context) => full(survey && withLanguage(survey, context), context) },
  AdditionalResource: { url: ({ url }, _, context) => full(url, context) },
  EventBFF: eventLinks,
  EventDetailsDTO: eventLinks,
  SocialMediaImages: { normal: ({ normal }, _, context) => full(normal, context) },
  SocialMediaPost: { avatar: ({ avatar }, _, context) => full(avatar, context) },
};
