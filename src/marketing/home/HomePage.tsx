import { publicWebUrl } from '@/core/hosts/origins'
import { SeoHead } from '@/core/ui/SeoHead'
import { HomeFaqSection } from './HomeFaqSection'
import { HomeFooter } from './HomeFooter'
import { HomeHeader } from './HomeHeader'
import { HomeHero } from './HomeHero'
import styles from './home.module.css'
import { FeaturesSection, PricingSection, TestimonialsSection, TrustedBySection } from './homeLandingSections'

/** The product's shop window at "/". Plain markup, so that a first visitor waits for no controls. */
export const HomePage = () => (
  <div className={styles.page} lang="en">
    <SeoHead
      title="Korvanta"
      description="Korvanta is the all-in-one platform for scheduling, payroll, HR, websites, and analytics."
      canonical={publicWebUrl('/')}
    />
    <HomeHeader />
    <main>
      <HomeHero />
      <TrustedBySection />
      <FeaturesSection />
      <PricingSection />
      <TestimonialsSection />
      <HomeFaqSection />
    </main>
    <HomeFooter />
  </div>
)
