/*
 * Hides the page for the first second, then shows it with its narration. Both ways out send the
 * same event through goOn.
 */
#include "features/login/Page_PreFace.h"

#include "app/DispatcherName.h"
#include "app/MessageDispatcher.h"
#include "resources/MusicManager.h"
#include "resources/sound_keys.h"

static const Screen<Page_PreFace> screen{EUIOderType::TopUI};

void Page_PreFace::OnLoadedUIObj() {
  setOnClick(goOn, Img_showContinueClick);
  setOnClick(goOn, Btn_Skip);
  Img_showContinueClick.setActive(false);
  delay(14, [this] {
    // Skip works from the start, so the page may already have been left when the 14 seconds are
    // over.
    if (isActive) Img_showContinueClick.setActive(true);
  });
  HideUI();
  delay(1, [this] {
    ShowUI();
    MainManager::Music().Play(CreateRoleGuide::createRole_kaiChangDuBai);
  });
}

void Page_PreFace::goOn() { MessageDispatcher::SendMessage(DispatcherName::UI_G2C_Login_PlayerCreate); }
