import { isServiceUrl, setTrustedServices } from './isServiceUrl';

test.each([
  ['https://cms.mothers.test/v1/apps', true],
  ['https://CMS.Mothers.Test?q=1', true],
  ['https://cms.mothers.test:443#a', true],
  ['https://cloud.elsewhere.test:8443/social', true],
  ['https://cloud.elsewhere.test/social', false],
  ['http://cms.mothers.test/v1/apps', false],
  ['https://plain.mothers.test/', false],
  ['https://other.mothers.test/', false],
  ['https://mothers.test/', false],
  ['https://cms.mothers.test.evil.com/', false],
  ['https://cms.mothers.test@evil.com/', false],
  ['https://evil.com\\.cms.mothers.test/', false],
  ['https://evil.com/#cms.mothers.test', false],
  ['/v1/apps', false],
])('%s is one of the own services: %s', (url, expected) => {
  setTrustedServices([
    {},
    {
      services: {
        core: { cms: 'https://cms.mothers.test', proxy: 'http://plain.mothers.test' },
        self: { cloud: 'https://cloud.elsewhere.test:8443/mavlin.social' },
      },
    },
  ]);
  expect(isServiceUrl(url)).toBe(expected);
});
