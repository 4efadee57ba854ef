#pragma once
// Slot for a general whom the player selects from a list. The portrait moves from the list to the slot, and back when the player
// taps the slot. No screen uses this class yet.
#include "data/UserDataManager.h"
#include "ui/Com_BustHeadIcon.h"

class SolUpWarriorItem : public UIBase {
public:
  // `heroData`: null empties the slot. `tranPos`: node to which the portrait returns. `index`: -1 keeps the slot's old number.
  void SetUpWarrior(const Warrior& heroData, glm::vec3 initialPos, UIBase& screen, bool bMove, int dataIndex, Ref<Node> tranPos,
                    int index = -1);
  bool HavePrepare() const { return bool(_heroData); }
  int GetDataIndex() const { return DataIndex; }

  Ref<Node> MovePar;  // parent node of the portrait while it moves
  int Index = 0;

protected:
  void OnLoadedUIObj() override;

private:
  Button Btn_Symbol{this, "Btn_Symbol"};
  Tran Tran_Symbol{this, "Tran_Symbol"};

  Warrior _heroData;
  Ref<Com_BustHeadIcon> HeroItem;
  Ref<Node> TempTranPos;
  int DataIndex = -1;
  std::int64_t returning_ = 0;  // id of the general whose portrait moves back to the list; 0 for none

  void takeOut();
  void fly(glm::vec3 to, std::function<void()> arrived);
  void returnToPack();
  void OnRelease() override { returnToPack(); }
};
