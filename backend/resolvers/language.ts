/*
 * Wraps the resolvers of text fields so that their strings come out translated for the signed-in
 * user. Fields are picked by name alone, on every object type except those listed in `people`. The
 * schema is changed in place and returned. Resolvers must be attached before this runs, because
 * each wrapper holds on to the resolver it finds; one set later would replace the wrapper.
 */
import { defaultFieldResolver, type GraphQLSchema, isObjectType } from 'graphql';
import type { GraphQLContext } from '../context.ts';
import { translate } from '../content/language.ts';

/** Where editors write; the `source…` fields beside them stay English. */
const written = [
  'name',
  'title',
  'subtitle',
  'description',
  'highlights',
  'cta',
  'label',
  'duration',
  'blockedDescription',
  'unblockedDescription',
  'overview',
  'help',
  'usage',
  'notes',
  'candleSizes',
  'keyIngredients',
  'steps',
  'question',
  'answer',
  'text',
  'body',
  'caption',
  'story',
  'copy',
  'usageText',
  'footnotes',
  'terms',
  'nextRankName',
  'searchTrendsBff',
];
/** People write in words of their own. */
const people = ['UserBFF', 'UserDetailsDTO', 'Comment'];

/** Lets every type answer in the language of whoever asks. */
export function inOwnLanguage(schema: GraphQLSchema) {
  for (const type of Object.values(schema.getTypeMap())) {
    if (!isObjectType(type) || people.includes(type.name)) continue;
    for (const field of Object.values(type.getFields())) {
      if (!written.includes(field.name)) continue;
      const { resolve = defaultFieldResolver } = field;
      field.resolve = async (source, given, context: GraphQLContext, info) => {
        const answer: unknown = await resolve(source, given, context, info);
        // Only strings are translated, on their own or directly inside an array; null, numbers and
        // objects pass through untouched.
        const say = (value: unknown) => (typeof value === 'string' ? translate(value, context.user?.language) : value);
        return Array.isArray(answer) ? answer.map(say) : say(answer);
      };
    }
  }
  return schema;
}
