import { I18n } from '@mavlin/core';
import { getErrorMessage, mavlin } from '..';

test.each([
  ['EMAIL_UNKNOWN', 'Your username / email was not found.'],
  ['EMPTY_FIELDS', 'All form fields are required.'],
])('the text of the error %s is "%s"', (code, message) => {
  I18n.translations = mavlin.i18n.translations;
  expect(getErrorMessage(code)).toBe(message);
});
