/*
 * Builds the people with whom the backend starts and finds them again later. `createAccounts`
 * passes short seeds through `account`, which fills in the defaults, and returns Mia, the special
 * cases and the ordinary colleagues in one list. The accounts are mutable, and their dates are
 * counted back from the given start. `accountOf` searches a list whatever the status of its
 * people, while `members` keeps just those who are registered and not deleted.
 */
import type { Language, Platform, UserBff, UserStatus } from '../../platform/api/generated/schema.ts';
import type { BrandKey } from '../../platform/constants/brands.ts';
import { UserRole } from '../../platform/constants/roles.ts';
import { brandLabel } from '../content/brands.ts';
import { uuidOf } from '../content/identity.ts';
import { daysBefore } from '../content/items.ts';
import { picture } from '../content/pictures.ts';
import { colleagues, portraits } from './colleagues.ts';
import { telephoneOf } from './telephone.ts';
import { workplaceIn } from './workplaces.ts';

/**
 * `user` has the shape of the API's own type, with a uuid that must be there. The password, status
 * and points stand outside it, so handing out `user` does not hand out those.
 */
export type Account = {
  user: UserBff & { uuid: string };
  password: string;
  employeeId?: string;
  status: UserStatus;
  /** Signs in through the identity provider. */
  isInternal: boolean;
  platform: Platform[];
  points: number;
  pointsThisMonth: number;
  signedInAt?: Date;
  registrationCode?: string;
  /** Certificates by their key, with the day on which they were earned. */
  certificates: Map<string, Date>;
  isDeleted?: boolean;
};

export const samplePassword = 'Sample-pass1';

/**
 * Only the id, the names and the country are required; `account` has a default for the rest.
 */
type Seed = {
  id: number;
  firstName: string;
  lastName: string;
  mail?: string;
  country: string;
  /** The place of the shop among those of the country; without it, the id chooses one. */
  shop?: number;
  language?: Language;
  employeeId?: string;
  status?: UserStatus;
  isInternal?: boolean;
  platform?: Platform[];
  points?: number;
  pointsThisMonth?: number;
  brands?: BrandKey[];
  portrait?: number;
  user?: Partial<UserBff>;
};

/**
 * Defaults apply to undefined as well, so a seed with `shop: undefined` falls back to its id. The
 * seed's `user` is spread over the defaults and can replace them, but the uuid comes after it and
 * therefore depends on the id alone. Each call makes its own certificate map, so no two accounts
 * share one.
 */
export function account({ id, country, shop = id, brands = ['ZAQ'], portrait, user, ...seed }: Seed): Account {
  const { firstName, lastName, mail, employeeId, status = 'Registered', isInternal = false } = seed;
  return {
    user: {
      __typename: 'UserBFF',
      id: String(id),
      ...{ firstName, lastName, mail: mail ?? null },
      language: seed.language ?? 'en',
      phone: null,
      telephone: null,
      isSso: isInternal,
      notification: true,
      ...workplaceIn(country, shop),
      brand: brands.map(brandLabel),
      roles: [UserRole.Authenticated, UserRole.BeautyAdvisor],
      photo: portrait ? picture(`portraits/portrait-${String(portrait).padStart(2, '0')}.jpg`) : null,
      heroImage: null,
      description: null,
      lastAccess: '0',
      accept: true,
      socialAccept: true,
      eDemoId: null,
      withZAQ: true,
      ...user,
      uuid: uuidOf(`user ${id}`),
    },
    password: samplePassword,
    employeeId,
    status,
    isInternal,
    platform: seed.platform ?? ['Multi'],
    points: seed.points ?? 0,
    pointsThisMonth: seed.pointsThisMonth ?? 0,
    certificates: new Map(),
  };
}

/** Where Mia works, and some of her colleagues with her. */
const inLondon = 15;

/** README.md in this folder tells who is who. */
export function createAccounts(startedAt: Date): Account[] {
  const phone = '+442079460123';
  // `lastAccess` is a string of whole seconds, hence the division of the milliseconds by 1000.
  const mia = account({
    ...{
      id: 1,
      firstName: 'Mia',
      lastName: 'Hartley',
      mail: 'mia@example.com',
      employeeId: 'MIA001',
      country: 'GB',
      shop: inLondon,
      portrait: 1,
    },
    ...{ points: 2640, pointsThisMonth: 385, brands: ['ZAQ', 'Solvane', 'Tessaly'] },
    user: {
      phone,
      telephone: telephoneOf(phone),
      heroImage: picture('scenes/vanity-mirror.jpg'),
      description: 'Lipstick first, coffee second. Ask me for the red that suits you.',
      lastAccess: String(Math.round(daysBefore(startedAt, 1).getTime() / 1000)),
    },
  });
  // The keys must be among those of the certificate table, otherwise the certificate is never
  // shown.
  mia.certificates.set('service', daysBefore(startedAt, 210)).set('hygiene', daysBefore(startedAt, 64));

  // These take ids 2 to 12 and the colleagues start at 21, so the two groups cannot clash. Noor
  // has no mail address and can be found by her employee id, but not by mail.
  const special: Seed[] = [
    {
      id: 2,
      firstName: 'Nova',
      lastName: 'Reyes',
      mail: 'nova@example.com',
      employeeId: 'NOVA02',
      country: 'US',
      status: 'NotRegistered',
      isInternal: true,
    },
    {
      id: 3,
      firstName: 'Wren',
      lastName: 'Abbott',
      mail: 'waiting@example.com',
      employeeId: 'WREN03',
      country: 'GB',
      status: 'AwaitingAdmin',
    },
    { id: 4, firstName: 'Cora', lastName: 'Fielding', mail: 'unconfirmed@example.com', country: 'GB', status: 'AwaitingEmail' },
    { id: 5, firstName: 'Rex', lastName: 'Turner', mail: 'rejected@example.com', country: 'GB', status: 'Rejected' },
    { id: 6, firstName: 'Blake', lastName: 'Norris', mail: 'blocked@example.com', country: 'GB', status: 'Blocked' },
    { id: 7, firstName: 'Otto', lastName: 'Lang', mail: 'elsewhere@example.com', country: 'DE', platform: ['Mono'] },
    { id: 8, firstName: 'June', lastName: 'Parker', mail: 'june@example.com', country: 'GB' },
    {
      id: 9,
      firstName: 'Minseo',
      lastName: 'Kim',
      mail: 'minseo@example.com',
      country: 'KR',
      language: 'ko',
      points: 1720,
      pointsThisMonth: 260,
    },
    { id: 10, firstName: 'Lin', lastName: 'Zhao', mail: 'lin@example.com', country: 'CN', status: 'NotRegistered' },
    {
      id: 11,
      firstName: 'Ida',
      lastName: 'Sorensen',
      mail: 'ida@example.com',
      employeeId: 'IDA011',
      country: 'DK',
      isInternal: true,
      points: 890,
      pointsThisMonth: 70,
    },
    { id: 12, firstName: 'Noor', lastName: 'Haddad', employeeId: 'NOOR12', country: 'GB', status: 'NotRegistered', isInternal: true },
  ];
  // The id follows from the place in the list, so inserting a colleague shifts the ids and uuids
  // of those after. The mail address is built from the name, and two people of the same name would
  // share it. A British colleague at place 3, 7, 11 and so on joins Mia's shop; place 3, for
  // instance, has id 24.
  const others = colleagues.map(([firstName, lastName, country, points, pointsThisMonth], place) =>
    account({
      ...{ id: 21 + place, firstName, lastName, country, points, pointsThisMonth },
      mail: `${firstName}.${lastName}@example.com`.toLowerCase(),
      portrait: portraits[firstName],
      shop: country === 'GB' && place % 4 === 3 ? inLondon : undefined,
    }),
  );
  // A deleted person stays in the list, so `accountOf` still finds them while `members` leaves
  // them out. This needs at least three colleagues.
  others.at(-3)!.isDeleted = true;
  return [mia, ...special.map(account), ...others];
}

/** Finds a person by what can name one: id, uuid, mail address or employee id. */
export function accountOf(accounts: Account[], key: string | null | undefined): Account | undefined {
  // A missing or blank key ends the search early. Both sides are compared in lower case, so '
  // mia001 ' finds 'MIA001'. Blocked and deleted people are found too, and callers have to look at
  // the status themselves.
  const wanted = key?.trim().toLowerCase();
  if (!wanted) return undefined;
  return accounts.find(({ user, employeeId }) =>
    [user.id, user.uuid, user.mail, employeeId].some((name) => name?.toLowerCase() === wanted),
  );
}

export const members = (accounts: Account[]) => accounts.filter(({ status, isDeleted }) => status === 'Registered' && !isDeleted);
