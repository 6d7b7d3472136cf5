/*
 * Serves what the app opens as web pages or files: modules, surveys, fonts, calendar entries and a
 * deliberately slow picture. A page is a fixed HTML file into whose head a script with the content
 * is written, already translated into the language of the request. Handlers look things up in the
 * shared state or in the surveys and answer 404 when nothing matches. Only the last route changes
 * state, by replacing the set of withheld uuids.
 */
import { readFileSync } from 'node:fs';
import { setTimeout as sleep } from 'node:timers/promises';
import { json, type Route, type RouteCall } from '../routes.ts';
import type { Event } from './events.ts';
import { translate } from './language.ts';
import { quizFor } from './lessons/quiz.ts';
import { surveys } from './surveys.ts';

/**
 * Resolved against this module rather than the working directory, and read anew on each request,
 * so an edited page shows without a restart.
 */
const read = (name: string) => readFileSync(new URL(`./pages/${name}`, import.meta.url), 'utf8');

/** The page finds what it shows in `window.content`. */
function page(name: string, content: object | undefined) {
  // Callers pass undefined for something they did not find, which keeps the 404 in one place.
  if (!content) return new Response('Not found', { status: 404 });
  // A text containing a closing script tag would end the block early. The escape prevents that,
  // and the script still reads it as the same character.
  const script = `<script>window.content = ${JSON.stringify(content).replaceAll('<', '\\u003c')};</script>`;
  // The replacement is a function because a plain string would have its dollar signs read as
  // patterns, and content may contain them. Placed at the end of the head, the data is there
  // before the body is parsed.
  return new Response(
    read(name).replace('</head>', () => `${script}</head>`),
    { headers: { 'content-type': 'text/html; charset=utf-8' } },
  );
}

/**
 * The keys are what the page receives; the English texts are what translate is given.
 */
const moduleWords = {
  progress: 'Progress',
  back: 'Back',
  next: 'Next',
  done: 'Done',
  right: 'Exactly!',
  wrong: 'Not quite. That one is from another module.',
  saved: 'Saved. Swipe to the next slide!',
  unsaved: 'Your progress could not be saved. Please try again.',
};

const surveyWords = {
  send: 'Send',
  thanks: 'Thank you! Your answer has arrived.',
  unsent: 'That did not arrive. Please try again.',
};

/**
 * Keeps the keys and translates only the values, so a page finds its words under the same names in
 * every language.
 */
const translateAll = (words: Record<string, string>, language: string) =>
  Object.fromEntries(Object.entries(words).map(([key, text]) => [key, translate(text, language)]));

/** The faces of the app, for pages that open inside it. */
const fonts = {
  'heading.ttf': '../../app/brand/typography/Heading.ttf',
  'text.ttf': '../../node_modules/@expo-google-fonts/alegreya-sans/500Medium/AlegreyaSans_500Medium.ttf',
};

/** The lesson that is made as other companies' tools make theirs: a player holds its cards in a frame, each at an address */
const LESSON_IN_PLAYER = 'Hand Massage in Three Minutes';

/**
 * Answers both module routes. The flag says that the request comes from the cards address, for
 * which the player page must not be returned again.
 */
function showModule({ params, state, url }: RouteCall, isInPlayer = false) {
  const language = url.searchParams.get('language') ?? 'en';
  const say = (text: string) => translate(text, language);
  // Modules of lessons and microlearnings are searched together, and the quiz gets the same full
  // list to work with.
  const modules = [...state.content.lessons, ...state.content.microlearnings].flatMap((lesson) => lesson.modules);
  const found = modules.find(({ uuid }) => uuid === params.uuid);
  if (!found) return page('module.html', undefined);
  const title = say(found.name);
  // Compares the module objects themselves, which works because the found one comes from these
  // same lists.
  const needsPlayer = state.content.lessons.some(({ teaser, modules }) => teaser.name === LESSON_IN_PLAYER && modules.includes(found));
  // The first request gets only the frame with a title; the cards route then goes past this line
  // and gets the slides.
  if (needsPlayer && !isInPlayer) return page('player.html', { language, title });
  const quiz = quizFor(found, modules);
  // Slides, question and answers are translated here, so the page receives finished text. Without
  // a quiz, the empty value is passed on as it is.
  return page('module.html', {
    language,
    uuid: found.uuid,
    // The app goes on from one module of a short lesson to the next.
    staysOpen: state.content.microlearnings.some((lesson) => lesson.modules.includes(found)),
    hasAddresses: isInPlayer,
    title,
    slides: found.slides.map(say),
    quiz: quiz && { ...quiz, question: say(quiz.question), answers: quiz.answers.map(say) },
    words: translateAll(moduleWords, language),
  });
}

export const contentRoutes: Route[] = [
  { method: 'GET', path: '/modules/:uuid', handle: (call) => showModule(call) },
  { method: 'GET', path: '/modules/:uuid/cards', handle: (call) => showModule(call, true) },
  {
    method: 'GET',
    path: '/pages/slow.jpg',
    // Waits 20 seconds before it answers. With ref set to false, a pending wait does not keep the
    // process alive when it could otherwise end.
    handle: async () => {
      await sleep(20_000, undefined, { ref: false });
      return new Response(readFileSync(new URL('../files/textures/cream-swirl.jpg', import.meta.url)), {
        headers: { 'content-type': 'image/jpeg' },
      });
    },
  },
  {
    method: 'GET',
    path: '/surveys/:id',
    // Each answer keeps its original text as the value and is translated only in its label, so the
    // value is the same whatever language the person reads.
    handle: ({ params, url }) => {
      const language = url.searchParams.get('language') ?? 'en';
      const found = surveys.find(({ id }) => id === params.id);
      if (!found) return page('survey.html', undefined);
      return page('survey.html', {
        language,
        id: found.id,
        name: translate(found.name, language),
        question: translate(found.question, language),
        answers: found.answers.map((value) => ({ value, label: translate(value, language) })),
        words: translateAll(surveyWords, language),
      });
    },
  },
  {
    method: 'POST',
    path: '/surveys/:id',
    // Checks only that the survey exists; the answer in the body is not read. Success has no
    // content, hence 204.
    handle: ({ params }) => new Response(null, { status: surveys.some(({ id }) => id === params.id) ? 204 : 404 }),
  },
  { method: 'GET', path: '/pages/page.css', handle: () => new Response(read('page.css'), { headers: { 'content-type': 'text/css' } }) },
  ...Object.entries(fonts).map(([name, file]): Route => ({
    method: 'GET',
    path: `/pages/${name}`,
    // Clients may keep a font for 86400 seconds, which is one day.
    handle: () =>
      new Response(readFileSync(new URL(file, import.meta.url)), {
        headers: { 'content-type': 'font/ttf', 'cache-control': 'max-age=86400' },
      }),
  })),
  {
    method: 'GET',
    path: '/calendar/:file',
    // The file name is the event's id with '.ics' after it, so the whole name is compared instead
    // of being taken apart.
    handle: ({ params, state }) => {
      const event = state.content.events.find(({ details }) => `${details.id}.ics` === params.file);
      if (!event) return new Response('Not found', { status: 404 });
      return new Response(calendarEntry(event, state.address), { headers: { 'content-type': 'text/calendar; charset=utf-8' } });
    },
  },
  {
    // Takes uuids of content that lists go on counting but no longer serve.
    method: 'PUT',
    path: '/control/withheld',
    // The new set replaces the old one entirely, so an empty list withholds nothing. The reply is
    // the stored set without doubles: 'a', 'a', 'b' comes back as 'a', 'b'.
    handle: async ({ request, state }) => json([...(state.content.withheld = new Set((await request.json()) as string[]))]),
  },
];

function calendarEntry({ details, startsAt, endsAt }: Event, address: string) {
  // The first 19 characters leave out the milliseconds and the zone; then hyphens and colons go
  // and the Z for UTC is put back. A time of 09:30:00.000Z ends as 093000Z.
  const time = (moment: Date) => `${moment.toISOString().slice(0, 19).replaceAll(/[-:]/g, '')}Z`;
  // Backslash, semicolon and comma have a meaning in this format and get a backslash in front.
  // Line breaks come second, or the backslash they bring would itself be doubled. Null becomes an
  // empty text.
  const text = (value?: string | null) => (value ?? '').replaceAll(/[\\;,]/g, (sign) => `\\${sign}`).replaceAll('\n', '\\n');
  // The format wants a carriage return and a line feed after every line; the empty last entry
  // provides them after the final one. An event without a live location gives its joining address
  // as the place.
  return [
    'BEGIN:VCALENDAR',
    'VERSION:2.0',
    'PRODID:-//Zaq//Events//EN',
    'BEGIN:VEVENT',
    `UID:${details.uuid}`,
    `DTSTAMP:${time(new Date())}`,
    `DTSTART:${time(startsAt)}`,
    `DTEND:${time(endsAt)}`,
    `SUMMARY:${text(details.name)}`,
    `LOCATION:${text(details.liveLocation ?? address + details.joinLink)}`,
    'END:VEVENT',
    'END:VCALENDAR',
    '',
  ].join('\r\n');
}
