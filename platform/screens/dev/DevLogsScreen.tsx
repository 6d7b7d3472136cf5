import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Button } from '@/platform/components/elementary/Button';
import { Link } from '@/platform/components/elementary/Link';
import { Separator } from '@/platform/components/elementary/Separator';
import { Text } from '@/platform/components/elementary/Text';
import { colors } from '@/platform/config/assets';
import { documentsFolder, listFolder } from '@/platform/device/files';
import { persistentStore } from '@/platform/device/persistentStore';
import { restartApp } from '@/platform/device/restart';
import { shareFile } from '@/platform/device/share';
import { Toggle } from '@/platform/screens/settings/frame/Toggle';
import { IS_FILE_LOGS_ENABLED_KEY } from '@/platform/utils/logger';

const report = (error: unknown) => console.debug('The logs are out of reach', error);

export function DevLogsScreen() {
  const navigation = useNavigation();
  const [isOn, setOn] = useState(false);
  const [files, setFiles] = useState<string[]>([]);
  useEffect(() => {
    persistentStore.getItem(IS_FILE_LOGS_ENABLED_KEY).then((value) => setOn(value === 'true'), report);
    listFolder(documentsFolder).then((names) => setFiles(names.filter((name) => name.startsWith('logs'))), report);
  }, []);

  const change = async (next: boolean) => {
    setOn(next);
    await persistentStore.setItem(IS_FILE_LOGS_ENABLED_KEY, String(next));
    await restartApp();
  };
  return (
    <SafeAreaView style={styles.screen}>
      <ScrollView contentContainerStyle={styles.page}>
        <Button label="Close" onPress={() => navigation.goBack()} />
        <Toggle text="File logging" value={isOn} onChange={(next) => void change(next).catch(report)} testID="file-logging" />
        <Text type="body-small">App restart is required</Text>
        <Separator />
        {files.length === 0 && <Text type="body">No log files</Text>}
        {files.map((name) => (
          <Link key={name} label={name} onPress={() => void shareFile(`${documentsFolder}/${name}`).catch(report)} />
        ))}
      </ScrollView>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.primaryWhite },
  page: { padding: 24, gap: 16 },
});
