/*
 * Picks the words to greet a user by, from given names down to a fixed fallback.
 */
import type { CurrentUser } from '@/core/session/useCurrentUser'

export function greetedName(user: Partial<CurrentUser> = {}, nameless = 'Manager') {
  const { first_name, last_name, full_name, name, email } = user
  // Missing parts are dropped before joining, so a lone first name gets no stray space, and an
  // empty result falls through to the next choice.
  const given = [first_name, last_name].filter(Boolean).join(' ').trim()
  return given || full_name || name || email?.split('@')[0] || nameless
}
