import { I18n, type OwnTextKey, useTranslated } from '@mavlin/core';
import { View } from '@mavlin/ui';
import { HeaderIconButton, HeaderTextButton, type HeaderButtonProps } from 'mavlin.navigation';
import { ext } from '../ext';

interface Props extends Pick<HeaderButtonProps, 'tintColor'> {
  onOpenMyDeals: () => void;
  /** The text key of the second button. Without it there is only the first. */
  toggle?: OwnTextKey<'mavlin.deals'>;
  onToggle: () => void;
}

/** The header buttons of a list: one opens the user's own deals, the other switches to the map. */
export function DealsHeaderButtons({ tintColor, onOpenMyDeals, toggle, onToggle }: Props) {
  const texts = useTranslated(() => ({
    myDeals: I18n.t(ext('myDealsTitle')),
    toggle: toggle && I18n.t(ext(toggle)),
  }));

  return (
    <View styleName="horizontal v-center">
      <HeaderIconButton
        iconName="deals"
        tintColor={tintColor}
        aria-label={texts.myDeals}
        onPress={onOpenMyDeals}
      />
      {texts.toggle && (
        <HeaderTextButton title={texts.toggle} tintColor={tintColor} onPress={onToggle} />
      )}
    </View>
  );
}
