import { useState } from 'react';
import type { Style } from '@mavlin/theme';
import { Image } from '@mavlin/ui';
import { defaultAvatar } from 'mavlin.user-profile';

/** A member's picture, or the one of everybody without. */
export function Avatar({ uri, style }: { uri?: string; style?: Style }) {
  const [missing, setMissing] = useState('');
  const source = uri && uri !== missing ? { uri } : defaultAvatar;
  return <Image styleName="small-avatar placeholder" source={source} onError={() => { setMissing(uri ?? ''); }} style={style} />;
}
