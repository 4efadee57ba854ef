/*
 * Connects the 3D scene's messages to the page: a general who appears during the flight gets a
 * flag with a close time of 2, and those in the final row get flags with a close time of 0. The
 * skip button waits for its own message, and releasing the page clears the scene.
 */
#include "features/draws/Page_DrawCard.h"

#include "app/DispatcherName.h"
#include "features/guide/GuideManager.h"
#include "ui/UIManager.h"

static const Screen<Page_DrawCard> screen;

void Page_DrawCard::OnLoadedUIObj() {
  constexpr double briefly = 2;
  Btn_pass.setActive(false);
  Tran_endpage.setActive(false);
  setOnClick([] { DrawCardManager::Instance().Pass(); }, Btn_pass);
  setOnClick(
      [this] {
        Tran_flag.setActive(false);
        Tran_endpage.setActive(false);
        DrawCardManager::Instance().ReturnBanquetHall();
      },
      Btn_OK);
  listen(DispatcherName::UI_Draw_ShowPassBtn, [this] { Btn_pass.setActive(true); });
  listen(DispatcherName::UI_G2C_Draw_Warrior, [this](const CardShowInfo& card) { addFlag(card, briefly); });
  listen(DispatcherName::UI_G2C_Draw_WarriorLong, [this](const CardShowInfo& card) { addFlag(card, 0); });
  listen(DispatcherName::UI_G2C_Draw_ActorEnd, [this] { OnWarrior_ActorEnd(); });
}

void Page_DrawCard::OnRelease() { DrawCardManager::Instance().Clear(); }

void Page_DrawCard::addFlag(const CardShowInfo& card, double closeTime) {
  flags_.push_back(Sol_flagfab.make());
  flags_.back()->ShowItem(card, closeTime);
}

void Page_DrawCard::OnWarrior_ActorEnd() {
  // Empties flags_ at once, so that it then holds only the flags of the final row, which arrive
  // after this message.
  for (const auto& flag : std::exchange(flags_, {}))
    if (flag) flag->node().destroy();
  Btn_pass.setActive(false);
  Tran_endpage.setActive(true);
  GuideManager::Instance().GoNextGuide();
}
