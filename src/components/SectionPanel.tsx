import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';

import { type Colors, Opacity, sectionColor } from '@/common/palette';
import { type SectionIndex, sections } from '@/common/taskTypes';
import { space, useTheme } from '@/common/theme';
import { useText } from '@/localisation';

import { CollapsableView } from './CollapsableView';

/** Panels of sections, each of which the student opens and closes. */
export function useSectionPanels(areOpenAtFirst = true) {
  const [turned, setTurned] = useState<SectionIndex[]>([]);
  return (section: SectionIndex) => ({
    isOpen: turned.includes(section) !== areOpenAtFirst,
    onToggle: () =>
      setTurned((others) =>
        others.includes(section) ? others.filter((each) => each !== section) : [...others, section],
      ),
  });
}

type Props = {
  section: SectionIndex;
  isOpen?: boolean;
  /** Without it the panel stays open. */
  onToggle?(): void;
  /** Colours the title, not the bar behind it. */
  isLight?: boolean;
  children: ReactNode;
};

/** A panel in the colour of its section. */
export function SectionPanel({ section, isOpen, onToggle, isLight = false, children }: Props) {
  const t = useText();
  const theme = useTheme();
  const { colors } = theme;
  const { nameKey, icon, colorKey } = sections[section];
  const color = isLight ? sectionColor(theme, section) : colors[colorKey];
  return (
    <CollapsableView
      title={t(nameKey)}
      titleImage={icon}
      tintColor={color}
      isOpen={isOpen}
      isCollapseViewVisible={onToggle !== undefined}
      onPressCollapsableButton={onToggle}
      titleContainerStyle={styles.title}
      {...(isLight && lightBar(color, colors))}
      childrenContainerStyle={[styles.body, { backgroundColor: `${color}${Opacity[10]}` }]}
    >
      {children}
    </CollapsableView>
  );
}

const lightBar = (color: string, { white, whiteDM4 }: Colors) => ({
  subContainerStyle: { backgroundColor: whiteDM4 },
  titleImageContainer: { backgroundColor: color },
  titleImageStyle: { tintColor: white },
  titleStyle: { color },
  arrowIconStyle: { tintColor: color },
});

const styles = StyleSheet.create({ title: { flexDirection: 'row' }, body: { gap: space.m } });
