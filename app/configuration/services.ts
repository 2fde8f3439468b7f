import { buildConfig, type CoreService } from 'mavlin.application';

/** The address of a service of the platform. */
export const serviceAddress = (name: string): string =>
  `https://${name}.${buildConfig.serviceDomain}`;

export const coreServices: Readonly<Record<CoreService, string>> = {
  apps: serviceAddress('apps'),
  auth: serviceAddress('auth'),
  cms: serviceAddress('cms'),
  proxy: serviceAddress('proxy'),
  deals: serviceAddress('deals'),
  extensions: serviceAddress('extensions'),
  loyalty: serviceAddress('loyalty'),
  cloud: serviceAddress('cloud'),
  www: serviceAddress('www'),
};
