import {
  Button,
  Caption,
  Card,
  Divider,
  Icon,
  Image,
  ImageBackground,
  ImageGallery,
  ImageGalleryOverlay,
  Overlay,
  Row,
  ShimmerPlaceholder,
  Subtitle,
  Tile,
  Title,
  TouchableOpacity,
  Video,
  View,
} from '@mavlin/ui';
import { sky } from './content';
import { Samples, Section } from './Section';

const SIZES = [
  'small',
  'small rounded-corners',
  'small-avatar',
  'medium',
  'medium-wide',
  'medium-portrait',
  'medium-square',
  'large-ultra-wide',
  'large-banner',
];

const picture = { uri: sky };
const missing = { uri: 'https://nuvelle.example/gone.jpg' };

const evenings = ['Monday', 'Tuesday'].map((title) => ({
  source: picture,
  title,
  description: 'An evening by the sea',
}));

export const PicturesPage = () => (
  <>
    <Section title="ImageBackground that moves with the page">
      <ImageBackground styleName="large-square placeholder" source={picture} animationName="hero">
        <Tile styleName="text-centric fill-parent" animationName="hero">
          <View styleName="actions">
            <Button styleName="clear" aria-label="Add to favourites">
              <Icon name="add-to-favorites-off" />
            </Button>
          </View>
          <Title styleName="centered">SLEEP, AND HOW TO FIND IT</Title>
          <Caption>Anna Lind</Caption>
        </Tile>
        <Icon name="down-arrow" styleName="scroll-indicator" />
      </ImageBackground>
    </Section>
    <Section title="Row">
      <TouchableOpacity onPress={() => undefined}>
        <Row>
          <Image styleName="small rounded-corners placeholder" source={picture} />
          <View styleName="vertical stretch space-between flexible">
            <Subtitle numberOfLines={2}>
              Why skin to skin works, and how long it should last on a long evening
            </Subtitle>
            <Caption>2 hours ago</Caption>
          </View>
        </Row>
        <Divider styleName="line" />
      </TouchableOpacity>
      <Row>
        <Icon styleName="indicator" name="email" />
        <View styleName="flexible">
          <Subtitle>Write to us</Subtitle>
          <Caption>hello@nuvelle.example</Caption>
        </View>
        <Icon styleName="disclosure" name="right-arrow" />
      </Row>
      <Divider styleName="line" />
      <Row styleName="small">
        <Image styleName="small-avatar placeholder" source={missing} />
        <Subtitle styleName="flexible">A picture that never came</Subtitle>
      </Row>
    </Section>
    <Section title="Card">
      <View styleName="horizontal md-gutter" style={{ gap: 12 }}>
        {['What to pack for the birth', 'Tea for two'].map((title) => (
          <Card key={title} styleName="flexible">
            <Image styleName="medium-wide placeholder" source={picture} />
            <View styleName="content">
              <Subtitle numberOfLines={3}>{title}</Subtitle>
              <Caption>Yesterday</Caption>
            </View>
          </Card>
        ))}
      </View>
      <View styleName="md-gutter-horizontal md-gutter-bottom">
        <Card styleName="horizontal">
          <Image styleName="medium-portrait rounded-corners placeholder" source={picture} />
          <View styleName="content pull-left space-between rounded-corners">
            <Subtitle numberOfLines={3}>Your pelvic floor after the birth</Subtitle>
            <View styleName="horizontal stretch space-between v-center">
              <Caption>3 days ago</Caption>
            </View>
          </View>
        </Card>
      </View>
    </Section>
    <Section title="Tile over a picture">
      <ImageBackground styleName="large-banner placeholder" source={picture}>
        <Tile>
          <Title numberOfLines={2}>THE FIRST WEEK AT HOME</Title>
          <Caption styleName="sm-gutter-top">Anna Lind, 3 days ago</Caption>
        </Tile>
      </ImageBackground>
      <Divider />
      <ImageBackground styleName="large-wide placeholder" source={picture}>
        <Overlay styleName="rounded-small">
          <Icon name="play" />
        </Overlay>
      </ImageBackground>
      <Tile styleName="text-centric">
        <Title>A tile without a picture</Title>
        <Divider styleName="line center" />
        <Caption>Tomorrow at ten</Caption>
      </Tile>
    </Section>
    <Section title="Image">
      <Samples>
        {SIZES.map((names) => (
          <Image key={names} styleName={`${names} placeholder`} source={picture} alt={names} />
        ))}
      </Samples>
    </Section>
    <Section title="ImageGallery, ImageGalleryOverlay">
      <View style={{ height: 300 }}>
        <ImageGallery
          data={evenings}
          renderImageOverlay={({ title, description }) => (
            <ImageGalleryOverlay title={title} description={description} />
          )}
        />
      </View>
    </Section>
    <Section title="Video">
      <Video source={missing} poster={sky} />
    </Section>
    <Section title="ShimmerPlaceholder">
      <Row>
        <ShimmerPlaceholder style={{ width: 67, height: 67 }} />
        <View styleName="flexible md-gutter-left" style={{ gap: 8 }}>
          <ShimmerPlaceholder style={{ height: 15 }} />
          <ShimmerPlaceholder style={{ height: 10, width: 100 }} />
        </View>
      </Row>
    </Section>
  </>
);
