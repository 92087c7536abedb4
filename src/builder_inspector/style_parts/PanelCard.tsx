import { SectionCard, type SectionProps } from '@/core/ui/layout/SectionCard'

/** A card for the builder's narrow side panel, where it stands inside another. */
export const PanelCard = (section: SectionProps) => <SectionCard {...section} sx={{ p: { xs: 1.5, sm: 1.5 } }} />
