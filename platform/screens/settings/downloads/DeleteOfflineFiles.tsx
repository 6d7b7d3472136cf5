/*
 * Offers to delete the offline copies and follows the work through a small state machine. The
 * state starts undefined, is set by a count of the stored entities, and moves through loading to
 * deleted, where a confirmation replaces the button. A download that succeeds brings the button
 * back.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/platform/components/elementary/Icon';
import { Text } from '@/platform/components/elementary/Text';
import { downloadsListener } from '@/platform/offline/listeners';
import { useIsOfflineActive } from '@/platform/offline/offlineActive';
import { OfflineEntityStatus } from '@/platform/offline/records/entity';
import { offlineEntities } from '@/platform/offline/records/offlineEntities';
import { deleteAllOfflineEntities } from '@/platform/offline/sync/allEntities';
import { useTranslations } from '@/platform/translations/useTranslations';
import { ButtonLoading } from './ButtonLoading';

type State = 'to_delete' | 'no_items' | 'loading' | 'deleted';

async function lookForCopies(): Promise<State> {
  const entities = await offlineEntities.getAll();
  // Entities marked Ignore don't count as copies, so an empty list and a list of nothing but those
  // both give 'no_items'.
  return entities.some(({ status }) => status !== OfflineEntityStatus.Ignore) ? 'to_delete' : 'no_items';
}

/** Removes every copy from the device. The items stay bookmarked. */
export function DeleteOfflineFiles({ testID }: { testID: string }) {
  const { f } = useTranslations();
  const isOfflineActive = useIsOfflineActive();
  const [state, setState] = useState<State>();

  // Until the count has come in, the state is undefined and the button stays disabled.
  useEffect(() => {
    lookForCopies().then(setState, (error: unknown) => console.warn('The copies are not counted', error));
    // A download that ends during the deletion must not take the spinner away, hence the check for
    // 'loading'. The returned remover ends the listening on unmount.
    return downloadsListener.addListener({ onSuccess: () => setState((now) => (now === 'loading' ? now : 'to_delete')) });
  }, []);

  const remove = async () => {
    setState('loading');
    // The spinner is drawn before the work begins.
    await new Promise((resolve) => setTimeout(resolve));
    try {
      await deleteAllOfflineEntities();
      setState('deleted');
    } catch (error) {
      console.error('The copies are not deleted', error);
      // Part of the copies may be gone after a failure, so they are counted anew. If that fails
      // too, 'to_delete' leaves the user a way to try again.
      setState(await lookForCopies().catch(() => 'to_delete' as const));
    }
  };

  if (state === 'deleted') {
    return (
      <View style={styles.row} testID={`${testID}-done`}>
        <Icon.ColorSVG name="Check" />
        <Text type="body" color="primaryBlack">
          {f('pages.settings.tabs.downloads.deleted')}
        </Text>
      </View>
    );
  }
  return (
    <ButtonLoading
      label={f('pages.settings.tabs.downloads.delete')}
      loading={state === 'loading'}
      disabled={!isOfflineActive || state !== 'to_delete'}
      onPress={() => void remove()}
      testID={testID}
    />
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 8 } });
