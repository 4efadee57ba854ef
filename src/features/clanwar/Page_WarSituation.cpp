// Dialog with news of the clan's wars. It looks like a paper scroll that unrolls.
#include "layouts/Page_WarSituation.h"

#include "engine/tween.h"
#include "features/clanwar/WarNotices.h"
#include "features/worldmap/WorldMapManager.h"
#include "handlers/Guild.h"
#include "stores/ClanDataManager.h"
#include "ui/OpenUIManager.h"
#include "ui/UIManager.h"

// Shows one notice at a time from a WarNotices object and redraws after each change to it. A
// notification from the server isn't shown directly: it triggers a new request, and the answer
// rebuilds the notices from the shared store.
class Page_WarSituation : public layout::Page_WarSituation<> {
  WarNotices notices_;

  void OnLoadedUIObj() override {
    setOnClick(closer(), Img_bgd);
    setOnClick([this] { ToRefuseClick(); }, Btn_noto);
    setOnClick([this] { LetGoClick(); }, Btn_hapto);
    setOnClick([this] { notices_.turn(1), ShowWarSituation(); }, Btn_NextPanel);
    setOnClick([this] { notices_.turn(-1), ShowWarSituation(); }, Btn_UpPanel);
    listen<G2C_Guild_ListLogSituation>([this] { ClanListLogSituation(); });
    listen<G2C_Guild_NotifySituation>([] { GameMsgHandler::SendRequestSituation(); });
    Tran_Buttons.setActive(false);
    GameMsgHandler::SendRequestSituation();

    constexpr double seconds = 2;
    // Only the rollers are animated. The paper's width follows from their position in
    // onLateUpdate, so the two can't drift apart.
    tween::localMove(scope(), Img_Leftbom.node(), {-275, 0, 0}, seconds);
    tween::localMove(scope(), Img_Rightbom.node(), {275, 0, 0}, seconds);
  }

  // Makes the visible part of the paper wider while its two rollers move apart.
  void onLateUpdate() override {
    if (!isShowUILoaded()) return;
    // The rollers stand at equal distances from the centre, so the right one's position is half
    // the width: at its end position of 275 the paper is 550 wide.
    const float width = 2 * Img_Rightbom.node().position().x;
    // Once the rollers have stopped, the width stays the same and the layout is left alone.
    if (RecTran_Mask->size().x != width) RecTran_Mask->changeRect([width](Rect& rect) { rect.sizeDelta.x = width; });
  }

  void ClanListLogSituation() {
    WarNotices news(ClanDataManager::Instance().ClanMilitaryIntelligenceList);
    news.turnToSame(notices_);  // stays at the notice that the player is reading
    // The old notices are replaced only now, because turnToSame above still needs to read the
    // visible one.
    notices_ = std::move(news);
    ShowWarSituation();
  }

  void ShowWarSituation() {
    Tran_Buttons.setActive(!notices_.empty());
    // Must return here when there are no notices, because text() reads the visible notice and
    // would throw.
    if (notices_.empty()) return Txt_info.say("JunQing_None");
    Txt_info.show(notices_.text());
    Txt_Count.show(notices_.counter());
  }

  void ToRefuseClick() {
    notices_.dismiss();
    ShowWarSituation();
    // Dismissing the last notice closes the dialog.
    if (notices_.empty()) MainManager::UI().CloseUI(*this);
  }

  void LetGoClick() {
    // The city must be read before ToRefuseClick dismisses the notice; afterwards city() would
    // belong to another notice or throw. The lambda doesn't capture the dialog, which may be
    // closed before it runs.
    const auto go = [city = notices_.city()] {
      MainManager::OpenUI().OpenCityUIAfterCloseAll();
      MainManager::WMap().JumpToCity(city);
    };
    ToRefuseClick();
    MainManager::WMap().onMap(go);
  }
};

static const Screen<Page_WarSituation> screen{EUIOderType::SupUI};
