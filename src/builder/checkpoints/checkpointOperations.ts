/*
 * Creates, deletes and restores checkpoints of the builder's site. Each exported function puts its
 * requests into an inner async function and hands that to `runOperation` together with a text for
 * failures. A restore also replaces the draft in the builder with the site as loaded afterwards,
 * or puts the builder into its failed phase when that load does not succeed.
 */
import { isOutcomeUnknown } from '@/core/http/errorMessage'
import { bodyOf } from '@/core/http/requestParts'
import { fill } from '@/core/i18n/useTexts'
import { type CheckpointLabels, checkpointsApi, restoredPages } from '@/website/shared/checkpointsApi'
import { websiteBuilderApi } from '@/website/shared/websiteBuilderApi'
import type { SiteCheckpoint } from '@/website/shared/websiteRecords'
import { takeSite } from '../operations/loading'
import { loadSite } from '../operations/loadSite'
import { tellPublicSite } from '../operations/publishing'
import { runOperation } from '../operations/runOperation'
import { storeEverything } from '../operations/storing'
import type { Outcome } from '../state/builderState'
import type { Builder } from '../state/createBuilder'

/** Unsaved edits are saved first, so that the checkpoint holds what the builder shows. */
export function createCheckpoint(builder: Builder, labels: CheckpointLabels) {
  const texts = builder.texts.checkpoints
  async function create() {
    // A rejection here skips the request below, so no checkpoint is made of content that lacks the
    // latest edits.
    await storeEverything(builder)
    await checkpointsApi.create(builder.companyId, labels)
    return { message: texts.saved }
  }
  return runOperation(builder, create, texts.notSaved)
}

export function deleteCheckpoint(builder: Builder, { id }: SiteCheckpoint) {
  const texts = builder.texts.checkpoints
  async function remove() {
    await websiteBuilderApi.deleteCheckpoint(builder.companyId, id)
    return { message: texts.deleted }
  }
  return runOperation(builder, remove, texts.failed)
}

export function restoreCheckpoint(builder: Builder, { id }: SiteCheckpoint, publishNow: boolean) {
  const { checkpoints: texts, restored } = builder.texts

  async function restore() {
    const request = { publish_now: publishNow, restore_live_state: false }
    const answer = await bodyOf(websiteBuilderApi.restoreCheckpoint(builder.companyId, id, request))
    const pages = restoredPages(answer, restored)
    const message = fill(publishNow ? texts.restoredAndPublished : texts.restored, { pages })

    // The restore has been answered by now. A failed load becomes null, because a rejection would
    // end up in `unanswered` or be reported as a failed restore.
    const site = await loadSite(builder.companyId).catch(() => null)
    if (site) takeSite(builder, site, answer?.reload_required ? undefined : site.pages[0])
    // The builder gives up the draft that it holds: saved, it would undo the restore.
    else builder.set({ phase: { name: 'failed', text: `${message} ${texts.notLoaded}` } })

    // The first truthy stamp wins: the loaded settings, then the answer's draft, then the answer
    // itself. If none has one, undefined is passed on.
    const stamps = [site?.settings, answer?.draft, answer].map((source) => source?.branding_published_at)
    if (publishNow) tellPublicSite(builder, stamps.find(Boolean))
    return { message }
  }

  // Only a lost answer is handled here; a failure with a known outcome is thrown on to
  // `runOperation`.
  function unanswered(failure: unknown): Outcome {
    if (!isOutcomeUnknown(failure)) throw failure
    // The draft that the builder holds may be the replaced one, so nothing saves it unasked.
    builder.set({ autosaveEnabled: false })
    // The publish may have gone through, so the public site is told anyway, without a stamp.
    if (publishNow) tellPublicSite(builder)
    return { error: texts.unanswered, isInDoubt: true, remedy: 'reload' }
  }
  return runOperation(builder, () => restore().catch(unanswered), texts.failed)
}
