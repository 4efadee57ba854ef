/*
 * Requests the system notice once per SystemNotice state, as soon as the guide has ended and the
 * player is in the field scene.
 */
#include "features/buildings/system_notice.h"

#include "app/GameSceneManager.h"
#include "app/MainManager.h"
#include "data/account.h"
#include "engine/log.h"
#include "engine/script/hook.h"
#include "features/guide/GuideManager.h"
#include "handlers/Notice.h"

namespace {
struct SystemNotice {
  bool IsNeedShow = true;
};
}  // namespace

void UIDataManager::RefreshOpenActRan() {
  HOTFIX();
  auto& notice = account<SystemNotice>();
  const bool linkPending = notBuilt("GameGotoManager.mGotoId", false);
  if (!notice.IsNeedShow || linkPending || !GuideManager::Instance().GuideIsEnd() || !MainManager::Scene().IsField()) return;
  // Changes only after all checks have passed, so a call that comes too early leaves the request
  // to a later one.
  notice.IsNeedShow = false;
  GameMsgHandler::SendSystemNotice();
}
