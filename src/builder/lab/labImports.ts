import { flushPendingEdits } from '@/builder_inspector/shared/sectionEditor'
import { errorMessage } from '@/core/http/errorMessage'
import { bodyOf } from '@/core/http/requestParts'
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

function applyPreset(builder: Builder, preset: StoredLabPreset, reach: Reach) {
  flushPendingEdits()
  editDraft(builder, (page) => {
    const keys = labPageSections(page).map(keyOf)
    return withLabPreset(page, preset, reach === 'all' ? keys : keys.filter((key) => key === builder.get().selectedKey))
  })
}

export function importLabPresetFromServer(builder: Builder) {
  async function importPreset(): Promise<Outcome> {
    const preset = presetIn(await bodyOf(websiteBuilderApi.getSettings(builder.companyId)))
    if (!preset) return { error: 'No Lab preset saved on server.' }
    applyPreset(builder, preset, 'all')
    return { message: 'Imported Lab preset from server. Remember to Save/Publish.' }
  }
  return runOperation(builder, importPreset, (failure) => {
    const detail = errorMessage(failure, '')
    return `Failed to import Lab preset from server${detail ? `: ${detail}` : '.'}`
  })
}

const localTexts = {
  selected: {
    missing: 'No saved settings found in Layout Tuning Lab.',
    done: 'Imported settings from Layout Tuning Lab (remember to Save/Publish).',
    failed: 'Failed to import settings.',
  },
  all: {
    missing: 'No saved Layout Lab settings found.',
    done: 'Imported Lab settings to page + all sections. Remember to Save/Publish.',
    failed: 'Failed to import lab settings.',
  },
}

/** Takes what the lab has saved in this browser, for the page and its selected section or all of them. */
export function importLocalLabSettings(builder: Builder, reach: Reach) {
  const texts = localTexts[reach]
  const stored = localStore.get(layoutLabStorageKeys.settings)
  if (!stored) return builder.set({ outcome: { error: texts.missing } })
  try {
    applyPreset(builder, JSON.parse(stored) ?? {}, reach)
    builder.set({ outcome: { message: texts.done } })
  } catch {
    builder.set({ outcome: { error: texts.failed } })
  }
}
