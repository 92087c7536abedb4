/*
 * Takes the site live or off line, each as one operation that keeps the builder busy until its
 * outcome is told. Publishing first takes in what others have stored, asks if need be, and then
 * stores pages, menu look and branding before the publish request goes out. Answers flow back into
 * the builder's settings, and the public site is refreshed. A request that got no answer may still
 * have worked, so that case has its own handling.
 */
import { isOutcomeUnknown } from '@/core/http/errorMessage'
import { bodyOf } from '@/core/http/requestParts'
import { fill } from '@/core/i18n/useTexts'
import { isRecord } from '@/core/isRecord'
import { ask } from '@/core/ui/ask'
import type { SiteSettings } from '@/public_site/shared/websiteSettings'
import { publishQuestion } from '@/website/shared/publishQuestion'
import { refreshPublicSite } from '@/website/shared/refreshPublicSite'
import { websiteBuilderApi } from '@/website/shared/websiteBuilderApi'
import { BRANDING_PARTS, partsOf } from '../draft/chrome'
import type { Outcome } from '../state/builderState'
import type { Builder } from '../state/createBuilder'
import { draftOf } from '../state/selectors'
import { previewSlug } from '../state/siteAddresses'
import { withSettings } from '../state/transitions'
import { failureWords, runOperation } from './runOperation'
import {
  answerTo,
  catchUpWithBranding,
  catchUpWithSite,
  checkedChrome,
  markSaved,
  readSettingsBack,
  storeChangedPages,
  storeNavStyle,
} from './storing'

/** Follows every request that changed what visitors see. */
export function tellPublicSite(builder: Builder, publishedAt?: string | null) {
  refreshPublicSite(previewSlug(builder.get(), builder.companyId), publishedAt)
}

function takePublishAnswer(builder: Builder, answer: SiteSettings | null) {
  const settings: SiteSettings = isRecord(answer) ? answer : {}
  // The answer is spread last, so its fields win over the two assumed ones. An answer without a
  // record leaves the site marked live with nothing unpublished.
  builder.set((state) => withSettings(state, { is_live: true, has_unpublished_changes: false, ...settings }))
  builder.hasOthersDraft = false
  tellPublicSite(builder, settings.branding_published_at)
}

/** What became of the site is told where it was published, however far the manager has scrolled. */
async function runSiteOperation(...operation: Parameters<typeof runOperation>) {
  const isDone = await runOperation(...operation)
  // `runOperation` replaces the whole outcome when it ends, so the mark can only be added
  // afterwards. Autosave looks for it, to keep a failed publish in view.
  operation[0].set(({ outcome }) => ({ outcome: { ...outcome, isAboutSite: true } }))
  return isDone
}

export function publishSite(builder: Builder) {
  const { publishing: texts, questions } = builder.texts

  async function publish(): Promise<Outcome> {
    // Must precede the question, because it may set `hasOthersDraft`, which the question depends
    // on.
    const latest = await catchUpWithSite(builder)
    const question = publishQuestion(builder.get().settings, latest, builder.hasOthersDraft, questions)
    if (question && !(await ask(question))) return { error: texts.declined, remedy: 'reload' }
    // Throws on a refused header or footer before any page is sent.
    const { chrome: checked, changed } = checkedChrome(builder)
    await storeChangedPages(builder, [draftOf(builder.get()).id])
    if (changed.includes('nav_style')) await storeNavStyle(builder)

    // What was not edited here stays as it is stored: another tool may have changed it since the load.
    const { settings, chrome } = await catchUpWithBranding(builder, checked)
    const stored = settings?.settings ?? {}
    // With part A edited here, B only stored and C stored nowhere, A and C go out from the builder
    // and B as stored. If the settings could not be read, every part counts as missing.
    const ownParts = BRANDING_PARTS.filter((part) => changed.includes(part) || !stored[part])
    const branding = partsOf(chrome, ownParts)
    const save = websiteBuilderApi.saveSettings(builder.companyId, { ...stored, ...branding })
    const saved = await bodyOf(answerTo(builder, 'branding', branding, save))
    // This notes unpublished changes, so it has to run before the answer is taken, which clears
    // them.
    markSaved(builder, branding)
    takePublishAnswer(builder, saved)

    takePublishAnswer(builder, await bodyOf(websiteBuilderApi.publish(builder.companyId)))
    // Collects the pages that visitors still won't see, by title or else by slug.
    const hidden = builder.get().pages.flatMap((page) => (page.published ? [] : page.title || page.slug))
    const note = hidden.length ? ` ${fill(texts.hiddenPages, { pages: hidden.join(texts.nextPage) })}` : ''
    return { message: texts.done + note }
  }
  function failed(failure: unknown) {
    if (!isOutcomeUnknown(failure))
      return fill(texts.failed, { reason: failureWords(failure, '') || texts.unknownReason })
    tellPublicSite(builder)
    return texts.unanswered
  }
  return runSiteOperation(builder, publish, failed)
}

export function unpublishSite(builder: Builder) {
  const texts = builder.texts.publishing

  async function unpublish() {
    await websiteBuilderApi.publish(builder.companyId, false)
    await readSettingsBack(builder)
    tellPublicSite(builder)
    return { message: texts.unpublished }
  }
  function failed(failure: unknown) {
    if (isOutcomeUnknown(failure)) {
      tellPublicSite(builder)
      // Not awaited: this runs inside the operation's own turn, and the read has to wait for that
      // turn to end.
      void builder.inTurn(() => readSettingsBack(builder))
    }
    return failureWords(failure, texts.notUnpublished)
  }
  return runSiteOperation(builder, unpublish, failed)
}
