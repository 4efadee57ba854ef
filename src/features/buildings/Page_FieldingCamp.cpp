#include "features/buildings/Page_FieldingCamp.h"

#include "app/DispatcherName.h"
#include "app/Util.h"
#include "data/ConfigUtil.h"
#include "data/UIDataManager.h"
#include "data/tables/battles.h"
#include "data/tables/buildings.h"
#include "data/tables/warriors.h"
#include "engine/script/hook.h"
#include "features/worldmap/WorldMapManager.h"
#include "handlers/City.h"
#include "resources/LoadSpriteManager.h"
#include "ui/UIManager.h"

static const Screen<Page_FieldingCamp> screen;

namespace {

std::string nameOf(int camp) {
  const auto* guard = ConfigUtil::mConfigGuardData.find(camp);
  return guard ? LanguageManager::GetTextByKey(guard->Name) : "";
}

}  // namespace

void SolCamp::SetData(const CLS_CampInfo& camp, bool selected) {
  const auto alive = std::ranges::count_if(camp.DictCampNpc, [](const auto& each) { return each.second.IsAlive; });
  Txt_name->setText(nameOf(camp.Uid));
  Txt_alive->setText(Util::StringFormat("LangIns_20190628_058", alive, camp.DictCampNpc.size()));
  Img_select.setActive(selected);
}

void SoldefendersItem::SetData(const CLS_CampNpcInfo& data, DateTime revives) {
  const auto* stage = ConfigUtil::mConfigStageData[data.StageId];
  const auto* general = stage ? ConfigUtil::mConfigWarriorData[stage->WarriorId] : nullptr;
  MainManager::LoadSprite().setImageSprite(*Img_Icon, general ? general->SmallIcon : "");
  Txt_Name->setText(general ? LanguageManager::GetTextByKey(general->Name) : "");
  Txt_zhandouli->setText(stage ? std::to_string(stage->Battleforce) : "");
  Tran_IconMask.setActive(!data.IsAlive);
  if (data.IsAlive) return;
  if (!comtime) comtime = MainManager::UI().createUI<Com_Time>("Com_Time", *this, &Txt_chongshentime.node());
  comtime->SetTime(std::max((revives - UIDataManager::ServerDateTime()).TotalSeconds(), 0.0));
}

void Page_FieldingCamp::OnLoadedUIObj() {
  listen(DispatcherName::UI_G2C_Camp_Info, [this](const Payload& data) {
    const auto* answer = data.get<G2C_Camp_Info>();
    if (!answer) return;
    DictCamp = answer->DictCamp;
    told_ = UIDataManager::ServerDateTime();
    show();
  });
  CityBuildingPage::OnLoadedUIObj();
}

void Page_FieldingCamp::open(std::string_view tab) {
  Tran_defenders.setActive(tab == "defenders");
  if (tab == "defenders") GameMsgHandler::SendcampInfo(WorldMapManager::Instance().CurClickid);
}

void Page_FieldingCamp::show() {
  HOTFIX(this);
  camps_.show(int(DictCamp.size()), [this](SolCamp& row, int i) {
    const auto& camp = std::next(DictCamp.begin(), i)->second;
    row.SetData(camp, camp.Uid == shown_);
    setOnClick(
        [this, i] {
          shown_ = std::next(DictCamp.begin(), i)->second.Uid;
          show();
        },
        row.node());
  });
  const auto* camp = DictCamp.find(shown_);
  if (!camp) return;
  Txt_teamname->setText(nameOf(shown_));
  std::vector<CLS_CampNpcInfo> defenders;
  for (const auto& [key, defender] : camp->DictCampNpc) defenders.push_back(defender);
  defenderslist.show(int(defenders.size()), [this, defenders](SoldefendersItem& row, int i) {
    const auto& defender = defenders[std::size_t(i)];
    row.SetData(defender, told_.AddSeconds(defender.TsRevive.TotalSeconds()));
  });
}
