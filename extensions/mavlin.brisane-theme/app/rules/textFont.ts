import {
  resolveFontFamily,
  resolveFontStyle,
  resolveFontWeight,
  type ScopedResolver,
} from '@mavlin/theme';

interface TextVariable {
  fontFamily?: string;
  fontWeight?: string;
  fontStyle?: string;
}

/** The font of a text variable, in the weight given or its own. */
export function textFont(
  resolve: ScopedResolver | (<T>(name: string) => T | undefined),
  name: string,
  weight?: string,
) {
  const { fontFamily, fontWeight, fontStyle } =
    (resolve as ScopedResolver)<TextVariable>(name) ?? {};
  return {
    fontFamily: resolveFontFamily(fontFamily, weight ?? fontWeight, fontStyle),
    fontWeight: resolveFontWeight(weight ?? fontWeight),
    fontStyle: resolveFontStyle(fontStyle),
  };
}
