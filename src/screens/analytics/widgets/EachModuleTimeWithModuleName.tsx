import { StyleSheet, View } from 'react-native';

import { Fonts } from '@/common/fonts';
import { Opacity } from '@/common/palette';
import { radius, space, textSize, touchSize } from '@/common/theme';
import { Text } from '@/components/basics';
import { Popup } from '@/components/Popup';

type Props = {
  moduleName: string;
  /** How many of the ten dots are filled. */
  fillCount?: number;
  color: string;
  /** Shown when the dots are tapped. */
  timeTaken: string;
};

const dots = Array.from({ length: 10 }, (_, place) => place + 1);

/** How long a task took, next to the others. */
export const EachModuleTimeWithModuleName = ({
  moduleName,
  fillCount = 0,
  color,
  timeTaken,
}: Props) => (
  <View style={styles.row}>
    <Text style={styles.name}>{moduleName}</Text>
    <Popup
      accessibilityLabel={`${moduleName}: ${timeTaken}`}
      role="tooltip"
      renderContent={() => <Text style={styles.time}>{timeTaken}</Text>}
      style={styles.dots}
    >
      {dots.map((dot) => (
        <View
          key={dot}
          style={[
            styles.dot,
            { backgroundColor: dot <= fillCount ? color : `${color}${Opacity[20]}` },
          ]}
        />
      ))}
    </Popup>
  </View>
);

const DOT = 12;

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: space.s },
  name: { flex: 0.45, fontFamily: Fonts.medium, fontSize: textSize.small },
  dots: {
    alignItems: 'center',
    flex: 1,
    flexDirection: 'row',
    justifyContent: 'space-between',
    minHeight: touchSize,
  },
  dot: { borderRadius: radius.round, height: DOT, width: DOT },
  time: { fontFamily: Fonts.bold, paddingHorizontal: space.l, textAlign: 'center' },
});
