import { plainFeedOperations } from 'mavlin.rss';
import { articleScreens } from 'mavlin.rss-news';
import { ext } from '../ext';
import { findPosts } from '../services/findPosts';
import { getPosts, POSTS_SCHEMA } from '../state';

export const screens = articleScreens(ext, getPosts, plainFeedOperations(POSTS_SCHEMA, findPosts));
