export { CardSwiper, SWIPER_CONTENT_SPACING } from './CardSwiper';
export { Carousel } from './Carousel';
export { type CarouselHandle, CustomCarousel } from './CustomCarousel';
export { LessonsAwesomeCard } from './LessonsAwesomeCard';
export { LessonsCarousel } from './LessonsCarousel';
export { Pagination } from './Pagination';
export { CardSwiperAE, CarouselAE } from './reported';
export { SectionCardSwiper } from './SectionCardSwiper';
