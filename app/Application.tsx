import { Text } from 'react-native';

export function Application() {
  return <Text>Zaq</Text>;
}
