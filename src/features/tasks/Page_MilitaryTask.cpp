#include "features/tasks/Page_MilitaryTask.h"

#include <algorithm>

#include "app/DispatcherName.h"
#include "data/ConfigUtil.h"
#include "data/LanguageManager.h"
#include "data/awards.h"
#include "data/number_texts.h"
#include "data/tables/tasks.h"
#include "engine/script/hook.h"
#include "features/guide/SystemGuideManager.h"
#include "features/tasks/affair_time.h"
#include "features/worldmap/MapEventData.h"
#include "handlers/Affairs.h"
#include "resources/LoadSpriteManager.h"
#include "ui/GameGotoManager.h"
#include "ui/Page_help.h"
#include "ui/TextColorManager.h"
#include "ui/item_looks.h"

static const Screen<Page_MilitaryTask> screen;

using enum EAffairsState;

namespace {

std::string text(std::string_view key) { return LanguageManager::GetTextByKey(key); }

EAffairsState stateOf(const CLS_Affairs& affair) { return EAffairsState(affair.State); }

std::string timeLeft(const CLS_Affairs& affair) { return UIDataManager::GetTimeStringBySeconds(int(secondsLeft(affair))); }

void open(const CLS_Affairs& affair) {
  MapEventData::Instance().mCurEvent = affair;
  MainManager::UI().OpenUI("Page_MapEvent_Info", EUIOderType::StackUI);
}

}  // namespace

// --- an affair of the list ----------------------------------------------------------------------------------------------

void Com_mapEvent_item::OnLoadedUIObj() {
  setOnClick([this] { open(affair_); }, Btn_goEvent);
  setOnClick([this] { GameMsgHandler::Send_C2G_MapEventBalance(affair_.AffairsIndex); }, Btn_over);
}

void Com_mapEvent_item::Init(const CLS_Affairs& affair) {
  struct Look {
    const char* text;  // a text key
    int color;
  };
  constexpr Look looks[]{
      {"LangIns_0225_44", 11}, {"LangIns_0225_37", 5}, {"LangIns_20190701_004", 10}, {"LangIns_20190701_005", 1}};
  affair_ = affair;
  const auto& row = *ConfigUtil::mConfigAffairsData[affair.configid];
  Txt_eventName->setText(text(row.Name));
  Txt_eventName->setColor(TextColorManager::GetColorByQuality(row.Quality + 1));
  MainManager::LoadSprite().setImageSprite(*Img_eventIcon, row.Icon);
  MainManager::LoadSprite().setImageSprite(*Img_frame, UIDataManager::mItemQuality(row.Quality + 1));
  constexpr const char* marks[]{"ui_common_zi_putong", "ui_common_zi_youxiu", "ui_common_zi_xiyou", "ui_common_zi_shishi"};
  const auto* mark = marks[std::clamp(row.Quality, 1, int(std::size(marks))) - 1];
  MainManager::LoadSprite().setImageSprite(*Img_type, mark, true);
  Txt_evenlevel->setText(std::to_string(row.AffairsLevel));
  const auto& look = looks[std::clamp(affair.State, 0, 3)];
  Txt_state->setText(text(look.text));
  Txt_state->setColor(TextColorManager::GetColorByIndex(look.color));
  Btn_goEvent.setActive(stateOf(affair) == 未激活 || stateOf(affair) == 进行中);
  Btn_over.setActive(stateOf(affair) == 已完成);
  refreshTime();
}

void Com_mapEvent_item::refreshTime() {
  if (stateOf(affair_) == 进行中) Txt_state->setText(text("LangIns_20190628_047") + timeLeft(affair_));
}

// --- all of them --------------------------------------------------------------------------------------------------------

void Page_MilitaryTask::OnLoadedUIObj() {
  ShowTitle(*Tran_TopBg, "LangMilitaryAffairs_01", [this] { MainManager::UI().CloseUI(*this); });
  setOnClick(
      [this] {
        if (!mWeekAff) return;
        if (stateOf(*mWeekAff) == 已完成) GameMsgHandler::Send_C2G_MapEventBalance(mWeekAff->AffairsIndex);
        else open(*mWeekAff);
      },
      Btn_goBattle);
  setOnClick([] { MainManager::Goto().OnGoTo("Function_shop_jw"); }, Btn_goShop);
  setOnClick([] { Page_help::Open("90101801"); }, Btn_help);
  listen(DispatcherName::UI_MapEvent_Updata, [this](const Payload&) { Init(); });
  Init();
  SystemGuideManager::Instance().DoGuide(EFirstSysTech::军务对话);
}

void Page_MilitaryTask::Init() {
  HOTFIX(this);
  constexpr int ordinary = 1, weekly = 2;  // ConfigAffairs::Type
  const auto& all = MapEventData::Instance().mMapEventData;
  const auto typeOf = [](const CLS_Affairs& affair) {
    const auto* row = affair.configid != 0 ? ConfigUtil::mConfigAffairsData[affair.configid] : nullptr;
    return row ? row->Type : 0;
  };
  ordinary_.clear();
  mWeekAff.reset();
  for (const auto& affair : all)
    if (typeOf(affair) == ordinary) ordinary_.push_back(affair);
    else if (typeOf(affair) == weekly) mWeekAff = affair;
  rows_.show(
      int(ordinary_.size()), [this](Com_mapEvent_item& row, int index) { row.Init(ordinary_[std::size_t(index)]); }, false);
  Txt_total->setText(std::to_string(all.size()));
  Txt_doing->setText(std::to_string(std::ranges::count(all, 进行中, stateOf)));
  Txt_finish->setText(std::to_string(std::ranges::count(all, 已完成, stateOf)));
  Tran_ui_r.setActive(mWeekAff.has_value());
  if (mWeekAff) showWeekly(*ConfigUtil::mConfigAffairsData[mWeekAff->configid]);
}

void Page_MilitaryTask::showWeekly(const ConfigAffairs& row) {
  constexpr const char* captions[]{"LangMilitaryAffairs_04", "", "LangMilitaryAffairs_08", "LangMilitaryAffairs_09"};
  Txt_boosName->setText(text(row.Name));
  Txt_desc->setText(text(row.Desc));
  Txt_RecommendCore->setText(std::to_string(row.AffairsLevel));
  MainManager::LoadSprite().setImageSprite(*Img_diff, row.BigIcon);
  const auto awards = parseAwards(row.AwardShow);
  awards_.show(int(awards.size()), [&](SolAwordItem& cell, int index) { cell.setItem(awards[std::size_t(index)]); });
  Txt_gobttle->setText(text(captions[std::clamp(mWeekAff->State, 0, 3)]));
  UIDataManager::setButtonEnable(*Btn_goBattle, stateOf(*mWeekAff) != 已领奖);
}

void Page_MilitaryTask::onUpdate() {
  rows_.eachShown([](Com_mapEvent_item& row, int) { row.refreshTime(); });
  if (mWeekAff && stateOf(*mWeekAff) == 进行中) Txt_gobttle->setText(timeLeft(*mWeekAff));
}
