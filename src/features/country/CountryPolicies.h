#pragma once
// The policies, over the main panel: the one in force comes first. While there is none, the king may choose.
#include "ui/Countdown.h"
#include "features/country/CountryConfirm.h"
#include "ui/ScrollList.h"

struct ConfigCountryPolicy;

class SolNatPolicy : public CountryPanel {
public:
  void InitData(const ConfigCountryPolicy& buffinfo);

protected:
  void OnLoadedUIObj() override;

private:
  Text Txt_GuoceName{this, "Txt_GuoceName"}, Txt_GuoceInfo{this, "Txt_GuoceInfo"};
  Image Img_GuoceIcon{this, "Img_Guocefram/Img_GuoceIcon"};
  Text Txt_DeftTime{this, "Txt_DeftTime"};
  Countdown Txt_TimeLine{this, "Txt_DeftTime/Txt_TimeLine"};
  Button Btn_ToUse{this, "Btn_ToUse"};
  const ConfigCountryPolicy* policy_ = nullptr;

  void showInForce(bool inForce);
  void OnClickNatPolicyToUse();
};

class CountryPolicies : public UIBase {
protected:
  void OnLoadedUIObj() override;

private:
  Tran Tran_titlepos{this, "Tran_Window/Tran_titlepos"}, Tran_GuoceInfoPos{this, "Tran_Window/Tran_GuoceInfoPos"};
  Button Img_StrategyClose{this, "Tran_Window/Img_StrategyClose"};
  RowTemplate<SolNatPolicy> Sol_NatPolicy{this, "Tran_Window/Sol_NatPolicy"};
  ScrollList<SolNatPolicy> list_{*this,
                                 Tran_GuoceInfoPos,
                                 Sol_NatPolicy,
                                 {.scrolltype = Com_ScrollComponent::ScrollType::horizontal, .cellsize = glm::vec2(280, 477)}};

  void RefreshStrategy();
};
