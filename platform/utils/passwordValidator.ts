type Translate = (key: string, values: { limit: number }) => string;

const rules = [
  { key: 'minimumCharacters', limit: 8, pattern: /^[^]{8}/ },
  { key: 'upperCaseLimit', limit: 1, pattern: /[A-Z]/ },
  { key: 'lowerCaseLimit', limit: 1, pattern: /[a-z]/ },
  { key: 'requiredNumbers', limit: 1, pattern: /[0-9]/ },
  { key: 'requiredSymbols', limit: 1, pattern: /[!@#%^&*/+\-=<>?();:.{}~$"']/ },
];

type PasswordMessage = { message: string; status: 'success' | 'error' };

/** The rules of a new password, each with a text and whether it is kept */
export function passwordValidator(translate: Translate, password?: string | null): { hasError: boolean; messages: PasswordMessage[] } {
  const messages = rules.map(({ key, limit, pattern }) => ({
    message: translate(`forms.validationMessages.${key}`, { limit }),
    status: pattern.test(password ?? '') ? ('success' as const) : ('error' as const),
  }));
  return { hasError: messages.some(({ status }) => status === 'error'), messages };
}
