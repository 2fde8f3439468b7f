import { I18n, type TextOptions } from '@mavlin/core';
import { ext } from './ext';

export const en = {
  mavlin: {
    social: {
      // Wall
      emptyWallMessage: 'Nobody has written here yet. Will you be the first?',
      noLikes: 'No likes',
      numberOfLikes: { one: '{{count}} Like', other: '{{count}} Likes' },
      numberOfComments: { zero: 'No comments', one: '{{count}} Comment', other: '{{count}} Comments' },
      likeStatusButtonText: 'Like',
      likedStatusButtonText: 'Unlike',
      viewStatusLikes: 'LIKES',
      postDetailsNavBarTitle: 'POST DETAILS',
      loadingMoreComments: 'Loading more comments...',
      moreButton: 'More',
      deleteStatusOption: 'Delete',
      cancelStatusSelectionOption: 'Cancel',
      deleteCommentOption: 'Delete',
      cancelCommentSelectionOption: 'Cancel',
      requestFailedToastTitle: 'Request failed',
      likeStateRequestFailedMessage: "We couldn't process your request. If the issue continues, contact our support team for assistance.",

      // Writing
      newStatusTitle: 'NEW STATUS',
      newStatusPlaceholder: 'Share your thoughts...',
      newCommentPlaceholder: 'Add a comment',
      postCommentButton: 'Post',
      postStatusButton: 'Post',
      cancelHeaderButtonText: 'Cancel',
      blankPostWarning: 'This post appears to be blank. Please write something.',
      postCommentError: 'Failed to post a comment. Please try again later.',
      postStatusError: 'Failed to post a status. Please try again later.',
      discardStatusAlertTitle: 'Save your status as a draft?',
      discardStatusAlertMessage: 'You can save your status as a draft now, and finish it later. If you choose to discard, status will be lost.',
      saveAlertButtonLabel: 'Save draft',
      discardAlertButtonLabel: 'Discard',
      keepEditingButtonLabel: 'Keep editing',

      // Pictures, videos and GIFs
      addAttachmentButton: 'Add a picture or a video',
      cameraButton: 'Take a picture',
      galleryButton: 'Choose from my pictures',
      removeAttachmentButton: 'Remove',
      picture: 'Picture',
      attachmentSizeWarning: 'Attachment size exceeds the maximum size of {{maxSize}}MB',
      attachmentError: "This file can't be used. Please choose another one.",
      noPermissionsAlertTitle: 'Limited access',
      noCameraPermissionsAlertText: 'To take a photo using camera, you will need to grant permissions to the app',
      openSettingsButtonLabel: 'Open settings',
      cancelButtonLabel: 'Cancel',

      // Other members
      blockOption: 'Block',
      reportPostOption: 'Report post',
      reportOptionCancel: 'Cancel',
      reportActionSheetMessage: 'Why are you reporting this post? ',
      reportOptionSpam: "It's a spam",
      reportOptionInappropriate: "It's inappropriate",
      reportOptionAbuse: "It's abusive",
      reportSuccessTitle: 'Report sent',
      reportSuccessMessage: 'Your report has been sent to our administrators.',
      openMentionedUserErrorTitle: 'Invalid user',
      openMentionedUserErrorDescription: "We couldn't find a user with this username",
    },
  },
};

/** One of these texts, in the language of the moment. */
export const text = (key: keyof (typeof en.mavlin)['social'], options?: TextOptions): string => I18n.t(ext(key), options);
