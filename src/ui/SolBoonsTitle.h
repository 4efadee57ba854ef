#pragma once
// A tab in the list of offers, or of rank races. Its owner binds the tap and marks the chosen tab. Use it in a layout as
// <use layout="SolBoonsTitle" name="Sol_BoonsTitle"/>.
#include "layouts/SolBoonsTitle.h"

struct CLS_PreferenceInfo;
struct ConfigActivityRank;

class SolBoonsTitle : public layout::SolBoonsTitle<> {
public:
  std::int32_t mConfigId = 0;  // id of the offer or race

  void SetSelect(std::int32_t id);

  // --- for an offer
  void SetData(const CLS_PreferenceInfo& offer);
  bool LoadRedHot();  // updates the red dot; true if it has changed

  // --- for a race
  void Init(const ConfigActivityRank& race);
  void LoadScrambleState();
  void RedActivityRankHot(bool show) { Img_Redot.setActive(show); }

private:
  bool _isCutDownTime = false;

  void colour(bool chosen);
};
