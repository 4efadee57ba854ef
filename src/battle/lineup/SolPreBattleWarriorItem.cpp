/*
 * Draws a general's portrait from two sources: his own data gives level, advancement and earned
 * stars, while configuration rows found by his ConfigId give quality, icons and the highest number
 * of stars. The name is written by a free function that other line-up cards share.
 */
#include "battle/lineup/SolPreBattleWarriorItem.h"

#include "data/LanguageManager.h"
#include "data/arms.h"
#include "data/tables/warriors.h"
#include "engine/log.h"
#include "resources/LoadSpriteManager.h"
#include "ui/TextColorManager.h"
#include "ui/item_looks.h"

void SolPreBattleWarriorItem::Init(const Warrior& general, bool showName) {
  // Stored before the row is looked up, so a drag finds the general even if his row is missing.
  // `general` must not be null.
  mWarriorInfoData = general;
  const auto* row = ConfigUtil::mConfigWarriorData[general->ConfigId];
  if (!row) return;
  auto& sprites = MainManager::LoadSprite();
  Img_TroopsWarFrame.show(UIDataManager::mItemQuality(row->Quality));
  Img_TroopsWarIcon.show(row->SmallIcon);
  Img_Job.show(soldierArm(row->Job).icon);
  Txt_TroopsWarLv.show(general->Level);
  Txt_advancedNum.show(fmt::format("+{}", general->AdvanceLv));

  const auto* stars = ConfigUtil::mConfigWarriorStarData[general->ConfigId];
  int place = 0;
  // With a StarLvMax of 5 and a Satr of 3, five stars are visible and the first three use the
  // first sprite.
  for (const auto& star : Tran_WarStarsPar->children()) {
    star->setActive(stars && place < stars->StarLvMax);
    sprites.setImageSprite(star->get<ui::Image>(), place++ < general->Satr ? "ui_wj_icon_star01" : "ui_wj_icon_star02");
  }

  Txt_WarriorName.setActive(showName);
  const int advance = general->AdvanceLv;
  showGeneralName(*Txt_WarriorName, *general, advance > 0 ? fmt::format("<color=#9CF33F>+{}</color>", advance) : "");
}

void showGeneralName(ui::Text& text, const CLS_WarriorInfo& general, std::string_view suffix) {
  text.setText(LanguageManager::GetTextByKey(general.MarkName).append(suffix));
  // Without a row the text keeps its previous colour.
  if (const auto* row = ConfigUtil::mConfigWarriorData[general.ConfigId])
    text.setColor(TextColorManager::GetColorByQuality(row->Quality));
}
