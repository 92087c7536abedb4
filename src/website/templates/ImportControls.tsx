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
  const { companyId, isImporting } = importer
  return (
    <Tooltip
      describeChild
      title={companyId ? 'Puts your site online with this template and opens the editor' : 'Sign in as a manager first'}
    >
      <span style={{ display: 'inline-grid' }}>
        <Button variant="contained" disabled={!companyId || isImporting} {...button}>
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
      title={`Put ${profile?.name ? `the site of ${profile.name}` : 'your site'} online with this template?`}
      confirmLabel="Import and publish"
      busyLabel="Importing…"
      isDangerous
      isBusy={importer.isImporting}
      onConfirm={importer.confirm}
      onClose={importer.cancel}
    >
      Visitors see the template’s pages at once, with its sample names and texts. They replace all pages, colors, menu
      and footer that the site has. If you may want those back, save a checkpoint in the visual builder first.
    </ConfirmDialog>
  )
}

export const ImportFailure = ({ importer }: OfImporter) => <FailureAlert of={importer} fallback="Import failed." />

const scrollIntoView = (card: HTMLElement | null) => card?.scrollIntoView({ block: 'nearest' })

/** A success leads on to the builder, and is told there. */
export const ImportStatus = ({ importer }: OfImporter) =>
  importer.error && (
    <SectionCard title="Import Status" ref={scrollIntoView}>
      <ImportFailure importer={importer} />
    </SectionCard>
  )
