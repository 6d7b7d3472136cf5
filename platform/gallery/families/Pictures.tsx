/*
 * Lays out every entry of PNG in a wrapping row with its name below, so a picture added to PNG
 * appears here without a change, and the name serves as both key and label.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { colors, PNG } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';

export function Pictures() {
  return (
    <View style={styles.pictures}>
      {Object.entries(PNG).map(([name, source]) => (
        <View key={name}>
          <Image source={source} style={styles.picture} resizeMode="contain" />
          <Text style={platformConfigStore.textStyles['label-disclaimer']}>{name}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  pictures: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  // Some pictures are white.
  picture: { width: 171, height: 171, backgroundColor: colors.inactive1 },
});
