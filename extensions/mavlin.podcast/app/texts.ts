import { textsOf } from '@mavlin/core';

export const en = {
  mavlin: {
    podcast: {
      actionSheetCancelOption: 'Cancel',
      actionSheetDeleteOption: 'Delete download',
      actionSheetDownloadOption: 'Download',
      actionSheetDownloadInProgress: 'Downloading...',
      actionSheetFavorite: 'Favorite',
      actionSheetShareOption: 'Share',
      actionSheetUnfavorite: 'Unfavorite',
      fetchFailedTitle: 'Something went wrong',
      fetchFailedMessage:
        "We couldn't process your request. Please check your internet connection and try again.",
      episodeDownloadSuccessTitle: 'Download complete',
      episodeDownloadSuccessMessage: 'Episode was successfully downloaded.',
      episodeDeleteTitle: 'Episode removed',
      episodeDeleteMessage: 'Episode was successfully removed from downloaded episodes.',
      moreButton: 'More',
      playAllButton: 'Play all episodes',
      noFavoritesMessage: 'Your favorite episodes will be here.',
    },
  },
};

declare module '@mavlin/core' {
  interface Texts {
    'mavlin.podcast': typeof en.mavlin.podcast;
  }
}

/** One of these texts, in the language of the moment. */
export const text = textsOf('mavlin.podcast');
