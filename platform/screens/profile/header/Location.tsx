/*
 * Shows a pin and a line with city and country, or just the one that is known, without a stray
 * comma.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/platform/components/elementary/Icon';
import { Text } from '@/platform/components/elementary/Text';
import { rootTestID, useUserProfileContext } from '@/platform/screens/profile/UserProfileContext';
import { isRegion } from '@/platform/utils/isRegion';

/** Where somebody works */
export function Location() {
  const { city, country: ownCountry, location } = useUserProfileContext();
  // The first place that isn't a region is taken as the country, before the profile's own.
  const country = location?.find((place) => !isRegion(place)) ?? ownCountry;
  // A country alone doesn't bring up the row.
  if (!city && !location) return null;
  return (
    <View style={styles.row}>
      <Icon.SVG name="MapPin" />
      <Text type="body-small" color="primary3" testID={`${rootTestID}-role`}>
        {[city?.name, country?.name].filter(Boolean).join(', ')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 8 } });
