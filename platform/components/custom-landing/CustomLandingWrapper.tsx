import type { ReactNode } from 'react';

/** Shows the landing page that the backend keeps for a screen, if any. None is asked for yet. */
export const CustomLandingWrapper = ({ children }: { children: ReactNode }) => children;
