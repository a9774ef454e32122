/*
 * Lays out a step of account creation: title and text on top, the caller's fields in the middle,
 * Cancel and Continue at the foot. The caller decides what both buttons do, while their look and
 * the handling of a held page stay here. The fields sit inside Held, but the foot lies outside it,
 * so Cancel has to be shut separately.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaContainerView } from '@/components/containers/SafeAreaContainerView';
import { ButtonRow } from '@/components/core/ButtonRow';
import { Held } from '@/components/core/Held';
import { LRVButton } from '@/components/core/LRVButton';
import { useIsShut } from '@/components/core/useHold';
import { ContinueButton } from '@/components/wizard/ContinueButton';
import { WizardPage } from '@/components/wizard/WizardPage';
import { TextView } from '@/foundation/primitives';
import { CreateAccountTexts } from '@/foundation/tables/texts/CreateAccountTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

interface AccountStepProps {
  title: string;
  /** Below the title. */
  text: string;
  titleTestID?: string;
  /**
   * Falls back to titleTestID, so a page that names only the title has the same ID on both texts.
   */
  textTestID?: string;
  children: ReactNode;
  /**
   * Only these two can be chosen by the page; title, look and the disabled state are set below.
   */
  cancel: Pick<ComponentProps<typeof LRVButton>, 'onPress' | 'testID'>;
  /**
   * Handed on whole to ContinueButton, so the page itself says when it is enabled or waiting.
   */
  next: ComponentProps<typeof ContinueButton>;
  /** Keeps the buttons in sight while the page scrolls. */
  isFootFixed?: boolean;
}

/** A page without a header on the way to an account. */
export function AccountStep({
  title,
  text,
  titleTestID,
  textTestID = titleTestID,
  children,
  cancel,
  next,
  isFootFixed,
}: AccountStepProps) {
  /** While the page is held, "Cancel" is shut like the back button of a header. */
  const isShut = useIsShut();
  // Only the top edge is asked for here, as these pages have no header above them that would keep
  // the content clear of it.
  return (
    <SafeAreaContainerView flex={1} edges={['top']} bg={Theme.colors.background.secondary}>
      <WizardPage
        title={title}
        titleTestID={tID(titleTestID)}
        isFootFixed={isFootFixed}
        foot={
          <ButtonRow>
            <LRVButton
              {...cancel}
              type="borderOnlyShadowBlue"
              title={CreateAccountTexts.CANCEL}
              height={42}
              disabled={isShut}
              accessibilityHint="Returns to login screen."
            />
            <ContinueButton {...next} />
          </ButtonRow>
        }
      >
        <TextView size={15} color={Theme.colors.text.secondary} testID={tID(textTestID)}>
          {text}
        </TextView>
        <Held style={styles.content}>{children}</Held>
      </WizardPage>
    </SafeAreaContainerView>
  );
}

const styles = StyleSheet.create({ content: { gap: 12 } });
