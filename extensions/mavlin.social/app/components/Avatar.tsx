import { useState } from 'react';
import type { Style } from '@mavlin/theme';
import { Image, Overlay, Spinner } from '@mavlin/ui';
import { defaultAvatar } from 'mavlin.user-profile';

interface Props {
  uri?: string;
  /** Whether what a press on it has asked for is on its way. */
  isBusy?: boolean;
  style?: Style;
}

/** A member's picture, or the one of everybody without. */
export function Avatar({ uri, isBusy, style }: Props) {
  const [missing, setMissing] = useState('');
  const source = uri && uri !== missing ? { uri } : defaultAvatar;
  return (
    <Image
      styleName="small-avatar placeholder"
      source={source}
      onError={() => setMissing(uri ?? '')}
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
