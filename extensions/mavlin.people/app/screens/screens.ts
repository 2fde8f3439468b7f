import { connectStyle } from '@mavlin/theme';
import { CmsListScreen } from 'mavlin.cms';
import { connect } from 'react-redux';
import { ext } from '../ext';
import { getAllPeople, type Person } from '../state';
import { PeopleDetailsScreen } from './PeopleDetailsScreen';
import { PeopleListScreen } from './PeopleListScreen';

/** Gives the list what it reads from the store, and what it may do there. */
const connectList = connect(
  CmsListScreen.createMapStateToProps<Person>(getAllPeople),
  CmsListScreen.createMapDispatchToProps(),
);

export const screens = {
  PeopleListScreen: connectList(connectStyle(ext('PeopleListScreen'))(PeopleListScreen)),
  PeopleDetailsScreen,
};
