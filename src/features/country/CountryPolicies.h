#pragma once
// List of the country's policies, shown over the main panel. The active policy comes first. If none is active, the king can
// choose one.
#include "features/country/CountryConfirm.h"
#include "layouts/Page_Country.h"
#include "ui/ScrollList.h"

struct ConfigCountryPolicy;

class SolNatPolicy : public layout::SolNatPolicy<CountryPanel> {
public:
  void InitData(const ConfigCountryPolicy& buffinfo);

protected:
  void OnLoadedUIObj() override;

private:
  const ConfigCountryPolicy* policy_ = nullptr;

  void showInForce(bool inForce);
  void OnClickNatPolicyToUse();
};

class CountryPolicies : public layout::CountryPolicies<> {
protected:
  void OnLoadedUIObj() override;

private:
  ScrollList<SolNatPolicy> list_{*this,
                                 Tran_GuoceInfoPos,
                                 Sol_NatPolicy,
                                 {.scrolltype = Com_ScrollComponent::ScrollType::horizontal, .cellsize = glm::vec2(280, 477)}};

  void RefreshStrategy();
};
