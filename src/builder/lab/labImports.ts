/*
 * Brings a layout lab preset into the builder's draft, either from the server's website settings
 * or from this browser's storage. Both ways end in the same edit and report their result as an
 * outcome with a message or an error. The server import is asynchronous and runs as a builder
 * operation; the local one finishes at once and sets its outcome itself.
 */
import { flushPendingEdits } from '@/builder_inspector/shared/sectionEditor'
import { errorMessage } from '@/core/http/errorMessage'
import { bodyOf } from '@/core/http/requestParts'
import { fill } from '@/core/i18n/useTexts'
import { localStore } from '@/core/storage'
import { labPageSections } from '@/public_site/shared/sitePages'
import { websiteBuilderApi } from '@/website/shared/websiteBuilderApi'
import { keyOf } from '../draft/sectionKeys'
import { editDraft } from '../operations/editing'
import { runOperation } from '../operations/runOperation'
import type { Outcome } from '../state/builderState'
import type { Builder } from '../state/createBuilder'
import { layoutLabStorageKeys } from './labSettings'
import { presetIn } from './screen/labRecord'
import { type StoredLabPreset, withLabPreset } from './withLabPreset'

type Reach = 'selected' | 'all'

/**
 * Pending inspector edits are flushed first, so that the preset is applied to a draft that already
 * has them.
 */
function applyPreset(builder: Builder, preset: StoredLabPreset, reach: Reach) {
  flushPendingEdits()
  editDraft(builder, (page) => {
    // With sections a, b and c and b selected, 'selected' passes on [b]; with nothing selected it
    // passes an empty list.
    const keys = labPageSections(page).map(keyOf)
    return withLabPreset(page, preset, reach === 'all' ? keys : keys.filter((key) => key === builder.get().selectedKey))
  })
}

export function importLabPresetFromServer(builder: Builder) {
  const texts = builder.texts.lab.server
  async function importPreset(): Promise<Outcome> {
    const preset = presetIn(await bodyOf(websiteBuilderApi.getSettings(builder.companyId)))
    if (!preset) return { error: texts.missing }
    applyPreset(builder, preset, 'all')
    return { message: texts.done }
  }
  return runOperation(builder, importPreset, (failure) => {
    const reason = errorMessage(failure, '')
    return reason ? fill(texts.failedFor, { reason }) : texts.failed
  })
}

/** Takes what the lab has saved in this browser, for the page and its selected section or all of them. */
export function importLocalLabSettings(builder: Builder, reach: Reach) {
  const texts = builder.texts.lab[reach]
  const stored = localStore.get(layoutLabStorageKeys.settings)
  if (!stored) return builder.set({ outcome: { error: texts.missing } })
  // Malformed JSON and a failing edit both end in the same error. A stored `null` parses well and
  // counts as a preset without fields.
  try {
    applyPreset(builder, JSON.parse(stored) ?? {}, reach)
    builder.set({ outcome: { message: texts.done } })
  } catch {
    builder.set({ outcome: { error: texts.failed } })
  }
}
