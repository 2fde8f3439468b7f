import type { App } from '@mavlin/core';
import { overHttps, resourceRegistry } from '@mavlin/vorsa-io';
import { getExtensionServiceUrl } from 'mavlin.application';
import { ext } from '../ext';
import {
  CLAIM_COUPON_SCHEMA,
  DEAL_TRANSACTIONS_SCHEMA,
  REDEEM_COUPON_SCHEMA,
  REDEEM_DEAL_SCHEMA,
  TRANSACTIONS_SCHEMA,
} from '../state';

const PATHS: Readonly<Record<string, string>> = {
  [TRANSACTIONS_SCHEMA]: 'catalogs/{catalogId}/transactions',
  [DEAL_TRANSACTIONS_SCHEMA]: 'catalogs/{catalogId}/deal-transactions/{dealId}{?query*}',
  [REDEEM_DEAL_SCHEMA]: 'catalogs/{catalogId}/deals/{dealId}/actions/redeem',
  [CLAIM_COUPON_SCHEMA]: 'catalogs/{catalogId}/coupons',
  [REDEEM_COUPON_SCHEMA]: 'catalogs/{catalogId}/coupons/{couponId}/actions/redeem',
};

const JSON_API = 'application/vnd.api+json';

/**
 * Registers the URLs of the deals service with the resource store. The deals themselves come from
 * the content service.
 */
export function registerEndpoints(app: App): void {
  const configuredUrl = getExtensionServiceUrl(app.getState(), ext(), 'deals');
  if (!configuredUrl) {
    return console.error('The settings name no deals service: deals can be read, but not claimed.');
  }

  // Requests contain the user's token, so they must be encrypted.
  const service = overHttps(configuredUrl);

  for (const [schema, path] of Object.entries(PATHS)) {
    resourceRegistry.registerResource({
      schema,
      request: {
        endpoint: `${service}/v1/${path}`,
        headers: { Accept: JSON_API, 'Content-Type': JSON_API },
      },
    });
  }
}
