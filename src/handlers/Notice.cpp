/*
 * Shows notices from the server, either as a page or as lines that scroll across the screen.
 * Activity notices and pushed rolling notices share run(), which decides whether a line can be
 * shown now. RefreshOpenActRan goes through the pages one call at a time and remembers its
 * progress for the account.
 */
#include "handlers/Notice.h"

#include "app/GameSceneManager.h"
#include "data/MemoryHelper.h"
#include "data/UserDataManagerServer.h"
#include "data/account.h"
#include "data/server_clock.h"
#include "engine/device.h"
#include "engine/engine.h"
#include "features/guide/GuideManager.h"
#include "net/Handlers.h"
#include "ui/GameGotoManager.h"
#include "ui/HorseLampDATA.h"
#include "ui/UIManager.h"

namespace {

// Kept as an engine service, not with the account, so a change of account alone doesn't reset it.
struct ActivityNotices {
  bool requested = false;
};

void systemNotice(const Received<G2C_Notice_System>& answer) {
  // Stores the text before the page opens, so that the page can read it.
  UserDataManagerServer::SetNotice(answer.body.Text);
  MainManager::UI().open("Page_Notice");
}

// Scrolls a line of text across the screen. Drops lines that arrive during a battle or while a scene loads.
void run(const HorseLampDATA& line) {
  if (MainManager::Scene().IsCanLoad()) MainManager::UI().setHorseLamp(line);
}

void activityNotice(const Received<G2C_Notice_Activity>& answer) {
  for (const auto& text : answer.body.ListText) run({.type = HorseLampDATA::RepeatedNotice, .text = text});
}

void rolling(const Received<G2C_Notice_Rolling>& push) {
  for (const auto& line : push.body.ListNoticeRolling) run({.type = line.Type, .text = line.Text, .Count = line.Count});
}

const Handlers handlers{
    on<G2C_Notice_System>("ReceiveSystemNotice", systemNotice).reads(),
    on<G2C_Notice_Activity>("ReceiveActivityNotice", activityNotice).readsWithoutRefresh(),
    on<G2C_Notice_Rolling>("ReceiveHorseLamp", rolling).push(),
    acts<G2C_Debug_Cmd>("Receive_GM_DebugCmd").marks().announce("GMA_G2C_DEBUG_CMD"),
};

}  // namespace

void GameMsgHandler::SendActivityNotice() {
  // Sets the flag before sending, so a second call sends nothing even if the first answer is still
  // on its way.
  if (!std::exchange(engine().service<ActivityNotices>().requested, true)) send(C2G_Notice_Activity{});
}

void UIDataManager::RefreshOpenActRan() {
  // Progress through the two notices; once system is true, later calls return at once.
  struct Notices {
    bool events = false, system = false;
  };
  auto& shown = account<Notices>();
  if (shown.system || MainManager::Goto().pending() || !GuideManager::Instance().GuideIsEnd() || !MainManager::Scene().IsField())
    return;
  const bool hasEvents = !device().call("EventPage").empty() && MemoryHelper::GetLoginDay() != ShortDate();
  // Marks the events as handled even if there are none. With events, the first call opens their
  // page and returns, the second requests the system notice, and the third does nothing. Without
  // events, the first call already requests the system notice.
  if (!std::exchange(shown.events, true) && hasEvents) return void(MainManager::UI().open("Page_ActivityRank"));
  shown.system = true;
  GameMsgHandler::SendSystemNotice();
}
