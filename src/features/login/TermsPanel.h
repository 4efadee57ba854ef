#pragma once
// Part of the login screen: what the player agrees to before the first login.
#include <array>
#include <functional>

#include "ui/UIBase.h"

class TermsPanel : public UIBase {
public:
  std::function<void()> accepted;

  void SetPtotocol(std::string privacy, std::string policy);  // the addresses of the two pages

protected:
  void OnLoadedUIObj() override;

private:
  Button Btn_L{this, "ImageBgD/Tranl/Btn_L"}, Btn_R{this, "ImageBgD/Tranr/Btn_R"};
  Toggle Tog_1{this, "ImageBgD/Tog/Tog_1"}, Tog_2{this, "ImageBgD/Tog/Tog_2"};  // Tog_2 is up to the player
  Toggle Tog_3{this, "ImageBgD/Tog/Tog_3"}, Tog_4{this, "ImageBgD/Tog/Tog_4"};  // Tog_3 stands for all
  Button Btn_PrtOK{this, "ImageBgD/Btn_PrtOK"};

  std::string mPrivacyLinkAddress, mPolicyLinkAddress;
  bool showing = false;  // the toggles move by themselves

  void flipped(const Toggle& toggle, bool on);
  void CheckTogAndBtn();
  static void tellConsent(const char* key);
};
