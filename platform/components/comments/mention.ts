type Name = string | null | undefined;

export const fullName = (firstName: Name, lastName: Name): string => [firstName, lastName].filter(Boolean).join(' ');

export const generateMentionValue = (firstName: Name, lastName: Name): string => `@${fullName(firstName, lastName)} `;
