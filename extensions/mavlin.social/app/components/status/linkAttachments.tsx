import type { ReactNode } from 'react';
import { openExternal } from '@mavlin/device';
import { connectStyle, type Style } from '@mavlin/theme';
import { Caption, Icon, Image, Text, TouchableOpacity, View } from '@mavlin/ui';
import { ext } from '../../ext';
import type { LinkPreview } from '../../services/links';

const Link = ({ url, style, children }: { url: string; style?: Style; children: ReactNode }) => (
  <TouchableOpacity role="link" onPress={() => openExternal(url).catch(console.warn)} style={style}>
    {children}
  </TouchableOpacity>
);

interface WebsiteProps {
  preview: LinkPreview;
  style: { container?: Style; image?: Style; infoContainer?: Style; url?: Style; title?: Style };
}

const PlainWebsiteAttachment = ({ preview, style }: WebsiteProps) => (
  <Link url={preview.url} style={style.container}>
    {!!preview.image && (
      <Image source={{ uri: preview.image }} styleName="placeholder" style={style.image} />
    )}
    <View style={style.infoContainer}>
      <Caption numberOfLines={1} style={style.url}>
        {preview.host}
      </Caption>
      <Text numberOfLines={2} style={style.title}>
        {preview.title || preview.url}
      </Text>
    </View>
  </Link>
);

interface AudioProps {
  preview: LinkPreview;
  style: { container?: Style; contentContainer?: Style; icon?: Style; audioTitle?: Style };
}

const PlainAudioAttachment = ({ preview, style }: AudioProps) => (
  <Link url={preview.url} style={style.container}>
    <View style={style.contentContainer}>
      <Icon name="download" style={style.icon} />
      <Caption numberOfLines={2} style={style.audioTitle}>
        {preview.url}
      </Caption>
    </View>
  </Link>
);

interface VideoProps {
  preview: LinkPreview;
  style: {
    container?: Style;
    innerContainer?: Style;
    image?: Style;
    infoContainer?: Style;
    title?: Style;
    description?: Style;
  };
}

const PlainVideoAttachment = ({ preview, style }: VideoProps) => (
  <Link url={preview.url} style={style.container}>
    <View style={style.innerContainer}>
      {!!preview.image && (
        <Image source={{ uri: preview.image }} styleName="placeholder" style={style.image} />
      )}
      <View style={style.infoContainer}>
        <Caption numberOfLines={1} style={style.description}>
          {preview.host}
        </Caption>
        <Text numberOfLines={2} style={style.title}>
          {preview.title || preview.url}
        </Text>
        {!!preview.description && (
          <Caption numberOfLines={2} style={style.description}>
            {preview.description}
          </Caption>
        )}
      </View>
    </View>
  </Link>
);

export const WebsiteAttachment = connectStyle(ext('WebsiteAttachment'))(PlainWebsiteAttachment);
export const AudioAttachment = connectStyle(ext('AudioAttachment'))(PlainAudioAttachment);
export const VideoAttachment = connectStyle(ext('VideoAttachment'))(PlainVideoAttachment);
