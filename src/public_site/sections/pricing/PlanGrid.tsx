/*
 * Draws pricing plans as cards in a grid with one column on small and middle screens and three
 * from `md` up. `PlanGrid` spreads the plans over a `CardGrid`, and `PlanCard` draws each from the
 * shared page look. Of its props it reads just the plans, so section settings such as `ctaStyle`
 * change nothing here.
 */
import Box from '@mui/material/Box'
import Typography from '@mui/material/Typography'
import { CardTitle } from '../../kit/headings'
import { LinkButton } from '../../kit/LinkButton'
import { CardGrid } from '../parts/CardGrid'
import { CheckList } from '../parts/CheckList'
import { bodyColor, buttonGround, buttonText, headingColor, pageCard } from '../parts/pageLook'
import type { Plan, PlansProps } from './pricing'

/** The usual price list: cards side by side, the recommended one framed. */
export const PlanGrid = ({ plans }: PlansProps) => (
  <CardGrid columns={{ xs: 1, sm: 1, md: 3 }} gap={24}>
    {plans.map((plan, index) => (
      <PlanCard key={index} plan={plan} />
    ))}
  </CardGrid>
)

/**
 * The order of the styles matters: `pageCard` comes first, the card's own border color and shadow
 * replace its values, and a featured plan replaces those again. The ribbon is placed against the
 * card, hence `position: 'relative'`, and raised by half its height so that it straddles the top
 * edge; its maximum width leaves 24px free on both sides. `mt: 'auto'` pushes the button to the
 * bottom, so buttons line up across cards of equal height.
 */
function PlanCard({ plan: { name, price, ribbon, features, ctaText, ctaLink, isFeatured } }: { plan: Plan }) {
  return (
    <Box
      sx={{
        ...pageCard,
        position: 'relative',
        display: 'flex',
        flexDirection: 'column',
        p: { xs: 3, md: 3.5 },
        overflowWrap: 'anywhere',
        borderColor: 'divider',
        boxShadow: '0 4px 16px rgba(15,23,42,0.06)',
        ...(isFeatured && {
          borderWidth: 2,
          borderColor: buttonGround,
          boxShadow: '0 18px 44px rgba(15,23,42,0.16)',
        }),
      }}
    >
      {ribbon && (
        <Box
          component="span"
          sx={{
            position: 'absolute',
            top: 0,
            insetInlineStart: 24,
            maxWidth: 'calc(100% - 48px)',
            transform: 'translateY(-50%)',
            px: 1.5,
            py: 0.5,
            borderRadius: 999,
            fontSize: '0.75rem',
            fontWeight: 700,
            lineHeight: 1.3,
            color: buttonText,
            background: buttonGround,
          }}
        >
          {ribbon}
        </Box>
      )}
      <CardTitle variant="h6" sx={{ fontWeight: 800, color: headingColor }}>
        {name}
      </CardTitle>
      <Typography variant="h4" component="p" sx={{ mt: 0.5, fontWeight: 800, color: headingColor }}>
        {price}
      </Typography>
      <CheckList lines={features} sx={{ mt: 2, color: bodyColor }} />
      {ctaText && (
        <Box sx={{ mt: 'auto', pt: 3 }}>
          <LinkButton text={ctaText} link={ctaLink} variant={isFeatured ? 'contained' : 'outlined'} fullWidth />
        </Box>
      )}
    </Box>
  )
}
