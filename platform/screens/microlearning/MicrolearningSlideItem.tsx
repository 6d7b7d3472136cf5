import { useState } from 'react';
import { View } from 'react-native';
import { colors } from '@/platform/config/assets';
import type { LessonConfig } from '@/platform/constants/lessonConfig';
import type { MicrolearningModule } from '@/platform/microlearning/useMicrolearningDetailsData';
import { LrsWebView } from '@/platform/screens/web-view/LrsWebView';
import { secureUri } from '@/platform/utils/text';

type Props = { module: MicrolearningModule; lessonConfig: LessonConfig; isActive: boolean };

/** A module of a short lesson. It loads when it is first reached: content records that it was begun. */
export function MicrolearningSlideItem({ module, lessonConfig, isActive }: Props) {
  const [isReached, setReached] = useState(isActive);
  if (isActive && !isReached) setReached(true);
  return (
    <View style={{ flex: 1, backgroundColor: colors.whiteAbsolute }}>
      {isReached && module.url && (
        <LrsWebView url={secureUri(module.url)} lessonConfig={lessonConfig} authorized testID={`microlearning-module-${module.id}`} />
      )}
    </View>
  );
}
