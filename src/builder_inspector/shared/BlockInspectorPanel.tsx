/*
 * Renders two folded cards whose open state belongs to the host. The first wraps a ready-made page
 * style body; the second edits the selected section, or shows a hint when none is selected. The
 * panel itself remembers the chosen tab and which style builders are open, and passes the
 * section's editor props down to whichever tab is showing. Edits therefore go straight to the
 * editor's own callback and are not stored here.
 */
import InfoOutlined from '@mui/icons-material/InfoOutlined'
import Stack from '@mui/material/Stack'
import { type ReactNode, Suspense, useState } from 'react'
import { inspectorTexts } from '@/core/i18n/resources/en/manager.visualBuilder.inspector'
import { useTexts } from '@/core/i18n/useTexts'
import { IconAction } from '@/core/ui/IconAction'
import { LoadingRows } from '@/core/ui/LoadingRows'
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

/**
 * Spread as it is onto `FoldedSection`, so these names have to match that component's props.
 */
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

/**
 * Gives the order of the tabs and, through `as const`, the type of the `tab` state. A key added
 * here also needs a label in `texts.tabs` and a branch in the markup.
 */
const TABS = ['content', 'style', 'advanced'] as const

/** The head of the builder's side panel: the page's style, and the selected section in three tabs. */
export function BlockInspectorPanel(props: BlockInspectorPanelProps) {
  const { pageStylePanel, pageStyleCard, inspectorCard, editor, onStatus } = props
  // Kept above the check for a selected section, so selecting nothing and then another section
  // returns to the same tab.
  const [tab, setTab] = useState<(typeof TABS)[number]>('content')
  // Held here because `BlockStyleControls` is unmounted with its tab and starts anew when
  // `formKeyOf` gives another key. State inside it would be lost both times.
  const [openBuilders, setOpenBuilders] = useState({ card: false, hero: false })
  const texts = useTexts(inspectorTexts)

  // `Suspense` sits inside the tab strip, so while a tab's content loads, the tabs stay in place
  // above the loading rows.
  return (
    <Stack spacing={1.5} useFlexGap>
      <FoldedSection
        {...pageStyleCard}
        id="page-style-card-wrapper"
        title={texts.pageStyle.title}
        description={texts.pageStyle.description}
      >
        {pageStylePanel}
      </FoldedSection>
      {inspectorCard && (
        <FoldedSection
          {...inspectorCard}
          id="inspector-block"
          title={texts.title}
          description={texts.description}
          actions={
            <IconAction label={texts.about} hint={texts.nothingSelected}>
              <InfoOutlined fontSize="small" />
            </IconAction>
          }
        >
          {editor ? (
            <TabStrip
              label={texts.title}
              tabs={TABS.map((key) => ({ key, label: texts.tabs[key] }))}
              value={tab}
              onChange={setTab}
              tabsProps={{ variant: 'fullWidth' }}
            >
              <Stack spacing={1.5} useFlexGap>
                <Suspense fallback={<LoadingRows rows={2} />}>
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
                      <FieldHint>{texts.advancedProps}</FieldHint>
                      <SectionInspector editor={editor} />
                    </>
                  )}
                </Suspense>
              </Stack>
            </TabStrip>
          ) : (
            <Muted>{texts.nothingSelected}</Muted>
          )}
        </FoldedSection>
      )}
    </Stack>
  )
}
