import { memo } from 'react';
import { View } from 'react-native';
import { connectStyle, mixColors, resolveVariable, type Style } from '@mavlin/theme';
import { nativeStyle } from '@mavlin/ui';
import { getSelectedTheme } from 'mavlin.theme';
import { useSelector } from 'react-redux';
import { ext } from '../ext';

/** Paler the less is done, and darker once it is all done. */
const shade = (color: string, percentage: number) =>
  percentage === 100
    ? mixColors(color, '#000000', 0.1)
    : mixColors(color, '#ffffff', (100 - percentage) / 500);

export type ProgressBarStyle = {
  completeProgressBarBackground?: { backgroundColor?: string };
  container?: Style;
  progressContainer?: Style;
  progressBar?: Style;
};

function PlainProgressBar({
  percentage = 0,
  style,
}: {
  percentage?: number;
  style: ProgressBarStyle;
}) {
  const isRose = useSelector(getSelectedTheme)?.name === 'BrisaneRose';
  const complete = style.completeProgressBarBackground?.backgroundColor ?? '';
  // Nothing could be seen of it there.
  const color =
    isRose && complete === '#FFFFFF'
      ? (resolveVariable<string>('secondaryButtonBackgroundColor') ?? complete)
      : complete;

  return (
    <View style={nativeStyle(style.container)}>
      {percentage > 0 && (
        <View style={nativeStyle(style.progressContainer)}>
          <View
            style={[
              nativeStyle(style.progressBar),
              { width: `${Math.min(100, percentage)}%`, backgroundColor: shade(color, percentage) },
            ]}
          />
        </View>
      )}
    </View>
  );
}

/** How much of something has been heard, in percent. */
export const ProgressBar = memo(connectStyle(ext('ProgressBar'))(PlainProgressBar));
