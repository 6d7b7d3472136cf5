/*
 * Ties the leaderboard together: the selected scope drives the pager, and the pager feeds the
 * rows, the standing in the header and the footer. Choosing another scope sets state here, which
 * gives useLeaderboardPager a new location to load. The current user decides which scopes are on
 * offer and which row is marked as their own. withError wraps the screen, while failures of the
 * pager are shown by the footer.
 */
import { useEffect, useState } from 'react';
import { LayoutAnimation, StyleSheet } from 'react-native';
import { useFocusedAE_ScreenViewed } from '@/platform/analytics/screenViews';
import { Separator } from '@/platform/components/elementary/Separator';
import { withError } from '@/platform/components/errors/ErrorBoundary';
import { Form } from '@/platform/components/form/containers';
import { FormHeader } from '@/platform/components/form/FormHeader';
import { HeaderFloating } from '@/platform/components/headers/HeaderFloating';
import { useHeroHeight } from '@/platform/components/listing/useHeroHeight';
import { platformConfigStore } from '@/platform/config/store';
import { useCurrentUser } from '@/platform/profile/currentUser';
import { useTranslations } from '@/platform/translations/useTranslations';
import { Leader } from './Leader';
import { LeaderboardFooter } from './LeaderboardFooter';
import { LeaderboardHeader } from './LeaderboardHeader';
import { getLeaderKey, useLeaderboardPager } from './useLeaderboardPager';

/**
 * Has to hold at least one scope, as the first one is selected from the start, before the user is
 * known.
 */
const { locations } = platformConfigStore.platformConstants.leaderboard;
const { separatorStyle } = platformConfigStore.platformStyles.leaderboard;
const testID = 'leaderboard';

/** Who earned the most points last month, near the user or in the whole world */
function Leaderboard() {
  const { f } = useTranslations();
  const { currentUser, loading } = useCurrentUser();
  const [selected, setSelected] = useState(locations[0]!);
  // The pager takes the name, which is the location the query understands. The id serves to tell
  // the scopes apart in the switch.
  const pager = useLeaderboardPager(selected.name);
  const heroHeight = useHeroHeight();
  useFocusedAE_ScreenViewed();
  // Runs after mounting and whenever loading flips. configureNext applies to the next layout
  // change alone, so it has to be asked for again each time.
  useEffect(() => LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut), [loading]);

  // Only whoever has a retailer or a shop can be compared there.
  const offered = locations.filter(({ name }) => (name !== 'Retailer' || currentUser?.retailer) && (name !== 'Door' || currentUser?.door));
  // A row without a uuid is never the user's own: without the Boolean check, a missing uuid could
  // equal the missing uuid of a user who is not loaded yet. An id that is not on offer leaves the
  // selected scope as it is. The separator waits for the first item, so it does not stand above an
  // empty list.
  return (
    <Form.FlatList
      keepsPlace
      items={pager.items}
      keyExtractor={getLeaderKey}
      renderItem={({ item, index }) => (
        <Leader
          item={item}
          index={index}
          isCurrentUser={Boolean(item.uuid) && item.uuid === currentUser?.uuid}
          testID={`${testID}-user-${index}`}
        />
      )}
      renderHeader={() => (
        <>
          <FormHeader
            renderHeaderContent={() => (
              <LeaderboardHeader
                person={currentUser}
                standing={pager.user}
                locations={offered}
                selectedLocation={selected}
                onLocationChanged={(id) => setSelected(offered.find((one) => one.id === id) ?? selected)}
                heroHeight={heroHeight}
                testID={`${testID}-header`}
              />
            )}
            testID={`${testID}-form-header`}
          />
          {pager.items.length > 0 && <Separator style={[styles.separator, separatorStyle]} />}
        </>
      )}
      renderFooter={() => <LeaderboardFooter pager={pager} testID={testID} />}
      renderFloatingHeader={() => <HeaderFloating title={f('pages.leaderboard.title')} testID={`${testID}-header`} />}
      floatingHeaderThreshold={heroHeight}
      statusBarParams={{ type: 'white-gradient' }}
      testID={`${testID}-screen`}
    />
  );
}

export const LeaderboardScreen = withError(Leaderboard);

const styles = StyleSheet.create({ separator: { flexGrow: 0 } });
