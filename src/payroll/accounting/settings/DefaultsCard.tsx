/*
 * Edits the defaults of the exports for either accounting service. The saved values come in as
 * props, and edits are kept in local state on top of them until a newer reading arrives. What
 * differs between the services, such as the references, the value for an empty field and the
 * optional texts, is taken from the service object. Saving joins the edits with what the server
 * holds at that moment, sends the result and has the connection status read again.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import { useState } from 'react'
import { DateField } from '@/core/dates/DateField'
import { focusHalfTyped } from '@/core/dates/focusHalfTyped'
import { todayIn } from '@/core/dates/formatDate'
import { UserError } from '@/core/http/errorMessage'
import { useReadyTexts } from '@/core/i18n/readyTexts'
import { commonTexts } from '@/core/i18n/resources/en/common'
import { kitTexts } from '@/core/i18n/resources/en/kit'
import { accountingTexts } from '@/core/i18n/resources/en/settings.accounting'
import { settingsCommonTexts } from '@/core/i18n/resources/en/settings.common'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { joinEdits } from '@/core/merge/joinEdits'
import { optionsOf, SelectField } from '@/core/ui/form/SelectField'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { accountingApi, connectionStatusQuery } from '../accountingApi'
import type { AccountingCatalog, ExportDefaults } from '../accountingRecords'
import { type AccountingService, entryOptions, idText } from './accountingService'
import { defaultsBody, lockExportsWarning, referenceChanges } from './exportDefaults'
import { useSettingStep } from './useSettingStep'

interface Props {
  service: AccountingService
  catalog: AccountingCatalog
  saved: ExportDefaults
  /** When `saved` was read: every new reading takes the place of unsaved edits. */
  readAt: number
  readOnly: boolean
}

export function DefaultsCard({ service, catalog, saved, readAt, readOnly }: Props) {
  const { provider, defaults: rules } = service
  const texts = service.texts.defaults
  const common = useTexts(settingsCommonTexts)
  const { no, yes } = useTexts(commonTexts)
  const { save: saveLabel } = useReadyTexts(kitTexts)
  const shared = useTexts(accountingTexts).defaults
  // The form is kept together with the reading it began from. If that was 100 and `readAt` is now
  // 200, the next line ignores the state and uses `saved` in the same render, so no effect has to
  // reset it.
  const [edited, setEdited] = useState({ form: saved, readAt })
  const form = edited.readAt === readAt ? edited.form : saved
  // Spreads the form in use and not the one in the state: after a new reading, the first change
  // must start from the new saved values, or outdated edits would come back under the new
  // `readAt`.
  const change = (changes: ExportDefaults) => setEdited({ form: { ...form, ...changes }, readAt })
  // Built from the unsaved form, so that the choices follow it: with Xero, picking a category at
  // once decides which options are listed.
  const references = rules.referencesOf(catalog, form)
  // Judged by the saved values, so a lock date that is only typed in brings no warning yet.
  const lock = lockExportsWarning(saved, todayIn())

  // Hands joinEdits three versions: what the editing began from, what the form holds and what the
  // server has now. The references are worked out again from the joined result, because the body
  // must fit that and not the form on the screen.
  async function save() {
    if (readOnly) throw new UserError(texts.noPermission)
    // A status without defaults counts as an empty set of them.
    const readLatest = async () => (await accountingApi[provider].status()).defaults ?? {}
    const latest = await joinEdits(saved, form, readLatest())
    await accountingApi[provider].saveSettings(defaultsBody(latest, rules.referencesOf(catalog, latest), rules.unset))
    return shared.saved[provider]
  }
  const saving = useSettingStep(save, shared.saveFailed, [connectionStatusQuery(provider)])
  // Where the service words a missing permission, the button stays enabled for a reader, so that a
  // click can reach the error in `save`; without that text it is disabled. A truthy result of
  // focusHalfTyped stops the click before anything is saved.
  const saveButton = (
    <Button
      variant="contained"
      disabled={saving.isPending || (readOnly && !texts.noPermission)}
      onClick={() => focusHalfTyped() || saving.run()}
    >
      {saving.isPending ? common.saving : saveLabel}
    </Button>
  )

  return (
    <SectionCard title={texts.title} description={texts.subtitle} actions={saveButton}>
      {lock && texts.lockWarnings && (
        <Alert severity={lock.severity}>{fill(texts.lockWarnings[lock.severity], { date: lock.date })}</Alert>
      )}
      {texts.noCategories && !catalog.tracking_categories.length ? (
        <Muted>{texts.noCategories}</Muted>
      ) : (
        <>
          <AutoGrid min={200}>
            {references.map((reference) => (
              <SelectField
                key={reference.key}
                label={reference.label}
                options={entryOptions(reference.entries, common[rules.emptyLabel])}
                disabled={readOnly || reference.disabled}
                value={idText(form[`${reference.key}_id`])}
                onChange={(id) => change(referenceChanges(reference, id))}
              />
            ))}
            <DateField
              label={texts.lockDate}
              size="small"
              disabled={readOnly}
              value={idText(form.lock_exports_before)}
              onChange={({ target }) => change({ lock_exports_before: target.value })}
            />
            <SelectField
              label={texts.allowBackdated}
              options={optionsOf({ no, yes })}
              disabled={readOnly}
              value={form.allow_backdated_exports ? 'yes' : 'no'}
              onChange={(answer) => change({ allow_backdated_exports: answer === 'yes' })}
            />
          </AutoGrid>
          <Muted variant="caption">{shared.notes[provider]}</Muted>
        </>
      )}
    </SectionCard>
  )
}
