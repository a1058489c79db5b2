import { Fonts } from '@/common/fonts';
import { useTheme } from '@/common/theme';

/** Both axes of a chart. The upright one has ten steps of whole numbers, up to the largest value or a little more. */
export function useAxes(largest: number) {
  const { colors } = useTheme();
  const maxValue = Math.max(10, Math.ceil(largest / 10) * 10);
  const axisText = { color: colors.blackDM1, fontFamily: Fonts.regular, fontSize: 10 };
  return {
    noOfSections: 10,
    maxValue,
    yAxisLabelWidth: 7 * Math.max(4, `${maxValue}`.length),
    formatYLabel: (label: string) => `${Number(label)}`, // not "10.0"
    rulesColor: colors.grayShade62,
    xAxisColor: colors.blackDM1,
    yAxisColor: colors.blackDM1,
    xAxisLabelTextStyle: axisText,
    yAxisTextStyle: axisText,
  };
}
