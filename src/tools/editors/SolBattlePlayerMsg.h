#pragma once
// Shows developers an army's current attributes, skills and buffs.
#include "layouts/Page_BattleText.h"

struct SoldierFormationInfo;
class Formation;

class SolBattlePlayerMsg : public layout::SolBattlePlayerMsg<> {
public:
  void refresh(const SoldierFormationInfo& army, const Formation* onTheField);

private:
  void showLines(Node& list, const std::vector<std::string>& lines) const;
};
