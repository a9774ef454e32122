/*
 * Lays out a menu in sections, each a header line with its rows below, and reports a pressed row
 * as the item it was made from. It keeps no state and leaves it to the caller where a press leads.
 * The rows get no download state here, so they show an arrow or the web icon and go on taking
 * presses.
 */
import { StyleSheet } from 'react-native';
import { ContainerView, TextView } from '@/foundation/primitives';
import { pxToPercent } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { LRVUserProfileItem } from './LRVUserProfileItem';
import type { MenuIcon } from './menuIcons';

interface MenuItem {
  /**
   * Also the row's key, so it has to be unique within its section.
   */
  title: string;
  link: string;
  type?: MenuIcon;
}

interface MenuSection<Item extends MenuItem> {
  /**
   * Also the section's key, so no two sections may share a header.
   */
  header: string;
  /** Stands at the end of the header's line. */
  subHeaderTitle?: string;
  /**
   * If this is empty, the header is still shown, with nothing below it.
   */
  data: readonly Item[];
}

interface LRVUserProfileViewProps<Item extends MenuItem> {
  data: readonly MenuSection<Item>[];
  /** Whom the section "About" is about. */
  name?: string;
  /**
   * Gets the whole item; the `link` that the row passes along is dropped.
   */
  onClick: (item: Item) => void;
  testId?: string;
}

/** A menu in sections. */
export const LRVUserProfileView = <Item extends MenuItem>({
  data,
  name = '',
  onClick,
  testId = '',
}: LRVUserProfileViewProps<Item>) => (
  <ContainerView bg={Theme.colors.background.secondary} style={styles.menu}>
    {data.map(({ header, subHeaderTitle, data: items }, section) => {
      // Built from positions: with `testId` `pets`, the first section is `header_pets/0` and its
      // second row `sub_pets/0/1`.
      const id = `header_${testId}/${section}`;
      // Draws both ends of the header's line, which keeps their looks the same.
      const title = (text: string) => (
        <TextView
          font={Theme.fonts.PoppinsBold}
          size={14}
          color={Theme.colors.text.secondary}
          testID={`${id}_header_title`}
        >
          {text}
        </TextView>
      );
      // With the name `Rex` the header `About` reads `About Rex`. The comparison is exact, and
      // other headers ignore the name.
      return (
        <ContainerView key={header} testID={id}>
          <ContainerView testID={`${id}_sub`} style={styles.header}>
            <ContainerView testID={`${id}_sub1`}>
              {title(`${header} ${header === 'About' ? name : ''}`)}
            </ContainerView>
            {subHeaderTitle ? title(subHeaderTitle) : null}
          </ContainerView>
          {items.map((item, row) => (
            <LRVUserProfileItem
              key={item.title}
              title={item.title}
              type={item.type}
              link={item.link}
              hint="Tap to navigate to details screen"
              onClick={() => onClick(item)}
              testID={`sub_${testId}/${section}/${row}`}
            />
          ))}
        </ContainerView>
      );
    })}
  </ContainerView>
);

/**
 * Wrapping lets the text at the end move to a line of its own when a long header leaves no room
 * for it.
 */
const styles = StyleSheet.create({
  menu: { paddingHorizontal: 20 },
  header: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: 12,
    marginTop: pxToPercent(10),
    marginBottom: pxToPercent(5),
  },
});
