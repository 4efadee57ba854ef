#pragma once
// One army's numbers, skills and buffs as they are now.
#include "layouts/Page_BattleText.h"

struct SoldierFormationInfo;
class Formation;

class SolBattlePlayerMsg : public layout::SolBattlePlayerMsg<> {
public:
  void refresh(const SoldierFormationInfo& army, const Formation* onTheField);

private:
  void showLines(Node& list, const std::vector<std::string>& lines) const;
};
