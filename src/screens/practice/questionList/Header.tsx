import { Image, StyleSheet, View } from 'react-native';

import { Fonts, Images } from '@/common';
import { space, textSize, touchSize } from '@/common/theme';
import { Text, Touchable } from '@/components/basics';
import { useAppSelector } from '@/store';

type Props = { color: string; onPressClose(): void; isDisabled: boolean };

/** The task type of the list. */
export function Header({ color, onPressClose, isDisabled }: Props) {
  const { imageFile, textName } = useAppSelector(
    (state) => state.ActiveQuestion.activeSectionDetail,
  );
  return (
    <View style={styles.row}>
      <Image source={imageFile} resizeMode="contain" style={styles.picture} />
      <Text accessibilityRole="header" numberOfLines={1} style={[styles.name, { color }]}>
        {textName}
      </Text>
      <Touchable
        accessibilityLabel="Close"
        disabled={isDisabled}
        onPress={onPressClose}
        style={styles.touch}
      >
        <Image
          source={Images.circleClose}
          resizeMode="contain"
          style={[styles.close, { tintColor: color }]}
        />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: space.m,
    paddingLeft: space.l,
    paddingRight: space.s,
    paddingTop: space.s,
  },
  picture: { height: 32, width: 32 },
  name: { flex: 1, fontFamily: Fonts.bold, fontSize: textSize.heading },
  touch: { alignItems: 'center', height: touchSize, justifyContent: 'center', width: touchSize },
  close: { height: 25, width: 25 },
});
