/*
 * Frames a form in one of three states that follow the loading of the record: placeholders, a
 * failure message with a retry, or the fields with their foot. The fields mount only in the last
 * state, so they are not shown before the record is there.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Held } from '@/components/core/Held';
import { LoadFailure } from '@/components/core/LoadFailure';
import { Placeholder } from '@/components/core/Placeholder';
import type { Progress } from '@/components/core/useLoad';
import { WizardPage } from '@/components/wizard/WizardPage';
import type { SaveBar } from '../shared/SaveBar';
import { UnSavedPopup } from './UnSavedPopup';

interface ClientFormPageProps extends Pick<
  ComponentProps<typeof UnSavedPopup>,
  'form' | 'mayBeSaved'
> {
  record: Progress;
  loadRecord: () => void;
  progress: ComponentProps<typeof SaveBar>['progress'];
  /** The form's fields. */
  children: ReactNode;
  /**
   * Travels with isFootFixed through the rest props to WizardPage, and only in the loaded state:
   * the two early returns leave the foot out.
   */
  foot: ReactNode;
  isFootFixed?: boolean;
}

/**
 * A page with a form over the client's record, once that is loaded. While it saves, nothing can be changed.
 */
export const ClientFormPage = ({
  form,
  mayBeSaved,
  record,
  loadRecord,
  progress,
  children,
  ...foot
}: ClientFormPageProps) => {
  if (record === 'loading') {
    return (
      <WizardPage>
        {['first', 'second', 'third', 'fourth'].map((field) => (
          <Placeholder key={field} height={72} />
        ))}
      </WizardPage>
    );
  }
  if (record === 'failed') {
    return (
      <WizardPage>
        <LoadFailure what="details" onRetry={loadRecord} />
      </WizardPage>
    );
  }
  // The popup for unsaved changes is mounted only here, so it plays no part while the record loads
  // or has failed.
  return (
    <WizardPage {...foot}>
      <Held style={styles.fields}>{children}</Held>
      <UnSavedPopup form={form} isSaving={progress === 'saving'} mayBeSaved={mayBeSaved} />
    </WizardPage>
  );
};

const styles = StyleSheet.create({
  fields: { gap: 12 },
});
