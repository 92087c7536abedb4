/*
 * Presents one template with its thumbnail and the ways to select, preview and import it. The
 * selection lives in the parent: the card compares keys to learn whether it is the selected one,
 * and reports a new choice through `onSelect`. Preview and import both select first, so that the
 * selection matches what is opened or imported.
 */
import Button from '@mui/material/Button'
import { websiteToolTexts } from '@/core/i18n/resources/en/management.website.tools'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { ImportButton, VersionSelect } from './ImportControls'
import { firstChoice, type ListedTemplate, type TemplateChoice } from './siteTemplates'
import { TemplateThumbnail } from './TemplateThumbnail'
import type { TemplateImporter } from './useTemplateImport'

interface Props {
  template: ListedTemplate
  /**
   * The one selection that the cards share; it may belong to another template.
   */
  selected: TemplateChoice
  importer: TemplateImporter
  onSelect: (choice: TemplateChoice) => void
  /** Opens the preview of the selected template. */
  onPreview: () => void
}

/**
 * An outlined button has no ground of its own and would be hard to read on the dark veil. The
 * hover rule keeps the same ground under the pointer.
 */
const onVeil = { '&, &:hover': { bgcolor: 'background.paper' } }

export function TemplateCard({ template, selected, importer, onSelect, onPreview }: Props) {
  const { templates: texts } = useTexts(websiteToolTexts)
  const name = template.name || template.key
  const isSelected = selected.key === template.key
  // The version in `selected` belongs to the selected template, so another card must not borrow it
  // and starts from its own first choice.
  const choice = isSelected ? selected : firstChoice(template)

  // `onPreview` carries no argument and opens whatever is selected, so the choice has to be
  // reported before it.
  function preview() {
    onSelect(choice)
    onPreview()
  }
  // The choice is handed to `start` directly, because the parent's new selection reaches this card
  // only with a later render.
  function startImport() {
    onSelect(choice)
    importer.start(choice)
  }

  return (
    <SectionCard
      role="group"
      aria-label={name}
      title={name}
      description={fill(texts.key, { key: template.key })}
      sx={isSelected ? { borderColor: 'primary.text' } : undefined}
    >
      <TemplateThumbnail template={template} version={choice.version}>
        <Button variant="contained" aria-label={fill(texts.previewOf, { name })} onClick={preview}>
          {texts.preview}
        </Button>
        <ImportButton
          importer={importer}
          variant="outlined"
          aria-label={fill(texts.useOf, { name })}
          onClick={startImport}
          sx={onVeil}
        >
          {texts.use}
        </ImportButton>
      </TemplateThumbnail>
      {/* "Select" stands at the other end from "Use", so that a double click on it imports nothing. */}
      <Row justify="between" sx={{ minHeight: 40 }}>
        {isSelected && (
          <VersionSelect
            versions={template.versions}
            value={choice.version}
            onChange={(version) => onSelect({ ...choice, version })}
          />
        )}
        <Row>
          {/* One button in both states, so that the keyboard's focus stays when the card is selected. */}
          <Button variant={isSelected ? 'outlined' : 'text'} onClick={isSelected ? preview : () => onSelect(choice)}>
            {isSelected ? texts.preview : texts.select}
          </Button>
          {isSelected && (
            <ImportButton importer={importer} onClick={startImport}>
              {texts.use}
            </ImportButton>
          )}
        </Row>
      </Row>
    </SectionCard>
  )
}
