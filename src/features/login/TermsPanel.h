#pragma once
// Part of the login screen: what the player agrees to before the first login.
#include <array>
#include <functional>

#include "layouts/Page_LoginNew.h"

class TermsPanel : public layout::TermsPanel<> {
public:
  std::function<void()> accepted;

  void SetPtotocol(std::string privacy, std::string policy);  // the addresses of the two pages

protected:
  void OnLoadedUIObj() override;

private:
  std::string mPrivacyLinkAddress, mPolicyLinkAddress;
  bool showing = false;  // the toggles move by themselves

  void flipped(const Toggle& toggle, bool on);
  void CheckTogAndBtn();
  static void tellConsent(const char* key);
};
