import { useLayoutEffect } from 'react';
import { connectStyle } from '@mavlin/theme';
import { Caption, Image, Screen, ScrollView, SimpleHtml, Title, View } from '@mavlin/ui';
import type { ContentItemProps } from 'mavlin.cms';
import { linkTiles } from 'mavlin.layouts';
import { composeNavigationStyles } from 'mavlin.navigation';
import { ext } from '../ext';
import { fullNameOf, type Person } from '../state';
import { PersonLinks } from './PersonLinks';

function PlainPersonDetails({ item: person, navigation }: ContentItemProps<Person>) {
  const imageUrl = person.image?.url;

  useLayoutEffect(() => {
    // Above an image the header is transparent until the user scrolls.
    const headerStyles = composeNavigationStyles(imageUrl ? ['clear', 'solidify'] : ['boxing']);
    navigation?.setOptions({ ...headerStyles, title: '' });
  }, [navigation, imageUrl]);

  return (
    <Screen styleName="paper">
      <ScrollView>
        {imageUrl ? (
          <Image
            styleName="large-square placeholder"
            source={{ uri: imageUrl }}
            animationName="hero"
          />
        ) : (
          <View styleName="sm-gutter-top" />
        )}
        <View styleName="solid">
          <View styleName="vertical xl-gutter-top lg-gutter-bottom md-gutter-horizontal">
            <Title styleName="h-center md-gutter-bottom">{fullNameOf(person).toUpperCase()}</Title>
            <Caption styleName="h-center">{person.profession}</Caption>
          </View>
          <SimpleHtml body={person.biography} />
        </View>
        <PersonLinks person={person} />
      </ScrollView>
    </Screen>
  );
}

/** The details of a person, with links and contacts. */
export const PersonDetails = connectStyle(
  ext('PeopleDetailsScreen'),
  linkTiles,
)(PlainPersonDetails);
