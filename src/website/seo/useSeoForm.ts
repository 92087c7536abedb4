/*
 * Holds the SEO card's edits apart from the settings that change around them, and saves them as a
 * draft. A submit checks the address, then the raw JSON, and only then runs the action. The action
 * reads the latest settings, joins them with the edits, and passes what was saved to `merge` and
 * back into the form.
 */
import { type FormEvent, useState } from 'react'
import type { UseFormReturn } from 'react-hook-form'
import { bodyOf } from '@/core/http/requestParts'
import { useAction } from '@/core/http/useAction'
import { seoTexts } from '@/core/i18n/resources/en/management.domainSettings.seo'
import { useTexts } from '@/core/i18n/useTexts'
import { joinEdits } from '@/core/merge/joinEdits'
import { useStoredForm } from '@/core/ui/form/useStoredForm'
import { useUnsavedGuard } from '@/core/ui/useLeaveGuard'
import type { SiteSettings } from '@/public_site/shared/websiteSettings'
import { websiteBuilderApi } from '../shared/websiteBuilderApi'
import { readWebsiteSettings, useMergeSettings } from '../shared/websiteSettingsQuery'
import { addressProblem, type SeoFormValues, savedSettings, seoFormValues, seoPayload } from './seoForm'
import { type SeoProfile, type SeoSite, seoSiteOf } from './seoSite'
import { rawTextProblem } from './structuredData'

/** What each section of the card gets. */
export interface SeoEditor {
  companyId: number
  site: SeoSite
  form: UseFormReturn<SeoFormValues>
}

/** The card's form and its save. Only its own save fills it anew: whatever else changes the settings leaves it alone. */
export function useSeoForm(companyId: number, settings: SiteSettings, profile?: SeoProfile) {
  const { errors, notifications } = useTexts(seoTexts)
  const site = seoSiteOf(settings, profile)
  // The initializer runs on the first render only, so later settings renew `site` but not the
  // values that the form started from.
  const [defaultValues] = useState(() => seoFormValues(site))
  const { form, stored, isEdited, takeSaved } = useStoredForm<SeoFormValues>({ defaultValues })
  const [problem, setProblem] = useState<ReturnType<typeof addressProblem>>()
  const merge = useMergeSettings(companyId)
  useUnsavedGuard(isEdited)

  const saving = useAction({
    read: async (_: SeoFormValues) => seoSiteOf(await readWebsiteSettings(companyId), profile),
    async mutationFn(values, latest) {
      const shown = seoPayload(stored, site)
      // Three states in one payload shape, and their order matters: what the form was filled with,
      // what is being sent, and what is stored now.
      const payload = await joinEdits(shown, seoPayload(values, site), seoPayload(seoFormValues(latest), latest))
      const answer = await bodyOf(websiteBuilderApi.saveSettings(companyId, payload, { publish: false }))
      const changes = savedSettings(settings, payload, answer)
      merge(changes)
      // Whole settings again, because `onSuccess` derives a complete site from them.
      return { ...settings, ...changes }
    },
    successText: notifications.saveSuccess,
    onSuccess: (saved, sent) => takeSaved(seoFormValues(seoSiteOf(saved, profile)), sent),
    failureText: notifications.saveFailed,
  })

  function submit(event: FormEvent) {
    event.preventDefault()
    // A copy, so that typing while the save runs cannot alter the values being sent.
    const values = structuredClone(form.getValues())
    const badAddress = addressProblem(values, site)
    // Set also when the address is fine, which removes the problem of an earlier submit.
    setProblem(badAddress)
    if (badAddress) return
    const reason = rawTextProblem(values.structured)
    // The parser's own message goes to the raw field, and nothing is sent.
    if (reason) return form.setError('structured.rawText', { message: reason }, { shouldFocus: true })
    form.clearErrors()
    saving.run(values)
  }

  return {
    editor: { companyId, site, form } satisfies SeoEditor,
    submit,
    isSaving: saving.isPending,
    problemText: problem && errors[problem],
    clearProblem: () => setProblem(undefined),
    /** The card's last save is a draft until the site is published again. */
    isSavedAsDraft: saving.isSuccess && saving.data.branding_published_at === settings.branding_published_at,
    forgetSave: saving.reset,
  }
}
