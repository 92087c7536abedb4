/*
 * Wraps the shared copy button with the domain settings' messages; both message props come after
 * the spread, so a caller's own cannot replace them.
 */
import type { ComponentProps } from 'react'
import { domainSettingsTexts } from '@/core/i18n/resources/en/management.domainSettings'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { CopyButton } from '@/core/ui/CopyButton'

/** A copy button whose message names `what` was copied. */
export function DomainCopyButton({ what, ...button }: ComponentProps<typeof CopyButton> & { what: string }) {
  const { copied, copyFailed } = useTexts(domainSettingsTexts).notifications
  return <CopyButton {...button} copiedText={fill(copied, { label: what })} failureText={copyFailed} />
}
