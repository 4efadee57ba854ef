/*
 * Requests the system notice at the first call that finds no pending goto, a finished guide and a
 * field scene. An earlier call leaves IsNeedShow set, so a later one can try again.
 */
#include "features/login/system_notice.h"

#include "app/GameSceneManager.h"
#include "app/MainManager.h"
#include "data/account.h"
#include "engine/log.h"
#include "features/guide/GuideManager.h"
#include "handlers/Notice.h"
#include "ui/GameGotoManager.h"

namespace {
struct SystemNotice {
  bool IsNeedShow = true;
};
}  // namespace

void UIDataManager::RefreshOpenActRan() {
  auto& notice = account<SystemNotice>();
  if (!notice.IsNeedShow || MainManager::Goto().pending() || !GuideManager::Instance().GuideIsEnd() ||
      !MainManager::Scene().IsField())
    return;
  notice.IsNeedShow = false;
  GameMsgHandler::SendSystemNotice();
}
