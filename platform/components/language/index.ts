export { HelpDialog } from './HelpDialog';
export { LangHelpSection } from './LangHelpSection';
export { RtlRestartDialog } from './RtlRestartDialog';
