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

void Page_BanditsInfo::OnLoadedUIObj() {
  setOnClick([this] { close(); }, Btn_CheckpointInformationClose);
  setOnClick(bandits::buyAttempts, Btn_Add);
  listen<G2C_Bandits_Buy>([this] { Txt_Num.show(bandits::attempts()); });
  Txt_Num.show(bandits::attempts());

  // As they are now: the selection may be older than the last news of them.
  auto& selected = MapEventData::Instance().mCurbanditsData;
  const auto living = MapEventData::Instance().GetBanditsDict();
  const auto* army = selected ? living.find(selected->Uid) : nullptr;
  if (!army && !living.empty()) army = &living.begin()->second;
  UIDataManager::setButtonEnable(*Btn_GoBattle, army && !army->IsFight);
  if (!army) return;
  selected = *army;
  show(*army);
  if (!army->IsFight) setOnClick([this, uid = army->Uid] { goBattle(uid); }, Btn_GoBattle);
}

void Page_BanditsInfo::show(const CLS_BanditsArmyInfo& army) {
  const auto* row = ConfigUtil::mConfigMapEnemyDataData[army.ConfigId];
  if (!row) return;
  Txt_CheckpointInformationTitle.say(row->Name);
  Txt_Desc.say(row->Desc);
  Txt_Power.show(LanguageManager::GetTextByKey("LangIns_0222_12") + std::to_string(row->Battleforce));
  MainManager::LoadSprite().setImageSprite(*Img_Icon, row->Icon);
  Txt_Time.say(army.IsFight ? "LangIns_0222_54" : "LangIns_0222_13");
  bandits::countFight(Txt_Info_Time, army);

  if (const auto* stage = ConfigUtil::mConfigStageData[row->StageId])
    for (const auto entry : split(stage->Name, '|'))
      if (const auto* monster = ConfigUtil::mConfigMonsterData[entry.substr(0, entry.find('_'))])
        MainManager::UI()
            .createUI<Com_HeroHeadIcon>("Com_HeroHeadIcon", *this, &*Tran_WarriorList)
            .SetHeroHeadIcon(monster->Warriorid, monster->Level);
  Tran_ItemLsit.show(row->NecessaryAward + "|" + row->AwardShow);
}

void Page_BanditsInfo::close() {
  MapEventData::Instance().mCurbanditsData.reset();
  MainManager::UI().CloseUI(*this);
}

void Page_BanditsInfo::goBattle(std::int32_t uid) {
  MainManager::UI().CloseUI(*this);
  MainManager::OpenUI().OpenPreBattle(int(ETeamType::征讨匪寇), [uid] {
    GameMsgHandler::Send_Bandits_Battle(uid);
    MapEventData::Instance().mCurbanditsData.reset();
  });
}
