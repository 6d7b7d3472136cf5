export { CategoryButton, type CategoryButtonProps } from './CategoryButton';
