import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { CyoAutoFilter } from '@/api/records/builder';
import { bookmarkColors } from '@/common/bookmarks';
import { space, touchSize, useTheme } from '@/common/theme';
import { AppRadioButton, RadioFace } from '@/components/AppRadioButton';
import { CollapsableView } from '@/components/CollapsableView';
import { BookmarkLevelMenu } from '@/components/questionList/BookmarkLevelMenu';

const autoTabFilterTypeOne = [
  { title: 'All Qs', value: 0 },
  { title: 'Prediction Qs', value: 2 },
  { title: 'New Qs', value: 3 },
] as const;
/** Bookmarked questions come third. */
const autoTabFilterTypeTwo = [
  { title: 'Practiced', value: 1 },
  { title: 'Not Practiced', value: 0 },
] as const;

type Props = { filter: CyoAutoFilter; onChange(filter: CyoAutoFilter): void };

/** Among which questions the server picks. */
export function AutoTab({ filter, onChange }: Props) {
  const { questionFilterType, filterType1 } = filter;
  return (
    <View style={styles.panels}>
      <Choices title="Filter Type 1">
        {autoTabFilterTypeOne.map(({ title, value }) => (
          <AppRadioButton
            key={title}
            radioButtonText={title}
            isSelected={value === filterType1}
            onPressRadioButtonItem={() => onChange({ ...filter, filterType1: value })}
            rootContainerStyle={styles.option}
          />
        ))}
      </Choices>
      <Choices title="Filter Type 2">
        {autoTabFilterTypeTwo.map(({ title, value }) => (
          <AppRadioButton
            key={title}
            radioButtonText={title}
            isSelected={value === filter.practice}
            onPressRadioButtonItem={() =>
              onChange({ questionFilterType, filterType1, practice: value })
            }
            rootContainerStyle={styles.option}
          />
        ))}
        <Bookmarked filter={filter} onChange={onChange} />
      </Choices>
    </View>
  );
}

/** Chosen once one of the colours, or all of them, are chosen in its menu. */
function Bookmarked({ filter, onChange }: Props) {
  const { colors } = useTheme();
  const { questionFilterType, filterType1, bookmark, bookmark_level = 0 } = filter;
  const isSelected = bookmark !== undefined;
  const chosen = bookmarkColors[bookmark_level - 1];
  const color = chosen && colors[chosen.colorKey];
  return (
    <BookmarkLevelMenu
      level={isSelected ? bookmark_level : undefined}
      onChoose={(level) =>
        onChange({
          questionFilterType,
          filterType1,
          bookmark: 4,
          bookmark_level: level || undefined,
        })
      }
      accessibilityLabel={isSelected ? `Bookmark, ${chosen?.label ?? 'All'}` : 'Bookmark'}
      style={[styles.row, styles.option]}
    >
      <RadioFace
        radioButtonText="Bookmark"
        isSelected={isSelected}
        circleOuterContainerStyle={color !== undefined && { borderColor: color }}
        buttonText={color !== undefined && { color }}
      />
    </BookmarkLevelMenu>
  );
}

const Choices = ({ title, children }: { title: string; children: ReactNode }) => (
  <CollapsableView title={title} isCollapseViewVisible={false}>
    <View accessibilityRole="radiogroup" style={styles.choices}>
      {children}
    </View>
  </CollapsableView>
);

const styles = StyleSheet.create({
  panels: { gap: space.l },
  choices: { columnGap: space.l, flexDirection: 'row', flexWrap: 'wrap' },
  row: { alignItems: 'center', flexDirection: 'row', minHeight: touchSize },
  option: { gap: space.s },
});
