import {
  Image,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

import type { TaskTypeStatistics } from '@/api/records/question';
import { Fonts } from '@/common/fonts';
import type { Colors } from '@/common/palette';
import type { SectionDetail } from '@/common/taskTypes';
import { radius, space, textSize, useStyles } from '@/common/theme';
import { useText } from '@/localisation';

import { Text, Touchable } from './basics';

type Props = {
  /** A task type, with the student's figures once they are known. */
  item: Pick<SectionDetail, 'textName' | 'imageFile'> & Partial<TaskTypeStatistics>;
  /** The figures are on their way: their place is kept, or the rows would move under the student's finger. */
  isWaiting?: boolean;
  onPress?: () => void;
  color?: string;
  /** Of the number after the slash. */
  containerStyle?: StyleProp<TextStyle>;
  progressLine?: StyleProp<ViewStyle>;
  progressBarColor?: string;
};

/** A task type, and how far the student has come in it: when that is not known, its name alone. */
export function ListItem({ item, isWaiting = false, onPress = () => {}, ...progress }: Props) {
  const styles = useStyles(myStyles);
  return (
    <Touchable onPress={onPress} style={styles.card}>
      <Image source={item.imageFile} resizeMode="contain" style={styles.icon} />
      <View style={styles.fill}>
        <Text style={styles.name}>{item.textName}</Text>
        {(isWaiting || item.total !== undefined) && <Progress item={item} {...progress} />}
      </View>
    </Touchable>
  );
}

function Progress({
  item,
  color,
  containerStyle,
  progressLine,
  progressBarColor,
}: Omit<Props, 'onPress' | 'isWaiting'>) {
  const styles = useStyles(myStyles);
  const t = useText();
  const { practice_count = 0, total, percentage_count = 0 } = item;
  const percentage = Math.min(Math.max(percentage_count, 0), 100);
  const isUnknown = total === undefined;
  return (
    <View aria-hidden={isUnknown} style={[styles.progress, isUnknown && styles.unknown]}>
      <View style={styles.count}>
        <Text style={styles.label}>{t('VEXA_231')}</Text>
        <Text style={[styles.label, { color }]}>
          {practice_count}
          <Text style={containerStyle}>/{total}</Text>
        </Text>
      </View>
      <View style={[styles.track, progressLine]}>
        <View
          style={[styles.bar, { backgroundColor: progressBarColor, width: `${percentage}%` }]}
        />
      </View>
      <View style={styles.figures}>
        <Figure value={item.new_question_count} label={t('VEXA_127')} color={color} />
        <Figure value={item.total_prediction} label={t('VEXA_128')} color={color} />
      </View>
    </View>
  );
}

function Figure({ value, label, color }: { value?: number; label: string; color?: string }) {
  const styles = useStyles(myStyles);
  return (
    <View style={styles.figure}>
      <Text style={[styles.value, { color }]}>{value ?? ' '}</Text>
      <Text style={styles.label}>{label}</Text>
    </View>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    card: {
      backgroundColor: colors.whiteDM4,
      borderRadius: radius.m,
      boxShadow: '0 2px 8px rgba(0, 0, 0, 0.06)',
      flexDirection: 'row',
      gap: space.m,
      padding: space.l,
    },
    icon: { height: 30, width: 30 },
    fill: { flex: 1, gap: space.s, justifyContent: 'center' },
    name: { fontFamily: Fonts.semi_bold },
    progress: { gap: space.s },
    unknown: { opacity: 0 },
    count: { flexDirection: 'row', justifyContent: 'space-between' },
    label: { color: colors.grayShade63, fontFamily: Fonts.medium, fontSize: textSize.small },
    track: { borderRadius: radius.round, height: 3, overflow: 'hidden' },
    bar: { height: '100%' },
    figures: { flexDirection: 'row', justifyContent: 'space-around' },
    figure: { alignItems: 'center', flexShrink: 1 },
    value: { fontFamily: Fonts.bold, fontSize: textSize.label },
  });
