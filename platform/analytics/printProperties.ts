import { formatDate } from '@/platform/utils/dates/format';

/** What a build without analytics shows its developer instead */
export const printProperties = (properties: Record<string, string>): void =>
  console.log(formatDate(new Date(), 'HH:mm:ss.SSS'), '[analytics-properties]', properties);
