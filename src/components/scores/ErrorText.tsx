import { useState } from 'react';
import { StyleSheet } from 'react-native';

import type { WrongTooltip } from '@/api/records/score';
import type { Colors } from '@/common/palette';
import { useStyles } from '@/common/theme';
import { detectHtmlTag } from '@/common/utility/text';
import { readErrorMarkup } from '@/marking/markup';

import { Text } from '../basics';
import { ErrorToolTipModal } from './ErrorToolTipModal';

type Props = {
  /** The answer, with its errors between `<wrong>` and `</wrong>`. */
  markup?: string;
  /** One for each error, in their order, with gaps for those without. */
  tooltips?: readonly (WrongTooltip | undefined)[];
};

/** So many letters beside an error open it, too: two blanks are hard to hit with a finger. */
const MARGIN = 2;

/** A written answer. A tap on an error explains it. */
export function ErrorText({ markup, tooltips = [] }: Props) {
  const styles = useStyles(myStyles);
  const parts = readErrorMarkup(markup);
  const [tapped, setTapped] = useState<(typeof parts)[number]>();
  const [isOpen, setOpen] = useState(false);

  /** Opens the error at a place of the text; nothing where there is none. */
  const opening = (place: number) => {
    const part = parts[place];
    if (part?.error === undefined) return undefined;
    return () => {
      setTapped(part);
      setOpen(true);
    };
  };

  return (
    <>
      <Text style={styles.text}>
        {parts.map(({ text, error }, place) => {
          const shown = detectHtmlTag(text);
          if (error !== undefined)
            return (
              <Text
                key={place}
                accessibilityRole="button"
                onPress={opening(place)}
                style={styles.error}
              >
                {shown}
              </Text>
            );
          const middle = Math.max(MARGIN, shown.length - MARGIN);
          return [
            <Text key={`${place} start`} onPress={opening(place - 1)}>
              {shown.slice(0, MARGIN)}
            </Text>,
            shown.slice(MARGIN, middle),
            <Text key={`${place} end`} onPress={opening(place + 1)}>
              {shown.slice(middle)}
            </Text>,
          ];
        })}
      </Text>
      {tapped?.error !== undefined && (
        <ErrorToolTipModal
          visible={isOpen}
          data={{ ...tooltips[tapped.error], errorText: tapped.text }}
          onClose={() => setOpen(false)}
        />
      )}
    </>
  );
}

const myStyles = (colors: Colors, dark: boolean) =>
  StyleSheet.create({
    text: { color: colors.blackDM1, lineHeight: 26 },
    error: {
      backgroundColor: dark ? colors.redShadeE5 : colors.redLow,
      maxWidth: '100%', // browsers take it for a box, which long words would leave
    },
  });
