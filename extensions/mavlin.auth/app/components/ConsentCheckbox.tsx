import { Caption, Icon, Row, Text, TouchableOpacity } from '@mavlin/ui';

interface ConsentCheckboxProps {
  checked: boolean;
  description: string;
  onToggle: (checked: boolean) => void;
  error?: string;
}

export const ConsentCheckbox = ({ checked, description, onToggle, error }: ConsentCheckboxProps) => (
  <>
    <TouchableOpacity role="checkbox" aria-checked={checked} aria-label={description} onPress={() => { onToggle(!checked); }}>
      <Row styleName="v-start">
        <Icon name={checked ? 'checkbox-rectangle-on' : 'checkbox-rectangle-off'} styleName="indicator" />
        <Text styleName="flexible">{description}</Text>
      </Row>
    </TouchableOpacity>
    {!!error && <Caption role="alert" styleName="form-error">{error}</Caption>}
  </>
);
