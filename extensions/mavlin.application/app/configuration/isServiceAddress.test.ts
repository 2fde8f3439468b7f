import { isServiceAddress } from '.';

test.each([
  ['https://cms.nuvelle.example/v1/apps', true],
  ['https://CMS.Nuvelle.Example:8443?q=1', true],
  ['https://nuvelle.example', true],
  ['http://cms.nuvelle.example/v1/apps', false],
  ['https://cms.notnuvelle.example/', false],
  ['https://nuvelle.example.evil.com/', false],
  ['https://cms.nuvelle.example@evil.com/', false],
  ['https://evil.com\\.nuvelle.example/', false],
  ['https://evil.com/#.nuvelle.example', false],
  ['/v1/apps', false],
])('%s is an own service: %s', (address, expected) => {
  expect(isServiceAddress(address)).toBe(expected);
});
