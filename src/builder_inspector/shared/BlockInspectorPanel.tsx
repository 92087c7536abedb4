import InfoOutlined from '@mui/icons-material/InfoOutlined'
import Stack from '@mui/material/Stack'
import { type ReactNode, useState } from 'react'
import { IconAction } from '@/core/ui/IconAction'
import { FoldedSection } from '@/core/ui/layout/FoldedSection'
import { TabStrip } from '@/core/ui/layout/TabStrip'
import { Muted } from '@/core/ui/Muted'
import { SectionInspector } from '../advanced/SectionInspector'
import { FieldHint } from '../fields/FieldCaption'
import { ContentTab } from '../panel/ContentTab'
import { StyleTabHead } from '../panel/StyleTabHead'
import { formKeyOf } from '../sectionEdits'
import { BlockStyleControls } from '../style_tab/BlockStyleControls'
import type { SectionEditorProps } from './sectionEditor'

interface Card {
  open: boolean
  onToggle: (open: boolean) => void
}

interface BlockInspectorPanelProps {
  /** The body of the "Page Style" card. */
  pageStylePanel: ReactNode
  pageStyleCard: Card
  /** Null in simple mode, where the floating editor takes the card's place. */
  inspectorCard: Card | null
  /** The selected section; null for none. */
  editor: SectionEditorProps | null
  /** Tells what an action has done. */
  onStatus: (message: string) => void
}

const TABS = [
  { key: 'content', label: 'Content' },
  { key: 'style', label: 'Style' },
  { key: 'advanced', label: 'Advanced' },
] as const

const NOTHING_SELECTED = 'Select a section to edit (or add a Hero).'

/** The head of the builder's side panel: the page's style, and the selected section in three tabs. */
export function BlockInspectorPanel(props: BlockInspectorPanelProps) {
  const { pageStylePanel, pageStyleCard, inspectorCard, editor, onStatus } = props
  const [tab, setTab] = useState<(typeof TABS)[number]['key']>('content')
  const [openBuilders, setOpenBuilders] = useState({ card: false, hero: false })

  return (
    <Stack spacing={1.5} useFlexGap>
      <FoldedSection
        {...pageStyleCard}
        id="page-style-card-wrapper"
        title="Page Style"
        description="Background, cards, and button styling for this page. (Text & background images live in the Page Style section.)"
      >
        {pageStylePanel}
      </FoldedSection>
      {inspectorCard && (
        <FoldedSection
          {...inspectorCard}
          id="inspector-block"
          title="Inspector"
          description="Content & advanced props"
          actions={
            <IconAction label="About the inspector" hint={NOTHING_SELECTED}>
              <InfoOutlined fontSize="small" />
            </IconAction>
          }
        >
          {editor ? (
            <TabStrip label="Inspector" tabs={TABS} value={tab} onChange={setTab} tabsProps={{ variant: 'fullWidth' }}>
              <Stack spacing={1.5} useFlexGap>
                {tab === 'content' && <ContentTab {...editor} />}
                {tab === 'style' && (
                  <>
                    <StyleTabHead {...editor} onStatus={onStatus} />
                    <BlockStyleControls
                      {...editor}
                      key={formKeyOf(editor.section)}
                      openBuilders={openBuilders}
                      onOpenBuildersChange={setOpenBuilders}
                    />
                  </>
                )}
                {tab === 'advanced' && (
                  <>
                    <FieldHint>Advanced props</FieldHint>
                    <SectionInspector editor={editor} />
                  </>
                )}
              </Stack>
            </TabStrip>
          ) : (
            <Muted>{NOTHING_SELECTED}</Muted>
          )}
        </FoldedSection>
      )}
    </Stack>
  )
}
