import { createRef, type RefObject } from 'react'
import type { SiteSettings } from '@/public_site/shared/websiteSettings'
import type { PageId } from '../draft/pageChanges'
import { type BuilderState, initialState } from './builderState'
import { englishOperationTexts, type OperationTexts } from './operationTexts'

type Changes = Partial<BuilderState>
type LoadingText = keyof OperationTexts['loading']

/** How a site without pages gets its first ones, and what is said when the start fails. */
export interface StartUp {
  /** Resolves to whether visitors see the pages at once. */
  importTemplate: (companyId: number, settings: SiteSettings, isSupport: boolean) => Promise<boolean>
  /** Said in place of the builder when the import fails. Without it the builder goes on with a blank page. */
  importFailure?: LoadingText
  loadFailure: LoadingText
}

export type SaveSubject = PageId | 'branding' | 'navStyle'

/** One open builder: its state, and the one line in which its requests wait. Operations are functions that take it. */
export interface Builder {
  companyId: number
  startUp: StartUp
  /** In the language of the screen. */
  texts: OperationTexts
  /** Platform staff work for the tenant. Their session may end at any moment, and with it the way to save. */
  isSupport: boolean
  /** Somebody else has saved something since the site was loaded and published last. */
  hasOthersDraft: boolean
  /** An empty site gets one template, however often it is loaded. */
  hasImportedTemplate: boolean
  /** What was last sent without an answer. It may have arrived all the same. */
  unanswered: Map<SaveSubject, object>
  /** The scrolling box of the canvas. */
  viewport: RefObject<HTMLDivElement | null>
  get(): BuilderState
  set(changes: Changes | ((state: BuilderState) => Changes)): void
  subscribe(listener: () => void): () => void
  /** Runs the work when all earlier work has ended, so that no answer overtakes another. Never call it from such work. */
  inTurn<Result>(work: () => Promise<Result> | Result): Promise<Result>
}

export function createBuilder(
  companyId: number,
  startUp: StartUp,
  isSupport = false,
  texts = englishOperationTexts,
): Builder {
  let state = { ...initialState(), autosaveEnabled: isSupport }
  let lastInLine: Promise<unknown> = Promise.resolve()
  const listeners = new Set<() => void>()

  return {
    companyId,
    startUp,
    texts,
    isSupport,
    hasOthersDraft: false,
    hasImportedTemplate: false,
    unanswered: new Map(),
    viewport: createRef(),
    get: () => state,
    set(changes) {
      state = { ...state, ...(typeof changes === 'function' ? changes(state) : changes) }
      for (const listener of listeners) listener()
    },
    subscribe(listener) {
      listeners.add(listener)
      return () => void listeners.delete(listener)
    },
    inTurn(work) {
      const result = lastInLine.then(work)
      lastInLine = result.catch(() => undefined)
      return result
    },
  }
}
