import { I18n } from '@mavlin/core';
import { connectStyle, type Style } from '@mavlin/theme';
import { Button, Text } from '@mavlin/ui';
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
    <Button styleName="clear" onPress={isSubmitted ? onContactPress : onSubmitPress}>
      <Text style={style.buttonText}>
        {I18n.t(ext(isSubmitted ? 'checklistScreenHelpButton' : 'checklistScreenSubmitButton'))}
      </Text>
    </Button>
  );
}

/** Submit, and afterwards help, if somebody can give it. */
export const ChecklistNavBarButton = connectStyle(ext('ChecklistNavBarButton'))(
  PlainChecklistNavBarButton,
);
