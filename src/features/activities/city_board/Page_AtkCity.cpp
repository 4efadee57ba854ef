/*
 * Shows the rows of a design table as cards and opens the details of the one that is tapped. The
 * season activity has an extra panel, which is filled once when the screen loads and then only
 * shown or hidden by ChooseActType.
 */
#include "features/activities/city_board/Page_AtkCity.h"

#include "data/tables/events.h"
#include "engine/format.h"
#include "ui/Com_WarriorAttributeShow.h"

static const Screen<Page_AtkCity> screen;

namespace {

constexpr int clanRanking = 1007, season = 1011;

// Returns the text key of an activity's status. The status comes from the design table, because the server sends none.
const char* statusOf(const ConfigCityActivity& activity) {
  return parseInt(activity.Tips) == 1 ? "LangEvents_10" : "LangIns_234";
}

}  // namespace

void SolatkcitydicItem::SetData(const ConfigCityActivity& activity) {
  Img_ActiveItembg.show(activity.Resource);
  Txt_ActivedicItemname1.say(activity.Name);
  Txt_ActivedicItemname2.say(activity.Desc);
  Txt_ActivedicItemname3.say(statusOf(activity));
}

void Page_AtkCity::OnLoadedUIObj() {
  load("TeseActivity13", "TeseActivity13");
  OpenActList();
  if (const auto* row = ConfigUtil::mConfigCityActivityData.find(season))
    Tran_SeasonActivity->LoadSeasonActivityInfo(*row,
                                                [this](const CLS_WarriorInfo& warrior) { OpenWarriorDetailWindow(warrior); });
  // If the id to reopen has no row, the screen stays on the cards.
  if (const auto* card = ConfigUtil::mConfigCityActivityData.find(cardToReopen())) ChooseActType(*card);
}

void Page_AtkCity::OpenActList() {
  const auto all = ConfigUtil::mConfigCityActivityData.rows([](const auto& row) { return row.Id != clanRanking; });
  // Four cards take 4 * 365 = 1460, so an area 1600 wide has 140 to spare and shrinks by that
  // much. A negative result means that the cards don't fit, and the width stays as it is.
  const float free = Tran_ActiveDicScrollArea->size().x - cardWidth * float(all.size());
  // If there is free space, makes the list as narrow as its cards, which centres them.
  if (free > 0) Tran_ActiveDicScrollArea->changeRect([free](Rect& rect) { rect.sizeDelta.x -= free; });
  ActiveDicScroll.show(all, [this](SolatkcitydicItem& card, const auto& entry) {
    // The entry is a pointer to a table row. The tap handler copies this pointer, because the list
    // itself is local to this function.
    const auto* activity = entry;
    card.SetData(*activity);
    card.tapped = [this, activity] { ChooseActType(*activity); };
  });
}

void Page_AtkCity::ChooseActType(const ConfigCityActivity& activity) {
  showDetail({activity.Id, activity.Name, activity.Desc, activity.Desc2, activity.Resource});
  status_.say(statusOf(activity));
  Tran_SeasonActivity.setActive(activity.Id == season);
  // The season panel shows the parts of Desc2 itself, so the common text would only repeat them
  // unsplit.
  if (activity.Id == season) Txt_CommonDec.setActive(false);
}

void Page_AtkCity::OpenWarriorDetailWindow(const CLS_WarriorInfo& warrior) {
  // Created on the first tap on a general, then reused for the next ones.
  if (!_warriorAttributeShow) _warriorAttributeShow = MainManager::UI().createUI<Com_WarriorAttributeShow>(*this);
  _warriorAttributeShow->SetWarriorInUi(warrior, *Tran_WarriorDetail);
}
