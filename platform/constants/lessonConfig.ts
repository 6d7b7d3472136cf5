/** What a launched module learns of its user and of the record store that it reports to */
export type LessonConfig = {
  auth?: string | null;
  endpoint?: string | null;
  /** JSON text */
  actor?: string | null;
  language?: string | null;
  /** The module's uuid */
  registration?: string | null;
  brands?: string[];
  countries: string[];
  regions: string[];
  platform: string;
  userId?: string;
  slidesCount?: string;
  /** JSON text: the lesson's brand and platform */
  domainContext?: string;
  apiUrl?: string;
  device: string;
  version: string;
};
