import { NavigationContext, useIsFocused } from '@react-navigation/native';
import { type ReactNode, use } from 'react';
import { StatusBar, type StatusBarStyle, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTheme } from '@/common/theme';

type Props = {
  /** Colour of the band behind the status bar. */
  backgroundColor?: string;
  barStyle?: StatusBarStyle;
  /** Without it, the page begins under the status bar. */
  isTopSafeArea?: boolean;
  isBottomSafeArea?: boolean;
  bottomColor?: string;
  mainContainerBackGround?: string;
  children?: ReactNode;
};

/** The frame of every page: it keeps clear of the status bar and of the phone's lower edge. */
export function AppContainer({
  backgroundColor,
  barStyle = 'default',
  isTopSafeArea = true,
  isBottomSafeArea = true,
  bottomColor,
  mainContainerBackGround,
  children,
}: Props) {
  const { colors, dark } = useTheme();
  const { top, bottom } = useSafeAreaInsets();
  // The phone's own default follows its settings, not the app's theme.
  const themed = dark ? 'light-content' : 'dark-content';
  const isScreen = use(NavigationContext) !== undefined;
  return (
    <View style={[styles.fill, { backgroundColor: mainContainerBackGround ?? colors.whiteDM2 }]}>
      {isScreen && <FrontStatusBar barStyle={barStyle === 'default' ? themed : barStyle} />}
      {isTopSafeArea && <View style={{ backgroundColor, height: top }} />}
      <View style={styles.fill}>{children}</View>
      {isBottomSafeArea && <View style={{ backgroundColor: bottomColor, height: bottom }} />}
    </View>
  );
}

/** Pages behind others, and tabs that were opened before, leave the clock alone. */
const FrontStatusBar = (props: { barStyle: StatusBarStyle }) =>
  useIsFocused() && <StatusBar {...props} />;

const styles = StyleSheet.create({ fill: { flex: 1 } });
