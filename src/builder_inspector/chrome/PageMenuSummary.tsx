/*
 * Shows the menu that results from the site's pages, as a read-only list. Changing it happens
 * elsewhere, through `onEditPages`. If links of a manual menu are still stored, it says that they
 * are ignored and offers to clear them.
 */
import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'
import { brandingTexts } from '@/core/i18n/resources/en/manager.visualBuilder.branding'
import { fill, useTexts } from '@/core/i18n/useTexts'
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
  /**
   * Called without arguments: the button wraps it, so the click event is not passed along.
   */
  onEditPages: () => void
}

/**
 * `manualCount` picks the notice: 0 shows none, 1 has a text of its own, and 3 is filled into the
 * plural text. Items are keyed by position, which suffices because they hold no state and labels
 * or addresses may repeat. The address sits in `bdi`, so that its direction does not disturb the
 * text around it in a right-to-left language.
 */
export function PageMenuSummary({ items, manualCount, onClearManual, onEditPages }: Props) {
  const texts = useTexts(brandingTexts).menu
  return (
    <Stack useFlexGap spacing={1.5} sx={{ ...framed, borderStyle: 'dashed' }}>
      {items.length === 0 ? (
        <Muted>{texts.empty}</Muted>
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
            {manualCount === 1 ? texts.oneStored : fill(texts.manyStored, { count: manualCount })} {texts.ignored}
          </Alert>
          <Button size="small" onClick={onClearManual}>
            {texts.clear}
          </Button>
        </>
      )}
      <Button size="small" variant="outlined" onClick={() => onEditPages()}>
        {texts.editPages}
      </Button>
    </Stack>
  )
}
