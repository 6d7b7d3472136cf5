// Brings the loader of later scripts, which would otherwise come with whatever first asks for this package.
import 'expo';
import '@/platform/device/builtIns.web';
import { setUpFocus } from '@/platform/device/focus.web';
import { setUpGrowingFields } from '@/platform/device/growingFields.web';
import { setUpMouseDrag } from '@/platform/device/mouseDrag.web';
import { setUpScrollKeys } from '@/platform/device/scrollKeys.web';

// Lists draw their later rows once the browser is idle, and a browser under load may not be for half a minute. As on a
// phone, they come with the next free moment.
const { InteractionManager } = require('react-native') as unknown as {
  InteractionManager: { setDeadline: (milliseconds: number) => void };
};
InteractionManager.setDeadline(5);

setUpMouseDrag();
setUpScrollKeys();
setUpFocus();
setUpGrowingFields();
