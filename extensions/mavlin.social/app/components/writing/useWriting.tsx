import { useRef, useState, type RefObject } from 'react';
import type { TextInput, TextInputProps } from 'react-native';
import type { User } from 'mavlin.auth';
import { useSelector } from 'react-redux';
import { findMention, mentionedIn, writeMention } from '../../services/mentions';
import { getWallSettings, type Mentions, type SocialDraft } from '../../state';
import { MentionList } from './MentionList';

const NOBODY: Mentions = {};

/** A text in which members can be named: after an "@" a list shows who could be meant. */
export function useWriting(draft?: SocialDraft | null, given?: RefObject<TextInput | null>) {
  const { maxStatusLength } = useSelector(getWallSettings), own = useRef<TextInput>(null), field = given ?? own;
  const [written, setWritten] = useState(draft?.statusText ?? ''), [mentions, setMentions] = useState(draft?.mentions ?? NOBODY);
  const [cursor, setCursor] = useState(0), [selection, setSelection] = useState<TextInputProps['selection']>();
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
    selection,
    onSelectionChange: ({ nativeEvent }) => {
      setCursor(nativeEvent.selection.start);
      // From here on it is hers again.
      setSelection(undefined);
    },
  } satisfies TextInputProps;
  return {
    written, mentions, field, input,
    /** The legacy ids of those who are told that they are named. */
    mentionedIds: mentionedIn(written, mentions),
    /** Stands beside the field. */
    list: mention && !(mention.name in mentions) && <MentionList name={mention.name} onSelect={choose} />,
    clear: () => {
      setWritten('');
      setMentions(NOBODY);
    },
  };
}
