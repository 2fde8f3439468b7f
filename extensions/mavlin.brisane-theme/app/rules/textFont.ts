import type { TextStyle } from 'react-native';
import {
  resolveFontFamily,
  resolveFontStyle,
  resolveFontWeight,
  type ScopedResolver,
} from '@mavlin/theme';

interface TextVariable {
  fontFamily?: string;
  fontWeight?: TextStyle['fontWeight'];
  fontStyle?: TextStyle['fontStyle'];
}

/** The font of a text variable, in the weight given or its own. */
export function textFont(
  resolve: ScopedResolver | (<T>(name: string) => T | undefined),
  name: string,
  weight?: TextStyle['fontWeight'],
) {
  const { fontFamily, fontWeight, fontStyle } =
    (resolve as ScopedResolver)<TextVariable>(name) ?? {};
  return {
    fontFamily: resolveFontFamily(fontFamily, weight ?? fontWeight, fontStyle),
    fontWeight: resolveFontWeight(weight ?? fontWeight),
    fontStyle: resolveFontStyle(fontStyle),
  };
}
