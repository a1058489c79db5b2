import { Image, StyleSheet, View } from 'react-native';

import { Images } from '@/common/images';
import type { Colors } from '@/common/palette';
import { radius, space, textSize, touchSize, useStyles } from '@/common/theme';
import { useText } from '@/localisation';
import type { PhotoAttachment } from '@/store/drafts';

import { AppLoadingImage } from '../AppLoadingImage';
import { Text, Touchable } from '../basics';

type Props = { photo: PhotoAttachment; onRemove(): void };

export function AttachedPhoto({ photo: { path, fileName }, onRemove }: Props) {
  const styles = useStyles(myStyles);
  const t = useText();
  return (
    <View style={styles.row}>
      <AppLoadingImage
        url={path}
        placeholderImg={Images.default}
        resizeMode="cover"
        style={styles.preview}
      />
      <Text numberOfLines={1} ellipsizeMode="middle" style={styles.name}>
        {fileName}
      </Text>
      <Touchable
        accessibilityLabel={`${t('VEXA_292')} ${fileName}`}
        onPress={onRemove}
        style={styles.remove}
      >
        <Image source={Images.deleteicon} style={styles.icon} />
      </Touchable>
    </View>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    row: { alignItems: 'center', flexDirection: 'row', gap: space.m, marginTop: space.s },
    preview: { borderRadius: radius.s, height: 50, width: 50 },
    name: { flex: 1, fontSize: textSize.label },
    remove: {
      alignItems: 'center',
      height: touchSize,
      justifyContent: 'center',
      marginRight: -space.m,
      width: touchSize,
    },
    icon: { height: 20, resizeMode: 'contain', tintColor: colors.redShade2, width: 20 },
  });
