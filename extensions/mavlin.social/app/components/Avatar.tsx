import { useState } from 'react';
import type { Style } from '@mavlin/theme';
import { Image, Overlay, Spinner } from '@mavlin/ui';
import { defaultAvatar } from 'mavlin.user-profile';

interface Props {
  uri?: string;
  /** Shows a spinner while the member's profile is loading. */
  isBusy?: boolean;
  style?: Style;
}

/** A member's picture, or the default one if it is missing or fails to load. */
export function Avatar({ uri, isBusy, style }: Props) {
  const [failedUri, setFailedUri] = useState('');
  const source = uri && uri !== failedUri ? { uri } : defaultAvatar;
  return (
    <Image
      styleName="small-avatar placeholder"
      source={source}
      onError={() => setFailedUri(uri ?? '')}
      style={style}
    >
      {isBusy && (
        <Overlay styleName="fill-parent">
          <Spinner />
        </Overlay>
      )}
    </Image>
  );
}
