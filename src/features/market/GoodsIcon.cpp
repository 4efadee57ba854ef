/*
 * Shows goods as an item icon or a general's head, depending on the type that mGoodsObj holds, and
 * opens matching details on a tap. show() creates each kind of icon when it is first needed, then
 * keeps it and hides the one that doesn't fit, so one GoodsIcon can show different goods in turn.
 * The free functions supply the quality's text and the coloured name.
 */
#include "features/market/GoodsIcon.h"

#include <array>

#include "app/CommonTool.h"
#include "data/ConfigUtil.h"
#include "data/LanguageManager.h"
#include "data/tables/items.h"
#include "data/tables/warriors.h"
#include "ui/Com_DecTip.h"
#include "ui/Com_DecTipItem.h"
#include "ui/Com_HeadIconNarrow.h"
#include "ui/Com_PropIcon.h"
#include "ui/Com_WarriorAttributeShow.h"
#include "ui/TextColorManager.h"
#include "ui/UIManager.h"

void GoodsIcon::show(const CocInfo& info, UIBase& screen, Node& parent, bool showsDetails) {
  const auto* general = std::get_if<CLS_WarriorInfo>(&info.mGoodsObj);
  if (item_) item_->node().setActive(!general);
  if (head_) head_->node().setActive(general);
  // The tap comes later, so the callback keeps a copy of the goods and a Ref to the screen instead
  // of the references passed to show().
  const auto tip = [this, info, owner = Ref(screen)](const ui::PointerEvent&, Node& icon) { openTip(info, *owner, icon); };
  if (general) {
    if (!head_) head_ = MainManager::UI().createUI<Com_HeadIconNarrow>(screen, parent);
    const auto* row = ConfigUtil::mConfigWarriorData[info.configId()];
    // The record of a past trade contains only the general's ConfigId, so a tap on the icon can't show details.
    if (general->Id == 0 && row) return head_->SetHeroHeadIcon(*row, false);
    return head_->SetHeroHeadIcon(*general, false, showsDetails, tip);
  }
  if (!item_) item_ = MainManager::UI().createUI<Com_PropIcon>(screen, parent);
  const auto* piece = std::get_if<CLS_EquipInfo>(&info.mGoodsObj);
  item_->SetIcon(info.configId(), piece ? EAwardType::装备 : EAwardType::道具,
                 showsDetails ? Com_PropIcon::ClickType::click : Com_PropIcon::ClickType::None, piece ? 0 : info.count(), tip);
  // The record of a past trade doesn't contain the piece's enhancement level.
  if (piece && piece->Id != 0) item_->AddTipInfo(Com_PropIcon::eAddInfo::Strenth, piece->Intensify);
}

std::string qualityName(int quality) {
  static constexpr std::array names{"", "普通", "优秀", "稀有", "史诗", "传奇", "神话"};
  // The cast turns a negative quality into a very large index, so one comparison covers both ends:
  // 3 gives "稀有", while -1 and 7 give an empty text.
  return std::size_t(quality) < names.size() ? LanguageManager::GetTextByKey(names[std::size_t(quality)]) : "";
}

void showGoodsName(const Text& text, const CocInfo& info) {
  const auto goods = info.traits();
  CommonTool::SetString(*text, goods.name);
  text->setColor(TextColorManager::GetColorByQuality(goods.quality));
}

void GoodsIcon::openTip(const CocInfo& info, UIBase& screen, const Node& beside) {
  if (const auto* piece = std::get_if<CLS_EquipInfo>(&info.mGoodsObj))
    return FloatingTip::open<Com_DecTip>(screen, beside).CreatDecTip(*piece);
  if (const auto* item = std::get_if<CLS_ItemInfo>(&info.mGoodsObj))
    return FloatingTip::open<Com_DecTipItem>(screen, beside).CreatDecTip(item->Id);
  if (!card_) card_ = MainManager::UI().createUI<Com_WarriorAttributeShow>(screen);
  // std::get throws if the goods have another type, so this must stay behind the checks for
  // equipment and items.
  card_->SetWarriorInUi(std::get<CLS_WarriorInfo>(info.mGoodsObj), MainManager::UI().PanelWindow());
}
