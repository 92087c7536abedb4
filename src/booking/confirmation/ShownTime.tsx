import type { LinkedVisit } from './linkedVisit'

/** When an appointment starts, within a sentence. */
export const ShownTime = ({ date, time, zone }: LinkedVisit['shown']) => (
  <>
    <bdi>
      <strong>
        {date} • {time}
      </strong>
    </bdi>{' '}
    <em>({zone})</em>
  </>
)
