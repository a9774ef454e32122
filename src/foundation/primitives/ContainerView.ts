/*
 * Joins the rule groups shared in `box` with the container's own into one table and makes the
 * basic box from it. `ShadowContainerView` spreads the same table, so a change here reaches both.
 * Paddings and margins for top and bottom follow the window's height, those for the sides its
 * width, as does `padding` itself.
 */
import { View } from 'react-native';
import type { DimensionValue } from 'react-native';
import { borders, flexLayout, offsets, size } from './box';
import { byHeight, byWidth, plain, styled } from './styled';

/**
 * The order of entries matters, since a later rule overwrites an earlier one. Pairs stand before
 * single sides: with `padding-v` 16 and `padding-t` 8, the pair sets both styles, then `padding-t`
 * replaces the upper one and the lower keeps 16, each scaled by height.
 */
export const containerRules = {
  overflow: plain('overflow'),
  flex: plain('flex'),
  ...size,
  ...flexLayout,
  'flex-s': plain('flexShrink'),
  'flex-b': (percent: number) => ({ flexBasis: `${percent}%` as DimensionValue }),
  'flex-as': plain('alignSelf'),
  ...borders,
  'border-r': byWidth('borderRadius'),
  'border-r-tl': byWidth('borderTopLeftRadius'),
  'border-r-tr': byWidth('borderTopRightRadius'),
  ...offsets,
  padding: byWidth('padding'),
  'padding-v': byHeight('paddingTop', 'paddingBottom'),
  'padding-t': byHeight('paddingTop'),
  'padding-b': byHeight('paddingBottom'),
  'padding-h': byWidth('paddingRight', 'paddingLeft'),
  'padding-r': byWidth('paddingRight'),
  'padding-l': byWidth('paddingLeft'),
  'margin-v': byHeight('marginTop', 'marginBottom'),
  'margin-t': byHeight('marginTop'),
  'margin-b': byHeight('marginBottom'),
  'margin-h': byWidth('marginRight', 'marginLeft'),
  'margin-r': byWidth('marginRight'),
  'margin-l': byWidth('marginLeft'),
  bg: plain('backgroundColor'),
  position: plain('position'),
  zindex: plain('zIndex'),
  elevation: plain('elevation'),
  borderTopLeftRadius: byWidth('borderTopLeftRadius'),
  borderTopRightRadius: byWidth('borderTopRightRadius'),
  borderBottomLeftRadius: byWidth('borderBottomLeftRadius'),
  borderBottomRightRadius: byWidth('borderBottomRightRadius'),
  'border-s': plain('borderStyle'),
};

/** The box that screens are built from. */
export const ContainerView = styled(View, containerRules);
