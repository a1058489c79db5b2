import { type ComponentRef, useRef, useState } from 'react';
import { View } from 'react-native';

import type { ProgressIndicator } from '@/common/facades';
import { Images } from '@/common/images';
import { space, useTheme } from '@/common/theme';
import { AppDownloadLoader } from '@/components/AppDownloadLoader';
import { type ScrollView, Text, Touchable } from '@/components/basics';
import { CodePushModal } from '@/components/CodePushModal';
import { CollapsableView } from '@/components/CollapsableView';
import { DateRangePicker } from '@/components/DateRangePicker';
import { IndicatorScrollView } from '@/components/IndicatorScrollView';
import { MTAndSMTSkeleton } from '@/components/skeletons/analytics';
import { failUpdates } from '@/platform/updates.web';

export default function Panels() {
  const theme = useTheme();
  const { colors } = theme;
  const [isOpen, setOpen] = useState(true);
  const [isOffered, setOffered] = useState(false);
  const page = useRef<ComponentRef<typeof ScrollView>>(null);
  const download = useRef<ProgressIndicator>(null);

  return (
    <IndicatorScrollView ref={page} contentContainerStyle={{ gap: space.l, padding: space.l }}>
      <Touchable onPress={() => setOffered(true)}>
        <Text>Offer an update</Text>
      </Touchable>
      <Touchable
        onPress={() => {
          failUpdates(2);
          setOffered(true);
        }}
      >
        <Text>Offer an update that fails twice</Text>
      </Touchable>
      <Touchable
        onPress={() => {
          download.current?.onProgress('42');
          download.current?.showLoader(true);
          setTimeout(() => download.current?.showLoader(false), 3000);
        }}
      >
        <Text>Download for three seconds</Text>
      </Touchable>
      <CollapsableView
        title="Performance Progress"
        isOpen={isOpen}
        onPressCollapsableButton={() => setOpen(!isOpen)}
      >
        <MTAndSMTSkeleton />
      </CollapsableView>
      <CollapsableView
        title="Speaking"
        isOpen={false}
        tintColor={colors.themeOrangeDM1}
        titleImage={Images.speaking}
        titleContainerStyle={{ flexDirection: 'row', justifyContent: 'flex-start' }}
      />
      <CollapsableView title="Loading" isLoaderVisible tintColor={colors.themeBlueDM1} />
      <CollapsableView
        isCollapseViewVisible={false}
        title="A fixed panel whose title is long enough to need more than one line on a small phone"
      >
        <Text>What it holds</Text>
      </CollapsableView>
      <View>
        <DateRangePicker dateRange="28-12-2099" current="2099-12-01" enableSwipeMonths={false} />
        <DateRangePicker
          theme={{ markColor: colors.themeGreenDM2, markTextColor: colors.white }}
          initialDate="2026-02-01"
          maxDate="2026-02-20"
        />
      </View>
      <Touchable onPress={() => page.current?.scrollTo({ y: 0 })}>
        <Text>Back to the top</Text>
      </Touchable>
      <AppDownloadLoader currentTheme={theme} ref={download} />
      <CodePushModal isVisible={isOffered} onClose={() => setOffered(false)} currentTheme={theme} />
    </IndicatorScrollView>
  );
}
