import * as phone from 'react-native-permissions';
import { PERMISSION_TYPES, RESULTS } from '../constants';
import { requestPermissions } from './permissions';

const {
  ANDROID_CAMERA: camera,
  ANDROID_READ_EXTERNAL_STORAGE: read,
  ANDROID_WRITE_EXTERNAL_STORAGE: write,
} = PERMISSION_TYPES;

const { GRANTED, DENIED, BLOCKED } = RESULTS;
const check = jest.mocked(phone.check);
const request = jest.mocked(phone.request);
const requestMultiple = jest.mocked(phone.requestMultiple);

/** The phone's permissions before the test requests any. */
const phoneHas = (states: Record<string, string>) =>
  check.mockImplementation((permission) =>
    states[permission]
      ? Promise.resolve(states[permission] as never)
      : Promise.reject(new Error('no answer')),
  );

beforeEach(() => {
  jest.clearAllMocks();
});

test.each([
  [
    'nothing that the user has decided on',
    { [camera]: GRANTED, [read]: BLOCKED },
    [],
    { [camera]: GRANTED, [read]: BLOCKED },
  ],
  [
    'the one that is undecided',
    { [camera]: GRANTED, [read]: DENIED },
    [[read]],
    { [camera]: GRANTED, [read]: GRANTED },
  ],
  [
    'several at once',
    { [read]: DENIED, [write]: DENIED },
    [[read, write]],
    { [read]: GRANTED, [write]: GRANTED },
  ],
])('requests %s', async (_name, states, asked, results) => {
  phoneHas(states);
  expect(await requestPermissions(...(Object.keys(states) as never[]))).toEqual(results);
  expect([...request.mock.calls, ...requestMultiple.mock.calls.map(([list]) => list)]).toEqual(
    asked,
  );
});

test('a check that fails is logged, and its permission is left out', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});
  phoneHas({ [camera]: GRANTED });
  expect(await requestPermissions(camera, read)).toEqual({ [camera]: GRANTED });
  expect(warn).toHaveBeenCalledWith(`Check ${read} permission failed:`, expect.any(Error));
});
