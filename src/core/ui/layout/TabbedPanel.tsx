/*
 * Turns a loose list of tabs into complete entries and shows the active one in a section card. The
 * choice is kept as an index together with the default it was made under, so a new default
 * overrides the user's click while an unchanged one leaves it alone. With no entries left, the
 * card holds just the children.
 */
import type { TabsProps } from '@mui/material/Tabs'
import Typography from '@mui/material/Typography'
import { Fragment, type ReactNode, useState } from 'react'
import { useReadyTexts } from '../../i18n/readyTexts'
import { listTexts } from '../../i18n/resources/en/kit.lists'
import { fill } from '../../i18n/section'
import { SectionCard, type SectionCardProps } from './SectionCard'
import { type TabEntry, TabStrip } from './TabStrip'

interface PanelTab extends Partial<TabEntry> {
  content?: ReactNode
}

interface Props extends SectionCardProps {
  tabs?: readonly (PanelTab | false | null | undefined)[]
  /** The tab shown first, and the one to jump to whenever this value changes. */
  defaultIndex?: number
  tabsProps?: TabsProps
}

/** A section card of tabs. Only the active tab's content exists: leaving a tab discards it. */
export function TabbedPanel({ tabs = [], defaultIndex = 0, tabsProps, children, ...card }: Props) {
  const texts = useReadyTexts(listTexts)
  const entries = tabs
    .filter((tab) => !!tab)
    .map((tab, index) => ({
      ...tab,
      key: tab.key ?? `tab-${index}`,
      label: tab.label ?? fill(texts.tab, { number: index + 1 }),
    }))
  // NaN becomes 0 here; it never equals itself, so the comparison below would set state on every
  // render without end.
  const wanted = Number(defaultIndex) || 0
  const [choice, setChoice] = useState({ index: wanted, under: wanted })
  if (choice.under !== wanted) setChoice({ index: wanted, under: wanted })
  // Clamped on reading, not in the state: index 7 of three tabs shows the third. An empty list
  // gives index 0 and so undefined.
  const active = entries[Math.max(0, Math.min(choice.index, entries.length - 1))]
  if (!active) return <SectionCard {...card}>{children}</SectionCard>

  const choose = (key: string) => setChoice({ index: entries.findIndex((tab) => tab.key === key), under: wanted })

  return (
    <SectionCard {...card}>
      <TabStrip
        label={typeof card.title === 'string' ? card.title : texts.tabs}
        tabs={entries.map(({ content: _, ...tab }) => tab)}
        value={active.key}
        onChange={choose}
        tabsProps={tabsProps}
      >
        <Fragment key={active.key}>
          {active.content ?? <Typography sx={{ color: 'text.secondary' }}>{texts.empty}</Typography>}
        </Fragment>
      </TabStrip>
    </SectionCard>
  )
}
