#pragma once
// Shows the country's goals as stages on a progress bar. Each player can claim the award of every reached stage.
#include "layouts/Page_Country.h"
#include "protocol/world/Country.h"
#include "ui/Rows.h"

struct ConfigCountryTarget;

class SolTargetState : public layout::SolTargetState<> {
public:
  void InitData(const ConfigCountryTarget& target, ECountryTargetState state, bool selected);
};

class CountryTargets : public layout::CountryTargets<> {
public:
  void RefreshCountryTargetInfo();

protected:
  void OnLoadedUIObj() override;

private:
  Rows<SolTargetState> StateList{Sol_TargetState};

  struct Target {
    const ConfigCountryTarget* row;
    ECountryTargetState state;
    bool reached() const { return state == ECountryTargetState::已完成 || state == ECountryTargetState::已领取; }
  };
  std::vector<Target> OurTarget;
  std::size_t selected_ = 0;

  float placeOf(std::size_t index) const;  // position on the bar, from 0 to 1
  void ClickState(std::size_t index);
  void ToGetCountryTargetAwardClcik();
};
