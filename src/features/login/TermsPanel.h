#pragma once
// Part of the login screen: the terms that the player accepts before his first login.
#include <array>
#include <functional>

#include "layouts/Page_LoginNew.h"

class TermsPanel : public layout::TermsPanel<> {
public:
  std::function<void()> accepted;

  void SetPtotocol(std::string privacy, std::string policy);  // sets the web addresses of the privacy policy and the terms

protected:
  void OnLoadedUIObj() override;

private:
  std::string mPrivacyLinkAddress, mPolicyLinkAddress;
  bool updatingToggles_ = false;  // if true, events of the toggles are ignored

  void flipped(const Toggle& toggle, bool on);
  void CheckTogAndBtn();
  static void promptWithDate(const char* key);
};
