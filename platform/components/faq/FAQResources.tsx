import { type NavigationProp, StackActions, useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/platform/components/elementary/Icon';
import { Link } from '@/platform/components/elementary/Link';
import { colors } from '@/platform/config/assets';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { routes } from '@/platform/constants/routes';
import { tryGetLocalURL } from '@/platform/offline/localFiles';
import { openLink } from '@/platform/utils/openLink';

export type AdditionalResource = { id: string; name?: string | null; url?: string | null };

/** Documents to open, their copies on the device first */
export function FAQResources({ resources, testID }: { resources: readonly AdditionalResource[]; testID: string }) {
  const navigation = useNavigation<NavigationProp<AllRoutes>>();
  return (
    <View style={styles.list} testID={testID}>
      {resources.map(({ id, name, url }, index) => {
        const { uri, isLocal } = tryGetLocalURL(url ?? '');
        const open = () =>
          isLocal ? navigation.dispatch(StackActions.push(routes.PDF_SIMPLE_VIEW, { document: { id, url: uri } })) : void openLink(uri);
        return (
          <View key={id} style={styles.row} testID={`${testID}-link-${index}`}>
            {!isLocal && <Icon.ColorSVG name="Download" style={{ stroke: colors.primaryBlack }} />}
            <Link
              label={name ?? ''}
              numberOfLines={3}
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
  list: { gap: 16, marginStart: 4, paddingBottom: 24 },
  row: { flexDirection: 'row', gap: 10 },
  link: { flexShrink: 1 },
});
