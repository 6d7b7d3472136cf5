import { makeVar } from '@apollo/client';
import type { NavigationState } from '@react-navigation/native';

type Interruption = {
  /** Whose session it was, and the pages that they had open */
  owner?: string;
  pages?: NavigationState;
};

/** Is there once the backend has ended a session by itself, until somebody signs in. */
export const interruptionVar = makeVar<Interruption | undefined>(undefined);
