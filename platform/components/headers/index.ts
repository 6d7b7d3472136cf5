export { BackButton, BackButtonAE } from './BackButton';
export { BlackHeader, HEADER_HEIGHT } from './BlackHeader';
export { HeaderAction } from './HeaderAction';
export { HeaderBaseFloating } from './HeaderBaseFloating';
export { HeaderDetails } from './HeaderDetails';
export { HeaderFloating } from './HeaderFloating';
export { HeaderHome } from './HeaderHome';
export { HeaderProfile } from './HeaderProfile';
export { SearchButton } from './SearchButton';
