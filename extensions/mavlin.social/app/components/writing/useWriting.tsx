import { useRef, useState, type ComponentProps, type RefObject } from 'react';
import type { TextInput as RNTextInput, TextInputProps } from 'react-native';
import type { TextInput } from '@mavlin/ui';
import type { User } from 'mavlin.auth';
import { useSelector } from 'react-redux';
import { findMention, mentionedIn, writeMention } from '../../services/mentions';
import { getWallSettings, type Mentions, type SocialDraft } from '../../state';
import { MentionList } from './MentionList';

const NOBODY: Mentions = {};

/** A text in which members can be named: after an "@" a list shows who could be meant. */
export function useWriting(draft?: SocialDraft | null, given?: RefObject<RNTextInput | null>) {
  const { maxStatusLength } = useSelector(getWallSettings);
  const own = useRef<RNTextInput>(null);
  const field = given ?? own;
  const [written, setWritten] = useState(draft?.statusText ?? '');
  const [mentions, setMentions] = useState(draft?.mentions ?? NOBODY);
  const [cursor, setCursor] = useState(0);
  const [selection, setSelection] = useState<TextInputProps['selection']>();
  const mention = findMention(written, cursor);

  const choose = ({ profile, legacyId }: User) => {
    const nick = profile?.nick;
    if (!mention || !nick || legacyId === undefined) return;
    const next = writeMention(written, mention, nick);
    setWritten(next.text.slice(0, maxStatusLength));
    setMentions({ ...mentions, [nick]: legacyId });
    setCursor(next.cursor);
    setSelection({ start: next.cursor, end: next.cursor });
    field.current?.focus();
  };

  const input = {
    value: written,
    onChangeText: setWritten,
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
    written,
    mentions,
    field,
    input,
    /** The legacy ids of those who are told that they are named. */
    mentionedIds: mentionedIn(written, mentions),
    /** Stands beside the field. */
    mentionList: mention && !Object.hasOwn(mentions, mention.name) && (
      <MentionList name={mention.name} onSelect={choose} />
    ),
    clear: () => {
      setWritten('');
      setMentions(NOBODY);
    },
  };
}
