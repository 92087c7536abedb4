/*
 * A compact form that saves a domain and verifies it, and prints the answer as JSON. Both actions
 * write to the same `result`, so the block shows whichever answered last. Saving first asks
 * whether the present domain may be replaced, and afterwards invalidates the settings that the
 * field reads its starting value from. Verifying can be run by itself.
 */
import Button from '@mui/material/Button'
import Divider from '@mui/material/Divider'
import TextField from '@mui/material/TextField'
import { useState } from 'react'
import { bodyOf } from '@/core/http/requestParts'
import { useAction } from '@/core/http/useAction'
import { domainSettingsTexts } from '@/core/i18n/resources/en/management.domainSettings'
import { websiteManagerTexts } from '@/core/i18n/resources/en/management.website'
import { websiteEditorTexts } from '@/core/i18n/resources/en/management.website.editor'
import { useTexts } from '@/core/i18n/useTexts'
import { CodeBlock } from '@/core/ui/CodeBlock'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { Row } from '@/core/ui/layout/Row'
import { Section, SectionCard } from '@/core/ui/layout/SectionCard'
import { notify } from '@/core/ui/notify'
import { mayReplaceDomain } from '../domain/mayReplaceDomain'
import type { DomainCheck } from '../shared/websiteRecords'
import { websiteSettingsQuery } from '../shared/websiteSettingsQuery'
import { websiteSiteApi } from '../shared/websiteSiteApi'
import type { EditedSite } from './useEditedSite'

/** The short way to save a domain and check it, with the back end's answer as it came. */
export function DomainCheckCard({ site: { companyId, settings, isLocked } }: { site: EditedSite }) {
  const texts = useTexts(websiteEditorTexts).domain
  const { buttons } = useTexts(websiteManagerTexts)
  const domainTexts = useTexts(domainSettingsTexts)
  // Undefined means that nobody has typed yet, which is not the same as an emptied field.
  const [typed, setTyped] = useState<string>()
  const [result, setResult] = useState<DomainCheck | null>(null)
  // Until something is typed, the field follows the settings, also when they load late. `??`
  // passes over only null and undefined: with `shop.com` on record, clearing the field gives an
  // empty string that stays empty, and the save button is disabled.
  const domain = typed ?? settings?.custom_domain ?? ''

  const saving = useAction({
    mutationFn: () => bodyOf(websiteSiteApi.connectDomain(domain, { companyId })),
    invalidates: [websiteSettingsQuery(companyId)],
    successText: texts.saved,
    // The typed text is kept after saving, so the field goes on showing it and not the value read
    // back.
    onSuccess: (answer) => setResult(answer),
  })
  const verifying = useAction({
    // Sends only the company, so the check is about the domain that the back end has on record and
    // not about unsaved text in the field.
    mutationFn: () => bodyOf(websiteSiteApi.verifyDomain({ companyId })),
    onSuccess(answer) {
      setResult(answer)
      // An answer that came but says nothing of a connection counts as not connected. That is a
      // note, not a failure; a request that fails shows in the alert instead.
      if (answer?.connected) notify(texts.connected, { variant: 'success' })
      else notify(texts.notConnected, { variant: 'info' })
    },
  })

  async function save() {
    // The settings carry the status and the domain under other names, so they are put into the
    // shape that mayReplaceDomain expects. Both are undefined while the settings are loading.
    const connected = { status: settings?.domain_status, domain: settings?.custom_domain }
    // Nothing is sent unless the replacement is allowed; on a refusal the typed text stays in the
    // field.
    if (await mayReplaceDomain(connected, domain, domainTexts)) saving.run()
  }

  // Spaces alone don't enable the save button. The result is shown only once there is one, and an
  // empty answer hides the block again.
  return (
    <SectionCard title={domainTexts.title}>
      <TextField
        label={texts.label}
        value={domain}
        onChange={({ target }) => setTyped(target.value)}
        slotProps={{ htmlInput: { dir: 'ltr', autoCapitalize: 'none', spellCheck: false } }}
      />
      <FailureAlert of={saving} fallback={texts.saveFailed} />
      <FailureAlert of={verifying} fallback={texts.verifyFailed} />
      <Row>
        <Button variant="contained" disabled={isLocked || !domain.trim()} onClick={save}>
          {buttons.save}
        </Button>
        <Button variant="outlined" disabled={isLocked} onClick={() => verifying.run()}>
          {texts.verify}
        </Button>
      </Row>
      {result && (
        <>
          <Divider />
          <Section title={texts.result}>
            <CodeBlock>{JSON.stringify(result, null, 2)}</CodeBlock>
          </Section>
        </>
      )}
    </SectionCard>
  )
}
