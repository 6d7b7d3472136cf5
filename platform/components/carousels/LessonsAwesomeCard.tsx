import { ImageBackground, StyleSheet, View } from 'react-native';
import { Text } from '@/platform/components/elementary/Text';
import { colors, PNG } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { screenSized } from '@/platform/utils/responsive/screenSized';

type Props = { title?: string; message: string; subMessage?: string; invertedColors?: boolean; testID?: string };

const look = platformConfigStore.platformStyles.lessons?.['awesome-card'];
const showTitle = platformConfigStore.platformConstants.lessons['awesome-card']?.showTitle;
const { isMonobrand } = platformConfigStore.applicationType;

/** Praises those who have done everything there was. */
export function LessonsAwesomeCard({ title, message, subMessage, invertedColors = false, testID = '' }: Props) {
  const colorValue = (invertedColors && look?.invertedTextColor && colors[look.invertedTextColor]) || colors.primaryWhite;
  const content = (
    <View style={styles.content}>
      {showTitle && !!title && (
        <Text type="all-caps" colorValue={colorValue} style={styles.text} testID={`${testID}-message-title`}>
          {title}
        </Text>
      )}
      <Text
        type={screenSized({ small: 'body-large', default: 'heading-xs' })}
        colorValue={colorValue}
        style={[styles.text, styles.message, look?.description]}
        testID={`${testID}-message`}
      >
        {message}
      </Text>
      <Text type="body-small-bold" colorValue={colorValue} style={styles.text} testID={`${testID}-subMessage`}>
        {subMessage}
      </Text>
    </View>
  );
  if (isMonobrand) return <View style={[styles.card, look?.card, invertedColors && look?.invertedCard]}>{content}</View>;
  return (
    <ImageBackground source={PNG.BackgroundGradient} resizeMode="cover" imageStyle={styles.picture} style={styles.card} testID={testID}>
      {content}
    </ImageBackground>
  );
}

const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    maxWidth: screenSized({ tablet: 327 }),
    marginHorizontal: screenSized({ tablet: 38, default: 24 }),
    marginBottom: 48,
    borderRadius: 4,
    overflow: 'hidden',
    justifyContent: 'center',
  },
  picture: { transform: [{ scale: 1.2 }] },
  content: {
    alignItems: 'center',
    paddingHorizontal: screenSized({ tablet: 38, default: 24 }),
    paddingVertical: screenSized({ small: 52, tablet: 62, default: 74 }),
  },
  text: { textAlign: 'center' },
  message: { marginVertical: 24 },
});
