import { memo } from 'react';
import { View } from 'react-native';
import { connectStyle, mixColors, resolveVariable, type Style } from '@mavlin/theme';
import { nativeStyle } from '@mavlin/ui';
import { getSelectedTheme } from 'mavlin.theme';
import { useSelector } from 'react-redux';
import { ext } from '../ext';

/** Lighter for less progress, and darker at 100%. */
const shadeOf = (color: string, percentage: number) =>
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
  const styledColor = style.completeProgressBarBackground?.backgroundColor ?? '';
  // A white bar can't be seen on the background of this theme.
  const isInvisible = isRose && styledColor === '#FFFFFF';
  const replacement = isInvisible
    ? resolveVariable<string>('secondaryButtonBackgroundColor')
    : undefined;
  const color = replacement ?? styledColor;

  return (
    <View style={nativeStyle(style.container)}>
      {percentage > 0 && (
        <View style={nativeStyle(style.progressContainer)}>
          <View
            style={[
              nativeStyle(style.progressBar),
              {
                width: `${Math.min(100, percentage)}%`,
                backgroundColor: shadeOf(color, percentage),
              },
            ]}
          />
        </View>
      )}
    </View>
  );
}

/** Shows how much of a track has been heard. */
export const ProgressBar = memo(connectStyle(ext('ProgressBar'))(PlainProgressBar));
