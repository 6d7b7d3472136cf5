import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/platform/components/elementary/Button';
import { Input } from '@/platform/components/elementary/Input';
import { Text } from '@/platform/components/elementary/Text';
import { BRIGHTCOVE_VANTO_DEFAULT_ACCOUNT_ID } from '@/platform/constants/environment';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { routes } from '@/platform/constants/routes';
import { Toggle } from '@/platform/screens/settings/frame/Toggle';

/** Plays any recording of the video service. */
export function Player() {
  const navigation = useNavigation<NavigationProp<AllRoutes>>();
  const [brightcoveAccountId, setAccountId] = useState(BRIGHTCOVE_VANTO_DEFAULT_ACCOUNT_ID);
  const [brightcoveId, setVideoId] = useState('6300000000001');
  const [audioOnly, setAudioOnly] = useState(true);
  return (
    <View style={styles.block}>
      <Text type="body-bold">Testing block for Brightcove audio/video</Text>
      <Input label="Brightcove account id:" value={brightcoveAccountId} onChangeText={setAccountId} />
      <Input label="Brightcove audio/video id:" value={brightcoveId} onChangeText={setVideoId} />
      <Toggle text="Audio only" value={audioOnly} onChange={setAudioOnly} testID="audio-only" />
      <Button
        label="Open player"
        onPress={() => navigation.navigate(routes.VIDEO_PLAYER, { video: { brightcoveId, brightcoveAccountId, audioOnly } })}
      />
    </View>
  );
}

const styles = StyleSheet.create({ block: { gap: 12, marginVertical: 24 } });
