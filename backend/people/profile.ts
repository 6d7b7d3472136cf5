/*
 * Checks what people send about themselves and writes it into their account. The checks return
 * lines of text and change nothing; `change` and `register` write without checking, so a caller
 * has to look at the problems first. For a registration, `problemsInRegistration` adds its own
 * rules to those of `problemsIn`, and `register` finds or makes the account before it hands over
 * to `change`.
 */
import type { UserInput, UserStatus } from '../../platform/api/generated/schema.ts';
import { UserRole } from '../../platform/constants/roles.ts';
import { brandTeasers } from '../content/brands.ts';
import { countries } from '../content/locations.ts';
import type { Settings } from '../settings.ts';
import { account, accountOf, type Account } from './accounts.ts';
import { registrationCodes } from './codes.ts';
import { telephoneOf } from './telephone.ts';
import { type Workplace, workplaceFrom } from './workplaces.ts';

/** Roles that people can give themselves */
export const openRoles: string[] = [
  UserRole.BeautyAdvisor,
  UserRole.SpecialtyMultiStaff,
  UserRole.StoreCounterManager,
  UserRole.TravelRetailAdvisor,
  UserRole.Education,
];

/**
 * Asks for a capital, a small letter, a digit and something that is neither letter, digit nor
 * space. 'Abcdef1!' has 8 characters and passes; 'Abcdef12' lacks the last kind.
 */
export const isGoodPassword = (password: string) =>
  password.length >= 8 && [/\p{Lu}/u, /\p{Ll}/u, /\d/, /[^\p{L}\d\s]/u].every((kind) => kind.test(password));

/** One line for each field that can't be taken, as the app reads them: "field_first_name.0: text". */
export function problemsIn(accounts: Account[], input: UserInput, own?: Account): string[] {
  const { mail, firstName, lastName, phone, location, role } = input;
  // A field that was not sent is fine; null, '' and spaces count as blank.
  const isBlank = (text?: string | null) => text !== undefined && !text?.trim();
  const owner = accountOf(accounts, mail);
  // The conditions are worked out before the list is filtered, so those on optional fields guard
  // themselves. A role that isn't open still passes if the person has it already.
  const problems: [boolean, string][] = [
    [Boolean(mail) && !/^\S+@\S+\.\S+$/.test(mail!), 'mail: The email address is not valid.'],
    [Boolean(owner) && owner !== own, 'mail: The email address is already taken.'],
    [isBlank(firstName), 'field_first_name.0: This value should not be blank.'],
    [isBlank(lastName), 'field_last_name.0: This value should not be blank.'],
    [Boolean(phone) && !telephoneOf(phone!), 'field_phone_number.0: This value is not a valid phone number.'],
    [location?.some((id) => !countries.some((one) => one.id === String(id))) ?? false, 'field_location.0: This location does not exist.'],
    [Boolean(role) && !openRoles.includes(role!) && !own?.user.roles?.includes(role!), 'field_role.0: Nobody can choose this role.'],
  ];
  return problems.filter(([isMet]) => isMet).map(([, line]) => line);
}

/** What is not sent stays as it is. */
export function change({ user }: Account, input: UserInput) {
  const { mail, firstName, lastName, description, brand, phone, notification, language, accept, eDemoId, role, ...others } = input;
  // An empty mail or name is passed over, while an empty description is taken: testing for
  // undefined lets people clear it.
  if (mail) user.mail = mail;
  if (firstName) user.firstName = firstName;
  if (lastName) user.lastName = lastName;
  if (description !== undefined) user.description = description;
  // Replaces the whole list; ids that match no brand drop out, and an empty list clears it.
  if (brand) user.brand = brandTeasers.filter(({ id }) => brand.includes(Number(id))).map(({ id, uuid, name }) => ({ id, uuid, name }));
  // '+1 (555) 010' is kept in `phone` as '+1555010'; null or '' clears both forms of the number.
  if (phone !== undefined)
    Object.assign(
      user,
      phone ? { phone: phone.replaceAll(/[^+\d]/g, ''), telephone: telephoneOf(phone) } : { phone: null, telephone: null },
    );
  if (notification != null) user.notification = notification;
  if (language) user.language = language;
  if (accept != null) user.accept = accept;
  if (eDemoId !== undefined) user.eDemoId = eDemoId;
  if (role) user.roles = [UserRole.Authenticated, role];
  // Takes out what is not written here, so that `workplace` holds the rest; `register` sees to the
  // password and the code.
  const { sub, employeeID, pass, terms, privacyPolicy, code, ...workplace } = others;
  // Where a form sends something new, this compiles only once it is kept above.
  workplace satisfies Record<Exclude<keyof typeof workplace, keyof Workplace>, never>;
  Object.assign(user, workplaceFrom(workplace));
}

export function problemsInRegistration(accounts: Account[], input: UserInput, { brand }: Settings): string[] {
  const known = expected(accounts, input);
  // An unknown location leaves this empty and so gets two lines: that it does not exist, and that
  // the field is blank.
  const chosen = countries.filter(({ id }) => input.location?.includes(Number(id)));
  const problems: [boolean, string][] = [
    [!input.mail && !known, 'mail: This value should not be blank.'],
    [!known?.isInternal && !isGoodPassword(input.pass ?? ''), 'pass: The password is too weak.'],
    [!input.terms, 'terms: Please accept the terms.'],
    [chosen.length === 0, 'field_location.0: This value should not be blank.'],
    [
      chosen.some(({ code }) => brand.registrationForbidden.includes(code ?? '')),
      'field_location.0: Registration is not possible in this location.',
    ],
    [brand.requireRegistrationCode && !input.code, 'code: This value should not be blank.'],
    [Boolean(input.code) && !registrationCodes.has(input.code!), 'code: This code does not exist.'],
  ];
  // `known` is passed on so that an expected person may register with the mail already on file;
  // that of somebody registered is refused as taken.
  return [...problemsIn(accounts, input, known), ...problems.filter(([isMet]) => isMet).map(([, line]) => line)];
}

/** A registration code vouches for a person; without one, somebody looks at the registration. */
export const statusAfterConfirmation = ({ code }: Pick<UserInput, 'code'>): UserStatus => (code ? 'Registered' : 'AwaitingAdmin');

export function register(accounts: Account[], input: UserInput): Account {
  let registered = expected(accounts, input);
  if (!registered) {
    // One above the highest id in use: 41 leads to 42.
    const id = Math.max(...accounts.map(({ user }) => Number(user.id))) + 1;
    registered = account({ id, firstName: '', lastName: '', mail: input.mail ?? undefined, country: 'GB' });
    accounts.push(registered);
  }
  // The nulls stand before the spread, so what the form sends wins, and a place it leaves out
  // arrives as null and not as missing.
  change(registered, { state: null, city: null, retailer: null, door: null, ...input });
  if (!registered.isInternal) registered.password = input.pass ?? '';
  // Internal people skip the confirmation by mail and go straight to the status that would follow
  // it.
  registered.status = registered.isInternal ? statusAfterConfirmation(input) : 'AwaitingEmail';
  registered.registrationCode = input.code ?? undefined;
  return registered;
}

/** Somebody who is known, and not registered yet. */
const expected = (accounts: Account[], { mail, employeeID, sub }: UserInput) =>
  [mail, employeeID, sub].flatMap((key) => accountOf(accounts, key) ?? []).find(({ status }) => status === 'NotRegistered');
