#pragma once
// All pieces of the generals' equipment, worn or not, one kind at a time. One of them is chosen: the page beside the list is
// about it. The bag has this list, and the smithy.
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
  std::string EquipedWarriorNameAndItsyLv{};  // who wears it

  std::int64_t id() const { return mInfo->Id; }
};

class EquipList : public layout::EquipList<> {
public:
  enum EItensifyType { Arms, Helmet, Armor, Boots };
  enum class Order { Intensify, Quality };  // what comes first after being worn

  std::function<void(const WorkShopEquipInfo* piece)> chosen;  // also runs with news of it; null: nothing is chosen
  bool startsOver = false;                                     // at a tap on the kind that shows

  void open(EItensifyType type, std::int64_t piece = 0);  // 0: the first one
  void refresh();                                         // the player's equipment has changed
  void sortBy(Order order);

  void keepsNoLostPiece() { cells_.replacesLost = false; }  // chooses nothing when the chosen piece is gone

  const std::vector<WorkShopEquipInfo>& pieces() const { return cells_.entries(); }
  const WorkShopEquipInfo* selected() const { return cells_.selected(); }
  static const char* title(EItensifyType type);  // a text key
  static EItensifyType kindOf(std::int32_t equipType);

protected:
  void OnLoadedUIObj() override;

private:
  Toggle titles_[4]{{this, "Tran_IntensifyTitle/Tog_Arms"},
                    {this, "Tran_IntensifyTitle/Tog_Helmet"},
                    {this, "Tran_IntensifyTitle/Tog_Armor"},
                    {this, "Tran_IntensifyTitle/Tog_Boots"}};
  ChoiceList<Com_PropIcon, WorkShopEquipInfo, &WorkShopEquipInfo::id> cells_{
      *this, Tran_ScorllView, "Com_PropIcon", {.cellsize = glm::vec2(116, 116), .ConstraintCount = 5}};

  EItensifyType mEquipType = Arms;
  Order order_ = Order::Intensify;

  void OnTitleBtnClick(EItensifyType type);
  std::vector<WorkShopEquipInfo> sorted() const;  // all pieces of the shown kind
  void fill(Com_PropIcon& cell, const WorkShopEquipInfo& piece, bool isChosen);
};
