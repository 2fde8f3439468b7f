import type { Thunk } from '@mavlin/core';
import { find, QUIET } from '@mavlin/vorsa-io';
import {
  configuration,
  getAppId,
  getExtensionServiceUrl,
  roundUpToMinute,
} from 'mavlin.application';
import { ext } from '../ext';
import { DEALS_SCHEMA, DEALS_TAG } from '../state';

/** Whether the app includes the extension for deals. */
export const dealsExtensionInstalled = (): boolean =>
  configuration.included.some(
    ({ type, id }) => type === 'mavlin.core.extensions' && id === 'mavlin.deals',
  );

/** Loads the current deals of a place, sorted by when they end. */
export const fetchPlaceDeals =
  (placeId: string): Thunk<Promise<unknown>> =>
  (dispatch, getState) => {
    const now = roundUpToMinute();
    const endpoint = `${getExtensionServiceUrl(getState(), ext(), 'cms')}/v1/apps/${getAppId()}/resources/${DEALS_SCHEMA}{?query*}`;
    const config = {
      schema: DEALS_SCHEMA,
      request: { endpoint, headers: { Accept: 'application/vnd.api+json' } },
    };

    return dispatch(
      find(
        config,
        DEALS_TAG,
        {
          query: {
            'page[limit]': 10,
            sort: 'endTime',
            'filter[place.id]': placeId,
            'filter[available]': 1,
            'filter[publishTime][lt]': now,
            'filter[endTime][gt]': now,
          },
        },
        { [QUIET]: true },
      ),
    );
  };
