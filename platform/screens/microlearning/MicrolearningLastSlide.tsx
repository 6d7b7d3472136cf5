/*
 * Shows how a lesson went, once the backend can tell. useLastSlideData supplies the outcome; until
 * then the slide shows a spinner, or a failure with a retry if loading ended without one. Outcome
 * then words the result by whether the lesson is completed, and its button hands control back
 * through onComplete.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { LessonStatus, type Maybe } from '@/platform/api/generated/schema';
import { Button } from '@/platform/components/elementary/Button';
import { Loading } from '@/platform/components/elementary/Loading';
import { Text } from '@/platform/components/elementary/Text';
import { LoadFailure } from '@/platform/components/page/LoadFailure';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import type { Microlearning } from '@/platform/microlearning/useData';
import { useLastSlideData } from '@/platform/microlearning/useLastSlideData';
import { useTranslations } from '@/platform/translations/useTranslations';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';

type Props = { microlearning: Microlearning; isActive: boolean; onComplete: () => void };

/**
 * May be undefined when the brand has no styles for the popup, hence the optional chaining
 * wherever it is used.
 */
const look = platformConfigStore.platformStyles['microlearning-popup'];

export function MicrolearningLastSlide({ microlearning: { uuid, label, points }, isActive, onComplete }: Props) {
  // The hook is told whether the slide is in sight, since the carousel can render it before the
  // user gets there.
  const { loadLastSlide, loading, outcome } = useLastSlideData(uuid ?? '', isActive);
  // Loading is tested first, so a retry shows the spinner instead of the failure, and an outcome
  // already held stays hidden while loading is true.
  if (loading || !outcome) {
    return (
      <View style={[styles.slide, styles.waiting]}>
        {loading ? (
          <Loading testID="microlearning-outcome-loading" />
        ) : (
          <LoadFailure onRetry={() => void loadLastSlide()} testID="microlearning-outcome-failure" />
        )}
      </View>
    );
  }
  // The outcome carries status and score; missing points count as 0.
  return <Outcome {...outcome} title={label} points={points ?? 0} onComplete={onComplete} />;
}

/**
 * Status and score may be null. A null status reads as not completed.
 */
type OutcomeProps = { status: Maybe<LessonStatus>; score: Maybe<number>; title: string; points: number; onComplete: () => void };

/**
 * While the lesson isn't completed, the message and the points line use their other wording and
 * the button stays disabled, so from this slide onComplete can't be called too early.
 */
function Outcome({ status, score, title, points, onComplete }: OutcomeProps) {
  const { f } = useTranslations();
  const isCompleted = status === LessonStatus.Completed;
  const texts = look?.lastSlideStyles;
  // The score shows only for a completed lesson and only if it is neither null nor 0; 66.67
  // appears as 67%. Boolean() matters here: a bare 0 would itself be rendered outside a Text,
  // which React Native rejects.
  return (
    <View style={styles.slide} testID="microlearning-outcome">
      <ScrollView contentContainerStyle={styles.words}>
        <Text type="body-large" accessibilityRole="header" style={[styles.text, texts?.text]}>
          {title.toUpperCase()}
        </Text>
        {isCompleted && Boolean(score) && (
          <View>
            <Text type="heading-xs" style={[styles.text, texts?.text]}>
              {f('popup.microlearning.lastSlide.score').toUpperCase()}
            </Text>
            <Text type="heading-xs" color="primary3" style={styles.text}>{`${Math.round(score ?? 0)}%`}</Text>
          </View>
        )}
        <Text type="body" style={[styles.text, texts?.text]}>
          {f(`popup.microlearning.lastSlide.message.${isCompleted ? 'completed' : 'notCompleted'}`, { title })}
        </Text>
        <Text type="body-bold" style={[styles.text, texts?.label]}>
          {`${f(`popup.microlearning.lastSlide.points.${isCompleted ? 'earned' : 'notEarned'}`)} ${points}`}
        </Text>
      </ScrollView>
      <Button
        label={f('pages.learningPath.navigation.complete').toUpperCase()}
        disabled={!isCompleted}
        onPress={onComplete}
        style={[styles.button, look?.button]}
        labelStyle={look?.buttonLabel}
        testID="microlearning-complete"
      />
    </View>
  );
}

/**
 * flexGrow lets short texts spread over the full height while long ones still scroll. On tablets
 * the button is centred with a minimum width; on phones it stretches between its margins.
 */
const styles = StyleSheet.create({
  slide: { flex: 1, backgroundColor: colors.whiteAbsolute, paddingBottom: 32 },
  waiting: { justifyContent: 'center' },
  words: { flexGrow: 1, justifyContent: 'space-evenly', gap: 24, padding: 32 },
  text: { textAlign: 'center' },
  button: { height: 73, ...(IS_TABLET_SCREEN ? { alignSelf: 'center', minWidth: 350 } : { marginHorizontal: 37 }) },
});
