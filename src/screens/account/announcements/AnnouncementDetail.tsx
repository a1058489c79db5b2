import { useWindowDimensions } from 'react-native';

import { useParams } from '@/common/navigation';
import { space } from '@/common/theme';
import { AppButtonHeader } from '@/components/AppButtonHeader';
import { AppContainer } from '@/components/AppContainer';
import { ScrollView } from '@/components/basics';
import { Html } from '@/components/Html';

/** One announcement. */
export default function AnnouncementDetail() {
  const { width } = useWindowDimensions();
  const { content = '', header } = useParams('AnnouncementDetail')?.value ?? {};
  return (
    <AppContainer>
      <AppButtonHeader isWhiteLabel isImageVisible={false} title={header} />
      <ScrollView contentContainerStyle={{ padding: space.l }}>
        <Html html={content} width={width - 2 * space.l} />
      </ScrollView>
    </AppContainer>
  );
}
