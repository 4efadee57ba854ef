#pragma once
// Screen of a military affair, which is a task for generals. The player selects one general per slot and starts the
// affair. The affair takes less time if the generals have the preferred troop types.
#include <optional>

#include "data/UserDataManager.h"
#include "features/tasks/SolMapEventWarriorItem.h"
#include "layouts/Page_MapEvent_Info.h"
#include "protocol/world/Affairs.h"
#include "ui/Com_HeroHeadIcon.h"
#include "ui/Rows.h"
#include "ui/ScrollList.h"

struct ConfigAffairs;

class Page_MapEvent_Info : public layout::Page_MapEvent_Info<> {
protected:
  void OnLoadedUIObj() override;
  void onUpdate() override;

private:
  Rows<SolMapEventWarriorItem> slots_{Sol_MapEventWarriorItem};

  // filters for the list of free generals: all troop types, or only one
  Toggle jobs_[4]{{this, "Tran_Screening/ScreeningWar/Tog_allSoldiers"},
                  {this, "Tran_Screening/ScreeningWar/Tog_Infantry"},
                  {this, "Tran_Screening/ScreeningWar/Tog_Cavalry"},
                  {this, "Tran_Screening/ScreeningWar/Tog_Archer"}};
  ScrollList<Com_HeroHeadIcon> freeList_{
      *this, Tran_freeList, {.scrolltype = Com_ScrollComponent::ScrollType::horizontal, .cellsize = glm::vec2(112)}};

  CLS_Affairs mCurData;
  const ConfigAffairs* mDataConfig = nullptr;
  std::vector<Warrior> chosen_;  // the selected general of each slot; null: empty slot
  std::size_t mSelectIndex = 0;
  std::vector<Warrior> mScreeningList;  // free generals that the player can select, after filtering
  std::optional<int> filter_;           // filter of mScreeningList; index in jobs_
  bool strongestFirst_ = false;

  bool canSelectGenerals() const;  // true until the affair has started
  void refreshState(const CLS_Affairs& affair);
  void refreshItem(bool fromStart = false);
  void refreshTime();
  std::vector<Warrior> pool() const;
  void listFree(std::optional<int> filter = {});  // fills mScreeningList; `filter`: index in jobs_
  void updateFree();
  void sortByPower();
  void emptySlot();
  void AffairsItemClick(std::size_t slot);
  void FreeItemClick(Warrior general);
  void AutoChoose();
  void act();
  void begin();
};
