/*
 * Draws the lord's present title beside the one below it, with a row for each bonus, and draws
 * again when the lord's data changes. A tap on the background closes the screen and then opens the
 * awards that TaskCenter held back for it.
 */
#include "features/tasks/Page_Title_Promotion.h"

#include "app/CommonTool.h"
#include "data/UserDataManagerClient.h"
#include "data/lord.h"
#include "data/player_news.h"
#include "data/tables/lord.h"
#include "engine/format.h"
#include "features/tasks/nobility_bonuses.h"
#include "resources/LoadSpriteManager.h"
#include "stores/StoryLevelData.h"
#include "stores/TaskCenter.h"
#include "ui/OpenUIManager.h"
#include "ui/UIManager.h"

static const Screen<Page_Title_Promotion> screen{EUIOderType::SupUI};

void Page_Title_Promotion::OnLoadedUIObj() {
  setOnClick([this] { ClickBgCloseUi(); }, Img_Mask_bg);
  // Drawing also stores the title in NobilityLv. Page_chaptertask compares that value with the
  // lord's title, so a title drawn here isn't announced there again.
  const auto showTitle = [this] { SetTitleInfo(UIDataManager::NobilityLv = lordMisc().TitleId); };
  listen<LordChanged>(showTitle);  // the server can send the new title after the level-up that opens this screen
  showTitle();
}

void Page_Title_Promotion::SetTitleInfo(int title) {
  const auto* now = ConfigUtil::mConfigNobilityData[title];
  // The lowest title has no row below it. Then the old icon is hidden and the old bonuses count as
  // 0.
  const auto* before = ConfigUtil::mConfigNobilityData.find(title - 1);
  if (!now) return;
  const auto show = [](const Image& icon, const Text& name, const ConfigNobility& row) {
    MainManager::LoadSprite().setImageSprite(*icon, row.Icon);
    CommonTool::SetString(*name, row.Name);
  };
  Img_OldTitle.setActive(before != nullptr);
  if (before) show(Img_OldTitle, Txt_OldTitleName, *before);
  show(Img_NewTitle, Txt_NewTitleName, *now);
  bonuses_.show(int(std::size(nobilityBonuses)), [&](SolBonus& row, int index) {
    const auto& bonus = nobilityBonuses[index];
    // With 20 before and 30 now, the row shows "20" and "+ 10". Without an earlier title it shows
    // "0" and "+ 30".
    row.show(bonus.gainLabel, before ? before->*bonus.value : 0, now->*bonus.value);
  });
}

void Page_Title_Promotion::SolBonus::show(const char* name, double before, double now) {
  Txt_name.say(name);
  Txt_old.show(numberText(before));
  Txt_Add.show("+ " + numberText(now - before));
}

void Page_Title_Promotion::ClickBgCloseUi() {
  auto& tasks = TaskCenter::Instance();
  // Both awards are taken out of the store before another screen opens, so closing this screen
  // again can't show them twice.
  const auto level = std::exchange(tasks.JueweiAndLvAwardData1, {});
  const auto awards = std::exchange(tasks.JueweiAndLvAwardData2, {});
  StoryLevelData::Instance().mIsSweepingLevelUp = false;
  UserDataManagerClient::SetJueweiUp();  // marks the title as seen
  auto& ui = MainManager::UI();
  ui.CloseUI(*this);
  if (level.AfterLevel != 0) {
    ui.open("Page_General_Award");
    ui.refreshUI("Page_General_Award", level, false);
  }
  MainManager::OpenUI().OpenGeneralAward(awards.Cls_award_List);
}
