import { isNativeShell } from '../platform/nativeShell'
import { buildSettings } from '../settings'

/** An origin without trailing slashes; a blank value gives the fallback. */
export const normalizeOrigin = (value: unknown, fallback: string) =>
  (typeof value === 'string' && value.trim() ? value.trim() : fallback).replace(/\/+$/, '')

export const marketingOrigin = normalizeOrigin(buildSettings.marketingOrigin, 'http://localhost:5000')

/** The public web address of the application, also for a page inside the native shell. */
export const appOrigin = normalizeOrigin(buildSettings.applicationOrigin, 'http://localhost:3000')

/** For a link that somebody sends on: the native shell's own address opens nowhere else. */
export const linkOrigin = () => (isNativeShell() ? appOrigin : window.location.origin)

/** An address on the marketing site, which is served apart from the application. */
export const marketingUrl = (path = '/') => `${marketingOrigin}${path.startsWith('/') ? '' : '/'}${path}`

/** Where search engines and link previews find the product site. */
export const publicWebOrigin = normalizeOrigin(buildSettings.publicWebOrigin, marketingOrigin)

export const publicWebUrl = (path = '') => `${publicWebOrigin}${path}`
