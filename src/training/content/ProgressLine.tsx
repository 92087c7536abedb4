/*
 * Shows a label and a figure in words above a bar, which changes to the success tone when it is
 * full.
 */
import { Meter } from '@/core/ui/figures/BarList'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'

interface Props {
  label: string
  /** The figure in words. */
  text: string
  /**
   * From 0 to 100, while the bar takes a share: 45 becomes 0.45.
   */
  percent: number
}

export const ProgressLine = ({ label, text, percent }: Props) => (
  <div>
    <Row justify="between" sx={{ mb: 0.5 }}>
      <Muted>{label}</Muted>
      <Muted sx={{ color: 'text.primary', fontWeight: 600 }}>{text}</Muted>
    </Row>
    <Meter share={percent / 100} tone={percent >= 100 ? 'success' : 'primary'} />
  </div>
)
