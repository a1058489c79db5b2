import { Image, StyleSheet, View } from 'react-native';

import { Fonts, Images } from '@/common';
import { space, textSize } from '@/common/theme';
import { Text } from '@/components/basics';
import { IconButton } from '@/components/IconButton';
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
      <IconButton
        image={Images.circleClose}
        label="Close"
        color={color}
        size={25}
        disabled={isDisabled}
        onPress={onPressClose}
      />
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
});
