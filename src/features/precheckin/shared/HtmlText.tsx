import { View, type ViewProps } from 'react-native';
import RenderHTML, { type MixedStyleDeclaration } from 'react-native-render-html';
import { Theme } from '@/foundation/theme/Theme';
import { openLink } from '@/platform/links';

interface HtmlTextProps extends ViewProps {
  html: string;
  /** Pictures are made to fit this width. */
  width: number;
}

/**
 * A text that a service writes in HTML. Only texts and pictures are drawn: nothing in it can run.
 * Load it with `lazyView`: what draws it is larger than the rest of the check-in.
 */
export default function HtmlText({ html, width, ...others }: HtmlTextProps) {
  return (
    <View {...others}>
      <RenderHTML
        source={{ html }}
        contentWidth={width}
        baseStyle={baseStyle}
        tagsStyles={tagsStyles}
        systemFonts={systemFonts}
        defaultTextProps={ownSize}
        renderersProps={renderersProps}
        // These two are on by default, but React no longer reads the defaults of such components.
        enableUserAgentStyles
        enableCSSInlineProcessing
      />
    </View>
  );
}

const { PoppinsRegular, PoppinsSemiBold } = Theme.fonts;

const systemFonts = [PoppinsRegular, PoppinsSemiBold];
/** The phone's text size doesn't count, as in every text of the app. */
const ownSize = { allowFontScaling: false };
const baseStyle: MixedStyleDeclaration = {
  fontFamily: PoppinsRegular,
  fontSize: 15,
  lineHeight: 23,
  color: Theme.colors.text.secondary,
};

/** Each weight is a font of its own. */
const bold: MixedStyleDeclaration = { fontFamily: PoppinsSemiBold, fontWeight: 'normal' };
const heading: MixedStyleDeclaration = { ...bold, fontSize: 17, marginVertical: 8 };
const tagsStyles = {
  b: bold,
  strong: bold,
  th: bold,
  h1: heading,
  h2: heading,
  h3: heading,
  h4: heading,
  a: { color: Theme.colors.text.newBlue },
};

/** Where a link of such a text may lead. */
const SAFE_LINK = /^(https?|mailto|tel):/i;

const renderersProps = {
  a: {
    onPress: (_: unknown, address: string) => {
      if (SAFE_LINK.test(address)) openLink(address);
    },
  },
};
