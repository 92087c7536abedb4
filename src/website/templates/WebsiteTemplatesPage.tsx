import Alert from '@mui/material/Alert'
import Stack from '@mui/material/Stack'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { Loaded } from '@/core/ui/Loaded'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { WorkspacePageHero } from '@/core/ui/layout/WorkspacePageHero'
import { useCompanyIdSearch } from '../shared/useCompanyId'
import { WebsiteToolPage } from '../shared/WebsiteToolPage'
import { ImportQuestion, ImportStatus } from './ImportControls'
import { firstChoice, type ListedTemplate, type TemplateChoice, templatesQuery } from './siteTemplates'
import { TemplateCard } from './TemplateCard'
import { TemplatePreviewDialog } from './TemplatePreviewDialog'
import type { Device } from './templateLook'
import { type TemplateImporter, useTemplateImport } from './useTemplateImport'

export const WebsiteTemplatesPage = () => (
  <WebsiteToolPage>
    <TemplateGallery />
  </WebsiteToolPage>
)

/** The ready-made designs, to look at and to put in the place of the site. */
export function TemplateGallery() {
  const { companyId, isSearching } = useCompanyIdSearch()
  const templates = useQuery(templatesQuery)
  const importer = useTemplateImport(companyId)

  return (
    <WorkspacePageHero title="Website Templates" subtitle="Browse and import ready-made designs" disableContentCard>
      <Stack useFlexGap spacing={2}>
        {!companyId && !isSearching && (
          <Alert severity="warning">
            We’ll import once we detect your company automatically (make sure you’re logged in as a manager).
          </Alert>
        )}
        <Loaded query={templates} what="templates" words="fixed">
          {(list) => <TemplateGrid templates={list} importer={importer} />}
        </Loaded>
        <ImportStatus importer={importer} />
      </Stack>
      <ImportQuestion importer={importer} />
    </WorkspacePageHero>
  )
}

function TemplateGrid({ templates, importer }: { templates: ListedTemplate[]; importer: TemplateImporter }) {
  const [chosen, setChosen] = useState<TemplateChoice>()
  const [isPreviewing, setIsPreviewing] = useState(false)
  const [device, setDevice] = useState<Device>('desktop')
  const selected = chosen ?? (templates[0] && firstChoice(templates[0]))

  if (!selected)
    return (
      <Alert severity="info">
        No templates found yet. Place JSON files in <code>app/website_templates</code>.
      </Alert>
    )

  return (
    <AutoGrid min={340} keepEmpty>
      {templates.map((template) => (
        <TemplateCard
          key={template.key}
          template={template}
          selected={selected}
          importer={importer}
          onSelect={setChosen}
          onPreview={() => setIsPreviewing(true)}
        />
      ))}
      {isPreviewing && (
        <TemplatePreviewDialog
          choice={selected}
          versions={templates.find(({ key }) => key === selected.key)?.versions}
          device={device}
          importer={importer}
          onChoose={setChosen}
          onDeviceChange={setDevice}
          onClose={() => setIsPreviewing(false)}
        />
      )}
    </AutoGrid>
  )
}
