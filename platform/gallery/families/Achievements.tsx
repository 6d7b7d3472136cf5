/*
 * Shows achievements as large and small badges, as a single icon and as a titled section. The
 * badges come from one helper that fixes the bundle, brand and picture path, so the samples differ
 * by id, name and date alone.
 */
import { StyleSheet, View } from 'react-native';
import { Achievement, AchievementIcon, AchievementSection } from '@/platform/components';
import type { Achievement as AchievementItem } from '@/platform/constants/routeParams';
import { Example } from '@/platform/gallery/Example';
import { picture } from '@/platform/gallery/sampleContent';

/**
 * The id also picks the picture: `service-star` asks for `badges/service-star.jpg`, so a new badge
 * needs an image of that name. Spread fields escape TypeScript's check for excess properties, so a
 * key the type does not list would still compile here.
 */
const badge = (id: string, name: string, achievementDate?: string): AchievementItem => ({
  ...{ id, name, achievementDate },
  bundle: 'Badge',
  brand: { name: 'Solvane' },
  image: picture(`badges/${id}.jpg`),
});

const earned = badge('service-star', 'Service Star', '2026-05-01T10:00:00Z');
/**
 * The missing date is what sets this badge apart as locked; the long name tests how the text
 * wraps.
 */
const locked = badge('colour-artist', 'Colour Artist for everybody who knows each shade by its name');

export const Achievements = () => (
  <>
    <Example name="Achievement, earned and locked">
      <View style={styles.row}>
        <Achievement data={earned} />
        <Achievement data={locked} />
        <Achievement data={earned} big={false} />
      </View>
    </Example>
    <Example name="AchievementIcon" note="large, with its ring">
      <AchievementIcon data={earned} size="large" withShadow />
    </Example>
    <Example name="AchievementSection">
      <AchievementSection
        title="What you will earn"
        data={[earned, locked, badge('skincare-expert', 'Skincare Expert')]}
        themed={undefined}
      />
    </Example>
  </>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', gap: 24 } });
