import { buildConfig, type CoreService } from 'mavlin.application';

/** The URL of a service of the platform. */
export const serviceUrl = (name: string): string => `https://${name}.${buildConfig.serviceDomain}`;

export const coreServices: Readonly<Record<CoreService, string>> = {
  apps: serviceUrl('apps'),
  auth: serviceUrl('auth'),
  cms: serviceUrl('cms'),
  proxy: serviceUrl('proxy'),
  deals: serviceUrl('deals'),
  extensions: serviceUrl('extensions'),
  loyalty: serviceUrl('loyalty'),
  cloud: serviceUrl('cloud'),
  www: serviceUrl('www'),
};
