import Button from '@mui/material/Button'
import Divider from '@mui/material/Divider'
import Stack from '@mui/material/Stack'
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
  const selectedKey = useBuilderState((state) => state.selectedKey)
  const sections = useBuilderState((state) =>
    visibleSections(draftOf(state)).map((section) => ({ key: keyOf(section), type: section.type })),
  )

  function select(key: SectionKey) {
    selectSection(builder, key)
    scrollToCanvasSection(builder, key)
  }

  return (
    <>
      <Stack spacing={1}>
        {sections.map(({ key, type }, place) => (
          <Button
            key={key}
            size="small"
            variant={key === selectedKey ? 'contained' : 'outlined'}
            aria-pressed={key === selectedKey}
            title="Click to select this section and edit its content"
            onClick={() => select(key)}
            sx={{ justifyContent: 'start' }}
          >
            {labelOf(place + 1, type)}
          </Button>
        ))}
      </Stack>
      <Divider />
      <FoldedSection
        id="builder-add-blocks"
        title="Add new blocks"
        description="Click a preview to see the block, then add it to the page."
      >
        <BlockPicker />
      </FoldedSection>
    </>
  )
}
