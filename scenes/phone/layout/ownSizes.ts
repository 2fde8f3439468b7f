import { MeasureMode, type MeasureFunction } from 'yoga-layout/load';
import type { View } from '../host';
import type { Texts } from './texts';

interface Size {
  width: number;
  height: number;
}

/** Estimates of the sizes that only a real phone knows. */
const CONTROLS: Readonly<Record<string, Size>> = {
  AndroidSwitch: { width: 46, height: 27 },
  RCTSwitch: { width: 51, height: 31 },
  RNCSlider: { width: 0, height: 40 },
  RNSVGSvgView: { width: 0, height: 0 },
  RNSVGSvgViewAndroid: { width: 0, height: 0 },
};

const measureField = (view: View, texts: Texts, width: number): Size =>
  texts.layOut(texts.partsOf(view), view.props['multiline'] ? width : Infinity);

/** How native components measure themselves. */
export function findMeasure(view: View, texts: Texts): MeasureFunction | undefined {
  const { name, props } = view;
  const control = CONTROLS[name];
  let measure: (width: number) => Size;

  if (name === 'RCTText') {
    const parts = texts.partsOf(view);
    measure = (width) => texts.layOut(parts, width, props);
  } else if (name.includes('TextInput')) {
    measure = (width) => measureField(view, texts, width);
  } else if (control) {
    measure = () => control;
  } else {
    return undefined;
  }

  return (limit, mode) => {
    const available = mode === MeasureMode.Undefined ? Infinity : limit;
    const { width, height } = measure(available);
    return { width: Math.min(available, texts.roundUp(width)), height };
  };
}
