/*
 * Lists the visible sections of the open page as buttons, with the picker for new blocks folded
 * below. A click selects the section in the builder and brings it into view on the canvas, and the
 * pressed button follows the builder's selectedKey, so a selection made elsewhere shows here too.
 */
import Button from '@mui/material/Button'
import Divider from '@mui/material/Divider'
import Stack from '@mui/material/Stack'
import { builderTexts } from '@/core/i18n/resources/en/manager.visualBuilder.workspace'
import { useTexts } from '@/core/i18n/useTexts'
import { FoldedSection } from '@/core/ui/layout/FoldedSection'
import { scrollToCanvasSection } from '../canvas/canvasScrolling'
import { visibleSections } from '../draft/sectionChanges'
import { keyOf, type SectionKey } from '../draft/sectionKeys'
import { useSectionLabel } from '../library/useSectionLabel'
import { selectSection } from '../operations/view'
import { draftOf } from '../state/selectors'
import { useBuilder, useBuilderState } from '../state/useBuilder'
import { BlockPicker } from './BlockPicker'

export function SectionsPanel() {
  const builder = useBuilder()
  const labelOf = useSectionLabel()
  const texts = useTexts(builderTexts).sections
  const selectedKey = useBuilderState((state) => state.selectedKey)
  // Only the key and the type are kept, as a button needs nothing else of a section.
  const sections = useBuilderState((state) =>
    visibleSections(draftOf(state)).map((section) => ({ key: keyOf(section), type: section.type })),
  )

  // The same key goes to both calls, so the scroll does not depend on the selection having been
  // drawn.
  function select(key: SectionKey) {
    selectSection(builder, key)
    scrollToCanvasSection(builder, key)
  }

  // Numbers count visible sections only: the first one has place 0 and is labelled as 1, whatever
  // is hidden before it.
  return (
    <>
      <Stack spacing={1}>
        {sections.map(({ key, type }, place) => (
          <Button
            key={key}
            size="small"
            variant={key === selectedKey ? 'contained' : 'outlined'}
            aria-pressed={key === selectedKey}
            title={texts.selectHint}
            onClick={() => select(key)}
            sx={{ justifyContent: 'start' }}
          >
            {labelOf(place + 1, type)}
          </Button>
        ))}
      </Stack>
      <Divider />
      <FoldedSection id="builder-add-blocks" title={texts.add} description={texts.addHint}>
        <BlockPicker />
      </FoldedSection>
    </>
  )
}
