/*
 * Shows the list of templates as cards, with a preview dialog and the import of the chosen one.
 * The gallery creates a single importer and hands it to the cards, the dialog, the status line and
 * the question, so all of them see the same pending state, error and open question. The grid holds
 * the choice of template and version, which cards and preview both read and change.
 */
import Alert from '@mui/material/Alert'
import Stack from '@mui/material/Stack'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { websiteToolTexts } from '@/core/i18n/resources/en/management.website.tools'
import { TaggedText } from '@/core/i18n/TaggedText'
import { useTexts } from '@/core/i18n/useTexts'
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
  const { templates: texts } = useTexts(websiteToolTexts)
  // The warning about a missing company waits until the search for one has ended, so it does not
  // flash up during loading.
  const { companyId, isSearching } = useCompanyIdSearch()
  const templates = useQuery(templatesQuery)
  // The importer lives above the loaded list, so its question and status do not depend on the grid
  // being mounted.
  const importer = useTemplateImport(companyId)

  return (
    <WorkspacePageHero title={texts.title} subtitle={texts.subtitle} disableContentCard>
      <Stack useFlexGap spacing={2}>
        {!companyId && !isSearching && <Alert severity="warning">{texts.noCompany}</Alert>}
        <Loaded query={templates} what={texts.list} words="fixed">
          {(list) => <TemplateGrid templates={list} importer={importer} />}
        </Loaded>
        <ImportStatus importer={importer} />
      </Stack>
      <ImportQuestion importer={importer} />
    </WorkspacePageHero>
  )
}

function TemplateGrid({ templates, importer }: { templates: ListedTemplate[]; importer: TemplateImporter }) {
  const { templates: texts } = useTexts(websiteToolTexts)
  // Stays undefined until the user picks something; the first template then stands in without
  // being stored.
  const [chosen, setChosen] = useState<TemplateChoice>()
  const [isPreviewing, setIsPreviewing] = useState(false)
  // Kept here rather than in the dialog, so the chosen device survives closing and reopening the
  // preview.
  const [device, setDevice] = useState<Device>('desktop')
  // One selection serves the whole grid. With a first template whose latest is 2.0.0 and nothing
  // chosen, the selection is that template in 2.0.0; with an empty list it is undefined.
  const selected = chosen ?? (templates[0] && firstChoice(templates[0]))

  // Past this point a selection is certain, which the cards and the dialog rely on. The preview
  // callback passes no template: the dialog shows whatever is selected.
  if (!selected)
    return (
      <Alert severity="info">
        <TaggedText text={texts.empty} />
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
