/*
 * Draws one row of a surveys list: name, optional description and a button that opens the survey's
 * web page. A press first sends the analytics event and then opens the page, both from the same
 * `survey` address.
 */
import { StyleSheet, View } from 'react-native';
import { useAnalyticsInteractionEvents } from '@/platform/analytics/interactionEvents';
import type { SurveyItemFragment } from '@/platform/api/operations';
import { Button } from '@/platform/components/elementary/Button';
import { Separator } from '@/platform/components/elementary/Separator';
import { Text } from '@/platform/components/elementary/Text';
import { useOpenWebPage } from '@/platform/links/useOpenWebPage';
import { useTranslations } from '@/platform/translations/useTranslations';
import { screenSized } from '@/platform/utils/responsive/screenSized';

/**
 * All but the last two come straight from the query's fragment, so a list can spread a fetched
 * item into the row.
 */
type Props = Pick<SurveyItemFragment, 'id' | 'name' | 'description' | 'survey'> & { showSeparator: boolean; testID?: string };

export function SurveyItem({ id, name, description, survey, showSeparator, testID = '' }: Props) {
  const { f } = useTranslations();
  const openWebPage = useOpenWebPage();
  const { sendAE_SocialSurveyPressed } = useAnalyticsInteractionEvents();

  const open = () => {
    // The button is drawn even for a survey without an address; a press then neither counts nor
    // opens anything.
    if (!survey) return;
    // Not awaited, so a slow analytics call doesn't hold back the page.
    void sendAE_SocialSurveyPressed({ survey_id: id, survey_link: survey, survey_title: name });
    openWebPage({ url: survey, unlockOrientations: true });
  };
  return (
    <View style={styles.survey} testID={testID}>
      {showSeparator && <Separator style={styles.separator} />}
      <Text type="body-large">{name}</Text>
      {description ? <Text type="body">{description}</Text> : null}
      <Button label={f('pages.surveys.open')} onPress={open} style={styles.button} testID={`${testID}-open`} />
    </View>
  );
}

const styles = StyleSheet.create({
  survey: { paddingHorizontal: screenSized({ tablet: 48, default: 24 }), paddingBottom: 24, gap: 8 },
  separator: { marginBottom: 24 },
  button: { marginTop: 8 },
});
