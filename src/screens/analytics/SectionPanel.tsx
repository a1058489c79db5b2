import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';

import { Opacity } from '@/common/palette';
import { type SectionIndex, sections } from '@/common/taskTypes';
import { space, useTheme } from '@/common/theme';
import { CollapsableView } from '@/components/CollapsableView';
import { useText } from '@/localisation';

/** The sections that the student has closed. */
export function useClosedSections() {
  const [closed, setClosed] = useState<SectionIndex[]>([]);
  return (section: SectionIndex) => ({
    isOpen: !closed.includes(section),
    onToggle: () =>
      setClosed((others) =>
        others.includes(section) ? others.filter((each) => each !== section) : [...others, section],
      ),
  });
}

type Props = {
  section: SectionIndex;
  isOpen?: boolean;
  /** Without it the panel stays open. */
  onToggle?(): void;
  children: ReactNode;
};

/** A panel in the colour of its section. */
export function SectionPanel({ section, isOpen, onToggle, children }: Props) {
  const t = useText();
  const { colors } = useTheme();
  const { nameKey, icon, colorKey } = sections[section];
  const color = colors[colorKey];
  return (
    <CollapsableView
      title={t(nameKey)}
      titleImage={icon}
      tintColor={color}
      isOpen={isOpen}
      isCollapseViewVisible={onToggle !== undefined}
      onPressCollapsableButton={onToggle}
      titleContainerStyle={styles.title}
      childrenContainerStyle={[styles.body, { backgroundColor: `${color}${Opacity[10]}` }]}
    >
      {children}
    </CollapsableView>
  );
}

const styles = StyleSheet.create({ title: { flexDirection: 'row' }, body: { gap: space.m } });
