#pragma once
// A slot that generals are picked into: the portrait flies in from the list, and back at a tap. Meanwhile he isn't in the pack.
// No screen has such slots yet.
#include "data/UserDataManager.h"
#include "ui/Com_BustHeadIcon.h"

class SolUpWarriorItem : public UIBase {
public:
  // Without a general the slot is emptied. `tranPos` is where his portrait returns to; an index of -1 keeps the slot's number.
  void SetUpWarrior(const Warrior& heroData, glm::vec3 initialPos, UIBase& screen, bool bMove, int dataIndex, Ref<Node> tranPos,
                    int index = -1);
  bool HavePrepare() const { return bool(_heroData); }
  int GetDataIndex() const { return DataIndex; }

  Ref<Node> MovePar;  // portraits fly below it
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
  std::int64_t returning_ = 0;  // whose portrait is on its way back

  void takeOut();
  void fly(glm::vec3 to, std::function<void()> arrived);
  void returnToPack();
  void OnRelease() override { returnToPack(); }
};
