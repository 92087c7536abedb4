import Alert from '@mui/material/Alert'
import Button, { type ButtonProps } from '@mui/material/Button'
import Tooltip from '@mui/material/Tooltip'
import { useQuery } from '@tanstack/react-query'
import { ConfirmDialog } from '@/core/ui/ConfirmDialog'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { SelectField } from '@/core/ui/form/SelectField'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { websiteProfileQuery } from '../common/websiteProfileQuery'
import type { TemplateImporter } from './useTemplateImport'

interface OfImporter {
  importer: TemplateImporter
}

export function ImportButton({ importer, children, ...button }: OfImporter & ButtonProps) {
  const { hasCompany, isCounting, isImporting } = importer
  return (
    <Tooltip
      describeChild
      title={
        hasCompany ? 'Puts your site online with this template and opens the editor' : 'Sign in as a manager first'
      }
    >
      <span style={{ display: 'inline-grid' }}>
        <Button variant="contained" disabled={!hasCompany || isCounting || isImporting} {...button}>
          {isImporting ? 'Importing…' : children}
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
  const offered = versions?.includes(value) ? versions : [value, ...(versions ?? [])]
  const options = offered.map((version) => ({ value: version, label: `v${version}` }))
  return <SelectField label="Version" value={value} onChange={onChange} options={options} sx={{ minWidth: 104 }} />
}

export function ImportQuestion({ importer }: OfImporter) {
  const { companyId, toConfirm } = importer
  // Platform staff may have the tools of several businesses open.
  const profile = useQuery({ ...websiteProfileQuery(companyId ?? 0), enabled: Boolean(companyId && toConfirm) }).data
  if (!toConfirm) return null
  return (
    <ConfirmDialog
      open
      title={`Replace ${profile?.name ? `the site of ${profile.name}` : 'your site'} with this template?`}
      confirmLabel="Replace and publish"
      busyLabel="Importing…"
      isDangerous
      isBusy={importer.isImporting}
      onConfirm={importer.confirm}
      onClose={importer.cancel}
    >
      The pages, colors, menu and footer of your site are replaced by the template’s, and the site is published. If you
      may want yours back, save a checkpoint in the visual builder first.
    </ConfirmDialog>
  )
}

export const ImportFailure = ({ importer }: OfImporter) => <FailureAlert of={importer} fallback="Import failed." />

const scrollIntoView = (card: HTMLElement | null) => card?.scrollIntoView({ block: 'nearest' })

export function ImportStatus({ importer }: OfImporter) {
  const { answer, error, openBuilder } = importer
  if (!answer && !error) return null
  const startEditing = (
    <Button color="inherit" size="small" onClick={openBuilder} sx={{ textDecoration: 'underline' }}>
      Start editing
    </Button>
  )
  return (
    <SectionCard title="Import Status" ref={scrollIntoView}>
      <ImportFailure importer={importer} />
      {answer && (
        <Alert severity="success" action={startEditing}>
          Imported {answer.imported_pages ?? 0} pages. {answer.theme_applied && 'Theme applied. '}
          {answer.is_live ? 'Your site is live.' : 'Your site is not live yet.'}
        </Alert>
      )}
    </SectionCard>
  )
}
