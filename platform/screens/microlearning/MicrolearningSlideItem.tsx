import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { colors } from '@/platform/config/assets';
import type { LessonConfig } from '@/platform/constants/lessonConfig';
import type { MicrolearningModule } from '@/platform/microlearning/useMicrolearningDetailsData';
import { LrsWebView } from '@/platform/screens/web-view/LrsWebView';
import { secureUri } from '@/platform/utils/text';

type Props = { module: MicrolearningModule; lessonConfig: LessonConfig; isActive: boolean };

/** Milliseconds in which a module that was left can still record what was done there */
const TIME_TO_RECORD = 10_000;

/** A module of a short lesson. Only the one in sight has a page, which records that it was begun, and may speak. */
export function MicrolearningSlideItem({ module, lessonConfig, isActive }: Props) {
  const [isOpen, setOpen] = useState(isActive);
  if (isActive && !isOpen) setOpen(true);
  useEffect(() => {
    if (isActive) return;
    const timer = setTimeout(() => setOpen(false), TIME_TO_RECORD);
    return () => clearTimeout(timer);
  }, [isActive]);
  return (
    <View style={{ flex: 1, backgroundColor: colors.whiteAbsolute }}>
      {isOpen && module.url && (
        <LrsWebView
          url={secureUri(module.url)}
          name={module.name}
          lessonConfig={lessonConfig}
          authorized
          isInSight={isActive}
          testID={`microlearning-module-${module.id}`}
        />
      )}
    </View>
  );
}
