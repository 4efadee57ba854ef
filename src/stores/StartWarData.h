#pragma once
// Conditions that the line-up for a battle must meet. For example, "2_4_2|3_1005_1" requires two generals of quality 4 or higher,
// and the general with the id 1005.
#include <map>
#include <string_view>

#include "app/Singleton.h"
#include "protocol/core/WarriorRecords.h"

class StartWarData : public Singleton<StartWarData> {
public:
  struct Condition {
    enum Kind { Job = 1, Quality, General };
    int kind = 0, value = 0;

    bool isMetBy(const CLS_WarriorInfo& general) const;
    auto operator<=>(const Condition&) const = default;
  };

  void SetFightingCond(std::string_view text);  // "" and "0" mean no conditions
  bool GetSpecial() const { return !CondNum.empty(); }
  const std::map<Condition, int>& GetSpecialData() const { return CondNum; }

  bool CondYes() const;                                             // true if the line-up meets all conditions
  bool JudgeCurItemCondConf(const CLS_WarriorInfo& warData) const;  // true if the general meets a condition, or if there are none

private:
  friend Singleton;
  StartWarData() = default;

  std::map<Condition, int> CondNum;  // number of generals that must meet each condition
};
