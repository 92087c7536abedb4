/*
 * Puts two separate press targets on one card: its surface selects the record, and a pencil button
 * in the corner edits it. The pencil lies over the surface as a sibling and not inside it, because
 * HTML allows no button within a button and a press on it would also reach onSelect.
 */
import EditOutlined from '@mui/icons-material/EditOutlined'
import Box from '@mui/material/Box'
import Card from '@mui/material/Card'
import CardActionArea from '@mui/material/CardActionArea'
import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'
import type { ReactNode } from 'react'
import { IconAction } from '@/core/ui/IconAction'
import { ChipRow } from '../content/ChipRow'
import { clampedTo } from '../shorten'
import { Description } from './recordParts'

interface Props {
  title: string
  description?: string
  selected: boolean
  onSelect: () => void
  onEdit: () => void
  /** Its chips. */
  children: ReactNode
}

/** A quiz, a collection or a training set in the list beside its details. */
export const SelectableCard = ({ title, description, selected, onSelect, onEdit, children }: Props) => (
  <Card variant="outlined" sx={[{ position: 'relative' }, selected && selectedSx]}>
    <CardActionArea aria-pressed={selected} onClick={onSelect} sx={{ p: 1.75 }}>
      <Stack spacing={0.75}>
        <Typography sx={{ ...clampedTo(1), fontWeight: 600, paddingInlineEnd: 4 }}>{title}</Typography>
        <Description text={description} />
        <ChipRow>{children}</ChipRow>
      </Stack>
    </CardActionArea>
    <Box sx={{ position: 'absolute', top: 8, insetInlineEnd: 8 }}>
      <IconAction label={`Edit ${title}`} hint="Edit" onClick={onEdit}>
        <EditOutlined fontSize="small" />
      </IconAction>
    </Box>
  </Card>
)

/**
 * An outline takes no room in the layout, so a selected card keeps the size of its neighbours
 * although its edge looks thicker.
 */
const selectedSx = { borderColor: 'primary.text', outline: '1px solid', outlineColor: 'primary.text' }
