/*
 * Shows a button for each social network a brand has links to and, after a press, a dialog listing
 * that network's links. The links are sorted, filtered and grouped by type on each render, and
 * both the buttons and the dialog read from those groups. The selected type is the only state:
 * setting it opens the dialog, clearing it closes it. Choosing a link reports the network to
 * analytics and opens the address.
 */
import { groupBy, sortBy } from 'es-toolkit/array';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useAnalyticsInteractionEvents } from '@/platform/analytics/interactionEvents';
import { type Maybe, SocialLinkType } from '@/platform/api/generated/schema';
import { BottomModalDialog } from '@/platform/components/dialogs/BottomModalDialog';
import { Icon } from '@/platform/components/elementary/Icon';
import { Text } from '@/platform/components/elementary/Text';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import type { Themed } from '@/platform/components/elementary/useColorTheme';
import { colors } from '@/platform/config/assets';
import type { ColorSVGName } from '@/platform/config/types/drawings';
import { openLink } from '@/platform/links/openLink';
import { screenSized } from '@/platform/utils/responsive/screenSized';
import { SocialButton } from './SocialButton';

/**
 * Everything may be null: a missing delta counts as 0, a missing title is replaced by the brand's
 * name, and an entry without type or link is dropped.
 */
type SocialLink = { delta: Maybe<number>; type: Maybe<SocialLinkType>; link: Maybe<string>; title: Maybe<string> };

type Props = {
  connectTitle: string;
  data: { name: Maybe<string>; links: Maybe<readonly SocialLink[]> };
  themed?: Themed;
  testID: string;
};

/**
 * Partial, so a type without an entry here still gets its button, with an undefined icon name.
 */
const socialIconNames: Partial<Record<string, ColorSVGName>> = {
  [SocialLinkType.Instagram]: 'BrandInstagram',
  [SocialLinkType.Youtube]: 'BrandYoutube',
  [SocialLinkType.Twitter]: 'BrandTwitter',
  [SocialLinkType.Tiktok]: 'BrandTiktok',
  [SocialLinkType.Pinterest]: 'BrandPinterest',
  [SocialLinkType.Facebook]: 'BrandFacebook',
  [SocialLinkType.X]: 'BrandX',
};

/** Where to follow a brand: a button for each network, which offers the brand's pages there */
export function ConnectSection({ connectTitle, data, themed, testID }: Props) {
  // The type whose links are on show; undefined means that the dialog is closed.
  const [selected, setSelected] = useState<string>();
  const { sendAE_SocialButton } = useAnalyticsInteractionEvents();
  // Sorting first fixes both orders, since groups appear in the order of their first link. Youtube
  // with delta 2, Instagram with 1 and Youtube with 0 give Youtube first, holding 0 and 2, then
  // Instagram. The filter must precede the grouping, which relies on type being set.
  const groups = groupBy(
    sortBy(data.links ?? [], [({ delta }) => delta ?? 0]).filter(({ type, link }) => type && link),
    ({ type }) => type!,
  );
  const types = Object.keys(groups) as SocialLinkType[];
  // Placed after the hooks, whose number must not vary between renders. With no usable link, the
  // title is left out too.
  if (types.length === 0) return null;

  // Neither call is awaited, so opening the link does not wait for the analytics event.
  const open = ({ type, link }: SocialLink) => {
    void sendAE_SocialButton({ social_name: type });
    void openLink(link);
  };
  return (
    <View style={[styles.section, { backgroundColor: themed?.colors?.connectBackground }]} testID={testID}>
      <Text
        type="heading-xs"
        colorValue={themed?.colors?.connectText}
        accessibilityRole="header"
        style={styles.title}
        testID={`${testID}-title`}
      >
        {connectTitle}
      </Text>
      <View style={styles.buttons}>
        {types.map((type) => (
          <SocialButton
            key={type}
            type={type}
            iconName={socialIconNames[type]}
            onPress={() => setSelected(type)}
            themed={themed}
            testID={`${testID}-${type.toLowerCase()}-icon`}
          />
        ))}
      </View>
      <BottomModalDialog
        visible={selected !== undefined}
        label={selected}
        onClose={() => setSelected(undefined)}
        testID={`${testID}-links-modal`}
      >
        <ScrollView style={styles.links}>
          {groups[selected as SocialLinkType]?.map((item, index) => (
            <TouchableOpacity
              key={index}
              accessibilityRole="link"
              onPress={() => open(item)}
              style={[styles.link, index > 0 && styles.nextLink]}
              testID={`${testID}-open-link`}
            >
              <Text type="body" numberOfLines={1} style={styles.label} testID={`${testID}-open-link-text`}>
                {item.title || data.name}
              </Text>
              <Icon.SVG name="OpenLink" />
            </TouchableOpacity>
          ))}
        </ScrollView>
      </BottomModalDialog>
    </View>
  );
}

/**
 * Small screens get wider sides, which leaves less room for the row of buttons.
 */
const SIDE = screenSized({ small: 52, default: 24 });

/**
 * On small screens the title's margin of -28 takes back part of the 52 at the side, leaving the
 * same 24 as elsewhere. The list of links does not grow, so it is no taller than its content
 * needs.
 */
const styles = StyleSheet.create({
  section: { paddingVertical: 64, paddingHorizontal: SIDE },
  title: { textAlign: 'center', marginBottom: 32, marginHorizontal: screenSized({ small: -28, default: 0 }) },
  // The outer buttons need no space beside them: on small phones, a second one fits into the row.
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', marginHorizontal: -4 },
  links: { flexGrow: 0 },
  link: { height: 50, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16, paddingHorizontal: 16 },
  nextLink: { borderTopWidth: 1, borderTopColor: colors.borderDark },
  label: { flexShrink: 1 },
});
