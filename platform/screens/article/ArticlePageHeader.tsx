import { View } from 'react-native';
import { commonStyles } from '@/platform/components/elementary/commonStyles';
import { ThemedBackdrop } from '@/platform/components/elementary/ThemedBackdrop';
import { HeaderDetails } from '@/platform/components/headers/HeaderDetails';
import { platformConfigStore } from '@/platform/config/store';
import { ArticleDetailsTestID as testID, useArticleContext } from './ArticleContext';
import { ArticleInfo } from './ArticleInfo';

const { platformStyles, platformConstants } = platformConfigStore;
const { brandStatementImageContainer } = platformStyles['article-details'];
const border = platformConstants['article-details']['article-page-header']?.showBottomBorder && commonStyles.headerBottomBorder;

/** The header that scrolls with the page, and what the article is */
export function ArticlePageHeader() {
  const { article, themed, statusBarParams } = useArticleContext();
  const { brandStatementBackground, headerBackground, headerText } = themed?.colors ?? {};
  return (
    <View style={[{ backgroundColor: brandStatementBackground }, brandStatementImageContainer]}>
      <ThemedBackdrop name={themed?.images?.brandStatementBackground} style={{ transform: [{ rotate: '180deg' }] }} />
      <HeaderDetails
        entity={article}
        bundle={article?.bundle ?? undefined}
        themed={themed}
        useAE
        colorValue={headerText}
        backgroundColor={brandStatementBackground ?? headerBackground}
        statusBarParams={statusBarParams}
        style={border}
        testID={`${testID}-header`}
      />
      {article && <ArticleInfo article={article} />}
    </View>
  );
}
