/*
 * Draws the parts of a template import that several screens use: the button that starts it, the
 * choice of version, the question before it and the report of its failure. Apart from the version
 * choice they all read one `importer`, which carries the company, the import that waits for an
 * answer, the progress and the error. The answer to the question goes back to its `confirm` or
 * `cancel`.
 */
import Button, { type ButtonProps } from '@mui/material/Button'
import Tooltip from '@mui/material/Tooltip'
import { useQuery } from '@tanstack/react-query'
import { websiteToolTexts } from '@/core/i18n/resources/en/management.website.tools'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { ConfirmDialog } from '@/core/ui/ConfirmDialog'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { SelectField } from '@/core/ui/form/SelectField'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { websiteProfileQuery } from '../common/websiteProfileQuery'
import type { TemplateImporter } from './useTemplateImport'

interface OfImporter {
  importer: TemplateImporter
}

/**
 * A disabled button gives no pointer events, so the tooltip hangs on the span around it and can
 * still say why the button is off. The caller's props are spread last: a `variant` replaces the
 * default, and a `disabled` would replace the check for company and progress.
 */
export function ImportButton({ importer, children, ...button }: OfImporter & ButtonProps) {
  const { templates } = useTexts(websiteToolTexts)
  const { companyId, isImporting } = importer
  return (
    <Tooltip describeChild title={companyId ? templates.useHint : templates.signInFirst}>
      <span style={{ display: 'inline-grid' }}>
        <Button variant="contained" disabled={!companyId || isImporting} {...button}>
          {isImporting ? templates.importing : children}
        </Button>
      </span>
    </Tooltip>
  )
}

interface VersionProps {
  versions: readonly string[] | undefined
  value: string
  onChange: (version: string) => void
}

export function VersionSelect({ versions, value, onChange }: VersionProps) {
  const { templates } = useTexts(websiteToolTexts)
  // A select needs its value among its options. With value '1.2' and versions ['1.0', '1.1'] the
  // offer is ['1.2', '1.0', '1.1']; while the versions are unknown it is the value alone.
  const offered = versions?.includes(value) ? versions : [value, ...(versions ?? [])]
  const options = offered.map((version) => ({ value: version, label: `v${version}` }))
  return (
    <SelectField label={templates.version} value={value} onChange={onChange} options={options} sx={{ minWidth: 104 }} />
  )
}

export function ImportQuestion({ importer }: OfImporter) {
  const { templates } = useTexts(websiteToolTexts)
  const { question } = templates
  const { companyId, toConfirm } = importer
  // Platform staff may have the tools of several businesses open.
  const profile = useQuery({ ...websiteProfileQuery(companyId ?? 0), enabled: Boolean(companyId && toConfirm) }).data
  // This return has to follow the query, since hooks must run in the same order on every render.
  // The query is off without a company or a question, so the fallback id 0 is not fetched. Until
  // the name arrives, the title is `question.own`.
  if (!toConfirm) return null
  return (
    <ConfirmDialog
      open
      title={profile?.name ? fill(question.of, { company: profile.name }) : question.own}
      confirmLabel={question.confirm}
      busyLabel={templates.importing}
      isDangerous
      isBusy={importer.isImporting}
      onConfirm={importer.confirm}
      onClose={importer.cancel}
    >
      {question.text}
    </ConfirmDialog>
  )
}

export const ImportFailure = ({ importer }: OfImporter) => (
  <FailureAlert of={importer} fallback={useTexts(websiteToolTexts).templates.importFailed} />
)

/**
 * React passes null when the card goes, hence the `?.`. Defined outside the component, the
 * function stays the same between renders, so the page scrolls when the card appears and not on
 * each update.
 */
const scrollIntoView = (card: HTMLElement | null) => card?.scrollIntoView({ block: 'nearest' })

/** A success leads on to the builder, and is told there. */
export function ImportStatus({ importer }: OfImporter) {
  const { templates } = useTexts(websiteToolTexts)
  if (!importer.error) return null
  return (
    <SectionCard title={templates.importStatus} ref={scrollIntoView}>
      <ImportFailure importer={importer} />
    </SectionCard>
  )
}
