/*
 * Answers what concerns a person's account: looking it up, registering, confirming the mail
 * address, signing in and out, resetting or changing the password and editing the profile, along
 * with the lists of countries, cities, retailers and doors. Accounts, letters and sessions sit in
 * the shared people state, and the mutations change them in place. Registration can leave a
 * confirmation letter, whose link later moves the account's status on; a reset letter does the
 * same for the password. Some failures are thrown as errors with a code, others come back as a
 * status.
 */
import { GraphQLError } from 'graphql';
import { pageOf } from '../content/listing.ts';
import { cities, countries, doors, retailers } from '../content/locations.ts';
import { welcomeLearner } from '../content/progress.ts';
import { accountOf } from '../people/accounts.ts';
import { certificatesOf } from '../people/certificates.ts';
import { registrationCodes } from '../people/codes.ts';
import { letter, openLink } from '../people/letters.ts';
import {
  change,
  isGoodPassword,
  openRoles,
  problemsIn,
  problemsInRegistration,
  register,
  statusAfterConfirmation,
} from '../people/profile.ts';
import { countryOf } from '../people/workplaces.ts';
import { self } from './signedIn.ts';
import type { Resolvers } from './types.ts';

const refused = (message: string, code: string) => new GraphQLError(message, { extensions: { code } });

/**
 * Joins the problems into one message, a line for each, so that the app gets them all at once; an
 * empty list lets the caller go on.
 */
function checked(problems: string[]) {
  if (problems.length > 0) throw refused(problems.join('\n'), '422');
}

/**
 * Ids come as numbers or as strings, and as text 12 matches "12". Null turns into undefined and
 * not into the text "null".
 */
const asText = (id: unknown) => (id == null ? undefined : String(id));

/** A filter that is not set lets everything through. */
const fits = (wanted: unknown, id?: string) =>
  wanted == null ||
  wanted === '' ||
  (Array.isArray(wanted) ? wanted.length === 0 || wanted.map(asText).includes(id) : asText(wanted) === id);

export const accounts: Resolvers = {
  Query: {
    userInfo: (_, { email }, { state: { people } }) => {
      const account = accountOf(people.accounts, email);
      if (!account) return { status: 'NotRegistered', internal: false, brands: [], platform: ['Multi'], locationCode: null };
      const { user, status, isInternal, platform } = account;
      // A location list can hold regions next to countries, so countryOf skips the regions first.
      // The code is then looked up by id in the list of countries, and is null for whoever has no
      // country.
      const locationCode = countries.find(({ id }) => id === countryOf(user)?.id)?.code ?? null;
      return { status, internal: isInternal, brands: user.brand?.flatMap(({ uuid }) => uuid ?? []), platform, locationCode };
    },
    userVerification: (_, { username, password }, { state: { people } }) => {
      const account = accountOf(people.accounts, username);
      // An unknown user name leaves undefined here, which differs from any password text, so it
      // gets the same 401 as a wrong password.
      if (account?.password !== password) return { status: 401 };
      const { user, employeeId } = account;
      const { id, mail, firstName, lastName, uuid } = user;
      return { id, status: 200, email: mail, givenName: firstName, familyName: lastName, sub: uuid, employeeId: employeeId ?? null };
    },
    validateResetLink: (_, link, { state: { people } }) => {
      const { status } = openLink(people.letters, 'reset', link);
      return { isValid: status === 'Valid', status, message: null };
    },
    registrationCode: (_, { code }) => {
      const found = registrationCodes.get(code);
      if (!found) throw refused('There is no such registration code', '404');
      return found;
    },
    allowedRolesBff: () => openRoles.map((id) => ({ id, name: id })),
    currentUserBFF: (_, __, { user }) => user ?? null,
    countries: (_, { page }) => pageOf(countries, page),
    // Country and state must both fit. A city without a state passes only while no state is asked
    // for.
    citiesBFF: (_, { filters: { country, state }, page }) =>
      pageOf(
        cities.filter((city) => fits(country, city.country.id) && fits(state, city.state?.id)),
        page,
      ),
    // One fitting country is enough, and likewise one fitting city. The city is looked at only
    // when it is set, so that retailers without cities stay in the list otherwise.
    retailers: (_, { filters, page }) =>
      pageOf(
        retailers.filter(
          ({ country, cities }) =>
            country.some(({ id }) => fits(filters?.country, id)) && (!filters?.city || cities.some(({ id }) => fits(filters.city, id))),
        ),
        page,
      ),
    doorsBFF: (_, { filters, page }) =>
      pageOf(
        doors.filter(({ city, retailer }) => fits(filters?.city, city.id) && fits(filters?.retailer, retailer.id)),
        page,
      ),
  },
  UserBFF: { certificates: (_, __, context) => certificatesOf(self(context)) },
  Mutation: {
    login: (_, { credentials: { username, password } }, { state: { people, settings } }) => {
      const account = accountOf(people.accounts, username);
      // An unknown name, a wrong password and a deleted account share one message, so the answer
      // doesn't tell which it was.
      if (account?.password !== password || account.isDeleted) throw refused('The user name or the password is wrong', '422');
      // Stands after the password check, so that only somebody who knows the password hears about
      // the state of the account.
      if (account.status !== 'Registered' || !account.platform.includes('Multi')) throw refused('This account can’t sign in here', '403');
      // Keeps the sign-in before this one, as Unix seconds in a text. It has to run before
      // signedInAt is overwritten below; at a first sign-in lastAccess stays as it was.
      if (account.signedInAt) account.user.lastAccess = String(Math.round(account.signedInAt.getTime() / 1000));
      account.signedInAt = new Date();
      return people.sessions.open(account.user.id, settings.tokenLifetime);
    },
    logout: (_, __, { state: { people }, authorization }) => {
      // Ends the one session that holds this token, with its refresh token; other sessions of the
      // same person go on. A token that matches no session closes nothing, and the answer is still
      // a success.
      people.sessions.close(authorization);
      return { success: true };
    },
    createNewUser: (_, { data }, { state: { content, people, settings } }) => {
      // Throws before anything is stored, so a refused registration leaves neither an account nor
      // a letter behind.
      checked(problemsInRegistration(people.accounts, data, settings));
      const registered = register(people.accounts, data);
      welcomeLearner(content, registered.user.id);
      if (registered.status === 'AwaitingEmail') people.letters.push(letter(registered, 'confirmation'));
      return { id: registered.user.id, status: registered.status };
    },
    confirmUserEmail: (_, link, { state: { people } }) => {
      const opened = openLink(people.letters, 'confirmation', link);
      const account = accountOf(people.accounts, String(link.uid));
      // The account must still be waiting: once its status has moved on, opening the link again
      // changes nothing and only reports where the account stands.
      if (opened.letter && account?.status === 'AwaitingEmail') {
        opened.letter.isUsed = true;
        account.status = statusAfterConfirmation({ code: account.registrationCode });
      }
      // With a HashError the account's status is held back, even where the uid belongs to
      // somebody.
      return { status: opened.status, userStatus: opened.status === 'HashError' ? null : (account?.status ?? null) };
    },
    resendUserEmail: (_, { uid }, { state: { people } }) => {
      const account = accountOf(people.accounts, String(uid));
      const isWaiting = account?.status === 'AwaitingEmail';
      // Adds another letter and leaves the earlier ones in the list.
      if (isWaiting) people.letters.push(letter(account, 'confirmation'));
      return { success: isWaiting };
    },
    resendUserPasswordResetEmail: (_, { mail }, { state: { people } }) => {
      const account = accountOf(people.accounts, mail);
      // The answer is the same for everyone, so that it tells nobody who has an account.
      if (account && !account.isInternal) people.letters.push(letter(account, 'reset'));
      return { status: 'Valid', message: null };
    },
    resetUserPassword: (_, { password, ...link }, { state: { people } }) => {
      const opened = openLink(people.letters, 'reset', link);
      const account = accountOf(people.accounts, link.uid);
      if (!opened.letter || !account) return { status: opened.status };
      // Checked before the letter is marked as used, so a weak password doesn't spend the link.
      if (!isGoodPassword(password)) return { status: 'GenericError' };
      opened.letter.isUsed = true;
      account.password = password;
      // Ends every session of the person, refresh tokens included. No tokens are returned here, so
      // the next step is a login with the new password.
      people.sessions.closeAll(account.user.id);
      return { status: 'Valid', userName: account.user.mail };
    },
    updateUserPasswordBFF: (_, { oldPassword, newPassword }, context) => {
      const account = self(context);
      if (account.isInternal) throw refused('The identity provider keeps this password', '403');
      if (account.password !== oldPassword) throw refused('The current password is wrong', '422');
      // Comes back as a result that names the field, unlike the two refusals above, which are
      // thrown.
      if (!isGoodPassword(newPassword)) return { status: false, field: 'newPassword', message: 'The password is too weak.' };
      account.password = newPassword;
      return { status: true };
    },
    updateCurrentUserBFF: (_, { data }, context) => {
      const account = self(context);
      // The account itself is handed over along with all the others, and the check throws before
      // change touches anything.
      checked(problemsIn(context.state.people.accounts, data, account));
      change(account, data);
      return account.user;
    },
  },
};
