#pragma once
// Recruiting in the fief. The screens of the barracks and of the gold purchase share the chosen number of soldiers.
#include <algorithm>
#include <optional>

#include "app/Singleton.h"
#include "engine/ordered_map.h"
#include "protocol/economy/BuildingRecords.h"

class BarracksDataPro : public Singleton<BarracksDataPro> {
public:
  float Singlemc = 0, Singletk = 0, Singlelc = 0;           // what a soldier costs: wood, iron, food
  float Mcmin = 0, Tkmin = 0, Lcmin = 0;                    // how many soldiers the player's stock of each pays for
  float NeedtotleMc = 0, NeedtotleTk = 0, NeedtotleLc = 0;  // what the chosen number costs
  int RecruitmentNum = 1;                                   // the chosen number

  std::optional<CLS_RecruitInfo> RecruitInfo;     // of the barracks asked about last
  CLS_BuildingPlayerInfo CurBuilding;             // whose recruits were ready last
  OrderedMap<std::int32_t, int> BarracksArmyDic;  // how many were ordered last, by the barracks' place
  bool IsBarracks = false;                        // the player collects soldiers, no resources

  // The smallest of the three.
  float GetMinnumRecruitment(std::int64_t usermc, std::int64_t usertk, std::int64_t userlc, float singlemc, float singletk,
                             float singlelc) {
    Singlemc = singlemc, Singletk = singletk, Singlelc = singlelc;
    Mcmin = float(usermc) / singlemc, Tkmin = float(usertk) / singletk, Lcmin = float(userlc) / singlelc;
    return std::min({Mcmin, Tkmin, Lcmin});
  }
  void GetNeedMaterial(int num) {
    NeedtotleMc = float(num) * Singlemc, NeedtotleTk = float(num) * Singletk, NeedtotleLc = float(num) * Singlelc;
  }

private:
  friend Singleton;
  BarracksDataPro() = default;
};
