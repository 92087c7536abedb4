import InfoOutlined from '@mui/icons-material/InfoOutlined'
import Stack from '@mui/material/Stack'
import { IconAction } from '@/core/ui/IconAction'
import { scrollCanvasToFooter, scrollCanvasToTop, scrollToCanvasSection } from '../canvas/canvasScrolling'
import { CheckpointsPanel } from '../checkpoints/CheckpointsPanel'
import { closeFloatingEditor } from '../operations/view'
import { useBuilder } from '../state/useBuilder'
import { BuilderCard, LocateButton } from './BuilderCard'
import { BrandingPanel, NavigationPanel } from './ChromePanels'
import { InspectorCards } from './InspectorCards'
import { cardIds } from './jumpToCard'
import { PageSeoForm } from './PageSeoForm'
import { PageSettingsForm } from './PageSettingsForm'
import { PagesList } from './PagesList'
import { SectionsPanel } from './SectionsPanel'

const CHECKPOINTS_HELP =
  'Save a rollback point before major edits: none is saved by itself. Checkpoints store page content, order, SEO ' +
  'fields, and current draft website settings (theme/header/footer/nav). The latest 20 are kept.'

export function BuilderSidePanel() {
  const builder = useBuilder()
  const locateHeader = () => scrollCanvasToTop(builder)
  const locateSelection = () => scrollToCanvasSection(builder, builder.get().selectedKey)

  return (
    <Stack useFlexGap spacing={1.5}>
      <InspectorCards />
      <BuilderCard name="pages" along="pageSettings" id="builder-pages-list" title="Pages">
        <PagesList />
      </BuilderCard>
      <BuilderCard name="pageSettings" id={cardIds.pageSettings} title="Page Settings">
        <PageSettingsForm />
      </BuilderCard>
      <BuilderCard
        name="checkpoints"
        keepsBody
        id="builder-checkpoints"
        title="Website checkpoints"
        description="Save and restore rollback points for this website."
        actions={
          <IconAction label="About checkpoints" hint={CHECKPOINTS_HELP}>
            <InfoOutlined fontSize="small" />
          </IconAction>
        }
      >
        <CheckpointsPanel />
      </BuilderCard>
      <BuilderCard
        name="navigation"
        id={cardIds.navigation}
        title="Navigation & Menu"
        description="Control navigation details like site title and menu styling."
        onOpen={locateHeader}
        actions={<LocateButton onClick={locateHeader} />}
      >
        <NavigationPanel />
      </BuilderCard>
      <BuilderCard
        name="branding"
        id="branding-settings-card"
        title="Header & Footer"
        description="Upload logos, configure sticky header links, and add footer columns."
        onOpen={locateHeader}
        actions={
          <>
            <LocateButton label="Locate header" onClick={locateHeader} />
            <LocateButton label="Locate footer" onClick={() => scrollCanvasToFooter(builder)} />
          </>
        }
      >
        <BrandingPanel />
      </BuilderCard>
      <BuilderCard
        name="sections"
        id="builder-sections-panel"
        title="Sections"
        description="Select a section to edit; add new blocks below"
        onOpen={locateSelection}
        actions={<LocateButton onClick={locateSelection} />}
      >
        <SectionsPanel />
      </BuilderCard>
      <BuilderCard
        name="seo"
        id="builder-page-seo"
        title="SEO"
        description="Override how this page appears in search results and on social media."
        onOpen={() => closeFloatingEditor(builder)}
      >
        <PageSeoForm />
      </BuilderCard>
    </Stack>
  )
}
