#pragma once
// The soldiers that the player is about to recruit, and their costs.
#include <algorithm>
#include <cstdint>

#include "app/Singleton.h"

class BarracksDataPro : public Singleton<BarracksDataPro> {
public:
  float Singlemc = 0, Singletk = 0, Singlelc = 0;           // cost of one soldier: wood, iron, grain
  float NeedtotleMc = 0, NeedtotleTk = 0, NeedtotleLc = 0;  // cost of all RecruitmentNum soldiers
  int RecruitmentNum = 1;

  // Stores the cost of one soldier. Returns how many soldiers the player can pay for.
  float GetMinnumRecruitment(std::int64_t usermc, std::int64_t usertk, std::int64_t userlc, float singlemc, float singletk,
                             float singlelc) {
    Singlemc = singlemc;
    Singletk = singletk;
    Singlelc = singlelc;
    return std::min({float(usermc) / singlemc, float(usertk) / singletk, float(userlc) / singlelc});
  }
  void GetNeedMaterial(int num) {
    RecruitmentNum = num;
    NeedtotleMc = float(num) * Singlemc;
    NeedtotleTk = float(num) * Singletk;
    NeedtotleLc = float(num) * Singlelc;
  }

private:
  friend Singleton;
  BarracksDataPro() = default;
};
