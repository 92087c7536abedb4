import { Navigate } from 'react-router'
import { normalizeHost } from '@/core/hosts/hosts'
import { roleHomePath } from '@/core/session/roles'
import { buildSettings } from '@/core/settings'
import { localStore } from '@/core/storage'
import { HomePage } from '@/marketing/home/HomePage'

/** "/" on the platform's hosts: the product's home page, or straight into the application on the application's host. */
export function HomeRoute({ token }: { token: string }) {
  if (normalizeHost(globalThis.location?.host) !== normalizeHost(buildSettings.applicationHost)) return <HomePage />
  return <Navigate replace to={token ? roleHomePath(localStore.get('role')) : '/login'} />
}
