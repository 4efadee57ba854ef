#pragma once
// Screen of the player's generals. The player selects a general in a list and improves him on several tabs. The tabs are
// implemented by subclasses of GeneralPanel.
#include <functional>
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

  const Warrior& general() const { return chooseWariorData; }  // the selected general; null: none
  void ShowWarriorInfo(const Warrior& warrior);

  void follow(const GeneralPlace& place);  // opens a tab, the list of generals, or the dialog for selling generals
  void RightTogEvent(EGeneralToggle tab);  // opens a tab, or shows the required level if the tab is locked
  void ClickUpLv();                        // opens the list of items that raise the general's experience
  static void showPrice(ui::Text& text, std::int64_t silver);
  // Calls `show` as soon as the general's stars, rank or enhancement differ from `before`. The server can send the new data before
  // or after its answer.
  Task<> whenChanged(CLS_WarriorInfo before, std::function<void(const CLS_WarriorInfo& after)> show);
  void showResult(SuccessType type, const CLS_WarriorInfo& before);

  EEquipType OpenEquipType = EEquipType::武将武器;  // selected slot on the equipment tab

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
  EGeneralToggle tab_ = EGeneralToggle::BasicAttribute;  // the open subtab, or the open tab if it has no subtabs
  static inline GeneralPlace placeToReopen_;             // the tab that opens when the player returns from another screen

  void GeneralDataCallback();  // updates the screen after a change of generals, the bag or the player's data
  void showLocks() const;
  const Tab* find(EGeneralToggle tab) const;
  bool isOpen(EGeneralToggle tab) const;
  void openPanels();  // calls GeneralPanel::open() for the panels on the open tab
  Warrior first() const;
  static GeneralPlace firstPlace();
  void SetOpenWarInfoOrBag(bool openBag);  // true: shows the list of generals. False: shows the selected general's tabs
  void step(int by);
  void ControlChange();  // shows or hides the arrows that select the previous and the next general
  void ClickSell();
  void ClickClose();
};
