import { useState } from 'react';

import { CommonStyles } from '@/common/commonStyles';
import { Images } from '@/common/images';
import { replaceImageLink } from '@/common/utility/files';
import { AppLoadingImage } from '@/components/AppLoadingImage';
import { useAppSelector } from '@/store';

/** Of the institute that was stored when the screen opened: it does not change under the student's eyes. */
export function InstituteLogo() {
  const institute = useAppSelector(({ Auth }) => Auth.instituteInfo);
  const [address] = useState(() => replaceImageLink(institute?.logo ?? ''));
  return (
    <AppLoadingImage
      url={address}
      placeholderImg={Images.whiteLabelInstituteLogo}
      accessibilityLabel={institute?.name}
      style={CommonStyles.flex}
    />
  );
}
