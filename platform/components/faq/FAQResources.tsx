import { type NavigationProp, StackActions, useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/platform/components/elementary/Icon';
import { Link } from '@/platform/components/elementary/Link';
import type { Themed } from '@/platform/components/elementary/useColorTheme';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { routes } from '@/platform/constants/routes';
import { tryGetLocalURL } from '@/platform/offline/localFiles';
import { secureUri } from '@/platform/utils/text';
import { openLink } from '@/platform/utils/openLink';
import { getFaqColors } from './faqColors';

export type AdditionalResource = { id: string; name?: string | null; url?: string | null };

type Props = { resources: readonly AdditionalResource[]; themed: Themed; testID: string };

/** The page of documents shows no others. */
const isPdf = (address: string) => /\.pdf($|[?#])/i.test(address);

/** Documents to open, their copies on the device first */
export function FAQResources({ resources, themed, testID }: Props) {
  const navigation = useNavigation<NavigationProp<AllRoutes>>();
  const { text } = getFaqColors(themed);
  return (
    <View style={styles.list} testID={testID}>
      {resources.map(({ id, name, url }, index) => {
        const { uri, isLocal } = tryGetLocalURL(url ?? '');
        const open = () =>
          isLocal && isPdf(url ?? '')
            ? navigation.dispatch(StackActions.push(routes.PDF_SIMPLE_VIEW, { document: { id, url: uri } }))
            : void openLink(secureUri(url ?? ''));
        return (
          <View key={id} style={styles.row} testID={`${testID}-link-${index}`}>
            {!isLocal && <Icon.ColorSVG name="Download" style={{ stroke: text }} />}
            <Link
              label={name ?? ''}
              numberOfLines={3}
              textStyle={{ color: text }}
              onPress={open}
              containerStyle={styles.link}
              testID={`${testID}-link-${index}-inner`}
            />
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 16, marginStart: 4 },
  row: { flexDirection: 'row', gap: 10 },
  link: { flexShrink: 1 },
});
