import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'
import { Muted } from '@/core/ui/Muted'
import type { NavItem } from '@/public_site/shared/siteChrome'
import { FieldHint } from '../fields/FieldCaption'
import { framed } from '../fields/FieldGroup'
import { Columns } from '../style_parts/PanelGroup'

interface Props {
  items: NavItem[]
  /** How many links the manual menu still holds. */
  manualCount: number
  onClearManual: () => void
  onEditPages: () => void
}

export function PageMenuSummary({ items, manualCount, onClearManual, onEditPages }: Props) {
  return (
    <Stack useFlexGap spacing={1.5} sx={{ ...framed, borderStyle: 'dashed' }}>
      {items.length === 0 ? (
        <Muted>Mark pages as “Show in menu” to populate the navigation automatically.</Muted>
      ) : (
        <Columns min={120}>
          {items.map(({ label, href }, index) => (
            <Box key={index} sx={{ overflowWrap: 'anywhere' }}>
              <Typography variant="body2" sx={{ fontWeight: 700 }}>
                {label}
              </Typography>
              <FieldHint>
                <bdi>{href}</bdi>
              </FieldHint>
            </Box>
          ))}
        </Columns>
      )}
      {manualCount > 0 && (
        <>
          <Alert severity="info">
            {`Manual navigation currently stores ${manualCount} ${manualCount === 1 ? 'link' : 'links'}. `}
            They’re ignored while Page-driven mode is active.
          </Alert>
          <Button size="small" onClick={onClearManual}>
            Clear manual list
          </Button>
        </>
      )}
      <Button size="small" variant="outlined" onClick={() => onEditPages()}>
        Edit in Pages
      </Button>
    </Stack>
  )
}
