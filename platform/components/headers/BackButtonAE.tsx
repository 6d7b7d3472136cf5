import { BackButton } from './BackButton';

export const BackButtonAE = BackButton;
