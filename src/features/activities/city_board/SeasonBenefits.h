#pragma once
// Shows the current season's bonuses: two for all armies, and one for some generals. Also lists these generals.
#include "layouts/Page_AtkCity.h"
#include "protocol/core/WarriorRecords.h"

struct ConfigCityActivity;
struct ConfigSeasonWelfare;

class SeasonBenefits : public layout::SeasonBenefits<> {
public:
  using Tapped = std::function<void(const CLS_WarriorInfo&)>;
  void LoadSeasonActivityInfo(const ConfigCityActivity& activity, const Tapped& tapped);

private:
  Text descriptions_[3]{{this, "Txt_SeasonActivityDes1"}, {this, "Txt_SeasonActivityDes2"}, {this, "Txt_SeasonActivityDes3"}};
  Text benefits_[3]{{this, "Txt_Benifit1"}, {this, "Txt_Benifit2"}, {this, "Txt_Benifit3"}};

  void LoadBenifitInfo(const ConfigCityActivity& activity, const ConfigSeasonWelfare& welfare);
  void LoadRecommendWarriorList(const ConfigSeasonWelfare& welfare, const Tapped& tapped);
};
