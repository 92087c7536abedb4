// What the browser's storage knows of the user before the back end has answered.
import { localStore } from '@/core/storage'

export const isSignedInAsManager = () => localStore.get('role')?.toLowerCase() === 'manager'

/** Empty when no name is stored. */
export function storedDisplayName(): string {
  const names = ['full_name', 'name', 'first_name'].map(localStore.get)
  const mailbox = localStore.get('email')?.split('@')[0]
  return [...names, mailbox].map((name) => name?.trim()).find(Boolean) ?? ''
}
