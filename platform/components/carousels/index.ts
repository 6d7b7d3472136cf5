export { CardSwiper, CardSwiperAE, SWIPER_CONTENT_SPACING } from './CardSwiper';
export { Carousel, CarouselAE } from './Carousel';
export { type CarouselHandle, CustomCarousel } from './CustomCarousel';
export { LessonsAwesomeCard } from './LessonsAwesomeCard';
export { LessonsCarousel } from './LessonsCarousel';
export { Pagination } from './Pagination';
export { SectionCardSwiper } from './SectionCardSwiper';
