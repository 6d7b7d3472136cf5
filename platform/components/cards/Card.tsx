import { platformConfigStore } from '@/platform/config/store';
import { CardDataProvider } from './CardDataContext';
import type { CardProps } from './cardProps';
import { CommonCard } from './CommonCard';
import { withPressNavigation } from './withPressNavigation';

const { isMonobrand, isZaqBrand } = platformConfigStore.applicationType;
const knowsOneBrand = isMonobrand && !isZaqBrand;

function BaseCard({ hideBrand, onDownloadPress, ...props }: Omit<CardProps, 'onPress'> & { onPress: () => void }) {
  const { data, themed, offlineMode } = props;
  return (
    <CardDataProvider
      data={data}
      themed={themed}
      offlineMode={offlineMode}
      hideBrand={hideBrand || knowsOneBrand}
      onDownloadPress={onDownloadPress}
    >
      <CommonCard {...props} />
    </CardDataProvider>
  );
}

/** An item of content that opens when it is pressed */
export const Card = withPressNavigation(BaseCard);
