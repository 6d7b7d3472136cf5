import { ArticleCommentsCountDocument, ArticleUnitDocument, Bundle } from '../operations';
import { createClient } from './createClient';

test('a query for one detail leaves what is cached of the rest', async () => {
  class PersistentStorage {
    getItem = async () => null;
    setItem = () => undefined;
    removeItem = () => undefined;
  }
  const { cache } = await createClient({
    platform: 'multi',
    bffUri: 'http://localhost/graphql',
    wsUrl: 'ws://localhost/graphql',
    PersistentStorage,
  } as never);
  const variables = { id: '1', bundle: Bundle.Article };
  const article = { __typename: 'BlogDetailsBFF', id: '1', uuid: 'a', sourceName: 'Roses', brand: null, bundle: Bundle.Article };
  const articleUnit = { ...article, preview: null, gallery: null, platform: null, points: 5 };
  cache.writeQuery({ query: ArticleUnitDocument, variables, data: { articleUnit } });
  cache.writeQuery({ query: ArticleCommentsCountDocument, variables, data: { article: { commentCount: 2 } } });
  expect(cache.readQuery({ query: ArticleUnitDocument, variables })?.articleUnit).toMatchObject({ sourceName: 'Roses', points: 5 });
});
