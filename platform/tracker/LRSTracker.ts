import type { LrsSettings } from '@/platform/constants/lessonConfig';
import { randomUUID } from '@/platform/device/uuid';
import type { AuthTokens } from '@/platform/storage/types';
import { fetchWhileConnected } from '@/platform/utils/fetchWhileConnected';
import {
  eventObjectId,
  extensions,
  MOBILE_APP_VERSION,
  MOBILE_DEVICE_TYPE,
  mobileApp,
  type TrackerType,
  TrackerVerbIds,
  typeIri,
} from './vocabulary';

type UserTargeting = { brands: string[]; countries: string[]; regions: string[]; platform: string };

type MaybeTokens = Partial<AuthTokens> | null | undefined;
export type GetTokens = () => MaybeTokens | Promise<MaybeTokens>;

/** Several brand ids are one text. */
type Brand = string | null | undefined;
type Platform = string | string[] | null | undefined;
type Arguments = [type: TrackerType, uuid: string, brand?: Brand, platform?: Platform, statementId?: string];

type StatementBody = {
  verb: { id: string };
  object: { objectType: 'Activity'; id: string; definition: { type: string } };
  context: { registration: string };
  result?: { extensions: Record<string, unknown> };
};

const makeDomainContext = (brand: Brand, platform: Platform) => ({
  brands: brand ? [brand] : (brand ?? undefined),
  platform: platform ?? undefined,
});

/** The store calls a statement malformed. So it does with all of them where a network takes out headers that it doesn't know. */
export class MalformedError extends Error {}

/** Tells the record store of one user's learning. A statement that the store may still take another time is a failure. */
export class LRSTracker {
  readonly xApiVersion = '1.0.3';
  readonly config: LrsSettings | null | undefined;
  readonly userId: string;
  readonly userTargeting: UserTargeting;
  readonly getTokens: GetTokens;

  constructor(config: LrsSettings | null | undefined, userId: string, userTargeting: UserTargeting, getTokens: GetTokens) {
    this.config = config;
    this.userId = userId;
    this.userTargeting = userTargeting;
    this.getTokens = getTokens;
  }

  static makeViewActivityBody({
    trackerType,
    uuid,
    type,
    objectId,
  }: {
    trackerType: string;
    uuid: string;
    type: string;
    objectId?: string;
  }) {
    return {
      verb: { id: trackerType },
      object: { objectType: 'Activity', id: objectId ?? `http://${uuid}`, definition: { type } },
      context: { registration: uuid },
    } satisfies StatementBody;
  }

  static makeProgressActivityBody(uuid: string, type: string, progress: number, brand?: Brand, platform?: Platform) {
    return {
      ...LRSTracker.makeViewActivityBody({ trackerType: TrackerVerbIds.ProgressedId, uuid, type }),
      result: { extensions: { [extensions.progress]: progress, [extensions.context]: makeDomainContext(brand, platform) } },
    };
  }

  static makeEventActivityBody(type: string, uuid: string, { userId }: { userId: string }) {
    return {
      ...LRSTracker.makeViewActivityBody({ trackerType: TrackerVerbIds.Watched, uuid, type, objectId: eventObjectId(uuid) }),
      result: { extensions: { [extensions.userId]: userId } },
    };
  }

  /** Sends a statement. A second try has to carry the id of the first: by it, the store knows the statement again. */
  trackActivity = async (body: StatementBody, brand?: Brand, platform?: Platform, statementId = randomUUID()): Promise<unknown> => {
    const { config, userTargeting } = this;
    if (!config) throw new Error('LRS Tracker not initialized');
    const tokens = await this.getTokens();
    const { verb, object, context, result } = body;
    const statement = {
      id: statementId,
      actor: JSON.parse(config.actor ?? '') as unknown,
      verb,
      object,
      context: {
        ...context,
        language: config.language ?? undefined,
        extensions: {
          [extensions.userId]: this.userId,
          [extensions.brands]: userTargeting.brands,
          [extensions.platform]: userTargeting.platform,
          [extensions.context]: makeDomainContext(brand, platform),
          [extensions.device]: MOBILE_DEVICE_TYPE,
          [extensions.version]: MOBILE_APP_VERSION,
        },
      },
      result,
    };

    const response = await fetchWhileConnected(
      `${config.endpoint}/statements`,
      {
        method: 'POST',
        headers: {
          accept: 'application/json',
          'Content-Type': 'application/json',
          'X-Experience-API-Version': this.xApiVersion,
          'Target-Resource': 'LRS',
          Authorization: `${tokens?.token_type || 'Bearer'} ${tokens?.access_token}`,
        },
        body: JSON.stringify(statement),
      },
      { isResent: true },
    );
    // The store has this id already: only the answer to an earlier try was lost.
    if (response.status === 409) return [statementId];
    if (!response.ok && response.status !== 400) throw new Error(`The record store answered ${response.status}`);
    // A network that wants a login first answers with a page, not with JSON.
    const answer = (await response.json()) as unknown;
    if (!response.ok) throw new MalformedError('The record store refuses a statement', { cause: answer });
    return answer;
  };

  trackView = async (...[type, uuid, brand, platform, id]: Arguments): Promise<unknown> => {
    const trackerType = type === 'event' ? TrackerVerbIds.Watched : TrackerVerbIds.ViewedId;
    const body = LRSTracker.makeViewActivityBody({ trackerType, uuid, type: typeIri(type, 'trackView') });
    return this.trackActivity(body, brand, platform, id);
  };

  trackProgress = async (
    type: TrackerType,
    uuid: string,
    progress: number,
    brand?: Brand,
    platform?: Platform,
    id?: string,
  ): Promise<unknown> => {
    const body = LRSTracker.makeProgressActivityBody(uuid, typeIri(type, 'trackProgress'), progress, brand, platform);
    return this.trackActivity(body, brand, platform, id);
  };

  trackPass = async (...[type, uuid, brand, platform, id]: Arguments): Promise<unknown> => {
    const body = LRSTracker.makeViewActivityBody({ trackerType: TrackerVerbIds.PassedId, uuid, type: typeIri(type, 'trackPass') });
    return this.trackActivity(body, brand, platform, id);
  };

  launchLesson = async (...[type, uuid, brand, platform, id]: Arguments): Promise<unknown> => {
    const body = LRSTracker.makeViewActivityBody({ trackerType: TrackerVerbIds.LaunchedId, uuid, type: typeIri(type, 'launchLesson') });
    return this.trackActivity(body, brand, platform, id);
  };

  trackEvent = async (...[type, uuid, brand, platform, id]: Arguments): Promise<unknown> => {
    const body = LRSTracker.makeEventActivityBody(typeIri(type, 'trackEvent'), uuid, this);
    return this.trackActivity(body, brand, platform, id);
  };

  trackVisit = async (brand?: Brand, platform?: Platform, id = randomUUID()): Promise<unknown> => {
    const visit = { trackerType: TrackerVerbIds.Visited, uuid: id, type: mobileApp.type, objectId: mobileApp.id };
    return this.trackActivity(LRSTracker.makeViewActivityBody(visit), brand, platform, id);
  };
}
