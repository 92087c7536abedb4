/*
 * Chinese guide to the email campaigns, held as nested data: a quick start, one card for each
 * campaign, then topics with explanations and troubleshooting. The cards share the same headings
 * from labels, so a card supplies only the content beneath them. The text describes a fixed
 * working order of preview, selection, trial send and real send, and the later topics rely on it.
 * Campaign and field names recur across the cards, the topics and the writing tips, so renaming
 * one means searching the whole object.
 */
import type { Translation } from '../../section'
import type { campaignGuideTexts } from '../en/help.marketing'

/**
 * Entries in one list need not have the same fields: only the first primary card has audience,
 * some optional cards have note, and a topic item may have text, points or both, with or without a
 * title. Numbers need care in Chinese, where a discount is named by what remains to pay: 15 means
 * 15% off, written 八五折, so a 100 purchase costs 85. A multiplier of 1.5 means half as long again,
 * so a client who usually returns after 30 days is overdue at 45. Names inside code tags, such as
 * utm_source, are literal link parameters and stay untranslated.
 */
export default {
  title: '营销活动使用指南',
  closeGuide: '关闭指南',
  intro: '每张卡片筛选一类客户并生成邮件。在您预览并点击发送之前，不会发出任何邮件。',
  quickStartTitle: '快速上手（不到一分钟）',
  quickStartSteps: [
    '选择符合目标的卡片。',
    '调整字段或保留默认值。',
    '点击“预览”查看收件人。',
    '勾选要发送的客户。',
    '开启“模拟发送”，先试一次，核对数量。',
    '关闭“模拟发送”，再点击“发送给所选收件人”或“发送给全部收件人”。',
  ],
  quickStartTip: '修改任何字段都会清空预览，确保发出的邮件与字段一致。',
  customize: {
    title: '自定义邮件内容',
    text: ['“群发”自带这些字段，其他活动可在“自定义邮件内容”中填写。留空则使用默认文字。'],
    points: ['主题', '标题', '正文', '附言'],
  },
  labels: { goal: '目标：', audience: '可选客户：', highlights: '主要字段：', bestUse: '适用场景：' },
  primaryTitle: '主要活动',
  primary: [
    {
      title: '群发',
      goal: '向众多客户通知一件事。',
      audience: [
        '<strong>全部客户</strong>，或仅<strong>无后续预约</strong>的客户。',
        '可限定为最近若干天内到店的客户。',
      ],
      highlights: [
        '<strong>主题</strong>、<strong>标题</strong>和<strong>正文</strong>：您的消息。',
        '<strong>按钮文字</strong>和<strong>按钮链接</strong>：按钮上写什么，点击后打开哪个页面。',
        '<strong>指定优惠码</strong>：要附上的优惠码。',
        '<strong>人数上限</strong>：最多发给多少位客户。',
      ],
      bestUse: '停业、节假日营业时间和政策变更。',
    },
    {
      title: '客户召回',
      goal: '联系比<em>自己</em>平时更久没有到店的客户。',
      highlights: [
        '<strong>间隔倍数</strong>：1.5 表示比平时久一半。',
        '<strong>减免（%）</strong>：邮件中的优惠，填 15 即减 15%（八五折）。',
        '<strong>有效天数</strong>：优惠从今天起有效多少天。',
        '<strong>到期日</strong>：优惠的最后一天。',
        '<strong>人数上限</strong>：最多发给多少位客户。',
        '<strong>优惠码前缀</strong>或<strong>指定优惠码</strong>：所用优惠码。',
        '<strong>再次预约网址</strong>：点击按钮后打开的页面。',
      ],
      bestUse: '每月一次，期限宜短。',
    },
    {
      title: '再次预约提醒',
      goal: '提醒到店后没有预约下次的客户。',
      highlights: [
        '<strong>最近多少天</strong>：多久内到过店。',
        '<strong>减免（%）</strong>：填 0 则不附优惠券。',
        '<strong>到期日</strong>：可选。',
        '<strong>按钮链接</strong>：点击按钮后打开的页面。',
      ],
      bestUse: '到店后两三天。',
    },
    {
      title: 'VIP',
      goal: '答谢消费最多的客户。',
      highlights: [
        '<strong>消费最高的前 N%</strong>：按累计消费排名。',
        '<strong>人数上限</strong>：最多发给多少位客户。',
        '<strong>减免（%）</strong>：邮件中的优惠。',
        '<strong>VIP 链接</strong>：点击按钮后打开的页面。',
        '<strong>到期日</strong>：优惠的最后一天。',
      ],
      bestUse: '旺季前的优先预约。',
    },
    {
      title: '周年感谢',
      goal: '纪念客户首次到店的月份。',
      highlights: [
        '<strong>月份</strong>：客户首次到店的月份。',
        '<strong>人数上限</strong>：最多发给多少位客户。',
        '<strong>优惠码前缀</strong>或<strong>指定优惠码</strong>：所用优惠码。',
        '<strong>周年链接</strong>：点击按钮后打开的页面。',
        '<strong>到期日</strong>：默认为月底。',
        '<strong>仅限有邮箱的客户</strong>：选“否”时，也会列出没有邮箱的客户。',
      ],
      bestUse: '每月月初。',
    },
  ],
  optionalTitle: '更多活动（可选）',
  optional: [
    {
      title: '新服务上线',
      goal: '向近期到过店的客户介绍他们还没体验过的服务。',
      highlights: ['<strong>服务</strong>：新推出的服务。', '<strong>最近多少个月</strong>：多久内到过店。'],
      note: '输入服务名称的一部分即可查找。',
    },
    {
      title: '爽约挽回',
      goal: '帮助错过预约的客户重新预约。',
      highlights: [
        '<strong>最近多少天</strong>：多久内爽约。',
        '<strong>仅限无后续预约的客户</strong>和<strong>仅限已付爽约费的客户</strong>可缩小名单。',
      ],
    },
    {
      title: '附加项目推荐',
      goal: '向预约过相关服务的客户推荐附加项目。',
      highlights: [
        '<strong>基础服务</strong>：客户预约过的服务。',
        '<strong>附加项目名称</strong>：邮件中显示的名称。',
      ],
      note: '输入服务名称的一部分即可查找。',
    },
  ],
  topics: [
    {
      title: '各选项的含义',
      items: [
        { title: '减免（%）', text: '显示在邮件中。填 15 即减 15%（八五折），填 0 表示无优惠。' },
        {
          title: '优惠券',
          text: '填写<strong>指定优惠码</strong>后，所有人使用同一个优惠码，否则按<strong>前缀</strong>生成。',
        },
        { title: '到期日', text: '邮件中注明的优惠最后一天。' },
        {
          title: '链接',
          text: '按钮链接会附加 <code>coupon</code>、<code>expires</code> 和 <code>utm_source</code>。',
        },
      ],
    },
    {
      title: '预览与发送',
      items: [
        { title: '预览', text: '生成每位客户的最终邮件，但不发送。' },
        { title: '模拟发送', text: '开启时只统计邮件数量，不会发出。' },
        {
          title: '发送',
          text: '<strong>发送给所选收件人</strong>：只发给最新预览中勾选的客户。<strong>发送给全部收件人</strong>：发给预览中的所有客户。',
        },
      ],
    },
    {
      title: '导出客户名单',
      items: [{ text: '将客户、联系方式和到店记录下载为 <strong>CSV</strong> 或 <strong>Excel</strong> 文件。' }],
    },
    {
      title: '故障排查与常见问题',
      items: [
        {
          title: '预览为空',
          text: '请放宽条件：',
          points: [
            '<strong>群发</strong>：选择全部客户并清空天数。',
            '<strong>客户召回</strong>：降低倍数。',
            '<strong>再次预约提醒</strong>：增加天数。',
            '<strong>VIP</strong>：提高百分比。',
            '<strong>周年感谢</strong>：换个月份。',
            '<strong>新服务</strong>和<strong>附加项目</strong>：选择服务，并增加月数或天数。',
          ],
        },
        {
          title: '显示“已发送 0 封邮件”',
          text: '请检查：',
          points: ['所选客户须有有效邮箱。', '<code>模拟发送</code>开启时，无论显示多少，都没有发出邮件。'],
        },
        {
          title: '会重复收到吗？',
          text: '单次发送中，同一邮件对同一地址只发一次；关闭本页之前，再次发送会跳过已收到同一邮件的客户。',
        },
        {
          title: '结账时优惠券无法使用',
          text: '邮件不会创建优惠券。请先在<strong>促销</strong>中创建，再将优惠码填入<strong>指定优惠码</strong>。',
        },
        { title: '按钮会跳到哪里？', text: '卡片中填写的链接：网站内的页面，或您输入的完整网址。' },
      ],
    },
    {
      title: '文案建议（适合美业门店）',
      items: [
        {
          points: [
            '<strong>VIP</strong>：先感谢，再给优惠。',
            '<strong>客户召回</strong>：欢迎回来，不要责备。',
            '<strong>再次预约提醒</strong>：说明通常多久来一次。',
            '<strong>周年感谢</strong>：亲切简短。',
            '<strong>群发</strong>：一条消息，一个按钮。',
          ],
        },
        { text: '主题控制在 <strong>45 个字符</strong>内，便于手机完整显示。' },
      ],
    },
    {
      title: '数据与合规说明',
      items: [
        {
          points: [
            '只向有有效邮箱的客户发送。',
            '同意和退订说明应写入基础模板。',
            '链接中的 <code>utm_source</code> 标明来自哪个活动。',
            '导出的名单只包含在您这里预约过的客户。',
          ],
        },
      ],
    },
  ],
  editorTip: '想先看看效果？把自己添加为客户，只发给自己。',
} satisfies Translation<typeof campaignGuideTexts>
