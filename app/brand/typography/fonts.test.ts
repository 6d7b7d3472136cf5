import config from '@/app.config';
import textStyles from './textStyles';

type FontPlugin = [name: string, options: { android: { fonts: { fontFamily: string }[] } }];

test('the Android app embeds every face that the text styles use', () => {
  const [, { android }] = config.plugins!.find((plugin) => plugin[0] === 'expo-font') as FontPlugin;
  const used = Object.values(textStyles).map(({ fontFamily }) => fontFamily?.split(',')[0]);
  expect(android.fonts.map(({ fontFamily }) => fontFamily)).toEqual(expect.arrayContaining(used));
});
