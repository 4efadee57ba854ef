/*
 * Shows one bandit army and starts the attack on it. The army is the shared selection in
 * MapEventData, which outlives the screen. Loading settles the selection first, then draws the
 * stored data and asks the server for new data. Each UI_BanditsInfo_refresh event draws again
 * through refreshData().
 */
#include "features/worldmap/Page_BanditsInfo.h"

#include "data/ConfigUtil.h"
#include "data/LanguageManager.h"
#include "data/tables/battles.h"
#include "data/tables/world.h"
#include "engine/split.h"
#include "features/worldmap/bandit_panels.h"
#include "handlers/Bandits.h"
#include "protocol/battle/Pve.h"
#include "resources/LoadSpriteManager.h"
#include "stores/MapEventData.h"
#include "ui/Com_HeroHeadIcon.h"
#include "ui/OpenUIManager.h"
#include "ui/UIManager.h"
#include "ui/item_looks.h"

static const Screen<Page_BanditsInfo> screen{EUIOderType::SupUI};

static auto& selected() { return MapEventData::Instance().mCurbanditsData; }

void Page_BanditsInfo::OnLoadedUIObj() {
  setOnClick([this] { close(); }, Btn_CheckpointInformationClose);
  setOnClick(bandits::buyAttempts, Btn_Add);
  setOnClick([this] { goBattle(selected()->Uid); }, Btn_GoBattle);

  // Keeps an earlier selection only while that army is still in the dictionary, and otherwise
  // takes the first one. This must come before refreshData(), which closes the screen if the
  // selected army is gone.
  const auto living = MapEventData::Instance().GetBanditsDict();
  if (living.empty()) selected().reset();
  else if (!selected() || !living.contains(selected()->Uid)) selected() = living.begin()->second;
  refreshData();
  listen(DispatcherName::UI_BanditsInfo_refresh, [this] { refreshData(); });
  GameMsgHandler::Send_Bandits_Info();
}

// Shows the latest data. Closes the screen if the selected bandits have been defeated.
void Page_BanditsInfo::refreshData() {
  Txt_Num.show(bandits::attempts());
  const auto living = MapEventData::Instance().GetBanditsDict();
  const auto* army = selected() ? living.find(selected()->Uid) : nullptr;
  // The button's handler dereferences selected(), so the button must stay disabled while nothing
  // is selected. An army that is already in a fight can't be attacked either.
  UIDataManager::setButtonEnable(*Btn_GoBattle, army && !army->IsFight);
  if (army) show(*army);
  else if (selected()) close();
}

void Page_BanditsInfo::show(const CLS_BanditsArmyInfo& army) {
  const auto* row = ConfigUtil::mConfigMapEnemyDataData[army.ConfigId];
  if (!row) return;
  Txt_CheckpointInformationTitle.say(row->Name);
  Txt_Desc.say(row->Desc);
  Txt_Power.show(LanguageManager::GetTextByKey("LangIns_0222_12") + std::to_string(row->Battleforce));
  MainManager::LoadSprite().setImageSprite(*Img_Icon, row->Icon);
  Txt_Time.say(army.IsFight ? "LangIns_0222_54" : "LangIns_0222_13");
  bandits::showFightTime(Txt_Info_Time, army);

  // Each refresh runs this again, so without the removal the icons would pile up.
  Tran_WarriorList->removeChildren();
  // The stage's Name is a list of monsters. The part of an entry before '_' is the key in the
  // monster table, so "101_2|102_1" would show monsters 101 and 102. Entries without a row are
  // skipped.
  if (const auto* stage = ConfigUtil::mConfigStageData[row->StageId])
    for (const auto entry : split(stage->Name, '|'))
      if (const auto* monster = ConfigUtil::mConfigMonsterData[entry.substr(0, entry.find('_'))])
        MainManager::UI()
            .createUI<Com_HeroHeadIcon>(*this, *Tran_WarriorList)
            .SetHeroHeadIcon(monster->Warriorid, monster->Level);
  Tran_ItemLsit.show(row->NecessaryAward + "|" + row->AwardShow);
}

void Page_BanditsInfo::close() {
  selected().reset();
  MainManager::UI().CloseUI(*this);
}

// Closes the screen without close(), so the selection stays until the battle request is sent. The
// callback captures the id and not the screen, which has been closed by then.
void Page_BanditsInfo::goBattle(std::int32_t uid) {
  if (MapEventData::Instance().mBanditsInfo.BanditsCount < 1) return bandits::buyAttempts();
  MainManager::UI().CloseUI(*this);
  MainManager::OpenUI().OpenPreBattle(ETeamType::征讨匪寇, [uid] {
    GameMsgHandler::Send_Bandits_Battle(uid);
    selected().reset();
  });
}
