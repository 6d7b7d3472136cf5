import { Bundle } from '@/platform/api/generated/schema';
import type { CardItem } from '@/platform/components/cards/cardItem';
import { getSetting } from '@/platform/device/settings';

/** A picture of the sample backend */
export const picture = (path: string) => {
  const url = `${getSetting('API_BFF_URL') ?? ''}/${path}`;
  return { url, style: { sm: url, md: url } };
};

const LONG = 'How to recommend the right night cream to somebody with very dry and very sensitive skin, also in winter and on long flights';

const brand = { id: '1', uuid: 'brand', name: 'Solvane' };

const item = (id: string, bundle: Bundle, name: string, path?: string, more?: Partial<CardItem>): CardItem => ({
  id,
  uuid: id,
  bundle,
  name,
  brand,
  preview: path ? { image: picture(path) } : null,
  commentCount: 4,
  ...more,
});

export const items = {
  course: item('course', Bundle.Course, 'The art of the first question', 'scenes/counter.jpg', {
    progress: 40,
    duration: '12 min',
    points: 25,
  }),
  started: item('started', Bundle.LearningPath, 'Fragrance families', 'scenes/fragrance-bar.jpg', {
    progress: 0,
    duration: '1 hr',
    points: 100,
  }),
  unseen: item('unseen', Bundle.Course, 'Reading a face', 'scenes/vanity-mirror.jpg', { progress: null, isLocked: true }),
  product: item('product', Bundle.Product, 'Night Balm', 'products/night-balm.jpg', { importance: { name: 'New' } }),
  video: item('video', Bundle.Video, 'A red lip in ninety seconds', 'products/lipstick-trio.jpg', {
    isTeaserVideo: true,
    isLocked: true,
    importance: { name: 'Must see' },
    duration: '2 min',
  }),
  long: item('long', Bundle.Article, LONG, 'scenes/spa-stones.jpg', {
    importance: { name: 'Recommended reading for everybody at the counter' },
    brand: { ...brand, name: 'The Institute of Advanced Dermatological Beauty and Wellbeing' },
    subtitle: LONG,
    duration: '14 min',
  }),
  bare: item('bare', Bundle.Article, 'No picture and no brand', undefined, { brand: null }),
  asset: item('asset', Bundle.ClientelingAsset, 'Spring greeting', 'scenes/podium-blush.jpg', {
    subtitle: 'For messages to clients after their visit',
  }),
} satisfies Record<string, CardItem>;

const minutesFromNow = (minutes: number) => new Date(Date.now() + minutes * 60_000).toISOString().slice(0, 19);

export const event = (name: string, starts: number, more: Partial<CardItem> = {}): CardItem => ({
  ...item(name, Bundle.Webinar, name, 'scenes/event-stage.jpg'),
  brand: null,
  brands: [brand, { ...brand, name: 'Kelvara' }],
  description: 'Our head artist answers your questions about red, and paints three of you through the camera. Have a mirror ready.',
  status: 'Active',
  date: { start: minutesFromNow(starts), end: minutesFromNow(starts + 90) },
  joinLink: '/',
  registrationAvailable: true,
  registrationClosing: null,
  points: 50,
  ...more,
});
