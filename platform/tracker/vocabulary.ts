import { appInfo } from '@/platform/device/appInfo';
import { getSetting } from '@/platform/device/settings';
import { IS_ANDROID } from '@/platform/utils/responsive/screenConstants';

const base = getSetting('LRS_IRI') ?? 'https://www.zaq.example/xapi';
const userBase = getSetting('LRS_USER_IRI') ?? 'https://people.zaq.example/xapi';

export const TrackerVerbIds = {
  ViewedId: 'http://id.tincanapi.com/verb/viewed',
  ProgressedId: 'http://adlnet.gov/expapi/verbs/progressed',
  PassedId: 'http://adlnet.gov/expapi/verbs/passed',
  LaunchedId: `${base}/verbs/launched`,
  Visited: `${base}/verbs/visited`,
  Joined: `${base}/verbs/joined`,
  Watched: `${base}/verbs/watched`,
} as const;

export const entityTypes = {
  article: 'http://activitystrea.ms/schema/1.0/article',
  resource: 'http://id.tincanapi.com/activitytype/resource',
  product: 'http://activitystrea.ms/schema/1.0/product',
  video: 'http://activitystrea.ms/schema/1.0/video',
  course: 'http://adlnet.gov/expapi/activities/course',
  learningPath: `${base}/activities/learningpath`,
  event: `${base}/activities/event`,
} as const;
export type TrackerType = keyof typeof entityTypes;

/** Callers take the type from data that no compiler has seen. */
export function typeIri(type: TrackerType, operation: string): string {
  if (!Object.hasOwn(entityTypes, type)) throw new Error(`Unsupported type in ${operation}`);
  return entityTypes[type];
}

export const extensions = {
  progress: 'http://w3id.org/xapi/cmi5/result/extensions/progress',
  userId: `${userBase}/extension/user-id`,
  brands: `${base}/extension/brands`,
  platform: `${base}/extension/platform`,
  context: `${base}/extension/domain-context`,
  device: `${base}/extension/device`,
  version: `${base}/extension/version`,
} as const;

export const mobileApp = { id: `${base}/objects/mobile`, type: `${base}/activities/mobileapp` };
export const eventObjectId = (uuid: string): string => `${base}/events/${uuid}`;

export const MOBILE_DEVICE_TYPE = IS_ANDROID ? 'android' : 'ios';
export const MOBILE_APP_VERSION = `${appInfo.version}.${appInfo.buildNumber}-${appInfo.applicationName}`;
