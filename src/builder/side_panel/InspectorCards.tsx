/*
 * Feeds the page style card and the section inspector, which one shared panel draws, from the
 * builder's state. The open flags come from the same openCards as those of the other cards, while
 * the bodies get their values and handlers here. Style edits go through a writer bound to the open
 * page, and presets go through restyle as functions from the draft to a restyled one.
 */
import { memo, useMemo } from 'react'
import { BlockInspectorPanel } from '@/builder_inspector/shared/BlockInspectorPanel'
import { PageStylePanel } from '@/builder_inspector/shared/PageStylePanel'
import { openPageStyleSection, pageStyleWriter } from '../operations/editing'
import { applyPageStyleToAllPages, restyle } from '../operations/styling'
import { closeFloatingEditor, showCards } from '../operations/view'
import {
  applyButtonStylePreset,
  applyStarterPack,
  applyThemePreset,
  reapplyThemeToChrome,
  resetPageStyleToSiteTheme,
  setChromeSync,
} from '../presets/applyPresets'
import { currentPageStyle } from '../presets/pageLook'
import type { CardName } from '../state/builderState'
import { draftOf, storedPage } from '../state/selectors'
import { useBuilder, useBuilderState, useIsBusy } from '../state/useBuilder'
import { useSectionEditor } from '../workspace/useSectionEditor'
import { useIsCardOpen } from './BuilderCard'

/**
 * Gives the shared panel the open flag and toggle that BuilderCard would otherwise supply. Opening
 * either card also closes the floating editor, while closing a card leaves that editor alone.
 */
function useCard(name: CardName) {
  const builder = useBuilder()
  function onToggle(opens: boolean) {
    showCards(builder, { [name]: opens })
    if (opens) closeFloatingEditor(builder)
  }
  return { open: useIsCardOpen(name), onToggle }
}

/** The "Page Style" card and, in advanced mode, the inspector of the selected section. */
export function InspectorCards() {
  const builder = useBuilder()
  const pageStyleCard = useCard('pageStyle')
  const inspectorCard = useCard('inspector')
  const isAdvanced = useBuilderState(({ editorMode }) => editorMode === 'advanced')
  // A closed inspector card hands over null instead of the selected key, so no section is edited
  // behind it. The choice sits inside the selector because the hook itself has to run on every
  // draw.
  const editor = useSectionEditor(useBuilderState(({ selectedKey }) => (inspectorCard.open ? selectedKey : null)))
  // While the page style card is closed its body is false, so OpenPageStyle is not mounted and
  // none of its selectors run.
  return (
    <BlockInspectorPanel
      pageStyleCard={pageStyleCard}
      pageStylePanel={pageStyleCard.open && <OpenPageStyle />}
      inspectorCard={isAdvanced ? inspectorCard : null}
      editor={editor}
      onStatus={(message) => builder.set({ outcome: { message } })}
    />
  )
}

/**
 * It takes no props, so memo keeps redraws of the parent, such as those after a new selection,
 * from reaching it. It draws anew for the state it watches itself.
 */
const OpenPageStyle = memo(function OpenPageStyle() {
  const builder = useBuilder()
  const busy = useIsBusy()
  const id = useBuilderState((state) => draftOf(state).id)
  const loadCount = useBuilderState((state) => state.loadCount)
  const value = useBuilderState((state) => currentPageStyle(draftOf(state)))
  // Looks up the stored page by the id of the draft, so that the panel has the saved look next to
  // the edited one.
  const savedValue = useBuilderState((state) => currentPageStyle(storedPage(state, draftOf(state).id)))
  const siteTheme = useBuilderState(({ chrome }) => chrome.site_theme)
  const applyToAll = useBuilderState((state) => state.applyToAllPages)
  // The writer belongs to one page and one load. It is made anew when either changes and otherwise
  // stays the same function between draws.
  const onChange = useMemo(() => pageStyleWriter(builder, id, loadCount), [builder, id, loadCount])
  // Read when a handler runs, so the presets get the settings of that moment and the panel need
  // not watch them.
  const settings = () => builder.get().settings

  // With loadCount 2 and page 7 the key is "2:7". Opening page 8 makes it "2:8", and React mounts
  // a fresh panel instead of carrying local state over to the other page.
  return (
    <PageStylePanel
      key={`${loadCount}:${id}`}
      {...{ value, savedValue, onChange, siteTheme, applyToAll, busy }}
      companyId={builder.companyId}
      onToggleApplyToAll={(applyToAllPages) => builder.set({ applyToAllPages })}
      onToggleSyncChrome={(isOn) => restyle(builder, (draft, texts) => setChromeSync(draft, isOn, settings(), texts))}
      onApplyStarterPack={(pack, options) =>
        restyle(builder, (draft, texts) => applyStarterPack(draft, pack, texts), options)
      }
      onApplyThemePreset={(theme, options) =>
        restyle(builder, (draft, texts) => applyThemePreset(draft, theme, texts), options)
      }
      onApplyButtonStylePreset={(style, options) =>
        restyle(builder, (draft, texts) => applyButtonStylePreset(draft, style, texts), options)
      }
      onReapplyThemeToChrome={() => restyle(builder, (draft, texts) => reapplyThemeToChrome(draft, settings(), texts))}
      onResetToSiteTheme={() => restyle(builder, (draft, texts) => resetPageStyleToSiteTheme(draft, settings(), texts))}
      onApplyNow={() => applyPageStyleToAllPages(builder)}
      onOpenAdvanced={() => openPageStyleSection(builder)}
    />
  )
})
