/*
 * Shows all titles in a row that slides sideways, with one title enlarged in the middle. The
 * scroll bar's value is the only record of the row's position. Taps, arrow buttons and drags
 * change it through setPlace, and its changed event runs Zoom, which places and scales the titles
 * and renews the bonuses when another title reaches the middle. The player's own title comes from
 * lordMisc, and InitData renews its name, icon and award button on LordChanged.
 */
#include "features/tasks/Page_JueWei.h"

#include <algorithm>
#include <cmath>

#include "app/Util.h"
#include "data/GeneralAwardData.h"
#include "data/level_row.h"
#include "data/lord.h"
#include "data/player_news.h"
#include "data/tables/lord.h"
#include "data/tables/tasks.h"
#include "engine/display.h"
#include "features/tasks/nobility_bonuses.h"
#include "handlers/Profile.h"
#include "net/send.h"
#include "protocol/core/Title.h"
#include "resources/LoadSpriteManager.h"
#include "ui/Com_LittleRedDot.h"
#include "ui/EventTriggerListener.h"
#include "ui/OpenUIManager.h"
#include "ui/UIManager.h"

static const Screen<Page_JueWei> screen;

namespace {

constexpr float spacing = 170, ZoomScale = 1.5f;

}  // namespace

void Page_JueWei::OnLoadedUIObj() {
  ShowTitle(*Tran_title, "title_Function_Nobility");
  for (const auto& title : ConfigUtil::mConfigNobilityData) {  // the ids are 1, 2, 3…, so a title's index is its id minus 1
    auto& item = Sol_JueWeiItem.make();
    item.SetData(title);
    setOnClick([this, place = int(_itemTransforms.size())] { moveTo(place); }, item.node());
    EventTriggerListener::Get(item.node());  // this listener prevents the end of a drag from counting as a tap
    _itemTransforms.push_back(item);
  }
  // Counts from mTargetValue and not from focus_, so quick taps add up while the row is still
  // moving. moveTo stops at both ends.
  setOnClick([this] { moveTo(mTargetValue - 1); }, Btn_l);
  setOnClick([this] { moveTo(mTargetValue + 1); }, Btn_r);
  setOnClick([this] { ClickAward(); }, Img_Btn);
  setOnClick([] { MainManager::UI().open("Page_chaptertask"); }, Btn_examine);
  auto& drags = EventTriggerListener::Get(Tran_TopPanel.node());
  drags.drag.add(scope(), [this](const ui::PointerEvent& event) {
    // Stops a running tween, which would otherwise keep writing the position during the drag.
    moving_.kill();
    // A drag to the left has a negative delta and so raises the place. At a display scale of 1, a
    // drag of 85 to the left adds 85 / 170 = 0.5, which is half a title.
    setPlace(place() - event.delta.x / display().scale() / spacing);
  });
  // Zoom keeps focus_ at the title nearest to the middle, so the row comes to rest on a title and
  // not between two.
  drags.endDrag.add(scope(), [this](const ui::PointerEvent&) { moveTo(focus_); });
  auto& scrollbar = EventTriggerListener::Get(Scrb_Scrollbar.node());
  scrollbar.down.add(scope(), [this](const ui::PointerEvent&) { moving_.kill(); });
  scrollbar.up.add(scope(), [this](const ui::PointerEvent&) { moveTo(focus_); });
  Scrb_Scrollbar->changed.add(scope(), [this](float) { Zoom(); });
  listen([](const G2C_Title_GetAward& answer) { MainManager::OpenUI().OpenGeneralAward(answer.listAward); });
  listen<LordChanged>([this] { InitData(); });
  InitData();
  const auto* own = levelRow(ConfigUtil::mConfigNobilityData, lordMisc().TitleId);
  // If the player's title has no row, the screen starts at the first title.
  mTargetValue = own ? own->Id - 1 : 0;
  setPlace(float(mTargetValue));
  // Called directly, so that the first layout doesn't depend on the scroll bar raising its changed
  // event.
  Zoom();
}

// --- titles -------------------------------------------------------------------------------------------------------------

void Page_JueWei::SolJueWeiItem::SetData(const ConfigNobility& title) {
  MainManager::LoadSprite().setImageSprite(*Img_Icon, title.Icon);
  Txt_Name.say(title.Name);
}

// The value 1 stands for the last title. With 11 titles, a value of 0.5 gives 0.5 * 10 = 5, the
// sixth title.
float Page_JueWei::place() const { return Scrb_Scrollbar->value() * float(_itemTransforms.size() - 1); }

void Page_JueWei::setPlace(float place) { Scrb_Scrollbar->setValue(place / float(_itemTransforms.size() - 1)); }

void Page_JueWei::moveTo(int title) {
  // The inner max keeps the upper bound from dropping below 0 when there are no titles, since
  // std::clamp requires ordered bounds. With 10 titles, 12 becomes 9 and -1 becomes 0.
  mTargetValue = std::clamp(title, 0, std::max(int(_itemTransforms.size()) - 1, 0));
  moving_.kill();
  moving_ = tween::value(scope(), Ref(node()), place(), float(mTargetValue), 0.3, [this](float place) {
              setPlace(place);
            }).ease(Ease::OutQuad);
}

// Moves the row to the scroll bar's position. The title in the middle is larger than the others.
void Page_JueWei::Zoom() {
  for (std::size_t i = 0; i < _itemTransforms.size(); ++i) {
    // The size falls evenly with the distance from the middle: 1.5 in the middle, 1.25 at half a
    // title away, and 1 from a whole title on.
    const float away = float(i) - place(), size = 1 + (ZoomScale - 1) * std::max(0.0f, 1 - std::abs(away));
    _itemTransforms[i]->node().setPosition({away * spacing, 0, 0});
    _itemTransforms[i]->node().setScale({size, size, 1});
  }
  const int focus = int(std::lround(place()));
  // exchange stores the new focus before SetBonuses reads it. The check for an empty text lets the
  // bonuses appear at first, when the focus may equal the initial 0.
  if (std::exchange(focus_, focus) != focus || Txt_nowJue->text().empty()) SetBonuses();
}

// Shows the bonuses of the player's own title, and how much the title in the middle would add to them.
void Page_JueWei::SetBonuses() {
  const auto* own = levelRow(ConfigUtil::mConfigNobilityData, lordMisc().TitleId);
  // Turns the index back into an id: index 4 is the title with the id 5.
  const auto* seen = ConfigUtil::mConfigNobilityData[focus_ + 1];
  if (!own || !seen) return;
  const auto* chapter = ConfigUtil::mConfigBuiltData.find(seen->OpenChapter);
  Txt_nowJue.show(chapter ? Util::StringFormat("LangIns_20190628_035", LanguageManager::GetTextByKey(chapter->Name)) : "");
  bonuses_.show(int(std::size(nobilityBonuses)), [&](SolBonus& row, int index) {
    const auto& bonus = nobilityBonuses[index];
    // bonus.value is a pointer to a member, so the same field is read from both titles. With 20
    // for the player's title and 35 for the one in the middle, the gain is 15. For his own title
    // it is 0.
    row.show(bonus.label, own->*bonus.value, seen->*bonus.value - own->*bonus.value);
  });
}

void Page_JueWei::SolBonus::show(const char* name, double own, double gain) {
  Txt_name.say(name);
  Txt_own.show(numberText(own));
  Txt_gain.show("+" + numberText(gain));
  // Hides a gain of zero or less, so a plus sign doesn't appear in front of a negative number.
  Txt_gain.setActive(gain > 0);
}

// --- the player's own title ---------------------------------------------------------------------------------------------

void Page_JueWei::InitData() {
  UIDataManager::NobilityLv = lordMisc().TitleId;  // marks the title as seen
  const auto* own = levelRow(ConfigUtil::mConfigNobilityData, lordMisc().TitleId);
  if (!own) return;
  Txt_NowLv.say(own->Name);
  Img_NowIcon.show(own->Icon);
  // When TitleFlag is set, the button turns gray and loses its red dot, but it still reacts:
  // ClickAward then shows what the daily award contains.
  ChangeSpriteToGray(Img_Btn.node(), lordMisc().TitleFlag);
  Com_LittleRedDot::Show(*this, Img_Btn.node(), !lordMisc().TitleFlag, 0, {40, 36});
}

void Page_JueWei::ClickAward() {
  const auto* own = levelRow(ConfigUtil::mConfigNobilityData, lordMisc().TitleId);
  // This only sends the request. The awards are shown when G2C_Title_GetAward arrives, for which
  // OnLoadedUIObj has set up a listener.
  if (!lordMisc().TitleFlag) send(C2G_Title_GetAward{});
  else if (own) MainManager::OpenUI().OpenAwardBox(own->DailyReward);
}
