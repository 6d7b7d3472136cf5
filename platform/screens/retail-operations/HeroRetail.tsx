import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PageType } from '@/platform/api/generated/schema';
import { Text } from '@/platform/components/elementary/Text';
import { HeroImage } from '@/platform/components/heroes/HeroImage';
import type { ColorName } from '@/platform/config/types/palette';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useOrientationContext } from '@/platform/utils/responsive/OrientationContext';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';

export function HeroRetail({ testID }: { testID: string }) {
  const { f } = useTranslations();
  const { screenWidth } = useOrientationContext();
  const [color, setColor] = useState<ColorName>('primaryWhite');
  return (
    <HeroImage
      pageType={PageType.RetailOperations}
      titleText={f('pages.retailOperations.preTitle')}
      titleTextType="hero-subtitle-mobile"
      titleStyle={styles.text}
      setInnerTextColor={setColor}
      style={[styles.hero, { minHeight: IS_TABLET_SCREEN ? 400 : screenWidth * 1.065 }]}
      testID={testID}
    >
      <View style={styles.title}>
        <Text
          type={IS_TABLET_SCREEN ? 'hero-title' : 'hero-title-mobile'}
          color={color}
          accessibilityRole="header"
          style={styles.text}
          testID={`${testID}-title`}
        >
          {f('pages.retailOperations.title')}
        </Text>
      </View>
    </HeroImage>
  );
}

const styles = StyleSheet.create({
  hero: { justifyContent: 'center', paddingVertical: 24 },
  text: { textAlign: 'center' },
  title: { paddingHorizontal: 24 },
});
