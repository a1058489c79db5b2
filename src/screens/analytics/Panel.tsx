import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { space } from '@/common/theme';
import { CollapsableView } from '@/components/CollapsableView';
import { TryAgain } from '@/components/TryAgain';

import { DaysDropDown } from './DaysDropDown';
import { type Load, usePanel } from './usePanel';

type Props<Figures> = {
  title: string;
  startsOpen?: boolean;
  load: Load<Figures>;
  /** The ranges to choose from; without them the panel has none. */
  daysArray?: readonly number[];
  placeholder: ReactNode;
  children(figures: Figures): ReactNode;
};

/** A part of the analytics: closed until the student wants to see it, with figures of its own. */
export function Panel<Figures>({
  title,
  startsOpen = false,
  load,
  daysArray,
  placeholder,
  children,
}: Props<Figures>) {
  const { isOpen, toggle, days, choose, figures } = usePanel(load, startsOpen);
  const { isLoading, data, failure, reload } = figures;
  return (
    <CollapsableView
      title={title}
      isOpen={isOpen}
      onPressCollapsableButton={toggle}
      childrenContainerStyle={styles.body}
    >
      {isLoading ? (
        placeholder
      ) : (
        <>
          {daysArray && (
            <View style={styles.menu}>
              <DaysDropDown daysArray={daysArray} activeValue={days} onPressMenuItem={choose} />
            </View>
          )}
          {failure && <TryAgain failure={failure} onPress={() => void reload()} />}
          {data !== undefined && (
            <View style={[styles.body, failure && styles.old]}>{children(data)}</View>
          )}
        </>
      )}
    </CollapsableView>
  );
}

const styles = StyleSheet.create({
  body: { gap: space.m },
  /** They may be about other days than the menu says. */
  old: { opacity: 0.4 },
  menu: { alignSelf: 'flex-end' },
});
