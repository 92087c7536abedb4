/*
 * Provides the Chinese wording for shipping settings, split between delivery methods offered at
 * checkout and EasyPost, which handles rates and labels. The default mode decides which half can
 * be edited, and the two about texts explain that the halves are independent. The guide walks
 * through setup, product orders and common problems in the same terms, so tab names quoted there
 * must match those in tabs.
 */
import type { Translation } from '../../section'
import type { shippingTexts } from '../en/manager.shipping'

/**
 * The two readOnly texts are opposites: the one under methods appears when EasyPost is the
 * default, the one under automation when manual shipping is. The keys pickup, shipping and
 * local_delivery recur in allow and in methods.labels, so a method can be looked up in both. The
 * end slot shows just the tail of a stored key: an end of 1234 gives 密钥 ••••1234. Guide sections
 * vary in shape: the first has no title, and a section carries either text or points, so a reader
 * of this list must allow for missing parts.
 */
export default {
  title: 'EasyPost 自动发货',
  description: '在这里管理配送方式和 EasyPost 设置。也可从“商品 → 配送设置”打开。单个订单的操作仍在订单中。',
  refresh: '刷新',
  loading: '正在加载配送设置…',
  loadFailed: '配送设置加载失败。',
  load: '加载配送设置',
  mode: '默认发货方式',
  modes: { manual: '手动发货', easypost: 'EasyPost 自动发货' },
  modeHint: '只能修改已选方式的设置。您可以随时切换。',
  tabsLabel: '配送设置',
  tabs: { delivery_methods: '配送方式', easypost: 'EasyPost 自动发货' },
  save: '保存配送设置',
  saved: '配送设置已保存。',
  saveFailed: '配送设置保存失败。',
  allow: { pickup: '允许到店自取', shipping: '允许快递', local_delivery: '允许同城配送' },
  methods: {
    about: '这里决定客户结账时可选的配送方式（到店自取、快递、同城配送），与 EasyPost 无关。',
    readOnly: '默认方式为 EasyPost 自动发货时，无法修改配送方式。',
    enabled: '启用配送',
    labels: { pickup: '到店自取的名称', shipping: '快递的名称', local_delivery: '同城配送的名称' },
  },
  automation: {
    about: 'EasyPost 只负责计算运费和购买面单，不决定结账时显示哪些配送方式。',
    readOnly: '默认方式为手动发货时，无法修改 EasyPost 设置。',
    connected: '已连接',
    notConnected: '未连接',
    key: '密钥 ••••{{end}}',
    clearKey: '清除已保存的 API 密钥',
    clearKeyHelp: '仅在更换或删除本公司的 EasyPost 密钥时开启。',
    apiKey: 'EasyPost API 密钥',
    apiKeyHelp: '粘贴您的 EasyPost API 密钥，密钥会加密保存。输入新密钥即可更换。',
    hasKey: '已保存密钥（输入新密钥即可更换）',
    noKey: '输入 EasyPost API 密钥',
    test: '测试连接',
    tested: 'EasyPost 连接测试完成。',
    testFailed: 'EasyPost 连接测试失败。',
  },
  origin: {
    origin_name: { label: '寄件人名称', help: '包裹上的寄件人，例如您的店名。' },
    origin_phone: { label: '寄件人电话', help: '请尽量填写国家区号。' },
    origin_address1: { label: '寄件地址', help: '包裹寄出的街道地址。' },
    origin_address2: { label: '寄件地址（补充）', help: '可选，填写楼层或房间号。' },
    origin_city: { label: '寄件城市', help: '包裹寄出的城市。' },
    origin_region: { label: '寄件省或州', help: '省或州的代码，例如 ON、CA、NY。' },
    origin_postal_code: { label: '寄件邮编', help: '寄件地址的邮政编码。' },
    origin_country: { label: '寄件国家', help: '两位国家代码，例如 US、CA。' },
  },
  guide: {
    title: 'EasyPost 发货帮助',
    sections: [
      { text: '这里管理 EasyPost 连接和发货默认设置。即使没有 EasyPost，也可以随时手动发货。' },
      {
        title: '1) 设置（本页）',
        points: [
          '从“商品 → 配送设置”打开。',
          '“配送方式”标签页：客户结账时的选项及其名称。',
          '“EasyPost 自动发货”标签页：连接和寄件地址。',
        ],
      },
      { title: '2) 服务与预约', text: '所有功能都从这里打开。还没有商品订单时，不会显示订单的 EasyPost 操作。' },
      {
        title: '3) 商品订单',
        points: ['打开订单详情中的操作标签页', '刷新运费', '选择运费', '购买面单', '打开或打印面单'],
      },
      {
        title: '常见问题',
        points: [
          '没有运费：请检查 EasyPost 是否开启、API 密钥、寄件地址，以及收件地址是否完整。',
          '运费已过期：请刷新后重新选择。',
          '到店自取或同城配送：仍可手动处理。',
        ],
      },
    ],
  },
} satisfies Translation<typeof shippingTexts>
