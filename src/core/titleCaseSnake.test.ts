/*
 * Pins the labels of codes: spaces trimmed, words capitalized, a dash for empty input.
 */
import { expect, test } from 'vitest'
import { titleCaseSnake } from './titleCaseSnake'

test.each([
  [' out_for_delivery ', 'Out For Delivery'],
  ['LABEL_CREATED', 'Label Created'],
  ['', '-'],
  [undefined, '-'],
  [0, '-'],
])('the code %j reads %s', (code, label) => expect(titleCaseSnake(code)).toBe(label))
