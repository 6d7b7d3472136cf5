import { useState } from 'react';
import { DeletedPost } from './DeletedPost';
import { Post, type PostProps } from './Post';

/** A post in a list, where a deleted one leaves its trace */
export function SocialFeedItem({ item, onTagPress, testID }: Pick<PostProps, 'item' | 'onTagPress' | 'testID'>) {
  const [isDeleted, setDeleted] = useState(false);
  if (item.isDeleted || isDeleted) return <DeletedPost />;
  return <Post item={item} onTagPress={onTagPress} onDeletePost={() => setDeleted(true)} testID={testID} />;
}
