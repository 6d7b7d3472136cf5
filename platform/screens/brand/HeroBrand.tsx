import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/components/elementary/Image';
import { Text } from '@/platform/components/elementary/Text';
import { ThemedBackdrop } from '@/platform/components/elementary/ThemedBackdrop';
import type { Themed } from '@/platform/components/elementary/useColorTheme';
import { Markdown } from '@/platform/components/markdown/Markdown';
import type { CustomMarkdownStyles } from '@/platform/components/markdown/styles';
import { platformConfigStore } from '@/platform/config/store';
import { BrandUUID } from '@/platform/constants/brands';
import { useOrientationContext } from '@/platform/utils/responsive/OrientationContext';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { useScreenSized } from '@/platform/utils/responsive/useScreenOriented';
import type { Brand } from './brandTabs';

const { textStyles, platformFonts } = platformConfigStore;
const heading6 = platformFonts.brand?.['hero-brand'].heading6 ?? 'body-large-bold';

/** The banner of a brand with its logo, and what it says of itself */
export function HeroBrand({ data, themed, testID }: { data: Brand; themed: Themed; testID: string }) {
  const { isLandscape } = useOrientationContext();
  const logoWidth = useScreenSized(({ screenWidth: w }) => ({ small: 0.85 * w, default: 0.88 * w, tablet: 0.68 * w }));
  const height = useScreenSized(({ screenWidth: w }) => ({ default: 1.065 * w, tablet: 400 }));
  const [isLogoLost, setLogoLost] = useState(false);
  const { banners, logo, brightness, description, name, uuid } = data;
  const tabletBanner = isLandscape ? banners?.desktop : banners?.tablet;
  const logoUrl = (brightness === 'Dark' ? logo?.light : logo?.dark)?.url;
  const hasLogo = Boolean(logoUrl) && !isLogoLost;
  return (
    <View style={{ backgroundColor: themed?.colors?.brandStatementBackground }}>
      <Image
        uri={(IS_TABLET_SCREEN ? tabletBanner : banners?.mobile)?.url}
        style={{ width: '100%', height, resizeMode: 'cover' }}
        testID={`${testID}-background-image`}
      >
        <View
          {...(hasLogo && { accessible: true, accessibilityRole: 'header', accessibilityLabel: name ?? '' })}
          style={[styles.logo, uuid === BrandUUID.Plainfold && styles.logoAtTop]}
        >
          {hasLogo ? (
            <Image
              uri={logoUrl}
              accessibilityLabel={name ?? ''}
              onError={() => setLogoLost(true)}
              style={{ width: logoWidth, aspectRatio: 2, resizeMode: 'contain' }}
              testID={`${testID}-logo-image`}
            />
          ) : (
            <Text
              type={IS_TABLET_SCREEN ? 'hero-title' : 'hero-title-mobile'}
              color={brightness === 'Dark' ? 'primaryWhite' : 'primaryBlack'}
              accessibilityRole="header"
              style={styles.name}
              testID={`${testID}-name`}
            >
              {name}
            </Text>
          )}
        </View>
      </Image>
      {!!description && (
        <View style={[styles.statement, isLandscape && styles.statementAside]}>
          <ThemedBackdrop name={themed?.images?.brandStatementBackground} style={{ transform: [{ scale: 1.2 }] }} />
          <Markdown customStyles={getStatementStyles(themed)} testID={`${testID}-description`}>
            {description}
          </Markdown>
        </View>
      )}
    </View>
  );
}

function getStatementStyles(themed: Themed): CustomMarkdownStyles {
  const color = themed?.colors?.brandStatementText;
  const centred = { color, textAlign: 'center' } as const;
  return {
    heading1: { ...textStyles['heading-l'], ...centred },
    heading2: { ...textStyles['heading-m'], ...centred },
    heading3: { ...textStyles['heading-s'], ...centred },
    heading4: { ...textStyles['heading-xs'], ...centred },
    heading5: { ...textStyles['body-large'], ...centred },
    heading6: { ...textStyles[heading6], ...centred },
    body: { ...textStyles['body-large'], ...centred },
    bullet: { ...textStyles['body-large'], color },
    bold: { ...textStyles['body-large-bold'], color },
    quote: { borderColor: color },
    blockPadding: { paddingVertical: 0 },
    blockMargin: { marginVertical: 0 },
    image: { maxHeight: 50 },
    inline: { justifyContent: 'center' },
  };
}

const styles = StyleSheet.create({
  logo: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  name: { textAlign: 'center', paddingHorizontal: 24 },
  logoAtTop: { alignItems: 'flex-start', justifyContent: 'flex-start', paddingTop: 60 },
  statement: {
    overflow: 'hidden',
    justifyContent: 'center',
    minHeight: IS_TABLET_SCREEN ? 126 : 90,
    paddingHorizontal: IS_TABLET_SCREEN ? 163 : 24,
    paddingVertical: IS_TABLET_SCREEN ? 42 : 45,
  },
  statementAside: IS_TABLET_SCREEN ? { minHeight: 192, paddingVertical: 64 } : {},
});
