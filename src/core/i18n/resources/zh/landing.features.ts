/*
 * Supplies the Simplified Chinese text of the features page, which tells one continuous story:
 * bookings fill the calendar, shifts become hours and hours become pay slips. Short highlight
 * cards introduce the themes, and the showcase list then covers them in more detail. Later
 * sections deal with multiple locations, integrations, reading material and the closing call to
 * action. The strings contain no placeholders, so the product name and the payroll coverage are
 * written straight into the sentences and must be edited here when they change.
 */
import type { Translation } from '../../section'
import type { featuresTexts } from '../en/landing.features'

/**
 * Some facts are stated more than once and must agree. Payroll coverage, Canada except Quebec plus
 * nine US states, appears in the payroll highlight and again in the payroll showcase entry. The
 * T4, ROE and W-2 forms are named in both of those and in the compliance block under integrations.
 * Showcase entries are an array without keys, so position alone identifies them; moving one here
 * shifts it against the English list. The hero title is an object with line1 and line2, not an
 * array as on the docs page, and line1 ends in a comma because the sentence continues in line2.
 */
export default {
  meta: {
    title: 'Korvanta 平台功能 | 排班、薪资与在线销售一体化',
    description: '了解 Korvanta：面向服务型企业的在线预约、排班、工时记录、薪资、网站、商店、招聘和分析。',
    ogTitle: 'Korvanta 平台功能',
    ogDescription: '预约、班次、薪资、网站和招聘，尽在一个工作区。',
  },
  hero: {
    eyebrow: '平台亮点',
    title: { line1: '一天的工作，', line2: '一个工作区搞定' },
    subtitle: '预约填入日历，班次变成工时，工时生成工资单。Korvanta 让每一步环环相扣。',
    badge: { title: 'Korvanta OS', subtitle: '统一指挥中心' },
    primaryCta: { label: '开始免费试用', supporting: '无需银行卡' },
    secondaryCta: { label: '比较方案' },
    mediaAlt: '显示今日预约和团队班次的经理工作台',
    banner: { title: '新功能：', body: '使用自定义域名，提供验证引导和自动 SSL 证书。', ctaLabel: '连接域名' },
    featureCard: {
      eyebrow: '为什么选择 Korvanta',
      title: '运营数据，一处为准',
      subtitle: '无论哪个界面，都是同一份客户名单、员工名单和日历。',
    },
  },
  highlightCards: {
    scheduling: {
      title: '更智能的排班与预约',
      description: '客户约到的都是团队真正有空的时间。',
      points: ['各服务人员的实时可预约时间', '班次模板与建议', '换班与休假申请', '团课与套餐'],
    },
    payroll: {
      title: '薪资与合规',
      description: '已批准工时直接生成工资单。',
      points: [
        '加拿大（魁北克除外）及美国九个州',
        '休息规则与审批',
        'T4、ROE 和 W-2 表格',
        '导出到 QuickBooks 和 Xero',
      ],
    },
    commerce: {
      title: '电商、分析与营销',
      description: '在线销售，成效可见。',
      points: ['内置预约的网站', '商品、优惠券和小费', '收入与客户分析', '现成的邮件营销活动'],
    },
  },
  featureShowcase: {
    eyebrow: '核心功能',
    title: '协同运作的功能',
    subtitle: '选择一项功能查看详情。',
    features: [
      {
        title: '预约排班一体化',
        description: [
          '客户选择服务、服务人员和时段。',
          '经理借助模板和建议在日历上排班。',
          '员工设置可预约时间、换班和请假。',
          '确认通知附带取消或改期链接。',
        ],
      },
      {
        title: '强大的薪资与人事',
        description: [
          '已批准的工时和休假载入每次计薪。',
          '支持加拿大（魁北克除外）和美国九个州的工资代扣。',
          '员工在自己的工作区查看工资单。',
          'T4、ROE 和 W-2 表格取自已确认薪资。',
        ],
      },
      {
        title: '建站与线上展示',
        description: [
          '从模板开始，用版块搭建页面。',
          '连接自定义域名，自动签发 SSL 证书。',
          '为每页设置搜索和分享信息。',
          '草稿不公开，可恢复还原点。',
        ],
      },
      {
        title: '电商与商品销售',
        description: [
          '在服务之外销售实物和数字商品。',
          '提供自提、快递或同城配送。',
          '跟踪库存、订单和退款。',
          '用自己的 Stripe 账户收款。',
        ],
      },
      {
        title: '智能分析与报表',
        description: [
          '跟踪预约、收入、小费和人工成本。',
          '按您关注的指标为员工排名。',
          '查看客群和流失风险。',
          '将客户名单导出为 CSV 或 Excel。',
        ],
      },
      {
        title: '自动化与集成',
        description: [
          '向 Zapier 发送预约、班次和薪资事件。',
          '将薪资导出到 QuickBooks 或 Xero。',
          '连接 Google 日历。',
          '根据预约历史开展邮件营销活动。',
        ],
      },
      {
        title: '安全、合规与扩展',
        description: [
          '只授予每个人所需的权限。',
          '用一次性验证码确认登录。',
          '查看谁确认了薪资或修改了年终表格。',
          '按部门管理门店和团队。',
        ],
      },
      {
        title: '工时记录与休息合规',
        description: [
          '员工按所排班次打卡。',
          '休息可固定、弹性或错峰。',
          '标记漏休和异常打卡。',
          '经理在计薪前审批工时。',
        ],
      },
      {
        title: '薪资与账单联动',
        description: [
          '就派驻员工向客户公司收费。',
          '根据薪资数据生成账单。',
          '发出前可编辑明细。',
          '账单与对应薪资一并保存。',
        ],
      },
      {
        title: '招聘、简历上传与入职',
        description: [
          '在自己的招聘页发布职位。',
          '候选人申请、上传简历并预约面试。',
          '通过专属链接收集表单和文件。',
          '为新成员分配培训。',
        ],
      },
    ],
  },
  platformMap: {
    title: '一个平台支撑所有门店',
    subtitle: '增加人员、服务和门店，无需增加工具。',
    points: {
      branches: '为各门店或团队设立部门',
      analytics: '按部门或员工分析',
      templates: '可复用的班次模板',
      sync: '保持同步的日历',
      domains: '使用自定义域名的网站',
    },
    primaryCta: { label: '咨询我们的团队' },
    secondaryCta: { label: '浏览文档' },
    mediaAlt: '预约、班次、工时、薪资、网站和分析汇于一个工作区',
  },
  integrations: {
    title: '连接您常用的工具',
    subtitle: '付款、账务和自动化共用同一份数据。',
    points: {
      accounting: '将薪资导出到 QuickBooks 和 Xero。',
      automation: '由预约、班次或计薪触发 Zapier 工作流。',
      stripe: '用自己的 Stripe 账户接受刷卡付款。',
      domains: '验证域名并自动获取证书。',
    },
    mediaAlt: '一次预约触发付款、确认和自动化',
    blocks: {
      payments: { title: '收款与提现', items: ['订金、小费和绑卡', '通过 Stripe 提现到银行'] },
      compliance: { title: '合规', items: ['薪资审计记录', 'T4、ROE 和 W-2 表格'] },
    },
  },
  insight: {
    eyebrow: '运营洞察',
    title: '助力团队提升的指南',
    subtitle: '写给排班者的实用读物。',
    items: [
      {
        tag: '实战手册',
        headline: '制定多门店人员配置策略',
        description: '让各门店的排班、人员和标准保持一致。',
        ctaLabel: '阅读指南',
      },
      {
        tag: '线上讲座',
        headline: '创意团队薪资详解',
        description: '用休息、审批和审计记录实现准确计薪。',
        ctaLabel: '观看回放',
      },
      {
        tag: '检查清单',
        headline: '自动化启动工作表',
        description: '告别手工抄录，从这里开始。',
        ctaLabel: '阅读指南',
      },
    ],
  },
  testimonials: { title: '与 Korvanta 一同成长的团队' },
  cta: {
    eyebrow: '准备好提效了吗？',
    title: '一处管理全部运营',
    description: '从预约或班次开始，其余按需添加。',
    primaryCta: { label: '免费开始' },
    secondaryCta: { label: '咨询销售' },
  },
} satisfies Translation<typeof featuresTexts>
