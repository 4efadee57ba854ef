#pragma once
// A tab in the list of offers, or in the list of rank races (events in which players compete for ranks). The screen that contains
// the tab must handle taps, and call SetSelect() to mark the chosen tab.
#include "layouts/SolBoonsTitle.h"

struct CLS_PreferenceInfo;
struct ConfigActivityRank;

class SolBoonsTitle : public layout::SolBoonsTitle<> {
public:
  std::int32_t mConfigId = 0;  // ConfigPreference::PreferenceId or, for a rank race, ConfigActivityRank::ActivityRankType

  void SetSelect(std::int32_t id);

  // --- for an offer
  void SetData(const CLS_PreferenceInfo& offer);
  bool LoadRedHot();  // updates the red dot; returns true if the dot has changed

  // --- for a rank race
  void Init(const ConfigActivityRank& race);
  void LoadScrambleState();
  void RedActivityRankHot(bool show) { Img_Redot.setActive(show); }

private:
  bool _isCutDownTime = false;

  void colour(bool chosen);
};
