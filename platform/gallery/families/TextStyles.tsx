import { Text } from 'react-native';
import { platformConfigStore } from '@/platform/config/store';
import { Example } from '@/platform/gallery/Example';

export function TextStyles() {
  return Object.entries(platformConfigStore.textStyles).map(([name, style]) => (
    <Example key={name} name={name} note={[style.fontSize, style.lineHeight, style.fontFamily, style.fontWeight].filter(Boolean).join(' ')}>
      <Text style={style}>Radiant skin, step by step</Text>
    </Example>
  ));
}
