import {
  Animated,
  PanResponder,
  type LayoutChangeEvent,
  type NativeTouchEvent,
} from 'react-native';
import { motionTime } from '@mavlin/device';

const MOST = 4;
const BY_TAPS = 2.5;
const SECOND_TAP_MS = 250;
const STILL = 8;

interface Place {
  scale: number;
  x: number;
  y: number;
}

const AS_IT_IS: Place = { scale: 1, x: 0, y: 0 };

const between = (least: number, value: number, most: number) =>
  Math.min(most, Math.max(least, value));

/**
 * Two fingers make a picture larger, and one finger moves it then. Two quick taps do it at once, or
 * undo it.
 */
export class Zoom {
  readonly scale = new Animated.Value(1);
  readonly x = new Animated.Value(0);
  readonly y = new Animated.Value(0);
  onTap: () => void = () => {};
  onLarger: (isLarger: boolean) => void = () => {};

  private size = { width: 0, height: 0 };
  private now = AS_IT_IS;
  private start = AS_IT_IS;
  /** How far apart two fingers stood for the picture as it is; 0 without a second finger. */
  private span = 0;
  private firstTap: ReturnType<typeof setTimeout> | undefined;

  readonly responder = PanResponder.create({
    onStartShouldSetPanResponder: () => true,
    // As long as the picture is as it is, a finger turns the page.
    onPanResponderTerminationRequest: () => !this.isLarger() && !this.span,
    onShouldBlockNativeResponder: () => this.isLarger(),
    onPanResponderGrant: () => {
      this.start = this.now;
      this.span = 0;
    },
    onPanResponderMove: ({ nativeEvent }, { dx, dy }) => {
      this.move(nativeEvent.touches, dx, dy);
    },
    onPanResponderRelease: (_event, { dx, dy }) => {
      if (!this.span && Math.hypot(dx, dy) < STILL) this.tap();
    },
  });

  readonly measure = ({ nativeEvent }: LayoutChangeEvent): void => {
    this.size = nativeEvent.layout;
  };

  private readonly isLarger = () => this.now.scale > 1;

  private move([one, other]: readonly NativeTouchEvent[], dx: number, dy: number): void {
    if (one && other) {
      const distance = Math.hypot(one.pageX - other.pageX, one.pageY - other.pageY);
      this.span ||= distance / this.now.scale;
      this.show({ ...this.now, scale: distance / this.span });
    } else if (!this.span && this.isLarger()) {
      this.show({ ...this.now, x: this.start.x + dx, y: this.start.y + dy });
    }
  }

  private tap(): void {
    if (!this.firstTap) {
      this.firstTap = setTimeout(() => {
        this.firstTap = undefined;
        this.onTap();
      }, SECOND_TAP_MS);

      return;
    }

    this.stop();
    this.show(this.isLarger() ? AS_IT_IS : { ...AS_IT_IS, scale: BY_TAPS }, motionTime(150));
  }

  readonly stop = (): void => {
    clearTimeout(this.firstTap);
    this.firstTap = undefined;
  };

  private show(wanted: Place, duration = 0): void {
    const wasLarger = this.isLarger();
    const scale = between(1, wanted.scale, MOST);
    // Its edges stay outside.
    const room = {
      x: (this.size.width * (scale - 1)) / 2,
      y: (this.size.height * (scale - 1)) / 2,
    };
    this.now = {
      scale,
      x: between(-room.x, wanted.x, room.x),
      y: between(-room.y, wanted.y, room.y),
    };
    for (const name of ['scale', 'x', 'y'] as const) {
      if (duration) {
        Animated.timing(this[name], {
          toValue: this.now[name],
          duration,
          useNativeDriver: false,
        }).start();
      } else {
        this[name].setValue(this.now[name]);
      }
    }

    if (wasLarger !== this.isLarger()) this.onLarger(!wasLarger);
  }
}
