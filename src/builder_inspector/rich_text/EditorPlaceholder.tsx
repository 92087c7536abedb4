import Skeleton from '@mui/material/Skeleton'
import { textAreaHeight } from './richTextProps'

/** The toolbar in one row, and the alignment toggle. */
const TOOLS_HEIGHT = 64

/** Keeps the editor's room until it is there. */
export const EditorPlaceholder = ({ isInline }: { isInline: boolean }) => (
  <Skeleton variant="rounded" height={textAreaHeight(isInline) + TOOLS_HEIGHT} />
)
