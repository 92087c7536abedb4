/*
 * Holds the Simplified Chinese comparison with Vagaro for salons and spas, inviting the reader to
 * run one real week, including shift swaps and tips, through both products.
 */
import type { Translation } from '../../section'
import type { vendorTexts } from '../en/landing.compare.vagaro'

/**
 * The trade list in kind is repeated in the first intro sentence and should stay identical. The
 * conclusion splits on where the work ends: at the customer's payment, comparing bookings is
 * enough; if shifts and pay follow, the whole flow has to be tried. The third scenario is the
 * reader for whom Vagaro's answers already suffice.
 */
export default {
  kind: '面向美容美发店、水疗馆和健身商家的预约软件',
  heroSubtitle: '为需要排班和发薪的美容美发店或水疗馆选软件。',
  intro: [
    'Vagaro 是面向美容美发店、水疗馆和健身商家的预约软件。Korvanta 同样从预约开始，并延伸到班次、工时记录和工资单。',
    '下面列出 Korvanta 的功能和值得问 Vagaro 的问题。请带上含换班和小费的真实一周，参加两家的演示。',
  ],
  scenarios: [
    '需发放时薪、小费和提成的美容美发店',
    '希望网站、预约和班次同用一个系统的水疗馆',
    '只想要行业专用产品，且对 Vagaro 的答复满意',
  ],
  testimonial: { quote: '以前要把整周预约抄进表格，现在只需审批工时、查看预览。', role: '美发店老板' },
  conclusion: '若工作止于客户付款，只比预约即可；若还有班次和薪资，请在两边都走一遍全流程。',
} satisfies Translation<typeof vendorTexts>
