import { View } from 'react-native';
import { CameraIcon, IconTextInfo, NoPhoto, Photo, SocialUserPhoto, TextInfo } from '@/platform/components';
import { colors } from '@/platform/config/assets';
import { Example } from '@/platform/gallery/Example';

/**
 * The picture travels inside its own address and needs no file or request. The markup has to be
 * percent-encoded, since angle brackets, quotes and spaces are not valid in a URI as they stand.
 */
const portrait = `data:image/svg+xml,${encodeURIComponent('<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 9 9"><rect width="9" height="9" fill="tan"/><circle cx="4.5" cy="3.5" r="1.5"/><circle cx="4.5" cy="8" r="2.6"/></svg>')}`;
/**
 * Both states use the same icon and differ in colour. The const assertion keeps the name as the
 * literal 'Gem'; otherwise it would widen to string and no longer fit a prop that takes icon
 * names.
 */
const gem = {
  active: { name: 'Gem', style: { color: colors.accent1 } },
  inactive: { name: 'Gem', style: { color: colors.inactive1 } },
} as const;

export function Avatars() {
  return (
    <>
      <Example name="NoPhoto" note="24, 42, 96" onDark>
        <View style={{ flexDirection: 'row', gap: 16 }}>
          <NoPhoto size={24} firstName="ana" lastName="silva" />
          <NoPhoto size={42} firstName="Ana" />
          <NoPhoto size={96} firstName="Ana" lastName="Silva" textType="heading-xs" />
        </View>
      </Example>
      <Example name="Photo">
        <Photo photo={{ style: { sm: portrait } }} size={96} showIcon />
      </Example>
      <Example name="Photo" note="missing">
        <Photo size={96} showTitle={false}>
          <NoPhoto size={96} firstName="Ana" lastName="Silva" style={{ backgroundColor: colors.primary5 }} />
        </Photo>
      </Example>
      <Example name="SocialUserPhoto, CameraIcon">
        <View style={{ flexDirection: 'row', alignItems: 'center', gap: 16 }}>
          <SocialUserPhoto userId="1" userFirstName="Ana" userLastName="Silva" />
          <SocialUserPhoto userId="1" smallImage={portrait} />
          <CameraIcon />
        </View>
      </Example>
      <Example name="TextInfo, IconTextInfo" note="active, inactive, long">
        <TextInfo>Course</TextInfo>
        <IconTextInfo icon={gem}>150 points</IconTextInfo>
        <IconTextInfo icon={gem} isActive={false}>
          150 points
        </IconTextInfo>
        <IconTextInfo icon={gem}>150 points for everyone who finishes all lessons of this course before the end of June</IconTextInfo>
      </Example>
    </>
  );
}
