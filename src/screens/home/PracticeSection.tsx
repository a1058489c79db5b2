import { Image, StyleSheet, View } from 'react-native';

import { Fonts } from '@/common/fonts';
import { Images } from '@/common/images';
import { useAppNavigation } from '@/common/navigation';
import { type Colors, Opacity, sectionColor } from '@/common/palette';
import { Screen } from '@/common/screen';
import { sectionIndexes, sections } from '@/common/taskTypes';
import { radius, space, textSize, touchSize, useStyles, useTheme } from '@/common/theme';
import { Text, Touchable } from '@/components/basics';
import { useText } from '@/localisation';

const pictures = {
  speaking: Images.whiteLabelSpeaking,
  writing: Images.whiteLabelWriting,
  reading: Images.whiteLabelReading,
  listening: Images.whiteLabelListening,
};

/** The ways to the four sections of the exam, and to how far the student is in them. */
export function PracticeSection() {
  const styles = useStyles(myStyles);
  const t = useText();
  const navigation = useAppNavigation();
  const theme = useTheme();
  const openAnalytics = () =>
    navigation.navigate(Screen.DetailAnalyticsScreen, undefined, { pop: true });

  return (
    <View>
      <Touchable onPress={openAnalytics} style={styles.analytics}>
        <View style={styles.pill}>
          <Text style={styles.pillText}>{t('VEXA_722')}</Text>
          <Image source={Images.arrowRight} style={styles.arrow} />
        </View>
      </Touchable>
      <View style={styles.tiles}>
        {sectionIndexes.map((index) => (
          <PracticeItem
            key={index}
            image={pictures[sections[index].category]}
            name={t(sections[index].nameKey)}
            color={sectionColor(theme, index)}
            onPressItem={() => navigation.push(Screen.SectionScreen, { index })}
          />
        ))}
      </View>
    </View>
  );
}

type ItemProps = { image: number; name: string; color: string; onPressItem(): void };

function PracticeItem({ image, name, color, onPressItem }: ItemProps) {
  const styles = useStyles(myStyles);
  return (
    <Touchable
      onPress={onPressItem}
      style={[styles.tile, { backgroundColor: `${color}${Opacity[12]}` }]}
    >
      <Image source={image} style={styles.picture} />
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
    </Touchable>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    analytics: { alignSelf: 'flex-end', justifyContent: 'center', minHeight: touchSize },
    pill: {
      alignItems: 'center',
      borderColor: colors.blackDM1,
      borderRadius: radius.round,
      borderWidth: StyleSheet.hairlineWidth,
      flexDirection: 'row',
      gap: space.xs,
      paddingHorizontal: space.m,
      paddingVertical: space.xs,
    },
    pillText: { fontFamily: Fonts.medium, fontSize: textSize.small },
    arrow: { height: 12, resizeMode: 'contain', tintColor: colors.blackDM1, width: 12 },
    tiles: { flexDirection: 'row', gap: space.s, marginTop: space.xs },
    tile: {
      alignItems: 'center',
      borderRadius: radius.m,
      flex: 1,
      gap: space.s,
      paddingVertical: space.m,
    },
    picture: { height: 46, resizeMode: 'contain', width: 46 },
    name: { fontFamily: Fonts.semi_bold, fontSize: textSize.label },
  });
