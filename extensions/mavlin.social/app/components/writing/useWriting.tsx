import { useRef, useState, type ComponentProps, type RefObject } from 'react';
import type { TextInput as RNTextInput, TextInputProps } from 'react-native';
import { Caption, type TextInput } from '@mavlin/ui';
import type { User } from 'mavlin.auth';
import { useSelector } from 'react-redux';
import { findMention, mentionedIn, writeMention } from '../../services/mentions';
import { getWallSettings, type Mentions } from '../../state';
import { text } from '../../texts';
import { MentionList } from './MentionList';
import type { Writing } from './useDraft';

const NOBODY: Mentions = {};

/** A text in which members can be named: after an "@" a list shows who could be meant. */
export function useWriting({ draft, change }: Writing, given?: RefObject<RNTextInput | null>) {
  const { statusText: written, mentions = NOBODY } = draft;
  const { maxStatusLength } = useSelector(getWallSettings);
  const own = useRef<RNTextInput>(null);
  const field = given ?? own;
  const [cursor, setCursor] = useState(0);
  const [selection, setSelection] = useState<TextInputProps['selection']>();
  const mention = findMention(written, cursor);

  const choose = ({ profile, legacyId }: User) => {
    const nick = profile?.nick;
    if (!mention || !nick || legacyId === undefined) return;
    const next = writeMention(written, mention, nick);
    change({
      statusText: next.text.slice(0, maxStatusLength),
      mentions: { ...mentions, [nick]: legacyId },
    });
    setCursor(next.cursor);
    setSelection({ start: next.cursor, end: next.cursor });
    field.current?.focus();
  };

  const input = {
    value: written,
    onChangeText: (statusText: string) => {
      change({ statusText });
    },
    maxLength: maxStatusLength,
    highlightedWords: Object.keys(mentions).map((nick) => `@${nick}`),
    selection,
    onSelectionChange: ({ nativeEvent }) => {
      setCursor(nativeEvent.selection.start);
      // From here on it is hers again.
      setSelection(undefined);
    },
  } satisfies ComponentProps<typeof TextInput>;

  return {
    field,
    input,
    /** The legacy ids of those who are told that they are named. */
    mentionedIds: mentionedIn(written, mentions),
    /** Stand beside the field. */
    hints: (
      <>
        {written.length >= maxStatusLength && (
          <Caption role="alert" styleName="bold h-center sm-gutter">
            {text('lengthWarning', { maxLength: maxStatusLength })}
          </Caption>
        )}
        {mention && !Object.hasOwn(mentions, mention.name) && (
          <MentionList name={mention.name} onSelect={choose} />
        )}
      </>
    ),
  };
}
