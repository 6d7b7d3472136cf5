export { HelpDialog } from './HelpDialog';
export { LangHelpSection } from './LangHelpSection';
export { LanguageDialog } from './LanguageDialog';
export { RtlRestartDialog } from './RtlRestartDialog';
