// Banners for special activities, such as contests between clans, shown one after another.
#include <algorithm>

#include "app/CommonTool.h"
#include "app/GameSceneManager.h"
#include "data/features.h"
#include "data/row_name.h"
#include "data/tables/events.h"
#include "engine/tween.h"
#include "engine/ui/layout.h"
#include "features/activities/activity_lists.h"
#include "features/city/Page_CityUI.h"
#include "handlers/Acitvity.h"
#include "net/ScreenRequests.h"
#include "resources/LoadSpriteManager.h"
#include "ui/Countdown.h"
#include "ui/TextColorManager.h"

namespace {

// Requests the activities of the special entrance, builds a banner row for those with an entry in
// the carousel table, and slides through the rows in a loop. SpecialActivities sends the request
// on load, when the screen is shown again and when the open flag changes. The answer goes to
// LoadSpecialActivityInfo, which replaces the rows, lets each SolSpecialActivity fill itself, and
// restarts the slide. A row reads its activity's state only when it is filled, so a new state
// needs a new answer.
class SolSpecialActivity : public UIBase {
public:
  void InitData(const CLS_AcitvityInfo& activity, const ConfigActivityCarousel& banner) {
    MainManager::LoadSprite().setImageSprite(*Img_Icon, banner.BannerName);
    Txt_Name.show(nameOf(ConfigUtil::mConfigActivityData[activity.Id]));
    // A description in the banner's table row takes precedence, in red; the activity's state is
    // shown only without one.
    if (!CommonTool::IsValidConfigKey(banner.Desc)) return LoadState(activity);
    Txt_Des.say(banner.Desc);
    Txt_Des->setColor(TextColorManager::GetColorByIndex(textColor::red));
  }

private:
  Image Img_Icon{this, "Img_Icon"};
  Text Txt_Name{this, "Txt_Name"};
  Countdown Txt_Des{this, "Txt_Des"};

  void LoadState(const CLS_AcitvityInfo& activity) {
    using enum EActivityState;
    const auto state = activities::stateOf(activity);
    Txt_Des->setColor(TextColorManager::GetColorByIndex(state == Opening    ? textColor::cream
                                                        : state == WillOpen ? textColor::green
                                                                            : textColor::white));
    if (state != WillOpen) return Txt_Des.say(state == Closed ? "JZJB_DecTip7" : "ActivityStatus_dec3");
    // Only an activity that has yet to open gets here. When its countdown ends, the row's text is
    // out of date, so a refresh is requested.
    Txt_Des.countTo(activity.TimeOpen, {.prefix = "ActivityStatus_Time", .type = TimeState::HH_MM_SS, .words = false},
                    [] { ScreenRequests::Instance().refreshWithinMinute(); });
  }
};

class SpecialActivities : public CityPanel {
public:
  using CityPanel::CityPanel;

  void load() override {
    screen.listen([this](const G2C_Acitvity_List& answer) { LoadSpecialActivityInfo(answer); });
    // Set before the first refresh, so that followFlag sees no change and doesn't send a second
    // request.
    open_ = GameHelper::CheckIsSpecialActivityOpen();
    RequestSpecialActivityData();
  }
  void refresh() override { followFlag(); }
  void shown() override { RequestSpecialActivityData(); }

private:
  RowTemplate<SolSpecialActivity> Sol_SpecialActivity{&screen,
                                                      "Tran_HideUI/Tran_SpecialActivity/Btn_SpecialActivity/Sol_SpecialActivity"};

  bool open_ = false;  // true if special activities were open when this panel was last refreshed
  Tween _specialActivitySequence;

  static bool hasBanners();
  void followFlag();
  void RequestSpecialActivityData();
  void LoadSpecialActivityInfo(const G2C_Acitvity_List& answer);
  void DoSpecialActivityMove();
};

const CityPanel::Registration<SpecialActivities> registration{CityPanel::Place::SpecialActivities};

// Returns true if special activities are open, and the current scene has banners for them.
bool SpecialActivities::hasBanners() {
  const auto& scene = MainManager::Scene();
  return GameHelper::CheckIsSpecialActivityOpen() && (scene.IsField() || scene.IsBigMap() || scene.IsExileArmy());
}

// Shows or hides the banners if special activities begin or end while the city screen is open.
void SpecialActivities::followFlag() {
  const bool open = GameHelper::CheckIsSpecialActivityOpen();
  // Stores the new value and compares it with the old one; most refreshes end here without a
  // request.
  if (std::exchange(open_, open) == open) return;
  // Uses hasBanners rather than open, because the flag can be on in a scene that has no banners.
  screen.Tran_SpecialActivity.setActive(hasBanners());
  RequestSpecialActivityData();
}

void SpecialActivities::RequestSpecialActivityData() {
  if (hasBanners()) GameMsgHandler::Send_Acitvity_List(activities::specialEntrance);
}

void SpecialActivities::LoadSpecialActivityInfo(const G2C_Acitvity_List& answer) {
  // Lists for other entrances arrive as the same message type. The activities may also have ended
  // between request and answer.
  if (answer.Entrance != activities::specialEntrance || !hasBanners()) return;
  const auto all = activities::special(answer);
  const auto& banners = ConfigUtil::mConfigActivityCarouselData;
  // The answer holds the full list, so the old rows go first; otherwise banners would appear
  // twice.
  screen.Tran_SpecialActivityItems->removeChildren();
  for (const auto& activity : all)
    if (const auto* banner = std::ranges::find(banners, activity.Id, &ConfigActivityCarousel::ActivityId);
        banner != banners.end())
      Sol_SpecialActivity.make(*screen.Tran_SpecialActivityItems).InitData(activity, *banner);
  screen.Tran_SpecialActivity.setActive(!all.empty());
  DoSpecialActivityMove();
}

// Every few seconds, slides to the next banner, and puts the previous banner at the end of the column.
void SpecialActivities::DoSpecialActivityMove() {
  Node& column = *screen.Tran_SpecialActivityItems;
  // A new list can arrive in the middle of a slide. Without this, the old sequence would go on
  // moving the column next to the new one.
  _specialActivitySequence.kill();
  // Also completes each step of the loop: once the first row has moved to the end, the others
  // stand one row higher, and resetting the column to 0 keeps the visible banner in place.
  column.changeRect([](Rect& rect) { rect.anchoredPosition = {0, 0}; });
  // A single banner has nothing to slide to. The loop then rests until the next answer starts it
  // again.
  if (!screen.Tran_SpecialActivity->active() || column.children().size() < 2) return;
  // Moves the column by exactly one row height. With rows 80 high it goes from 0 to 80 in half a
  // second after a pause of 3, so a banner's turn takes 3.5 seconds.
  const auto slide = tween::anchoredMove(screen.scope(), column, {0, Sol_SpecialActivity.node().size().y}, 0.5);
  _specialActivitySequence = tween::sequence(screen.scope(), {tween::pause(3), slide}).onDone([this, &column] {
    // The row must change places before arrange, which then lays the rows out in their new order;
    // only after that may the next step reset the position.
    column.children().front()->setSiblingIndex(column.children().size());
    column.get<ui::Layout>()->arrange();
    DoSpecialActivityMove();
  });
}

}  // namespace
