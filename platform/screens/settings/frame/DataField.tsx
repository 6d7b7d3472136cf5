/*
 * Shows a name in bold above its value. A null or missing value leaves the second text empty,
 * while the name stays in place.
 */
import { View } from 'react-native';
import { Text } from '@/platform/components/elementary/Text';
import { platformConfigStore } from '@/platform/config/store';

const look = platformConfigStore.platformStyles['data-field'];

/** What is known under a name */
export const DataField = ({ name, value, testID }: { name: string; value?: string | null; testID: string }) => (
  <View>
    <Text type="body-bold" color="primaryBlack" style={look?.title} testID={`${testID}-name`}>
      {name}
    </Text>
    <Text type="body" color="primaryBlack" testID={`${testID}-value`}>
      {value}
    </Text>
  </View>
);
