import { I18n } from '@mavlin/core';
import { connectStyle, type Style } from '@mavlin/theme';
import { HeaderTextButton } from 'mavlin.navigation';
import { ext } from '../ext';

interface Props {
  contactEmail?: string;
  isSubmitted: boolean;
  onContactPress: () => void;
  onSubmitPress: () => void;
  style: { buttonText?: Style };
}

function PlainChecklistNavBarButton({
  contactEmail,
  isSubmitted,
  onContactPress,
  onSubmitPress,
  style,
}: Props) {
  if (isSubmitted && !contactEmail) return null;
  return (
    <HeaderTextButton
      title={I18n.t(ext(isSubmitted ? 'checklistScreenHelpButton' : 'checklistScreenSubmitButton'))}
      tintColor={style.buttonText}
      onPress={isSubmitted ? onContactPress : onSubmitPress}
    />
  );
}

/** The button to submit a list. Afterwards it opens an email to the contact, if there is one. */
export const ChecklistNavBarButton = connectStyle(ext('ChecklistNavBarButton'))(
  PlainChecklistNavBarButton,
);
