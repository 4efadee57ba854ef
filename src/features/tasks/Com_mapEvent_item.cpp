/*
 * Shows an affair as a list row and turns taps on it into one of three actions: claim the award,
 * open the info screen or open the description. The two screens get no argument. Instead, openOn
 * stores the affair in MapEventData::mCurEvent, and they read it from there. Init copies the
 * affair into affair_, which the click handlers and refreshTime use afterwards, so it has to run
 * before them.
 */
#include "features/tasks/Com_mapEvent_item.h"

#include <algorithm>

#include "data/LanguageManager.h"
#include "data/tables/tasks.h"
#include "features/tasks/affair_time.h"
#include "handlers/Affairs.h"
#include "stores/MapEventData.h"
#include "ui/TextColorManager.h"
#include "ui/UIManager.h"
#include "ui/item_looks.h"

using enum EAffairsState;

namespace {

void openOn(const CLS_Affairs& affair, const char* page) {
  // Has to come before open, because the opened screen reads mCurEvent while it loads.
  MapEventData::Instance().mCurEvent = affair;
  MainManager::UI().open(page);
}

}  // namespace

void handleAffair(const CLS_Affairs& affair) {
  if (stateOf(affair) == 已完成) GameMsgHandler::Send_C2G_MapEventBalance(affair.AffairsIndex);
  else openOn(affair, "Page_MapEvent_Info");
}

void Com_mapEvent_item::OnLoadedUIObj() {
  setOnClick([this] { handleAffair(affair_); }, Btn_goEvent);
  setOnClick([this] { handleAffair(affair_); }, Btn_over);
  setOnClick([this] { openOn(affair_, "Page_MapEvent"); }, Img_frame);
}

void Com_mapEvent_item::Init(const CLS_Affairs& affair) {
  struct Look {
    const char* text;  // text key
    int color;
  };
  constexpr Look looks[]{
      {"LangIns_0225_44", 11}, {"LangIns_0225_37", 5}, {"LangIns_20190701_004", 10}, {"LangIns_20190701_005", 1}};
  affair_ = affair;
  // The affair's configid must have a row here. Page_MilitaryTask::Init ensures this by passing
  // only affairs whose type it could look up.
  const auto& row = *ConfigUtil::mConfigAffairsData[affair.configid];
  Txt_eventName.say(row.Name);
  Txt_eventName->setColor(TextColorManager::GetColorByQuality(row.Quality + 1));
  Img_eventIcon.show(row.Icon);
  Img_frame.show(UIDataManager::mItemQuality(row.Quality + 1));
  constexpr const char* marks[]{"ui_common_zi_putong", "ui_common_zi_youxiu", "ui_common_zi_xiyou", "ui_common_zi_shishi"};
  // Qualities count from 1: quality 3 gives index 2, ui_common_zi_xiyou. A quality below 1 gets
  // the first mark, one above 4 the last.
  const auto* mark = marks[std::clamp(row.Quality, 1, int(std::size(marks))) - 1];
  Img_type.show(mark, true);
  Txt_evenlevel.show(row.AffairsLevel);
  const auto& look = looks[std::clamp(affair.State, 0, 3)];
  Txt_state.say(look.text);
  Txt_state->setColor(TextColorManager::GetColorByIndex(look.color));
  // At most one of the two buttons is active. An affair in the state 已领奖 shows neither.
  Btn_goEvent.setActive(stateOf(affair) == 未激活 || stateOf(affair) == 进行中);
  Btn_over.setActive(stateOf(affair) == 已完成);
  refreshTime();
}

void Com_mapEvent_item::refreshTime() {
  // Replaces the state text from Init. In the other states that text stays.
  if (stateOf(affair_) == 进行中) Txt_state.show(LanguageManager::GetTextByKey("LangIns_20190628_047") + timeLeft(affair_));
}
