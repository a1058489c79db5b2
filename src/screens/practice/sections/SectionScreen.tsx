import { Image, StyleSheet, View } from 'react-native';

import { Const } from '@/common/constants';
import { Images } from '@/common/images';
import { space, useTheme } from '@/common/theme';
import { useScreenEvent } from '@/common/useScreenEvent';
import { AppButtonHeader } from '@/components/AppButtonHeader';
import { AppContainer } from '@/components/AppContainer';
import { ScrollView } from '@/components/basics';
import { IconButton } from '@/components/IconButton';
import { oneTap } from '@/components/layers';
import { ListItem } from '@/components/ListItem';
import { Section } from '@/components/skeletons/lists';
import { TryAgain } from '@/components/TryAgain';

import { useSectionScreen } from './useSectionScreen';

const placeholders = Array.from({ length: 8 }, (_, place) => <Section key={place} />);

/** The task types of a section, with arrows to its neighbours. */
export function SectionScreen() {
  useScreenEvent(Const.analytics.SectionScreen);
  const { colors } = useTheme();
  const { section, figures, isLoading, rows, step, open, dialogs } = useSectionScreen();
  const { color, backColor } = section;
  return (
    <AppContainer backgroundColor={color} bottomColor={colors.whiteDM2}>
      <AppButtonHeader title={section.name} color={color} isImageVisible={false} />
      <ScrollView>
        <View style={styles.page}>
          <View style={styles.sections}>
            <IconButton
              label="Previous section"
              image={Images.left}
              color={color}
              size={28}
              disabled={isLoading}
              onPress={oneTap(() => step(-1))}
            />
            <Image source={section.image} resizeMode="contain" style={styles.picture} />
            <IconButton
              label="Next section"
              image={Images.right}
              color={color}
              size={28}
              disabled={isLoading}
              onPress={oneTap(() => step(1))}
            />
          </View>
          {figures.failure && (
            <TryAgain failure={figures.failure} onPress={() => void figures.reload()} />
          )}
          {isLoading ? (
            <View style={styles.placeholders}>{placeholders}</View>
          ) : (
            rows.map((row) => (
              <ListItem
                key={row.type}
                item={row}
                isWaiting={figures.isLoading}
                onPress={() => open(row)}
                color={color}
                containerStyle={{ color: backColor }}
                progressLine={{ backgroundColor: backColor }}
                progressBarColor={color}
              />
            ))
          )}
        </View>
      </ScrollView>
      {dialogs}
    </AppContainer>
  );
}

const styles = StyleSheet.create({
  page: { gap: 10, padding: space.l },
  /** They are a little narrower than their box, and stand where the task types will. */
  placeholders: { gap: 2, marginHorizontal: -9 },
  sections: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' },
  picture: { aspectRatio: 1.8, flexShrink: 1, maxWidth: 420, width: '70%' },
});
