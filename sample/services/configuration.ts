import { at, document } from '../service';

/** The platform's app service: what the app is made of. */
export const configuration = [
  at('apps').get('/v1/apps/:appId/configurations/current', async () => {
    const application = await import('mavlin.application');
    const { data, included } = application.configuration;
    return document(data, { included });
  }),
];
