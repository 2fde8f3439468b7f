import { useState } from 'react';
import { alert, share, Toast } from '@mavlin/device';
import { ActionSheet, Button, DropDownMenu, Text } from '@mavlin/ui';
import { Samples, Section } from './Section';

const SORTS = [
  { id: 'new', name: 'Newest first' },
  { id: 'old', name: 'Oldest first' },
  { id: 'name', name: 'By name' },
];

const nothing = () => undefined;

const examples = {
  Alert: {
    'One button': () => {
      alert('Saved', 'Your answers are kept on this phone.');
    },
    'Two buttons': () => {
      alert(
        'Log out?',
        'You can come back at any time.',
        [
          { text: 'Stay', style: 'cancel' },
          { text: 'Log out', onPress: nothing },
        ],
        { cancelable: true },
      );
    },
    'Three buttons': () => {
      alert('Delete this draft?', 'It has not been sent yet.', [
        { text: 'Delete', style: 'destructive' },
        { text: 'Save for later' },
        { text: 'Go on writing', style: 'cancel' },
      ]);
    },
  },
  Toast: {
    Info: () => {
      Toast.showInfo({ title: 'Playback status', message: 'The last sound has been played.' });
    },
    Success: () => {
      Toast.showSuccess({ title: 'Saved' });
    },
    Error: () => {
      Toast.showError({
        title: 'Search failed',
        message:
          "We couldn't process your search request. If the issue continues, contact our support team for assistance.",
      });
    },
  },
  Share: {
    'A story': () => {
      share({
        title: 'Sleep in the first weeks',
        message: 'Worth reading tonight',
        url: 'https://nuvelle.example/stories/sleep',
      });
    },
  },
};

export function PanelsPage() {
  const [active, setActive] = useState(false);
  const [sort, setSort] = useState(SORTS[0]);
  return (
    <>
      {Object.entries(examples).map(([kind, buttons]) => (
        <Section key={kind} title={kind}>
          <Samples>
            {Object.entries(buttons).map(([title, onPress]) => (
              <Button key={title} onPress={onPress}>
                <Text>{title}</Text>
              </Button>
            ))}
          </Samples>
        </Section>
      ))}
      <Section title="ActionSheet, DropDownMenu">
        <Samples>
          <Button onPress={() => setActive(true)}>
            <Text>Options</Text>
          </Button>
          <DropDownMenu
            options={SORTS}
            titleProperty="name"
            valueProperty="id"
            selectedOption={sort}
            onOptionSelected={setSort}
          />
        </Samples>
        <ActionSheet
          active={active}
          onDismiss={() => setActive(false)}
          confirmOptions={[
            { title: 'Block', onPress: nothing },
            { title: 'Report post', onPress: nothing },
          ]}
          cancelOptions={[{ title: 'Cancel' }]}
        />
      </Section>
    </>
  );
}
