import { StyleSheet, View } from 'react-native';
import { useKeyboardState } from 'react-native-keyboard-controller';

import type { Colors } from '@/common/palette';
import { radius, space, useStyles } from '@/common/theme';
import { Text } from './basics';
import { IndicatorScrollView } from './IndicatorScrollView';
import { toParagraphs } from '@/marking/questionText';

/** A long text that scrolls in a box of its own. While the student types, it leaves more room to the answer. */
export function BoxedPrompt({ html }: { html: string }) {
  const styles = useStyles(myStyles);
  const isTyping = useKeyboardState(({ isVisible }) => isVisible);
  return (
    <View style={[styles.box, isTyping && styles.small]}>
      <IndicatorScrollView nestedScrollEnabled enabled={false} contentContainerStyle={styles.texts}>
        {toParagraphs(html).map((paragraph, place) => (
          <Text key={place} style={styles.text}>
            {paragraph}
          </Text>
        ))}
      </IndicatorScrollView>
    </View>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    box: {
      borderColor: colors.lightGrayColorDM1,
      borderRadius: radius.m,
      borderWidth: 1,
      maxHeight: 300,
    },
    small: { maxHeight: 120 },
    texts: { gap: space.m, padding: space.m },
    text: { color: colors.blackShade20DM1, lineHeight: 24 },
  });
