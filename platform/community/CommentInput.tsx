/** The one field in which all comments are written, over whatever screen is open. Nothing opens it yet. */
export const CommentInput = () => null;
