import { type RouteProp, useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Bundle } from '@/platform/api/generated/schema';
import { CardMetadata } from '@/platform/components/cards/CardMetadata';
import { ButtonAE } from '@/platform/components/elementary/Button';
import { Icon } from '@/platform/components/elementary/Icon';
import { Text } from '@/platform/components/elementary/Text';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import type { AllRoutes } from '@/platform/constants/routeParams';
import type { commonDetailsRoutes } from '@/platform/constants/routes';
import { useTranslations } from '@/platform/translations/useTranslations';
import { type ResourceRecord, rootTestID, TEXT_MARGIN, useSidePadding } from './ResourceContext';

type Props = {
  data: ResourceRecord;
  align?: 'left' | 'center';
  /** Called to open the document, where there is one */
  onDownload?: () => void;
  offline?: boolean;
};

const { platformConstants, platformFonts, platformStyles, applicationType } = platformConfigStore;
const { durationTitle } = platformConstants['resource-details'].intro;
const fonts = platformFonts['resource-details'].intro;
const look = platformStyles['resource-details'].intro;
const testID = `${rootTestID}-intro`;

/** What a resource is called, and what it takes */
export function Intro({ data, align = 'center', onDownload, offline }: Props) {
  const { isRetailOperations } = useRoute<RouteProp<AllRoutes, typeof commonDetailsRoutes.RESOURCE_DETAILS>>().params;
  const { f } = useTranslations();
  const { name, subtitle, duration, brand, bundle, materials } = data;
  const isLeft = align === 'left';
  const textStyle = isLeft ? styles.leftText : styles.centredText;
  const itemStyle = { alignSelf: isLeft ? 'flex-start' : 'center' } as const;
  const showsBrand = !applicationType.isMonobrand && !isRetailOperations && bundle !== Bundle.Rsm;
  const durationKey = materials?.name === 'Audio' ? 'pages.resources.details.duration.mono.mobile' : durationTitle;
  return (
    <View style={[{ marginHorizontal: useSidePadding(TEXT_MARGIN) }, look.root]}>
      {showsBrand ? (
        <Text type="body" style={[textStyle, look.brand]} testID={`${testID}-brand`}>
          {brand?.name}
        </Text>
      ) : (
        <View style={look.brand} />
      )}
      <Text type={fonts.title} accessibilityRole="header" style={[textStyle, styles.title]} testID={`${testID}-title`}>
        {name}
      </Text>
      {!!subtitle && (
        <Text type="body" color="primary3" style={[textStyle, styles.subtitle]} testID={`${testID}-subtitle`}>
          {subtitle}
        </Text>
      )}
      {!!duration && !onDownload && (
        <View style={[styles.duration, itemStyle, { marginTop: subtitle ? 24 : 16 }]}>
          <Icon.ColorSVG name="Clock" style={{ width: 16, height: 16, stroke: colors.primaryBlack }} />
          <Text type={fonts.duration} testID={`${testID}-duration`}>
            {f(durationKey, { duration })}
          </Text>
        </View>
      )}
      {onDownload && (
        <>
          <View style={[styles.row, itemStyle]}>
            <CardMetadata
              data={data}
              duration={duration}
              colorName="primary3"
              hideLikes
              hideBookmark
              hidePoints
              hideCommentsCounter
              testID={testID}
            />
          </View>
          <ButtonAE
            label={f('actions.open')}
            analyticsID="download"
            disabled={offline}
            onPress={onDownload}
            style={[styles.row, itemStyle]}
            testID={`${testID}-download`}
          />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  centredText: { textAlign: 'center' },
  leftText: { marginBottom: 16 },
  title: { marginTop: 8 },
  subtitle: { marginTop: 16 },
  duration: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  row: { marginTop: 24 },
});
