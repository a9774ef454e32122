import type { ComponentProps } from 'react';
import { IconAssets } from '@/components/assets';
import { LRVTextInput } from '@/components/inputs/LRVTextInput';

interface PetNameFieldProps extends ComponentProps<typeof LRVTextInput> {
  value: string;
  /** Why the services don't take the name. */
  refusal: string | false;
  /** Changes the form's latest values: an iPhone corrects a name just when its field is left. */
  setValues: (change: (form: { petName: string }) => { petName: string }) => void;
  onTips: () => void;
}

/** A pet's name, with a button for the tips about it. Blanks around it go when the field is left. */
export const PetNameField = ({
  value,
  refusal,
  setValues,
  onTips,
  ...field
}: PetNameFieldProps) => (
  <LRVTextInput
    {...field}
    value={value}
    onBlur={() => setValues(({ petName }) => ({ petName: petName.trim() }))}
    maxLength={30}
    isValid={value.trim().length > 3}
    oopsErrorMsg={refusal || ''}
    oopsErrorMsgBoarder
    showErrorMessage={false}
    isSuffix
    iconStatus
    iconSrc={IconAssets.infoIcon}
    iconPress={onTips}
  />
);
