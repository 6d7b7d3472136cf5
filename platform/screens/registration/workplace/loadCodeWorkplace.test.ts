import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { of } from 'rxjs';
import { loadCodeWorkplace } from './loadCodeWorkplace';

const answer = (code: string) => {
  const link = new ApolloLink(() => of({ data: null, errors: [{ message: 'No code', extensions: { code } }] }));
  return loadCodeWorkplace(new ApolloClient({ link, cache: new InMemoryCache() }), '123456');
};

test('only a code that is refused leaves the workplace open; after a fault of the backend the page offers another try', async () => {
  expect(await answer('404')).toMatchObject({ values: { country: '', door: '' } });
  await expect(answer('500')).rejects.toThrow('No code');
});
