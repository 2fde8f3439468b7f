import { useMemo } from 'react';
import { Drawing } from '@mavlin/ui';
import { encode } from 'uqr';

/** Readers need some white around a code; the paper below it adds more. */
const BORDER = 2;

/** A text as a QR code, black on nothing: it stands on white in every theme. */
export function QRCode({ text, size }: { text: string; size: number }) {
  const { span, path } = useMemo(() => {
    const { data, size: side } = encode(text, { ecc: 'M', border: BORDER });
    const squares = data.flatMap((row, y) =>
      row.flatMap((isDark, x) => (isDark ? `M${x} ${y}h1v1h-1z` : [])),
    );
    return { span: side, path: squares.join('') };
  }, [text]);

  // The thin line closes the seams between the squares.
  return <Drawing path={path} span={span} size={size} color="#000000" filled lineWidth={0.05} />;
}
