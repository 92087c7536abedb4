/*
 * Closes the page with a dividing line and a centred text, using "© Your business" when the stored
 * text is empty or missing.
 */
import Divider from '@mui/material/Divider'
import { RichTypography } from '../../kit/RichTypography'
import { SectionContainer } from '../../kit/SectionContainer'
import { bodyColor } from '../parts/pageLook'

interface Props {
  text?: unknown
  maxWidth?: unknown
}

export const FooterSection = ({ text, maxWidth }: Props) => (
  <SectionContainer maxWidth={maxWidth}>
    <Divider sx={{ my: 2 }} />
    <RichTypography variant="body2" sx={{ color: bodyColor, textAlign: 'center' }}>
      {text || '© Your business'}
    </RichTypography>
  </SectionContainer>
)
