/*
 * Draws a row of link buttons from a stored list of tabs. The list is parsed, brought to one shape
 * of label and link, and stripped of entries without a readable label before anything is drawn.
 */
import Box from '@mui/material/Box'
import { isRecord } from '@/core/isRecord'
import { LinkButton } from '../../kit/LinkButton'
import { parseJsonArray } from '../../kit/lists'
import { htmlToPlainText } from '../../shared/richText'
import { capitals } from '../parts/pageLook'

/**
 * Order of the names is precedence, and empty values are passed over: a record with label '' and
 * name 'Partners' gives 'Partners'.
 */
const firstFilled = (record: Record<string, unknown>, ...names: string[]) =>
  names.map((name) => record[name]).find(Boolean)

/** A stored tab is a text, or a record that names its label and link in several ways. */
const readTab = (tab: unknown) =>
  isRecord(tab)
    ? { label: firstFilled(tab, 'label', 'name', 'title'), href: firstFilled(tab, 'href', 'link', 'to') }
    : { label: typeof tab === 'string' ? tab : '', href: '#' }

/**
 * Its keys also form the type of the side prop, so a new side needs an entry here.
 */
const PACKING = { left: 'flex-start', center: 'center', right: 'flex-end' }

/** Links above the logos. */
export function LogoTabs({ tabs, side }: { tabs: unknown; side: keyof typeof PACKING }) {
  // Entries that are neither record nor text got an empty label in readTab and drop out here.
  const links = parseJsonArray(tabs)
    .map(readTab)
    .filter(({ label }) => htmlToPlainText(label))
  // Without this an empty flex box would stay in the page.
  if (!links.length) return null
  return (
    <Box sx={{ display: 'flex', flexWrap: 'wrap', gap: 1, justifyContent: PACKING[side] }}>
      {links.map(({ label, href }, index) => (
        <LinkButton
          key={index}
          className="logo-cloud-tabs-button"
          text={label}
          link={href}
          variant="outlined"
          size="small"
          sx={{ '&&': { ...capitals, borderRadius: 999 }, px: 2, fontSize: '0.75rem' }}
        />
      ))}
    </Box>
  )
}
