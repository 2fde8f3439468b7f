import { useEffect, useId, useState, type ReactNode } from 'react';
import {
  Animated,
  Text,
  type ColorValue,
  type TextInputProps as RNTextInputProps,
  type TextStyle,
} from 'react-native';
import { canAnimateNatively, motionTime } from '@mavlin/device';
import { connectStyle, type Style, type Styled } from '@mavlin/theme';
import { AlertText } from './AlertText';
import { Field } from './Field';
import { nativeStyle, type KitProps } from './nativeStyle';

export type TextInputProps = Styled<
  RNTextInputProps & {
    /** Shown under the field, which then carries the error's colour. */
    errorMessage?: string | null;
    highlightOnFocus?: boolean;
    /**
     * Written in the colour of the style's part `highlightedWord`, wherever they stand by
     * themselves in the value.
     */
    highlightedWords?: readonly string[];
    /** Shakes the field once when an error appears. */
    animate?: boolean;
  }
>;

function useShake(reason: unknown) {
  const [shift] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (!reason || !motionTime(1)) return;
    const steps = [6, -6, 4, -4, 0].map((toValue) =>
      Animated.timing(shift, { toValue, duration: 60, useNativeDriver: canAnimateNatively }),
    );
    Animated.sequence(steps).start();
  }, [reason, shift]);

  return shift;
}

/**
 * Has the error read out with the field: a browser looks for the message by its id, a phone wants
 * the words.
 */
const readOut = (errorMessage: string | null | undefined, messageId: string) =>
  errorMessage
    ? { accessibilityHint: errorMessage, 'aria-invalid': true, 'aria-describedby': messageId }
    : undefined;

function highlight(text = '', words: readonly string[] = [], style: TextStyle): ReactNode {
  const parts = text.split(/(\s+)/);
  const isHighlighted = (word: string) => words.includes(word);
  return (
    parts.some(isHighlighted) &&
    parts.map((word, index) =>
      isHighlighted(word) ? (
        <Text key={index} style={style}>
          {word}
        </Text>
      ) : (
        word
      ),
    )
  );
}

// The field's place in a row belongs to the box that also holds its message.
const FIELD = { flexGrow: 0, flexShrink: 0, flexBasis: 'auto' } as const;

function PlainTextInput({
  style,
  errorMessage,
  highlightOnFocus = true,
  highlightedWords,
  animate = false,
  onFocus,
  onBlur,
  ...props
}: KitProps<
  TextInputProps,
  {
    wiggleAnimation?: Style;
    flex?: number;
    placeholderTextColor?: ColorValue;
    selectionColor?: ColorValue;
    highlightedWord?: Style;
    focused?: Style;
    invalid?: Style;
    error?: Style;
  }
>) {
  const [focused, setFocused] = useState(false);
  const messageId = useId();
  const translateX = useShake(animate && errorMessage);

  return (
    <Animated.View
      style={[
        nativeStyle(style.wiggleAnimation),
        { flex: style.flex, transform: [{ translateX }] },
      ]}
    >
      <Field
        placeholderTextColor={style.placeholderTextColor}
        selectionColor={style.selectionColor}
        {...props}
        {...readOut(errorMessage, messageId)}
        coloured={highlight(props.value, highlightedWords, nativeStyle(style.highlightedWord))}
        aria-label={props['aria-label'] ?? props.accessibilityLabel ?? props.placeholder}
        onFocus={(event) => {
          setFocused(true);
          onFocus?.(event);
        }}
        onBlur={(event) => {
          setFocused(false);
          onBlur?.(event);
        }}
        style={[
          nativeStyle(style),
          FIELD,
          focused && highlightOnFocus && nativeStyle(style.focused),
          !!errorMessage && nativeStyle(style.invalid),
        ]}
      />
      {!!errorMessage && (
        <AlertText id={messageId} style={nativeStyle(style.error)}>
          {errorMessage}
        </AlertText>
      )}
    </Animated.View>
  );
}

export const TextInput = connectStyle('mavlin.ui.TextInput')(PlainTextInput);
