/** What a launched module learns of its user and of the record store that it reports to */
export type LessonConfig = {
  auth?: string | null;
  endpoint?: string | null;
  /** Learner, as JSON text */
  actor?: string | null;
  language?: string | null;
  /** Uuid of the module */
  registration?: string | null;
  brands?: string[];
  countries: string[];
  regions: string[];
  platform: string;
  userId?: string;
  slidesCount?: string;
  /** Brand and platform of the lesson, as JSON text */
  domainContext?: string;
  apiUrl?: string;
  device: string;
  version: string;
};
