import type { ReactNode } from 'react';
import { SafeAreaContainerView } from '@/components/containers/SafeAreaContainerView';
import { ButtonRow } from '@/components/core/ButtonRow';
import { WizardPage } from '@/components/wizard/WizardPage';
import { TextView } from '@/foundation/primitives';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

interface AccountStepProps {
  title: string;
  /** Below the title. */
  text: string;
  titleTestID?: string;
  textTestID?: string;
  children: ReactNode;
  cancelButton: ReactNode;
  nextButton: ReactNode;
}

/** A page without a header on the way to an account. */
export const AccountStep = ({
  title,
  text,
  titleTestID,
  textTestID = titleTestID,
  children,
  cancelButton,
  nextButton,
}: AccountStepProps) => (
  <SafeAreaContainerView flex={1} edges={['top']} bg={Theme.colors.background.secondary}>
    <WizardPage
      title={title}
      titleTestID={tID(titleTestID)}
      foot={
        <ButtonRow>
          {cancelButton}
          {nextButton}
        </ButtonRow>
      }
    >
      <TextView size={15} color={Theme.colors.text.secondary} testID={tID(textTestID)}>
        {text}
      </TextView>
      {children}
    </WizardPage>
  </SafeAreaContainerView>
);
