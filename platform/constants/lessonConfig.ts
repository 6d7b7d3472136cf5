/** How the backend describes the record store */
export type LrsSettings = {
  auth?: string | null;
  endpoint?: string | null;
  /** Learner, as JSON text */
  actor?: string | null;
  language?: string | null;
  registration?: string | null;
};

/** What a launched module learns of its user and of the record store that it reports to. Its own uuid is the registration. */
export type LessonConfig = LrsSettings & {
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
