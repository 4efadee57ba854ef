#pragma once
// All pieces of the generals' equipment, worn or not, one kind at a time. One of them is chosen: the page beside the list is
// about it. The bag has this list, and the smithy.
#include <functional>

#include "data/UserDataManager.h"
#include "layouts/EquipList.h"
#include "ui/Com_PropIcon.h"
#include "ui/ScrollList.h"

struct ConfigEquip;

struct WorkShopEquipInfo {
  Equip mInfo;
  const ConfigEquip* row = nullptr;
  bool mEquiped = false;
  bool Isbound = false;                       // can't be traded
  std::string EquipedWarriorNameAndItsyLv{};  // who wears it
};

class EquipList : public layout::EquipList<> {
public:
  enum EItensifyType { Arms, Helmet, Armor, Boots };
  enum class Order { Intensify, Quality };  // what comes first after being worn

  // Now, or again with news of it; none: there is nothing of this kind.
  std::function<void(const WorkShopEquipInfo* piece)> chosen;
  bool startsOver = false;  // at a tap on the kind that shows

  void open(EItensifyType type, std::int64_t piece = 0);  // 0: the first one
  void refresh();                                         // the player's equipment has changed
  void sortBy(Order order);

  const std::vector<WorkShopEquipInfo>& pieces() const { return mEquipList; }
  const WorkShopEquipInfo* selected() const { return find(selected_); }
  static const char* title(EItensifyType type);  // a text key
  static EItensifyType kindOf(std::int32_t equipType);

protected:
  void OnLoadedUIObj() override;

private:
  Toggle titles_[4]{{this, "Tran_IntensifyTitle/Tog_Arms"},
                    {this, "Tran_IntensifyTitle/Tog_Helmet"},
                    {this, "Tran_IntensifyTitle/Tog_Armor"},
                    {this, "Tran_IntensifyTitle/Tog_Boots"}};
  ScrollList<Com_PropIcon> cells_{
      *this, Tran_ScorllView, "Com_PropIcon", {.cellsize = glm::vec2(116, 116), .ConstraintCount = 5}};

  std::vector<WorkShopEquipInfo> mEquipList;
  EItensifyType mEquipType = Arms;
  Order order_ = Order::Intensify;
  std::int64_t selected_ = 0;  // the piece's id

  const WorkShopEquipInfo* find(std::int64_t piece) const;
  void OnTitleBtnClick(EItensifyType type);
  void InitEquipList();
  void show(bool fromStart);
  void fill(Com_PropIcon& cell, const WorkShopEquipInfo& piece);
  void OnEquipBtnClick(std::int64_t piece);
};
