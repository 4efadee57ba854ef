/*
 * Loads the event web page into an area of the screen and, on closing, stores whether to skip it
 * for the day. The checkbox state lives in an engine service, so it outlasts the screen, but
 * CloseActyRank alone passes it on to MemoryHelper.
 */
#include "features/activities/Page_ActivityRank.h"

#include "app/UTLog.h"
#include "data/MemoryHelper.h"
#include "data/server_clock.h"
#include "engine/device.h"
#include "engine/engine.h"
#include "engine/sound.h"
#include "handlers/Notice.h"
#include "resources/MusicManager.h"
#include "ui/UIManager.h"

static const Screen<Page_ActivityRank> screen;

namespace {

struct EventPageChoice {
  bool notAgainToday = false;  // state of the checkbox, kept until the game is closed
};

}  // namespace

void Page_ActivityRank::OnLoadedUIObj() {
  auto& choice = engine().service<EventPageChoice>();
  Tog_Choose->setOn(choice.notAgainToday);
  Tog_Choose->changed.add(scope(), [&choice](bool on) { choice.notAgainToday = on; });
  for (Node* closes : {&Btn_Recep.node(), &Img_bg.node()}) setOnClick([this] { CloseActyRank(); }, *closes);
  ShowActivityRank();
}

void Page_ActivityRank::ShowActivityRank() {
  // Added before the page is loaded, so that an error during loading also reaches it.
  web._handlePageError.add(scope(), [](int, const std::string&) { MainManager::Music().mBGAudioSource().play(); });
  web.LoadWebView(device().call("EventPage"), &*RecTran_ShowAct);
}

void Page_ActivityRank::CloseActyRank() {
  web.DestroyWebView(true, true);
  // With the box unticked the day is empty, and storing it replaces a day saved earlier.
  const auto day = Tog_Choose->on() ? UIDataManager::ShortDate() : "";
  MemoryHelper::SetLoginDay(day);
  if (!day.empty()) UTLog::Log("保存的日期为:" + day);
  MainManager::UI().CloseUI(*this);
  UIDataManager::RefreshOpenActRan();
}
