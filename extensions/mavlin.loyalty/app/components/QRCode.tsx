import { useMemo } from 'react';
import { Drawing } from '@mavlin/ui';
import { encode } from 'uqr';

/** In squares of the code. Scanners need some white around it; the background below adds more. */
const BORDER = 2;

/** A QR code without a background of its own: place it on white, also in a dark theme. */
export function QRCode({ text, size }: { text: string; size: number }) {
  const { span, path } = useMemo(() => {
    const { data, size: side } = encode(text, { ecc: 'M', border: BORDER });
    const squares = data.flatMap((row, y) =>
      row.flatMap((isDark, x) => (isDark ? `M${x} ${y}h1v1h-1z` : [])),
    );
    return { span: side, path: squares.join('') };
  }, [text]);

  // The thin outline hides the gaps between the squares.
  return <Drawing path={path} span={span} size={size} color="#000000" filled lineWidth={0.05} />;
}
