export { Gallery } from '@/platform/gallery/Gallery';
