import { StyleSheet, View } from 'react-native';
import { Button } from '@/platform/components/elementary/Button';
import { Text } from '@/platform/components/elementary/Text';

type Props = { title: string; description: string; ctaLabel: string; onCtaPress: () => void; testID?: string };

export const NewFeaturesContent = ({ title, description, ctaLabel, onCtaPress, testID }: Props) => (
  <View style={styles.content} testID={testID}>
    <Text type="all-caps" color="primaryBlack">
      {title}
    </Text>
    <Text type="body-small" color="primaryBlack">
      {description}
    </Text>
    <Button size="small" label={ctaLabel} onPress={onCtaPress} testID={`${testID}-cta`} />
  </View>
);

const styles = StyleSheet.create({ content: { gap: 12, padding: 16 } });
