/*
 * Joins the services hub to the table of its panel screens.
 */
import { AdvancedManagementHub } from '@/manager/hub/AdvancedManagementHub'
import { hubPanels } from './hubPanels'

export const ServicesHub = () => <AdvancedManagementHub screens={hubPanels} />
