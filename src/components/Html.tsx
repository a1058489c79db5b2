import { defaultSystemFonts, type MixedStyleDeclaration, RenderHTML } from '@native-html/render';

import { Fonts } from '@/common/fonts';
import { openLink } from '@/common/links';
import type { Colors } from '@/common/palette';
import { textSize, useStyles } from '@/common/theme';

/** What the institute has written, in the app's own look whatever its writer has chosen. */
export function Html({ html, width }: { html: string; width: number }) {
  const tags = useStyles(tagStyles);
  return (
    <RenderHTML
      source={{ html }}
      contentWidth={width}
      enableCSSInlineProcessing={false}
      baseStyle={tags.body}
      tagsStyles={tags}
      systemFonts={systemFonts}
      defaultTextProps={textProps}
      renderersProps={renderersProps}
    />
  );
}

const systemFonts = [...defaultSystemFonts, ...Object.values(Fonts)];
const textProps = { allowFontScaling: false };
const renderersProps = {
  a: { onPress: (_: unknown, address: string) => void openLink(address) },
};

const tagStyles = (colors: Colors, dark: boolean) => {
  // The renderer would add a weight to these tags.
  const bold = { color: colors.blackDM1, fontFamily: Fonts.bold, fontWeight: 'normal' } as const;
  const heading = { ...bold, fontSize: textSize.heading };
  const line = { lineHeight: 26 };
  const strong = { ...bold, ...line, fontSize: textSize.body };
  const green = dark ? colors.greenShade46 : colors.greenHigh;
  return {
    body: { color: colors.blackDM1, fontFamily: Fonts.medium, fontSize: textSize.body },
    a: { color: green, textDecorationColor: green },
    ul: line, // its marks stand in the middle of this
    ol: line,
    h1: heading,
    h2: heading,
    h3: heading,
    h4: heading,
    h5: heading,
    h6: heading,
    strong,
    b: strong,
    th: strong,
    span: {
      color: colors.blackDM1,
      fontFamily: Fonts.regular,
      fontSize: textSize.label,
      lineHeight: 20,
    },
  } satisfies Record<string, MixedStyleDeclaration>;
};
