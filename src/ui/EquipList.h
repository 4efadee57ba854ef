#pragma once
// A list of the player's equipment, with a tab for each kind, such as helmets. It also contains the pieces that generals wear.
#include <functional>

#include "data/UserDataManager.h"
#include "layouts/EquipList.h"
#include "ui/ChoiceList.h"
#include "ui/Com_PropIcon.h"

struct ConfigEquip;

struct WorkShopEquipInfo {
  Equip mInfo;
  const ConfigEquip* row = nullptr;
  bool mEquiped = false;
  bool Isbound = false;                       // can't be traded
  std::string EquipedWarriorNameAndItsyLv{};  // name and advancement level of the general who wears the piece

  std::int64_t id() const { return mInfo->Id; }
};

class EquipList : public layout::EquipList<> {
public:
  enum EItensifyType { Arms, Helmet, Armor, Boots };
  enum class Order { Intensify, Quality };  // sorts the pieces by enhancement level or by quality; worn pieces come first

  // Runs after a piece was chosen, and after the list was updated. `piece` is null if nothing is chosen.
  std::function<void(const WorkShopEquipInfo* piece)> chosen;
  bool startsOver = false;  // true: a tap on the tab that is already open scrolls to the top and chooses the first piece

  void open(EItensifyType type, std::int64_t piece = 0);  // `piece`: id of the piece to choose; 0: the first
  void refresh();                                         // updates the list; call it when the player's equipment has changed
  void sortBy(Order order);

  void chooseNothingIfLost() { cells_.replacesLost = false; }  // if the chosen piece no longer exists, refresh() chooses no other

  const std::vector<WorkShopEquipInfo>& pieces() const { return cells_.entries(); }
  const WorkShopEquipInfo* selected() const { return cells_.selected(); }
  static const char* title(EItensifyType type);  // returns the key of the tab's translated title
  static EItensifyType kindOf(std::int32_t equipType);

protected:
  void OnLoadedUIObj() override;

private:
  Toggle titles_[4]{{this, "Tran_IntensifyTitle/Tog_Arms"},
                    {this, "Tran_IntensifyTitle/Tog_Helmet"},
                    {this, "Tran_IntensifyTitle/Tog_Armor"},
                    {this, "Tran_IntensifyTitle/Tog_Boots"}};
  ChoiceList<Com_PropIcon, WorkShopEquipInfo, &WorkShopEquipInfo::id> cells_{
      *this, Tran_ScorllView, {.cellsize = glm::vec2(116, 116), .ConstraintCount = 5}};

  EItensifyType mEquipType = Arms;
  Order order_ = Order::Intensify;

  void OnTitleBtnClick(EItensifyType type);
  std::vector<WorkShopEquipInfo> sorted() const;  // all pieces on the open tab
  void fill(Com_PropIcon& cell, const WorkShopEquipInfo& piece, bool isChosen);
};
