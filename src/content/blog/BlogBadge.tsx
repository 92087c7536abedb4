/*
 * Joins an icon, an overline and a subtitle into a round badge, with an optional second row
 * beneath it.
 */
import Stack from '@mui/material/Stack'
import type { ReactNode } from 'react'
import { TitleBadge } from '@/marketing/shared/blocks/TitleBadge'
import { blogIcons } from './blogIcons'

interface Props {
  /**
   * A key of `blogIcons`, not an element; the lookup happens here.
   */
  icon?: keyof typeof blogIcons
  overline: string
  subtitle: string
  /**
   * When absent, its row is not rendered.
   */
  metaRow?: ReactNode
}

/** The row that opens every page of the blog. */
export const BlogBadge = ({ icon = 'blogMark', overline, subtitle, metaRow }: Props) => (
  <Stack sx={{ gap: 1 }}>
    <TitleBadge round icon={blogIcons[icon]} title={overline} subtitle={subtitle} />
    {metaRow && (
      <Stack direction="row" sx={{ alignItems: 'center', gap: 1.5, pl: 7.5 }}>
        {metaRow}
      </Stack>
    )}
  </Stack>
)
