#pragma once
// A tab in the column of the offers screen, or of the rank races. Its owner binds its tap and says which one is chosen.
// Template: <use layout="SolBoonsTitle" name="Sol_BoonsTitle"/>.
#include "layouts/SolBoonsTitle.h"

struct CLS_PreferenceInfo;
struct ConfigActivityRank;

class SolBoonsTitle : public layout::SolBoonsTitle<> {
public:
  std::int32_t mConfigId = 0;  // the offer, or the race

  void SetSelect(std::int32_t id);

  // --- of an offer
  void SetData(const CLS_PreferenceInfo& offer);
  bool LoadRedHot();  // whether that has changed it

  // --- of a race
  void Init(const ConfigActivityRank& race);
  void LoadScrambleState();
  void RedActivityRankHot(bool show) { Img_Redot.setActive(show); }

private:
  bool _isCutDownTime = false;

  void colour(bool chosen);
};
