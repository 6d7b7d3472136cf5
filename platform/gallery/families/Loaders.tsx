import { useState } from 'react';
import { View } from 'react-native';
import { Button, DashedLine, Image, Loading, ProfileSkeletonView } from '@/platform/components';
import { Example } from '@/platform/gallery/Example';

const picture = (color: string) =>
  `data:image/svg+xml,${encodeURIComponent(`<svg xmlns="http://www.w3.org/2000/svg" width="600" height="400"><rect width="600" height="400" fill="${color}"/></svg>`)}`;

export function Loaders() {
  const [color, setColor] = useState('teal');
  return (
    <>
      <Example name="Loading">
        <View style={{ height: 80 }}>
          <Loading />
        </View>
      </Example>
      <Example name="Loading" note="light-content" onDark>
        <View style={{ height: 80 }}>
          <Loading color="light-content" />
        </View>
      </Example>
      <Example name="Image" note="width alone, changed address">
        <Image uri={picture(color)} style={{ width: 240 }} />
        <Button size="small" label="Change" style={{ width: 240 }} onPress={() => setColor(color === 'teal' ? 'coral' : 'teal')} />
      </Example>
      <Example name="Image" note="without address, and with one that fails">
        <View style={{ flexDirection: 'row', gap: 16 }}>
          <Image style={{ width: 160, height: 100 }} />
          <Image uri="/missing.png" style={{ width: 160, height: 100 }} />
        </View>
      </Example>
      <Example name="DashedLine">
        <DashedLine lineLength={120} />
        <DashedLine lineLength={40} axis="vertical" dashColor="accent1" />
      </Example>
      <Example name="ProfileSkeletonView">
        <ProfileSkeletonView />
      </Example>
    </>
  );
}
