import { CommentInput } from '@/platform/components/comments/CommentInput';
import { Notification } from '@/platform/components/notifications/Notification';

/** What comes up over any page of somebody who is signed in */
export const AboveAllPages = ({ isBusy }: { isBusy?: boolean }) => (
  <>
    <Notification isHeld={isBusy} />
    <CommentInput />
  </>
);
