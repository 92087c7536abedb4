/*
 * Checks that names sort by the rules of the chosen language, with Chinese names in order of their
 * sound.
 */
import { expect, test } from 'vitest'
import { compareNames } from './compareNames'
import { setCurrentLanguage } from './currentLanguage'

test.each([
  ['zh', ['陈静', '李娜', '王芳', '张伟']],
  ['fa', ['آرش', 'وحید', 'هما', 'یاسر']],
])('names in the order of "%s"', (language, names) => {
  setCurrentLanguage(language)
  // Each list is written in its expected order and reversed in a copy first, so a comparator that
  // finds every name equal would leave it reversed and fail.
  expect([...names].reverse().sort(compareNames)).toEqual(names)
})
