/*
 * Edits the address, titles, layout, spacing and switches of the open page. Each control writes to
 * the draft at once, and the values watched here are read back from it, so notes and extra fields
 * appear as the manager types. Saving, reloading and duplicating are separate operations behind
 * the buttons at the end. Two parts watch the draft for themselves: the headings of built-in pages
 * and the section spacing.
 */
import Slider from '@mui/material/Slider'
import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'
import { useRef } from 'react'
import { websiteManagerTexts } from '@/core/i18n/resources/en/management.website'
import { builderTexts } from '@/core/i18n/resources/en/manager.visualBuilder.workspace'
import { useTexts } from '@/core/i18n/useTexts'
import { optionsOf, SelectField } from '@/core/ui/form/SelectField'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { clampOrDefault } from '@/public_site/shared/siteChrome'
import { labPageMeta } from '@/public_site/shared/sitePages'
import { SlugChangeNote } from '@/website/shared/SlugChangeNote'
import { StandardPolicyNote } from '@/website/shared/StandardPolicyNote'
import { updatePageFields, updatePageMeta } from '../operations/editing'
import { reloadBuilder } from '../operations/loading'
import { duplicatePages } from '../operations/pageList'
import { savePageSettings } from '../operations/saving'
import { draftOf } from '../state/selectors'
import { useBuilder, useBuilderState } from '../state/useBuilder'
import { OperationButton } from '../workspace/OperationButton'
import { editsOpenPage } from '../workspace/useShortcuts'
import { CountField, PageMetaText, PageSwitch, PageText } from './PageFields'

/**
 * The upper end for the slider, for values read from the page and for values written to it, so the
 * three cannot drift apart.
 */
const MAX_SPACING = 12

export function PageSettingsForm() {
  const builder = useBuilder()
  const texts = useTexts(builderTexts).pageSettings
  const { fields, helpers } = useTexts(websiteManagerTexts)
  const sortOrder = useBuilderState((state) => draftOf(state).sort_order)
  // An empty layout counts as 'boxed' as well as a missing one, so the select has a choice to
  // show.
  const layout = useBuilderState((state) => draftOf(state).layout || 'boxed')
  // Autosave is on only when the builder's flag and the page's own both allow it. A page that says
  // nothing counts as willing: true with undefined gives on, while false with true gives off.
  const autosaves = useBuilderState((state) => state.autosaveEnabled && draftOf(state).autosave !== false)
  const isPublished = useBuilderState((state) => draftOf(state).published)
  const slug = useBuilderState((state) => draftOf(state).slug)
  // The stored copy of the open page, or undefined if the list has none with its id. The slug note
  // gets it beside the draft's slug, so it has both the old address and the new one.
  const stored = useBuilderState((state) => state.pages.find(({ id }) => id === draftOf(state).id))
  // These are the ticks set in the pages list. The duplicate button works on them and not on the
  // open page, so it is disabled while nothing is ticked.
  const tickedIds = useBuilderState((state) => state.selectedPageIds)

  // Both flags are written because the switch shows the two combined. If only the page's flag were
  // set to true while the builder's was false, the switch would stay off after the click.
  function switchAutosave(autosave: boolean) {
    updatePageFields(builder, { autosave })
    builder.set({ autosaveEnabled: autosave })
  }

  return (
    <Stack useFlexGap spacing={2} {...editsOpenPage}>
      <PageText isCode name="slug" label={fields.slug} helperText={texts.slugExamples} />
      <SlugChangeNote stored={stored} slug={slug} texts={helpers} />
      <PageText name="title" label={fields.title} />
      <PageText name="menu_title" label={fields.menuTitle} />
      <BuiltInPageHeadings />
      <CountField
        label={fields.sortOrder}
        value={sortOrder}
        onChange={(sort_order) => updatePageFields(builder, { sort_order })}
      />
      <SelectField
        label={texts.layout}
        value={layout}
        options={optionsOf<string>(texts.layouts)}
        onChange={(next) => updatePageFields(builder, { layout: next })}
      />
      <SectionSpacing />
      <AutoGrid min={150} sx={{ gap: 0 }}>
        <PageSwitch name="show_in_menu" label={fields.showInMenu} />
        <PageSwitch name="published" label={fields.published} />
        <PageSwitch name="is_homepage" label={fields.homepage} />
        <SwitchField label={texts.autosave} value={autosaves} onChange={switchAutosave} />
      </AutoGrid>
      {!isPublished && <StandardPolicyNote slug={slug} text={helpers.standardPolicy} />}
      <Row justify="end">
        <OperationButton disabled={!tickedIds.length} run={() => duplicatePages(builder, tickedIds)}>
          {texts.duplicateSelected}
        </OperationButton>
        <OperationButton run={reloadBuilder}>{texts.reload}</OperationButton>
        <OperationButton run={savePageSettings} variant="contained">
          {texts.save}
        </OperationButton>
      </Row>
    </Stack>
  )
}

/** The pages that list services and products have no sections, but titles of their own. */
function BuiltInPageHeadings() {
  const texts = useTexts(builderTexts).pageSettings
  // Goes by the slug being typed, not the stored one, and ignores case, so 'Products' brings up
  // the two product fields before any save.
  const slug = useBuilderState((state) => draftOf(state).slug.toLowerCase())
  if (slug === 'services-classic')
    return <PageMetaText name="servicesHeading" label={texts.servicesHeading} helperText={texts.servicesHeadingHint} />
  if (slug !== 'products' && slug !== 'products-classic') return null
  return (
    <>
      <PageMetaText name="productsHeading" label={texts.productsHeading} helperText={texts.productsHeadingHint} />
      <PageMetaText
        name="productsSubheading"
        label={texts.productsSubheading}
        helperText={texts.productsSubheadingHint}
        multiline
        rows={2}
      />
    </>
  )
}

function SectionSpacing() {
  const builder = useBuilder()
  const texts = useTexts(builderTexts).pageSettings
  // A page without a spacing shows 6. A stored 0 stays 0, because ?? steps in only for null and
  // undefined.
  const spacing = useBuilderState((state) =>
    clampOrDefault(labPageMeta(draftOf(state)).sectionSpacing ?? 6, 0, MAX_SPACING, 6),
  )
  // Names the drag under way. Every step of one drag carries the same symbol, so updatePageMeta
  // can tell these steps from those of the next drag.
  const drag = useRef(Symbol('section spacing'))
  // The number box calls this with a value alone, so what is typed there belongs to no gesture. A
  // value that is no usable number falls back to 0 here, not to the 6 that a page without a
  // spacing shows.
  const write = (value: number, gesture?: symbol) =>
    updatePageMeta(builder, { sectionSpacing: clampOrDefault(value, 0, MAX_SPACING, 0) }, gesture)

  return (
    <div>
      <Typography variant="subtitle2">{texts.spacing}</Typography>
      <Stack direction="row" spacing={3} sx={{ alignItems: 'center', pl: 1 }}>
        <Slider
          aria-label={texts.spacing}
          size="small"
          max={MAX_SPACING}
          value={spacing}
          valueLabelDisplay="auto"
          onChange={(_event, value) => write(value, drag.current)}
          onChangeCommitted={() => {
            // MUI commits after the last change of a drag, so the symbol is replaced only once the
            // final step has been written with the old one.
            drag.current = Symbol('section spacing')
          }}
        />
        <CountField
          value={spacing}
          onChange={write}
          slotProps={{ htmlInput: { 'aria-label': texts.spacingInUnits } }}
          sx={{ flex: '0 0 80px' }}
        />
      </Stack>
      <Muted variant="caption">{texts.spacingHint}</Muted>
    </div>
  )
}
