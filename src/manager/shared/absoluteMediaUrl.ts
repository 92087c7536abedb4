// The full address of an employee's stored image or document.
import { apiBaseUrl } from '@/core/http/apiClient'

/** Every relative path lies on the API, unlike the public site's root paths, which lie on the page's own origin. */
export function staffFileUrl(path?: string | null): string {
  if (!path) return ''
  const base = apiBaseUrl.replace(/\/$/, '')
  if (!base || /^https?:\/\//i.test(path)) return path
  return `${base}/${path.replace(/^\//, '')}`
}
