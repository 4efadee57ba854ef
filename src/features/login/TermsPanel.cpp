/*
 * Connects the toggles and buttons of the terms panel. A click on a toggle goes through flipped(),
 * which copies Tog_3 to the other three, and CheckTogAndBtn() then derives Tog_3 and the state of
 * Btn_PrtOK from them. The confirm button stores that the terms were accepted, applies the push
 * choice, clears the toggles and calls accepted.
 */
#include "features/login/TermsPanel.h"

#include <fmt/format.h>

#include "app/prompt.h"
#include "data/LanguageManager.h"
#include "data/MemoryHelper.h"
#include "engine/date_time.h"
#include "engine/device.h"
#include "sdk/KestoSDK.h"

void TermsPanel::OnLoadedUIObj() {
  SetPtotocol(device().call("PrivacyPage"), device().call("PolicyPage"));
  setOnClick([this] { device().openUrl(mPolicyLinkAddress); }, Btn_L);
  setOnClick([this] { device().openUrl(mPrivacyLinkAddress); }, Btn_R);
  for (const auto* toggle : {&Tog_1, &Tog_2, &Tog_3, &Tog_4})
    (*toggle)->changed.add(scope(), [this, toggle](bool on) { flipped(*toggle, on); });
  setOnClick(
      [this] {
        if (!Btn_PrtOK->interactable()) return;
        MemoryHelper::SetValue(MemoryHelper::KEY_FIRST_GAME, 1);
        // Tog_2 must be read before flipped() clears it below.
        if (Tog_2->on()) KestoSDK::Instance().EnablePushService();
        else KestoSDK::Instance().DisablePushService();
        flipped(Tog_3, false);  // clears all boxes, because the next player may read the terms on the same screen
        if (accepted) accepted();
      },
      Btn_PrtOK);
  CheckTogAndBtn();
  mUIShowObj->setActive(false);
}

void TermsPanel::SetPtotocol(std::string privacy, std::string policy) {
  mPrivacyLinkAddress = std::move(privacy);
  mPolicyLinkAddress = std::move(policy);
}

void TermsPanel::flipped(const Toggle& toggle, bool on) {
  // Ignores the events that the setOn() calls below cause. Without this, Tog_3 would also trigger
  // the dated prompts of Tog_1 and Tog_2.
  if (updatingToggles_) return;
  if (&toggle == &Tog_1) promptWithDate(on ? "Function_NewAgree_14" : "Function_NewAgree_15");
  if (&toggle == &Tog_2) promptWithDate(on ? "Function_NewAgree_16" : "Function_NewAgree_17");
  updatingToggles_ = true;
  if (&toggle == &Tog_3)
    for (const auto* each : {&Tog_1, &Tog_2, &Tog_4}) (*each)->setOn(on);
  CheckTogAndBtn();
  updatingToggles_ = false;
}

void TermsPanel::CheckTogAndBtn() {
  Tog_3->setOn(Tog_1->on() && Tog_2->on() && Tog_4->on());
  // Tog_2 is optional: it counts for Tog_3 but doesn't block the button.
  const bool enough = Tog_1->on() && Tog_4->on();
  Btn_PrtOK->setInteractable(enough);
  ChangeSpriteToGray(Btn_PrtOK.node(), !enough);
}

void TermsPanel::promptWithDate(const char* key) {
  const auto today = DateTime::Now();
  // Pads month and day with zeros: 7 March 2024 becomes 2024.03.07.
  prompt(fmt::format("{}  {:04}.{:02}.{:02}", LanguageManager::GetTextByKey(key), today.Year(), today.Month(), today.Day()));
}
