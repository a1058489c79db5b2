import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { WrongTooltip } from '@/api/records/score';
import { Fonts } from '@/common/fonts';
import { Images } from '@/common/images';
import type { Colors } from '@/common/palette';
import { radius, space, textSize, useStyles, useTheme } from '@/common/theme';
import { useText } from '@/localisation';

import { AppModal } from '../AppModal';
import { ScrollView, Text } from '../basics';
import { IconButton } from '../IconButton';

type Props = {
  visible?: boolean;
  /** The text that was tapped, with what there is to say about it. */
  data: Partial<WrongTooltip> & { errorText: string };
  onClose(): void;
};

/** Explains one error of a written answer. A tap anywhere closes it. */
export function ErrorToolTipModal({ visible = true, data, onClose }: Props) {
  const t = useText();
  const styles = useStyles(myStyles);
  const { colors } = useTheme();
  const { top, bottom } = useSafeAreaInsets();
  const { errorText, errorType, tooltip, suggestion } = data;
  return (
    <AppModal
      visible={visible}
      onRequestClose={onClose}
      animationType="slideInUp"
      animationCloseType="slideOutDown"
      customStyle={[styles.layer, { paddingTop: top + space.xl }]}
    >
      <Pressable
        accessible={false}
        onPress={onClose}
        style={[styles.sheet, { paddingBottom: bottom + space.l }]}
      >
        <View style={styles.head}>
          <Text style={styles.error}>
            {`Text: ${errorText === '  ' ? t('VEXA_293') : errorText}`}
          </Text>
          <IconButton
            image={Images.crossCircle}
            label="Close"
            color={colors.themeGrayDM1}
            size={22}
            onPress={onClose}
            style={styles.close}
          />
        </View>
        <ScrollView style={styles.scroll} contentContainerStyle={styles.texts}>
          {!!errorType && <Text style={styles.bold}>{errorType}</Text>}
          {!!tooltip && <Text>{tooltip}</Text>}
          <Text>
            <Text style={styles.bold}>{t('VEXA_294')}</Text>
            {suggestion}
          </Text>
        </ScrollView>
      </Pressable>
    </AppModal>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    layer: { justifyContent: 'flex-end' },
    sheet: {
      backgroundColor: colors.whiteDM2,
      borderTopLeftRadius: radius.l,
      borderTopRightRadius: radius.l,
      flexShrink: 1,
      minHeight: '10%',
      paddingTop: space.s,
    },
    head: { alignItems: 'flex-start', flexDirection: 'row', paddingLeft: space.l },
    error: {
      color: colors.red,
      flex: 1,
      fontFamily: Fonts.bold,
      fontSize: textSize.body,
      paddingVertical: space.m,
    },
    close: { marginHorizontal: space.xs },
    scroll: { flexGrow: 0 },
    texts: { gap: space.s, padding: space.l, paddingTop: 0 },
    bold: { fontFamily: Fonts.bold },
  });
