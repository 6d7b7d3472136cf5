export { CommentInput } from './CommentInput';
