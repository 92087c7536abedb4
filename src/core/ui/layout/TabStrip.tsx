/*
 * Draws a scrollable strip of tabs over a single panel and reports a click through `onChange`,
 * holding no choice itself. The caller passes the new key back as `value`, which marks the tab and
 * names the panel. The children are whatever the caller renders for that key, with loading rows
 * while they suspend.
 */
import Box from '@mui/material/Box'
import Tab from '@mui/material/Tab'
import Tabs, { type TabsProps } from '@mui/material/Tabs'
import { type ReactElement, type ReactNode, Suspense, useId } from 'react'
import { LoadingRows } from '../LoadingRows'

export interface TabEntry<Key extends string = string> {
  key: Key
  label: ReactNode
  icon?: ReactElement
  disabled?: boolean
}

interface Props<Key extends string> {
  /** What the tabs choose between, for those who cannot see it. */
  label: string
  tabs: readonly TabEntry<Key>[]
  value: Key
  onChange: (key: Key) => void
  /**
   * Spread after the strip's own props, so an `sx` or `onChange` given here replaces the strip's.
   */
  tabsProps?: TabsProps
  /** The chosen tab's content; it may be lazy. */
  children?: ReactNode
}

/** Tabs whose choice the caller holds, over the panel that they control. */
export function TabStrip<Key extends string>({ label, tabs, value, onChange, tabsProps, children }: Props<Key>) {
  // The panel takes this id bare and a tab adds its key, so the two can refer to each other.
  const id = useId()
  return (
    <Box sx={{ minWidth: 0 }}>
      <Tabs
        aria-label={label}
        value={value}
        onChange={(_event, key) => onChange(key)}
        variant="scrollable"
        scrollButtons="auto"
        sx={{ borderBottom: 1, borderColor: 'divider', minHeight: 44 }}
        {...tabsProps}
      >
        {tabs.map(({ key, ...tab }) => (
          <Tab
            key={key}
            {...tab}
            value={key}
            id={`${id}-${key}`}
            aria-controls={key === value ? id : undefined}
            iconPosition="start"
            disableTouchRipple
            sx={{ minHeight: 44 }}
          />
        ))}
      </Tabs>
      <Box role="tabpanel" id={id} aria-labelledby={`${id}-${value}`} sx={{ pt: 2.5 }}>
        <Suspense fallback={<LoadingRows />}>{children}</Suspense>
      </Box>
    </Box>
  )
}
