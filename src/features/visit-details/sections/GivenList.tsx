/*
 * Draws a titled list of names, or the section's empty text when there are no items. It keeps no
 * state about what is open: a tap hands the name to the caller, which shows the history, and a
 * long press copies it.
 */
import { View } from 'react-native';
import { useCopyText } from '@/components/core/useCopyText';
import { LRVUserProfileItem } from '@/components/menu/LRVUserProfileItem';
import type { MenuIcon } from '@/components/menu/menuIcons';
import { VisitSection } from './VisitSection';

interface GivenListProps {
  title: string;
  spokenTitle: string;
  /** `type` chooses the icon. */
  items: readonly { name: string; type: MenuIcon }[];
  hint?: string;
  testID: string;
  /**
   * Gets the name alone, so two rows with the same name lead to the same history.
   */
  onOpen: (name: string) => void;
}

/** What the pet got at a visit, each with a way to when it got it before. */
export function GivenList({ title, spokenTitle, items, hint, testID, onOpen }: GivenListProps) {
  const copy = useCopyText();
  // Rows are keyed and numbered by position, so a name that occurs twice still gets two keys and
  // two ids, ending in /0 and /1.
  return (
    <VisitSection
      title={title}
      spokenTitle={spokenTitle}
      isEmpty={items.length === 0}
      testID={testID}
    >
      <View>
        {items.map(({ name, type }, index) => (
          <LRVUserProfileItem
            key={index}
            title={name}
            type={type}
            hint={hint}
            testID={`${testID}/${index}`}
            onClick={() => onOpen(name)}
            onLongPress={() => copy(name)}
          />
        ))}
      </View>
    </VisitSection>
  );
}
