import type { ComponentType, ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useAnalyticsNavigationEvents } from '@/platform/analytics/navigationEvents';
import { Loading } from '@/platform/components/elementary/Loading';
import { platformConfigStore } from '@/platform/config/store';
import { tabs } from '@/platform/constants/routes';
import { useBannerLink } from '@/platform/links/useBannerLink';
import { useHomeContext } from '@/platform/screens/home/HomeContext';
import { MissingPart } from '@/platform/screens/home/sections/MissingPart';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { HomeScreenConstants } from './HomeScreenConstants';
import { TitleHeader } from './TitleHeader';
import { TrapdoorSection } from './TrapdoorSection';

type Props = {
  /** Component drawn around each tile */
  BackgroundComponent?: ComponentType<{ style?: StyleProp<ViewStyle>; children?: ReactNode }>;
  /** Number of tiles shown at most */
  limit?: number;
  /** Whether the tiles are as wide as if there were three of them */
  useFixedSizeImages?: boolean;
};

const { home, analytics } = platformConfigStore.platformConstants;
const header = home['trapdoors-section']?.header;
const outerPadding = IS_TABLET_SCREEN ? 48 : 68;
const { firstItemTopPadding = outerPadding, lastItemBottomPadding = outerPadding } = home['trapdoor-section'] ?? {};

/** Large tiles that lead to other places */
export function TrapdoorsSection({ BackgroundComponent = View, limit, useFixedSizeImages = false }: Props) {
  const { trapdoors } = useHomeContext();
  const { sendAE_NavigationUsed } = useAnalyticsNavigationEvents();
  const openLink = useBannerLink();
  if (trapdoors?.loading) return <Loading style={styles.loading} testID="trapdoors-loading" />;
  const shown = trapdoors?.page?.items?.slice(0, limit) ?? [];
  if (!shown.length) return <MissingPart name="trapdoors" />;

  const open = ({ name, link }: (typeof shown)[number]) => {
    if (analytics.trapdoorsAnalyticsEnabled) {
      const params = { navigation_type: 'trapdoor', navigation_subcategory: name, navigation_title: name };
      void sendAE_NavigationUsed(tabs.HOME, null, params);
    }
    if (link) openLink(link);
  };
  return (
    <>
      {header && <TitleHeader {...header} />}
      <View style={styles.tiles}>
        {shown.map((trapdoor, place) => (
          <BackgroundComponent
            key={trapdoor.id}
            style={[styles.tile, place === 0 && styles.first, place === shown.length - 1 && styles.last, header && styles.belowHeader]}
          >
            <TrapdoorSection
              title={trapdoor.name ?? ''}
              description={trapdoor.subtitle ?? ''}
              image={trapdoor.image?.url}
              onPress={() => open(trapdoor)}
              trapdoorsCount={shown.length}
              useFixedSizeImages={useFixedSizeImages}
              testID={trapdoor.name ?? ''}
            />
          </BackgroundComponent>
        ))}
      </View>
    </>
  );
}

const sides = IS_TABLET_SCREEN ? HomeScreenConstants.SIDES_PADDING_HORIZONTAL : undefined;

const styles = StyleSheet.create({
  loading: { marginVertical: 8 },
  tiles: { flexDirection: IS_TABLET_SCREEN ? 'row' : 'column' },
  tile: { alignItems: 'center' },
  first: { paddingTop: firstItemTopPadding, ...(IS_TABLET_SCREEN && { paddingStart: sides }) },
  last: { paddingBottom: lastItemBottomPadding, ...(IS_TABLET_SCREEN && { paddingEnd: sides }) },
  belowHeader: { paddingTop: 40 },
});
