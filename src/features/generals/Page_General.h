#pragma once
// The player's generals: the pack to pick one from, and everything that can be done with him. The screen is a frame; what the
// player sees of it are its panels, each in a file of its own (GeneralPanel.h).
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

  const Warrior& general() const { return chooseWariorData; }  // none where the player has nobody
  void ShowWarriorInfo(const Warrior& warrior);

  void follow(const GeneralPlace& place);  // from anywhere on the screen
  void RightTogEvent(EGeneralToggle tab);  // opens a tab, or says from which level on it can be
  void ClickUpLv();                        // to the items that give experience
  static void showPrice(ui::Text& text, std::int64_t silver);
  void showResult(SuccessType type, const CLS_WarriorInfo& before) const;

  EEquipType OpenEquipType = EEquipType::武将武器;  // the slot whose equipment is listed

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
  EGeneralToggle tab_ = EGeneralToggle::BasicAttribute;  // the innermost
  static inline GeneralPlace left_;                      // for another screen, which leads back there

  void GeneralDataCallback();  // there is news
  void showLocks() const;
  const Tab* find(EGeneralToggle tab) const;
  bool isOpen(EGeneralToggle tab) const;
  void openPanels();  // of the open tab
  Warrior first() const;
  static GeneralPlace firstPlace();
  void SetOpenWarInfoOrBag(bool openBag);  // the pack, or the tabs
  void step(int by);
  void ControlChange();  // the arrows
  void ClickSell();
  void ClickClose();
};
