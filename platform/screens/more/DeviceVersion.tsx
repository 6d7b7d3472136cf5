/*
 * Prints the app's version in the bottom corner, such as v1.2.0(34) with a build number of 34.
 */
import { StyleSheet } from 'react-native';
import { Text } from '@/platform/components/elementary/Text';
import { appInfo } from '@/platform/device/appInfo';
import { getSetting } from '@/platform/device/settings';

/**
 * An unset environment counts as qa and shows the build number; a name outside this list hides it.
 */
const hasBuildNumber = ['qa', 'uat', 'prod', 'dev'].includes(getSetting('ENVIRONMENT') || 'qa');

export const DeviceVersion = () => (
  <Text type="body-small" color="primaryBlack" style={styles.version} testID="device-version">
    {`v${appInfo.version}${hasBuildNumber ? `(${appInfo.buildNumber})` : ''}`}
  </Text>
);

const styles = StyleSheet.create({ version: { position: 'absolute', bottom: 24, end: 24, opacity: 0.6 } });
