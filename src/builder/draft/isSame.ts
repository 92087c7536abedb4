import { replaceEqualDeep } from '@tanstack/react-query'

/** Whether two JSON values say the same. What they share is not looked into, so this is quick for drafts. */
export const isSame = (a: unknown, b: unknown): boolean => Object.is(replaceEqualDeep(a, b), a)
