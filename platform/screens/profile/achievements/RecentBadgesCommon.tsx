import { EmptyView } from '@/platform/components/listing/EmptyView';
import { platformConfigStore } from '@/platform/config/store';
import { SectionSeparator } from '@/platform/screens/profile/SectionSeparator';
import { rootTestID, useUserProfileContext } from '@/platform/screens/profile/UserProfileContext';
import { useTranslations } from '@/platform/translations/useTranslations';
import { BadgesRow } from './BadgesRow';
import { BadgesTab } from './BadgesTab';
import { RecentBadges } from './RecentBadges';

const { listTitle, emptyListTitle } = platformConfigStore.platformConstants['user-profile'];

/** The latest badges in a single row, or beside the certificates where there are any */
export function RecentBadgesCommon() {
  const { f } = useTranslations();
  const { isCurrentUser, certificates } = useUserProfileContext();
  if (!isCurrentUser) return null;
  if (certificates?.length) return <BadgesTab certificates={certificates} />;
  return (
    <>
      <SectionSeparator />
      <RecentBadges
        {...(listTitle && { title: f(listTitle) })}
        renderBadges={(badges) => <BadgesRow items={badges} testID={rootTestID} />}
        noBadges={<EmptyView title={emptyListTitle ? f(emptyListTitle) : ''} testID={rootTestID} />}
      />
    </>
  );
}
