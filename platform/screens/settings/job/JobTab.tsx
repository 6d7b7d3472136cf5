/*
 * Switches the job tab between reading and editing; leaving edit mode unmounts JobEdit, which
 * drops unsaved input, so the next edit starts from the current user.
 */
import type { UserFragmentFragment } from '@/platform/api/operations';
import type { UpdateUser } from '@/platform/screens/settings/frame/useSaveForm';
import { JobEdit } from './JobEdit';
import { JobView } from './JobView';

type Props = {
  user: UserFragmentFragment;
  editMode: boolean;
  updateUser: UpdateUser;
  onCancelEditMode: () => void;
  testID: string;
};

export const JobTab = ({ editMode, user, testID, ...editing }: Props) =>
  editMode ? <JobEdit user={user} testID={testID} {...editing} /> : <JobView user={user} testID={testID} />;
