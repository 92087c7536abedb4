import { localStore } from '@/core/storage'
import { blankPage, type EditedPage } from '@/public_site/shared/sitePages'
import type { SiteSettings } from '@/public_site/shared/websiteSettings'
import { type Chrome, chromeOf } from '../draft/chrome'
import { type History, startHistory } from '../draft/history'
import { type PageId, readyPage } from '../draft/pageChanges'
import type { SectionKey } from '../draft/sectionKeys'

export type EditorMode = 'simple' | 'advanced'
export type CanvasHeight = 'short' | 'medium' | 'tall' | 'auto'
export type CardName =
  'pageStyle' | 'inspector' | 'pages' | 'pageSettings' | 'checkpoints' | 'navigation' | 'branding' | 'sections' | 'seo'

/** What an operation has to tell. */
export interface Outcome {
  message?: string
  error?: string
  /** It may have been done all the same: no answer came. */
  isInDoubt?: boolean
  /** What the status card offers against the error. */
  remedy?: 'reload' | 'signIn'
  /** Takes back what "Undo" does not. */
  takeBack?: () => void
  /** That offer outlives what is told after it, until the site is loaded anew. */
  staysOnOffer?: boolean
  /** It belongs to the bar that publishes the site, too. */
  isAboutSite?: boolean
}

export interface PanelSave extends Outcome {
  saving?: boolean
}

/** A page that was given another one's look. */
export interface RestyledPage {
  before: EditedPage
  after: EditedPage
}

/** Only a builder that is "ready" holds the site; no other ever saves. */
export type Phase =
  { name: 'loading' | 'ready' } | { name: 'denied'; status: number } | { name: 'failed'; text: string }

export type LeaveChoice = 'save' | 'discard' | 'stay'

export interface BuilderState {
  phase: Phase
  /** Counts the loads: what was begun for an earlier one no longer applies. */
  loadCount: number

  // The site as the back end has it.
  settings: SiteSettings
  companySlug: string
  pages: readonly EditedPage[]
  /** The homepage before the present one. */
  formerHomeId?: PageId
  savedChrome: Chrome
  /** Pages that already have a look which the open one has only unsaved, the latest look first. */
  triedOn: readonly RestyledPage[]

  // The site as the manager has it.
  history: History<EditedPage>
  /** Pages that are not open and have changes that are not stored yet. */
  closedDrafts: ReadonlyMap<PageId, EditedPage>
  chrome: Chrome

  busy: boolean
  outcome: Outcome
  brandingSave: PanelSave
  navSave: PanelSave
  /** Set while the builder asks what is to become of unsaved edits. */
  answerQuestion: ((choice: LeaveChoice) => void) | null

  selectedKey: SectionKey | null
  selectedPageIds: readonly PageId[]
  autosaveEnabled: boolean
  applyToAllPages: boolean
  editorMode: EditorMode
  isFullPage: boolean
  canvasHeight: CanvasHeight
  suppressEmptyCanvas: boolean
  openCards: Partial<Record<CardName, boolean>>
}

export const EDITOR_MODE_KEY = 'vsb.simpleMode'

/** What the builder edits on a site without pages. */
export const BLANK_PAGE = readyPage(blankPage())

export const initialState = (): BuilderState => ({
  phase: { name: 'loading' },
  loadCount: 0,
  settings: {},
  companySlug: '',
  pages: [],
  savedChrome: chromeOf({}),
  triedOn: [],
  history: startHistory(BLANK_PAGE),
  closedDrafts: new Map(),
  chrome: chromeOf({}),
  busy: false,
  outcome: {},
  brandingSave: {},
  navSave: {},
  answerQuestion: null,
  selectedKey: null,
  selectedPageIds: [],
  autosaveEnabled: false,
  applyToAllPages: false,
  editorMode: localStore.get(EDITOR_MODE_KEY) === 'advanced' ? 'advanced' : 'simple',
  isFullPage: false,
  canvasHeight: 'medium',
  suppressEmptyCanvas: false,
  openCards: {},
})
