import { HomeFaqSection } from './HomeFaqSection'
import { HomeFooter } from './HomeFooter'
import { HomeHeader } from './HomeHeader'
import { HomeHero } from './HomeHero'
import styles from './home.module.css'
import { FeaturesSection, PricingSection, TestimonialsSection, TrustedBySection } from './homeLandingSections'

/** The product's shop window at "/". Plain markup, so that a first visitor waits for no controls. */
export const HomePage = () => (
  <div className={styles.page} lang="en">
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
