import { connectStyle, type Style } from '@mavlin/theme';
import { SimpleHtml, Title, View } from '@mavlin/ui';
import { ext } from '../ext';
import type { ChecklistRecord, ItemStatuses } from '../state';
import { ChecklistItem } from './ChecklistItem';

interface Props {
  checklist: ChecklistRecord;
  checklistStatus: ItemStatuses;
  disabled: boolean;
  onItemToggle: (checklistId: string, itemIndex: number, checked: boolean) => void;
  style: { mainContainer?: Style; imagesMaxWidth?: number; simpleHtml?: Style };
}

function PlainChecklist({ checklist, checklistStatus, disabled, onItemToggle, style }: Props) {
  const { id, title, description, checklistItems } = checklist;
  return (
    <View style={style.mainContainer}>
      <Title role="heading" styleName="md-gutter-bottom">
        {title}
      </Title>
      {!!description && (
        <SimpleHtml
          body={description}
          imagesMaxWidth={style.imagesMaxWidth}
          style={style.simpleHtml}
        />
      )}
      {checklistItems?.map((item, index) => (
        <ChecklistItem
          key={index}
          item={item}
          itemIndex={index}
          checklistId={id}
          checked={checklistStatus[index] ?? false}
          disabled={disabled}
          onToggle={onItemToggle}
        />
      ))}
    </View>
  );
}

/** A checklist with its title, description and items. */
export const Checklist = connectStyle(ext('Checklist'))(PlainChecklist);
