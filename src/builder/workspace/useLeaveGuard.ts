import { type Ref, useEffect, useImperativeHandle } from 'react'
import { useNavigate } from 'react-router'
import { flushPendingEdits } from '@/builder_inspector/shared/sectionEditor'
import { askBeforeSignOut } from '@/core/ui/leaveQuestions'
import { mayDropEdits } from '../operations/unsavedEdits'
import type { Builder } from '../state/createBuilder'
import { hasUnsavedEdits } from '../state/selectors'
import { useBuilder } from '../state/useBuilder'

export interface BuilderHandle {
  /** Asks the manager about unsaved edits, if there are any. Resolves to whether the builder may be closed. */
  mayLeave(): Promise<boolean>
}

function wouldLoseEdits(builder: Builder): boolean {
  flushPendingEdits()
  return hasUnsavedEdits(builder.get())
}

export async function mayLeave(builder: Builder): Promise<boolean> {
  const isAllowed = await mayDropEdits(builder, 'site')
  // What was given up is not saved on the way out.
  if (isAllowed) builder.set({ autosaveEnabled: false })
  return isAllowed
}

/** Where in the application a click leads this tab; null for every other click. */
function destinationOf(event: MouseEvent): string | null {
  const link = event.target instanceof Element ? event.target.closest('a') : null
  const wantsNewTab =
    event.button !== 0 || event.metaKey || event.ctrlKey || event.shiftKey || link?.target === '_blank'
  if (!link || wantsNewTab || link.origin !== window.location.origin) return null
  const isStill = link.closest('[data-site-preview], [contenteditable]') || link.getAttribute('href')?.startsWith('#')
  return isStill ? null : `${link.pathname}${link.search}${link.hash}`
}

const isThisPage = (url: string) => url.split('#')[0] === window.location.href.split('#')[0]

/**
 * Asks before unsaved edits are left behind: by a link, by Back, by closing the tab, by signing out, or by whatever hosts the
 * builder.
 */
export function useLeaveGuard(ref?: Ref<BuilderHandle>) {
  const builder = useBuilder()
  const navigate = useNavigate()
  useImperativeHandle(ref, () => ({ mayLeave: () => mayLeave(builder) }), [builder])

  useEffect(() => {
    async function guardLink(event: MouseEvent) {
      const destination = destinationOf(event)
      if (!destination || !wouldLoseEdits(builder)) return
      event.preventDefault()
      event.stopPropagation()
      if (await mayLeave(builder)) navigate(destination)
    }
    let allowedEntry = ''
    /** Back and Forward within the application unload nothing, so the browser itself would not ask. */
    async function guardHistory(event: NavigateEvent) {
      const { key, sameDocument, url } = event.destination
      const isStep = event.navigationType === 'traverse' && sameDocument && event.cancelable
      if (!isStep || key === allowedEntry || isThisPage(url) || !wouldLoseEdits(builder)) return
      event.preventDefault()
      if (!(await mayLeave(builder))) return
      allowedEntry = key
      window.navigation.traverseTo(key)
    }
    let isGivenUp = false
    async function guardSignOut() {
      isGivenUp = await mayLeave(builder)
      return isGivenUp
    }
    function guardTab(event: BeforeUnloadEvent) {
      if (!isGivenUp && wouldLoseEdits(builder)) event.preventDefault()
    }
    const forgetQuestion = askBeforeSignOut(guardSignOut)
    document.addEventListener('click', guardLink, true)
    window.addEventListener('beforeunload', guardTab)
    // Older browsers lack it.
    window.navigation?.addEventListener('navigate', guardHistory)
    return () => {
      forgetQuestion()
      window.navigation?.removeEventListener('navigate', guardHistory)
      document.removeEventListener('click', guardLink, true)
      window.removeEventListener('beforeunload', guardTab)
    }
  }, [builder, navigate])
}
