import type { ImageStyle, StyleProp } from 'react-native';
import { currentScreen, ScreenName } from '#/services/navigation';
import { openCompany } from '#/services/navigation/openCompany';
import { FallbackImage } from '#/UIComponents/FallbackImage';
import { Touchable } from '#/UIComponents/Touchable';
import type { JobRecord } from '../model';

type CompanyLogoLinkProps = { logoUrl?: string; imageStyle?: StyleProp<ImageStyle>; jobInfo: Pick<JobRecord, 'company'> };

/** The logo of a job's company, which opens its page unless that is in front already. */
export function CompanyLogoLink({ logoUrl, imageStyle = { width: 80, height: 65 }, jobInfo: { company } }: CompanyLogoLinkProps) {
  const open = () => {
    const page = company?.is_premium ? ScreenName.CompanyBrand : ScreenName.CompanyNotBrand;
    if (currentScreen() !== page) openCompany(company);
  };
  return (
    <Touchable hitSlop={0} aria-label={company?.name} onPress={open}>
      <FallbackImage source={{ uri: logoUrl }} style={imageStyle} resizeMode="contain" fallbackResizeMode="contain" />
    </Touchable>
  );
}
