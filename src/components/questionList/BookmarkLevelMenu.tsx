import { bookmarkColors } from '@/common/bookmarks';
import { useTheme } from '@/common/theme';

import type { PopupButtonProps } from '../Popup';
import { PopupMenu } from '../PopupMenu';
import { SvgImage, SvgImageWithGradient } from './bookmarks';

type Props = PopupButtonProps & {
  /** What is chosen: 0 for every colour, else its place among them, from 1. */
  level: number | '' | undefined;
  onChoose(level: number): void;
};

/** A button that offers questions with any bookmark, or with one of a colour. */
export function BookmarkLevelMenu({ level: chosen, onChoose, ...button }: Props) {
  const { colors } = useTheme();
  const rows = [
    { label: 'All', icon: <SvgImageWithGradient color={colors} /> },
    ...bookmarkColors.map(({ label, colorKey }) => ({
      label,
      icon: <SvgImage value={colors[colorKey]} />,
    })),
  ];
  const items = rows.map(({ label, icon }, level) => ({
    label: label.toUpperCase(),
    icon,
    disabled: level === chosen,
    onPress: () => onChoose(level),
  }));
  return <PopupMenu {...button} items={items} />;
}
