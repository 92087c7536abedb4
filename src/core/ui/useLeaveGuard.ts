import { useEffect, useEffectEvent, useId } from 'react'
import { useNavigate } from 'react-router'
import { readyTexts } from '../i18n/readyTexts'
import { kitTexts } from '../i18n/resources/en/kit'
import { ask, openQuestion, type Question } from './ask'
import { heldPage } from './heldPage'
import { askBeforeSignOut } from './leaveQuestions'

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

interface Guard {
  /** Whether leaving the page at this moment would cost anything. */
  wouldLose: () => boolean
  /** Asks the user, where there is something to ask. Resolves to whether the page may be left. */
  mayLeave: () => Promise<boolean>
}

/** Asks before something is left behind: by a link, by Back, by closing the tab, or by signing out. */
export function useLeaveGuard(guard: Guard) {
  const navigate = useNavigate()
  const wouldLose = useEffectEvent(() => guard.wouldLose())
  const mayLeave = useEffectEvent(() => guard.mayLeave())

  useEffect(() => {
    async function guardLink(event: MouseEvent) {
      const destination = destinationOf(event)
      if (!destination || !wouldLose()) return
      event.preventDefault()
      event.stopPropagation()
      if (await mayLeave()) navigate(destination)
    }
    let allowedEntry = ''
    /** Back and Forward within the application unload nothing, so the browser itself would not ask. */
    async function guardHistory(event: NavigateEvent) {
      const { key, sameDocument, url } = event.destination
      const isStep = event.navigationType === 'traverse' && sameDocument
      if (!isStep || key === allowedEntry || heldPage.isAt(key) || isThisPage(url) || !wouldLose()) return
      // The browser lets the second Back in a row through, and on a phone that is how people close the question.
      if (event.cancelable) event.preventDefault()
      else heldPage.hold()
      // It leaves an open question, behind which ours would wait unseen.
      openQuestion.dismiss()
      if (!(await mayLeave())) return
      allowedEntry = key
      window.navigation.traverseTo(key)
    }
    let isGivenUp = false
    async function guardSignOut() {
      if (!wouldLose()) return true
      isGivenUp = await mayLeave()
      return isGivenUp
    }
    function guardTab(event: BeforeUnloadEvent) {
      if (!isGivenUp && wouldLose()) event.preventDefault()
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
  }, [navigate])
}

function unsavedQuestion(): Question {
  const { title, text, leave, stay } = readyTexts(kitTexts).unsaved
  return { title, text, confirmLabel: leave, cancelLabel: stay, isDangerous: true }
}

/** Whether each part of the page holds something unsaved. */
const unsavedParts = new Map<string, () => boolean>()

/**
 * The same for what can be saved: the first unsaved part of a page asks for all of them. Gives this part's own question, for
 * the steps within the screen.
 */
export function useUnsavedGuard(isUnsaved: () => boolean, question?: Question) {
  const id = useId()
  const isUnsavedNow = useEffectEvent(() => isUnsaved())
  useEffect(() => {
    unsavedParts.set(id, () => isUnsavedNow())
    return () => void unsavedParts.delete(id)
  }, [id])

  const wouldLose = () => [...unsavedParts].find(([, isPartUnsaved]) => isPartUnsaved())?.[0] === id
  const mayLeave = async () => !isUnsaved() || ask(question ?? unsavedQuestion())
  useLeaveGuard({ wouldLose, mayLeave })
  return mayLeave
}
