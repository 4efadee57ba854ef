#pragma once
// Screen of the player's generals. The player selects a general in the pack, which is a list. Panels show the selected general
// and contain the actions for him. Each panel has its own file (see GeneralPanel.h).
#include <memory>
#include <vector>

#include "data/UserDataManager.h"
#include "features/generals/Com_CultivationResult.h"
#include "features/generals/general_tabs.h"
#include "layouts/Page_General.h"

class Com_WarriorPack;
class Com_WarriorSell;
class GeneralPanel;

class Page_General : public layout::Page_General<> {
public:
  Page_General();
  ~Page_General() override;

  const Warrior& general() const { return chooseWariorData; }  // null if the player has no general
  void ShowWarriorInfo(const Warrior& warrior);

  void follow(const GeneralPlace& place);  // opens a tab, the pack, or the sale of generals
  void RightTogEvent(EGeneralToggle tab);  // opens a tab. If it is locked, a prompt names the required level
  void ClickUpLv();                        // opens the list of items that give experience
  static void showPrice(ui::Text& text, std::int64_t silver);
  void showResult(SuccessType type, const CLS_WarriorInfo& before) const;

  EEquipType OpenEquipType = EEquipType::武将武器;  // slot whose equipment is listed

protected:
  void OnLoadedUIObj() override;
  void OnRelease() override;
  void onDisable() override;

private:
  struct Tab;

  std::vector<std::unique_ptr<Tab>> tabs_;
  std::vector<std::unique_ptr<GeneralPanel>> panels_;
  Ref<Com_WarriorPack> warriorPack;
  Ref<Com_WarriorSell> warriorSell;
  Warrior chooseWariorData;
  EGeneralToggle tab_ = EGeneralToggle::BasicAttribute;  // the selected subtab, or the tab if it has none
  static inline GeneralPlace left_;                      // place to which the player returns from another screen

  void GeneralDataCallback();  // called after the data of generals, the bag or the player has changed
  void showLocks() const;
  const Tab* find(EGeneralToggle tab) const;
  bool isOpen(EGeneralToggle tab) const;
  void openPanels();  // opens the panels of the open tab
  Warrior first() const;
  static GeneralPlace firstPlace();
  void SetOpenWarInfoOrBag(bool openBag);  // true opens the pack, false opens the tabs
  void step(int by);
  void ControlChange();  // updates the arrows to the previous and next general
  void ClickSell();
  void ClickClose();
};
