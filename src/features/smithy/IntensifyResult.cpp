#include "features/smithy/IntensifyResult.h"

#include "app/Util.h"
#include "data/tables/items.h"
#include "engine/script/hook.h"
#include "resources/LoadSpriteManager.h"
#include "ui/TextColorManager.h"
#include "ui/play_effect.h"

namespace {

const char* titleOf(EIntensifyResult result) {
  switch (result) {
    case EIntensifyResult::成功: return "smith_result_done";
    case EIntensifyResult::装备碎裂: return "smith_result_broken";
    default: return "smith_result_failed";
  }
}

}  // namespace

void IntensifyResult::OnLoadedUIObj() {
  mUIShowObj->setActive(false);
  const auto close = [this] { mUIShowObj->setActive(false); };
  setOnClick(close, Btn_StrengSuccess);
  setOnClick(close, Img_StrengSuccessBg);
}

void IntensifyResult::show(const News& news) {
  HOTFIX(this);
  const bool isBroken = news.result == EIntensifyResult::装备碎裂;
  mUIShowObj->setActive(true);
  Txt_StrengSuccessTitel->setText(LanguageManager::GetTextByKey(titleOf(news.result)));
  Tran_StrengSuccess_v.setActive(!isBroken);
  Img_StrengSuccess_Icon2.setActive(isBroken);
  mAwardItemIconList.show(0, [](SolStrengSuccessAwardItem&, int) {});
  isBroken ? showBroken(news) : showKept(news);
}

void IntensifyResult::showKept(const News& news) {
  mCloneIcon_Streng->SetIcon(news.piece.Id, EAwardType::装备, Com_PropIcon::ClickType::None);
  Txt_StrengSuccess_Name->setText(fmt::format("{}+{}", LanguageManager::GetTextByKey(news.piece.Name), levelOf(news.after)));
  Txt_StrengSuccess_Name->setColor(TextColorManager::GetColorByQuality(news.piece.Quality));
  std::vector<std::pair<IntensifyValue, IntensifyValue>> values;
  const auto before = valuesOf(news.before), after = valuesOf(news.after);
  for (std::size_t i = 0; i < after.size(); ++i)
    if (after[i].now != 0) values.emplace_back(before[i], after[i]);
  mStrengItemList.show(int(values.size()), [&](SolNumberItem& row, int index) {
    row.setItemData(values[std::size_t(index)].first, values[std::size_t(index)].second);
  });
}

void IntensifyResult::SolNumberItem::setItemData(const IntensifyValue& before, const IntensifyValue& after) {
  constexpr Color risen{156, 243, 63}, fallen{254, 47, 47};
  const bool rises = before.now<after.now, falls = before.now> after.now;
  Txt_NumberItemV1->setText(LanguageManager::GetTextByKey(after.name));
  Txt_NumberItemV2->setText(formatText("{0:0.00}", before.now));
  Txt_NumberItemV3->setText(formatText("{0:0.00}", after.now));
  Txt_NumberItemV3->setColor(rises ? risen : falls ? fallen : Color::white);
  Img_NumberItemJ2.setActive(rises || falls);
  Img_NumberItemJ2->setColor(rises ? risen : fallen);
  Img_NumberItemJ2.node().setScale({1, rises ? 1 : -1, 1});
}

void IntensifyResult::showBroken(const News& news) {
  constexpr double breaking = 0.65;
  MainManager::LoadSprite().setImageSprite(*Img_StrengSuccess_Icon2, news.piece.Icon);
  playEffect(*this, "eff_ui_posui_qh", Img_StrengSuccess_Icon2.node(), breaking);
  delay(breaking, [this, remains = news.remains] {
    Img_StrengSuccess_Icon2.setActive(false);
    mAwardItemIconList.show(int(remains.size()), [&](SolStrengSuccessAwardItem& cell, int index) {
      const auto& award = remains[std::size_t(index)];
      cell.AwardIcon->SetIcon(award.ConfigId, award.Type, Com_PropIcon::ClickType::None, award.Count);
    });
  });
}
