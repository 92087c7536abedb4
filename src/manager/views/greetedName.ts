import type { CurrentUser } from '@/core/session/useCurrentUser'

export function greetedName({ first_name, last_name, full_name, name, email }: Partial<CurrentUser> = {}) {
  const given = [first_name, last_name].filter(Boolean).join(' ').trim()
  return given || full_name || name || email?.split('@')[0] || 'Manager'
}
