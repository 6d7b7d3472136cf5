export { Image as Picture, type ImageProps as PictureProps } from 'expo-image';
