import { I18n, type OwnTextKey, useTranslated } from '@mavlin/core';
import { View } from '@mavlin/ui';
import { HeaderIconButton, HeaderTextButton, type HeaderButtonProps } from 'mavlin.navigation';
import { ext } from '../ext';

interface Props extends Pick<HeaderButtonProps, 'tintColor'> {
  onOpenMyDeals: () => void;
  /** Names the text of the second button; without one there is none. */
  toggle?: OwnTextKey<'mavlin.deals'>;
  onToggle: () => void;
}

/** In the header of a list: the way to the user's own deals, and to the map or back. */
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
