/*
 * Shows the three demo sign-in values, each with a button that copies it to the clipboard. One
 * list of rows drives the markup, and one piece of state remembers which row was copied last, so
 * at most one button reads "Copied". A successful copy sets that state, and an effect clears it
 * after a fixed time.
 */
import ContentCopy from '@mui/icons-material/ContentCopyOutlined'
import KeyOutlined from '@mui/icons-material/KeyOutlined'
import MailOutlined from '@mui/icons-material/MailOutlined'
import PinOutlined from '@mui/icons-material/PinOutlined'
import Box from '@mui/material/Box'
import Divider from '@mui/material/Divider'
import IconButton from '@mui/material/IconButton'
import Stack from '@mui/material/Stack'
import { alpha, type Theme } from '@mui/material/styles'
import Tooltip from '@mui/material/Tooltip'
import { useEffect, useState } from 'react'
import { brandColor, hairline, isDark } from '@/marketing/shared/blocks/looks'
import { MarketingCard } from '@/marketing/shared/blocks/MarketingCard'
import { Eyebrow } from '@/marketing/shared/blocks/SectionHeader'
import type { DemoAccount } from './demoSettings'

/**
 * The demo test waits 1400 ms and then 100 ms more around this limit, so a new value has to be
 * changed there too.
 */
const COPIED_MS = 1500

/**
 * `as const` keeps each `field` a literal type, which lets `account[field]` type-check as a
 * string. `label` is also the identity of a row in the copied state, so labels must stay distinct.
 */
const rows = [
  { field: 'email', label: 'Email', Icon: MailOutlined },
  { field: 'password', label: 'Password', Icon: KeyOutlined },
  { field: 'code', label: 'OTP code', Icon: PinOutlined },
] as const

/**
 * Takes the theme because border and tint depend on it: the tint is stronger in dark mode, 0.2
 * against 0.08. `anywhere` lets a long value without spaces wrap instead of pushing the button
 * out.
 */
const valueBox = (theme: Theme) => ({
  display: 'block',
  px: 1.5,
  py: 1,
  mt: 0.5,
  border: hairline(theme),
  borderRadius: 2,
  backgroundColor: alpha(brandColor(theme), isDark(theme) ? 0.2 : 0.08),
  overflowWrap: 'anywhere',
})

export function CredentialsCard({ account }: { account: DemoAccount }) {
  // A new record for each copy, so that copying the same row again starts the time anew.
  const [copied, setCopied] = useState<{ label: string }>()

  // Clean-up runs before the next effect, so a second copy cancels the first timer. Copy at 0 ms
  // and again at 1000 ms, and the mark goes at 2500 ms, not at 1500.
  useEffect(() => {
    if (!copied) return
    const timer = setTimeout(() => setCopied(undefined), COPIED_MS)
    return () => clearTimeout(timer)
  }, [copied])

  // The mark is set only after the write has succeeded. Where the browser offers no clipboard,
  // reading `writeText` throws inside the `try`, so that case ends as quietly as a refused
  // permission.
  async function copy(label: string, value: string) {
    try {
      await navigator.clipboard.writeText(value)
      setCopied({ label })
    } catch {
      // The value stands beside the button, and can be selected by hand.
    }
  }

  return (
    <MarketingCard level="h2" title="Demo credentials">
      <Divider />
      {rows.map(({ field, label, Icon }) => {
        const isCopied = copied?.label === label
        return (
          <Stack key={field} direction="row" sx={{ alignItems: 'end', gap: 1.5 }}>
            <Box sx={{ flex: 1, minWidth: 0 }}>
              <Stack direction="row" sx={{ alignItems: 'center', gap: 1 }}>
                <Icon color="primary" fontSize="small" />
                <Eyebrow>{label}</Eyebrow>
              </Stack>
              <Box component="code" sx={valueBox}>
                {account[field]}
              </Box>
            </Box>
            <Tooltip title={isCopied ? 'Copied' : 'Copy'} placement="top" arrow describeChild>
              <IconButton
                aria-label={`${isCopied ? 'Copied' : 'Copy'} ${label}`}
                color={isCopied ? 'success' : 'primary'}
                onClick={() => copy(label, account[field])}
              >
                <ContentCopy />
              </IconButton>
            </Tooltip>
          </Stack>
        )
      })}
    </MarketingCard>
  )
}
