/*
 * Stacks the cards of the side panel in one column: the page style and inspector cards first, then
 * the pages and their settings, checkpoints, navigation, branding, sections and SEO. Each
 * BuilderCard finds its open state in the builder under its name, so the cards fold apart from
 * each other unless one is tied to another. Opening some of them also acts on the canvas or the
 * floating editor, through onOpen.
 */
import InfoOutlined from '@mui/icons-material/InfoOutlined'
import Stack from '@mui/material/Stack'
import { builderTexts } from '@/core/i18n/resources/en/manager.visualBuilder.workspace'
import { useTexts } from '@/core/i18n/useTexts'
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

export function BuilderSidePanel() {
  const builder = useBuilder()
  const texts = useTexts(builderTexts).cards
  // Serves the navigation and branding cards both as onOpen and as a button, so the header comes
  // into view when the card opens and can be found again after the manager has scrolled away.
  const locateHeader = () => scrollCanvasToTop(builder)
  // The key is read when the function runs, not watched while drawing. A new selection therefore
  // does not redraw the whole panel, and the click still goes by the latest key.
  const locateSelection = () => scrollToCanvasSection(builder, builder.get().selectedKey)

  // The pages card names pageSettings as its companion, so closing it asks for { pages: false,
  // pageSettings: false }. The settings card names none, so it can be folded while the list stays
  // open.
  return (
    <Stack useFlexGap spacing={1.5}>
      <InspectorCards />
      <BuilderCard name="pages" along="pageSettings" id="builder-pages-list" title={texts.pages}>
        <PagesList />
      </BuilderCard>
      <BuilderCard name="pageSettings" id={cardIds.pageSettings} title={texts.pageSettings}>
        <PageSettingsForm />
      </BuilderCard>
      <BuilderCard
        name="checkpoints"
        keepsBody
        id="builder-checkpoints"
        title={texts.checkpoints}
        description={texts.checkpointsHint}
        actions={
          <IconAction label={texts.aboutCheckpoints} hint={texts.checkpointsHelp}>
            <InfoOutlined fontSize="small" />
          </IconAction>
        }
      >
        <CheckpointsPanel />
      </BuilderCard>
      <BuilderCard
        name="navigation"
        id={cardIds.navigation}
        title={texts.navigation}
        description={texts.navigationHint}
        onOpen={locateHeader}
        actions={<LocateButton label={texts.locate} onClick={locateHeader} />}
      >
        <NavigationPanel />
      </BuilderCard>
      <BuilderCard
        name="branding"
        id="branding-settings-card"
        title={texts.branding}
        description={texts.brandingHint}
        onOpen={locateHeader}
        actions={
          <>
            <LocateButton label={texts.locateHeader} onClick={locateHeader} />
            <LocateButton label={texts.locateFooter} onClick={() => scrollCanvasToFooter(builder)} />
          </>
        }
      >
        <BrandingPanel />
      </BuilderCard>
      <BuilderCard
        name="sections"
        id="builder-sections-panel"
        title={texts.sections}
        description={texts.sectionsHint}
        onOpen={locateSelection}
        actions={<LocateButton label={texts.locate} onClick={locateSelection} />}
      >
        <SectionsPanel />
      </BuilderCard>
      <BuilderCard
        name="seo"
        id="builder-page-seo"
        title={texts.seo}
        description={texts.seoHint}
        onOpen={() => closeFloatingEditor(builder)}
      >
        <PageSeoForm />
      </BuilderCard>
    </Stack>
  )
}
