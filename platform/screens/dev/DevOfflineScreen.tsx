import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/platform/components/elementary/Text';
import { Form } from '@/platform/components/form/containers';
import { FormStickyHeader } from '@/platform/components/form/FormStickyHeader';
import { fastAccess } from '@/platform/offline/fastAccess';
import { downloadsListener } from '@/platform/offline/listeners';
import { offlineEntities } from '@/platform/offline/records/offlineEntities';
import { offlineFiles } from '@/platform/offline/records/offlineFiles';

type Records<Store extends { getAll: unknown }> = Store extends { getAll: () => Promise<infer Items> } ? Items : never;

const endOf = (address: string) => `...${address.slice(-50)}`;

/** What the offline stores hold, live while downloads run */
export function DevOfflineScreen() {
  const [entities, setEntities] = useState<Records<typeof offlineEntities>>([]);
  const [files, setFiles] = useState<Awaited<ReturnType<typeof offlineFiles.getAllWithKeys>>>([]);
  useEffect(() => {
    const load = () => {
      offlineEntities.getAll().then(setEntities, console.warn);
      offlineFiles.getAllWithKeys().then(setFiles, console.warn);
    };
    load();
    return downloadsListener.addListener({ onSuccess: load, onFailure: load, onChanges: load });
  }, []);
  return (
    <Form.ScrollView renderStickyHeader={() => <FormStickyHeader title="Dev offline" testID="dev-offline" />} testID="dev-offline">
      <View style={styles.page}>
        <Text type="all-caps">Fast access</Text>
        {Object.keys(fastAccess).map((key, index) => (
          <Text key={key} type="body-small">{`${index + 1} - ${key}`}</Text>
        ))}
        <Text type="all-caps">Entities</Text>
        {entities.map(({ key, contentKey, status, resources }) => (
          <View key={key}>
            <Text type="body-small">{`Key: ${key}`}</Text>
            <Text type="body-small">{`Content key: ${contentKey}`}</Text>
            <Text type="body-small">{`Status: ${status}`}</Text>
            {resources.map(({ remoteUrl, isDownloaded }) => (
              <Text key={remoteUrl} type="body-small" color={isDownloaded ? 'utilitySuccess1' : 'utilityError1'}>
                {endOf(remoteUrl)}
              </Text>
            ))}
          </View>
        ))}
        <Text type="all-caps">Files</Text>
        {files.map(([key, { ownerKeys }]) => (
          <View key={key}>
            <Text type="body-small">{`Remote url: ${endOf(key)}`}</Text>
            <Text type="body-small">{`Owners: ${ownerKeys.join(', ')}`}</Text>
          </View>
        ))}
      </View>
    </Form.ScrollView>
  );
}

const styles = StyleSheet.create({ page: { padding: 24, gap: 12 } });
