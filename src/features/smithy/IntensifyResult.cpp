/*
 * Plays the result of an enhancement in timed steps. ShowEquipIntensifyResult() opens the window
 * with its content hidden, and after a delay ShowResult() sets the title and branches: a kept
 * piece gets a comparison of its attributes, a broken one a breaking effect followed by the
 * materials that remain. Each delayed step holds its own copy of the data it needs.
 */
#include "features/smithy/IntensifyResult.h"

#include "app/Util.h"
#include "data/tables/items.h"
#include "engine/ui/exit.h"
#include "ui/TextColorManager.h"
#include "ui/play_effect.h"

namespace {

struct Title {
  const char *banner, *text;
};
Title titleOf(EIntensifyResult result) {
  switch (result) {
    case EIntensifyResult::成功: return {"ui_gxhd_biaoti3", "smith_result_done"};
    case EIntensifyResult::装备碎裂: return {"ui_title_zhuangbeisuilie", "smith_result_broken"};
    // Every other result counts as a failure that the piece has survived.
    default: return {"ui_title_qianghuashibai", "smith_result_failed"};
  }
}

}  // namespace

void IntensifyResult::OnLoadedUIObj() {
  mUIShowObj->setActive(false);
  const auto close = [this] { mUIShowObj->setActive(false); };
  setOnClick(close, Btn_StrengSuccess);
  setOnClick(close, Img_StrengSuccessBg);
  // Until the result is shown, the back key does nothing. Otherwise, the player could miss that the piece is broken.
  ui::Exit::of(*Tran_StrengSuccessWait, [] {});
}

void IntensifyResult::ShowEquipIntensifyResult(const News& news) {
  mUIShowObj->setActive(true);
  Tran_StrengSuccess.setActive(false);
  // The lambda copies `news`, because the caller's object may be gone after half a second. Its
  // `piece` stays a reference to the same row.
  delay(0.5, [this, news] { ShowResult(news); });
}

void IntensifyResult::ShowResult(const News& news) {
  const bool isBroken = news.result == EIntensifyResult::装备碎裂;
  const auto title = titleOf(news.result);
  Tran_StrengSuccess.setActive(true);
  Img_StrengSuccessTitel.show(title.banner);
  Txt_StrengSuccessTitel.say(title.text);
  Tran_StrengSuccess_v.setActive(!isBroken);
  // Must be switched on again for each broken piece, because showBroken() hides the icon at its
  // end.
  Img_StrengSuccess_Icon2.setActive(isBroken);
  // Clears the materials of an earlier result, which would otherwise be visible during the
  // breaking effect.
  mAwardItemIconList.show(0, [](SolStrengSuccessAwardItem&, int) {});
  isBroken ? showBroken(news) : showKept(news);
}

void IntensifyResult::showKept(const News& news) {
  constexpr std::size_t shownAttributes = 4;  // the last attribute from valuesOf(), siege, isn't shown
  mCloneIcon_Streng->SetIcon(news.piece.Id, EAwardType::装备, Com_PropIcon::ClickType::None);
  Txt_StrengSuccess_Name.show(fmt::format("{}+{}", LanguageManager::GetTextByKey(news.piece.Name), levelOf(news.after)));
  Txt_StrengSuccess_Name->setColor(TextColorManager::GetColorByQuality(news.piece.Quality));
  std::vector<std::pair<IntensifyValue, IntensifyValue>> values;
  // Both lists must have the same order and at least four entries, because they are paired by
  // index. An attribute whose new value is zero gets no row.
  const auto before = valuesOf(news.before), after = valuesOf(news.after);
  for (std::size_t i = 0; i < shownAttributes; ++i)
    if (after[i].now != 0) values.emplace_back(before[i], after[i]);
  mStrengItemList.show(values, [&](SolNumberItem& row, const auto& entry) {
    const auto& [old, now] = entry;
    row.setItemData(old, now, news.result == EIntensifyResult::成功);
  });
}

void IntensifyResult::SolNumberItem::setItemData(const IntensifyValue& before, const IntensifyValue& after, bool succeeded) {
  // A value of 12 is written as "12" if the attribute is whole, otherwise as "12.00".
  const auto written = [](const IntensifyValue& value) { return formatText(value.isWhole ? "{0:0}" : "{0:0.00}", value.now); };
  Txt_NumberItemV1.say(after.name);
  Txt_NumberItemV2.show(written(before));
  Txt_NumberItemV3.show(written(after));
  // The colour follows the result, not the numbers: after a failure, even an unchanged value is
  // red. The second image below follows the numbers and appears only if the value rose.
  Txt_NumberItemV3->setColor(TextColorManager::GetColorByIndex(succeeded ? textColor::green : textColor::red));
  Img_NumberItemJ1.show(succeeded ? "ui_gg_shengjibianhua" : "ui_gg_shengjibianhua_hongse");
  Img_NumberItemJ2.setActive(before.now < after.now);
}

void IntensifyResult::showBroken(const News& news) {
  constexpr double breaking = 0.65;
  Img_StrengSuccess_Icon2.show(news.piece.Icon);
  playEffect(*this, "eff_ui_posui_qh", Img_StrengSuccess_Icon2.node(), breaking);
  // The icon disappears just as the effect ends, 0.65 seconds after it started, and the remains
  // take its place. They are copied, because `news` is only a reference here.
  delay(breaking, [this, remains = news.remains] {
    Img_StrengSuccess_Icon2.setActive(false);
    mAwardItemIconList.show(remains, [&](SolStrengSuccessAwardItem& cell, const auto& award) {
      cell.AwardIcon->SetIcon(award.ConfigId, award.Type, Com_PropIcon::ClickType::None, award.Count);
    });
  });
}
