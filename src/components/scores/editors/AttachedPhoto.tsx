import { StyleSheet, View } from 'react-native';

import { Images } from '@/common/images';
import { radius, space, textSize, useTheme } from '@/common/theme';
import { useText } from '@/localisation';
import type { PhotoAttachment } from '@/store/drafts';

import { AppLoadingImage } from '../../AppLoadingImage';
import { Text } from '../../basics';
import { IconButton } from '../../IconButton';

type Props = { photo: PhotoAttachment; onRemove(): void };

export function AttachedPhoto({ photo: { path, fileName }, onRemove }: Props) {
  const { colors } = useTheme();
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
      <IconButton
        image={Images.deleteicon}
        label={`${t('VEXA_292')} ${fileName}`}
        color={colors.redShade2}
        size={20}
        onPress={onRemove}
        style={styles.remove}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: space.m, marginTop: space.s },
  preview: { borderRadius: radius.s, height: 50, width: 50 },
  name: { flex: 1, fontSize: textSize.label },
  remove: { marginRight: -space.m },
});
