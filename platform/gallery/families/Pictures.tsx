import { Image, StyleSheet, Text, View } from 'react-native';
import { platformConfigStore } from '@/platform/config';
import { PNG } from '@/platform/config/assets';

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
  picture: { width: 171, height: 171 },
});
