/*
 * Draws the top of the leaderboard: the hero, then a title, the switch between scopes and the
 * user's standing. The hero needs no user, while the rest waits for a person. The header keeps no
 * state: a chosen scope goes up by id through onLocationChanged and comes back as selectedLocation
 * with a new standing.
 */
import { StyleSheet, View } from 'react-native';
import { PageType } from '@/platform/api/generated/schema';
import type { LeaderboardCurrentUserDataFragment, UserFragmentFragment } from '@/platform/api/operations';
import { Text } from '@/platform/components/elementary/Text';
import { ListingHeaderHero } from '@/platform/components/listing/ListingHeaderHero';
import { Subnavigation } from '@/platform/components/subnavigation/Subnavigation';
import { platformConfigStore } from '@/platform/config/store';
import { useTranslations } from '@/platform/translations/useTranslations';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { type Scope, ScopeTabs } from './ScopeTabs';
import { Standing } from './Standing';

/**
 * Without a person the scopes are left out too, as there is nobody to compare. Without a standing
 * just the summary is missing, and the scopes stay usable. A standing may be partial, and Standing
 * fills its gaps.
 */
type Props = {
  person?: UserFragmentFragment | null;
  standing?: Partial<LeaderboardCurrentUserDataFragment> | null;
  locations: readonly Scope[];
  selectedLocation: Scope;
  onLocationChanged: (id: string) => void;
  heroHeight: number;
  testID: string;
};

const { titleFont, subtitleFont } = platformConfigStore.platformFonts.leaderboard.header;
const { header: look, headerTitleContainer } = platformConfigStore.platformStyles.leaderboard;
/**
 * Built once outside the component, so the switch receives the same object on each render.
 */
const themed = { colors: { subnavigationUnderlay: 'transparent', subnavigationAccent: look.subnavigationAccentColor } };

/** The scopes to choose from, and where the user stands in the chosen one */
export function LeaderboardHeader({ person, standing, locations, selectedLocation, onLocationChanged, heroHeight, testID }: Props) {
  const { f } = useTranslations();
  // Both components take the same props, so one piece of JSX serves either. The choice hangs on a
  // constant and not on state; a type that changed between renders would make React mount the
  // switch anew.
  const Switch = IS_TABLET_SCREEN ? ScopeTabs : Subnavigation;
  return (
    <>
      <ListingHeaderHero
        hero={{ pageType: PageType.Leaderboard, title: f('pages.leaderboard.title'), titleColor: 'primaryWhite' }}
        heroHeight={heroHeight}
        titleContainerStyle={headerTitleContainer}
        testID={`${testID}-hero`}
      />
      {person && (
        <>
          <Text type={titleFont} accessibilityRole="header" style={[styles.text, look.title]} testID={`${testID}-title`}>
            {f('pages.leaderboard.sections.compare.title')}
          </Text>
          <Text type={subtitleFont} style={[styles.text, look.subtitle]} testID={`${testID}-subtitle`}>
            {f('pages.leaderboard.sections.compare.subtitle')}
          </Text>
          <View style={styles.scopes}>
            <Switch
              options={locations}
              selectedValue={selectedLocation.id}
              onSelectedValueChange={onLocationChanged}
              themed={themed}
              testID={`${testID}-subnavigation`}
            />
          </View>
          {standing && <Standing person={person} standing={standing} testID={testID} />}
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({ text: { textAlign: 'center' }, scopes: { marginTop: 16 } });
