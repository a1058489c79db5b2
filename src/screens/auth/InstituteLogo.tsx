import { useState } from 'react';

import { CommonStyles, Images, Utility } from '@/common';
import { AppLoadingImage } from '@/components';
import { useAppSelector } from '@/store';

/** Of the institute that was stored when the screen opened: it does not change under the student's eyes. */
export function InstituteLogo() {
  const institute = useAppSelector(({ Auth }) => Auth.instituteInfo);
  const [address] = useState(() => Utility.replaceImageLink(institute?.logo ?? ''));
  return (
    <AppLoadingImage
      url={address}
      placeholderImg={Images.whiteLabelInstituteLogo}
      accessibilityLabel={institute?.name}
      style={CommonStyles.flex}
    />
  );
}
