import type { KeyboardEvent } from 'react'

/**
 * The key for `onKeyDown`; none while an input method composes a word, whose Enter only takes over what was typed so far. Safari
 * has ended the word by then, and tells it by the code.
 */
export const pressedKey = ({ key, nativeEvent: { isComposing, keyCode } }: KeyboardEvent) =>
  isComposing || keyCode === 229 ? '' : key
