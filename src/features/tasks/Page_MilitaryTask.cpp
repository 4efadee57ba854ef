/*
 * Divides the affairs in MapEventData into ordinary ones, listed as rows, and a weekly one, shown
 * beside them. Init rebuilds both parts from that store. It runs at once with what the store
 * holds, and again on each UI_MapEvent_Updata, for example after the request sent on opening has
 * been answered. Between updates, onUpdate renews only the remaining times.
 */
#include "features/tasks/Page_MilitaryTask.h"

#include <algorithm>

#include "app/DispatcherName.h"
#include "data/tables/tasks.h"
#include "features/guide/SystemGuideManager.h"
#include "features/tasks/affair_time.h"
#include "handlers/Login.h"
#include "stores/MapEventData.h"
#include "ui/GameGotoManager.h"
#include "ui/Page_help.h"
#include "ui/item_looks.h"

static const Screen<Page_MilitaryTask> screen;

using enum EAffairsState;

void Page_MilitaryTask::OnLoadedUIObj() {
  ShowTitle(*Tran_TopBg, "LangMilitaryAffairs_01");
  setOnClick(
      [this] {
        if (mWeekAff) handleAffair(*mWeekAff);
      },
      Btn_goBattle);
  setOnClick([] { MainManager::Goto().OnGoTo("Function_shop_jw"); }, Btn_goShop);
  setOnClick([] { Page_help::Open("90101801"); }, Btn_help);
  listen(DispatcherName::UI_MapEvent_Updata, [this] { Init(); });
  listen(DispatcherName::Net_CameBack, [] { MapEventData::SendRequestMapEvent(); });
  Init();
  MapEventData::SendRequestMapEvent();  // the affairs change each day and when the player reaches a new level
  SystemGuideManager::Instance().DoGuide(EFirstSysTech::军务对话);
}

void Page_MilitaryTask::Init() {
  constexpr int ordinary = 1, weekly = 2;  // values of ConfigAffairs::Type
  const auto& all = MapEventData::Instance().mMapEventData;
  const auto typeOf = [](const CLS_Affairs& affair) {
    const auto* row = affair.configid != 0 ? ConfigUtil::mConfigAffairsData[affair.configid] : nullptr;
    // An affair without an id or a config row gets type 0. It is then neither listed nor shown as
    // weekly, but still counts in the totals below. Because of this check, Com_mapEvent_item::Init
    // and showWeekly can rely on the row.
    return row ? row->Type : 0;
  };
  ordinary_.clear();
  // Without this reset, a weekly affair that is no longer in the store would stay on the screen.
  mWeekAff.reset();
  // If there are several weekly affairs, the last one is shown.
  for (const auto& affair : all)
    if (typeOf(affair) == ordinary) ordinary_.push_back(affair);
    else if (typeOf(affair) == weekly) mWeekAff = affair;
  rows_.show(int(ordinary_.size()), [this](Com_mapEvent_item& row, int index) { row.Init(ordinary_[std::size_t(index)]); });
  Txt_total.show(all.size());
  Txt_doing.show(std::ranges::count(all, 进行中, stateOf));
  Txt_finish.show(std::ranges::count(all, 已完成, stateOf));
  Tran_ui_r.setActive(mWeekAff.has_value());
  if (mWeekAff) showWeekly(*ConfigUtil::mConfigAffairsData[mWeekAff->configid]);
}

void Page_MilitaryTask::showWeekly(const ConfigAffairs& row) {
  // Indexed by the affair's state. The empty caption belongs to a running affair, for which
  // onUpdate writes the remaining time into the same text.
  constexpr const char* captions[]{"LangMilitaryAffairs_04", "", "LangMilitaryAffairs_08", "LangMilitaryAffairs_09"};
  Txt_boosName.say(row.Name);
  Txt_desc.say(row.Desc);
  Txt_RecommendCore.show(row.AffairsLevel);
  Img_diff.show(row.BigIcon);
  Tran_AwardGrid.show(row.AwardShow);
  Txt_gobttle.say(captions[std::clamp(mWeekAff->State, 0, 3)]);
  UIDataManager::setButtonEnable(*Btn_goBattle, stateOf(*mWeekAff) != 已领奖);
}

void Page_MilitaryTask::onUpdate() {
  rows_.eachShown([](Com_mapEvent_item& row, int) { row.refreshTime(); });
  // Rows renew their own time above. The weekly affair isn't a row, so it needs this separate
  // step.
  if (mWeekAff && stateOf(*mWeekAff) == 进行中) Txt_gobttle.show(timeLeft(*mWeekAff));
}
