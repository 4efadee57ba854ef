// Summary of the selected general's equipment, below the list of generals. Shows the filled equipment slots, and a mark if
// better equipment is available. A tap opens the equipment tab.
#include "data/unlocks.h"
#include "features/generals/GeneralPanel.h"
#include "features/generals/equipment.h"
#include "resources/LoadSpriteManager.h"

namespace {

// Draws four slot images from the equipment the selected general wears, and keeps no copy of that
// equipment. Each show() reads DictEquiped again, so the images follow any update that reaches the
// panel. load() only connects the tap, which hands over to the equipment tab through
// screen.follow().
class EquipSummary : public GeneralPanel {
public:
  using GeneralPanel::GeneralPanel;

  void load() override {
    screen.setOnClick([this] { screen.follow({EGeneralToggle::WarriorEquipement}); }, screen.Img_ClickEquipInfo);
  }

  void show(const CLS_WarriorInfo& general) override {
    // DictEquiped is keyed by the number of the equipment type. Only the presence of a key matters
    // here, so the icon stands for the slot and not for the particular piece.
    for (const auto& slot : slots_)
      MainManager::LoadSprite().setImageSprite(*slot.image,
                                               general.DictEquiped.contains(int(slot.type)) ? slot.worn : slot.empty);
    const bool open = UIDataManager::IsUnlock("Function_warrior_equip", false);
    // The mark needs both conditions: the equipment function is unlocked, and GetBetterEquipId
    // finds at least one piece.
    screen.Img_BetterChange.setActive(open && !GetBetterEquipId(general).empty());
  }

private:
  static std::string path(std::string_view control) { return fmt::format("Tran_WarriorPackParnt/Tran_EquipInfo/{}", control); }

  // Ties each type to its image and its two sprites, so a further slot needs one more entry and a
  // larger array size. The images can use `screen` here because the base class is constructed
  // before the members.
  struct {
    EEquipType type;
    Image image;
    const char *worn, *empty;
  } slots_[4]{{EEquipType::武将武器, {&screen, path("Img_Weapons")}, "ui_wjzb_wuqi_02", "ui_wjzb_wuqi_01"},
              {EEquipType::武将头盔, {&screen, path("Img_Helmet")}, "ui_wjzb_toukui_02", "ui_wjzb_toukui_01"},
              {EEquipType::武将铠甲, {&screen, path("Img_Armor")}, "ui_wjzb_kaijia_02", "ui_wjzb_kaijia_01"},
              {EEquipType::武将战靴, {&screen, path("Img_Shoes")}, "ui_wjzb_zhanxue_02", "ui_wjzb_zhanxue_01"}};
};

}  // namespace

std::unique_ptr<GeneralPanel> panels::equipmentSummary(Page_General& screen) { return std::make_unique<EquipSummary>(screen); }
