/*
 * Gathers the template designs into one list, and makes the function that gives their pictures an
 * address on the backend's own origin.
 */
import type { Backend } from '../../core/backend'
import type { Picture } from '../../public_site/demo/pageParts'
import { fieldTeam } from './fieldTeam'
import { hairSalon } from './hairSalon'
import { physioClinic } from './physioClinic'
import { privateTutor } from './privateTutor'
import { trainingClub } from './trainingClub'
import { wellnessStudio } from './wellnessStudio'

export const siteTemplates = [wellnessStudio, hairSalon, physioClinic, privateTutor, fieldTeam, trainingClub]

/**
 * With the name `van-lake` it gives the origin followed by `/pictures/van-lake.svg`.
 */
export const picturesOf =
  ({ apiOrigin }: Backend): Picture =>
  (name) =>
    `${apiOrigin}/pictures/${name}.svg`
