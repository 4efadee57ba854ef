// Tab with the general's bonds. A bond is a group of generals who get bonuses if the player owns all of them.
#include "features/generals/GeneralPanel.h"
#include "features/generals/bonds.h"
#include "ui/ScrollList.h"

namespace {

// Lists the bonds of a general, one SolwarriorcombinationItem for each. show() fetches them into
// bonds_, switches the note for an empty list and hands them to combinations_, which fills the
// items through SetData(). An item shows the bond's name, its members and its bonuses, in green if
// the bond is valid.
class SolwarriorcombinationItem : public UIBase {
public:
  void SetData(const CLS_WarriorCollect& bond) {
    showBondName(*Txt_combinationName, bond);
    Txt_combinationName1.show(bondMembers(bond));
    const auto lines = bondBonuses(bond);
    // Runs over the four texts and not over the lines, so that leftover texts are cleared: with
    // two lines, the third and fourth become empty. A fifth line would not be shown.
    for (std::size_t i = 0; i < std::size(bonuses_); ++i) {
      bonuses_[i]->setText(i < lines.size() ? lines[i] : "");
      bonuses_[i]->setColor(bond.Valid ? Color{0, 255, 0} : Color::white);
    }
  }

private:
  Text Txt_combinationName{this, "titlebg/Txt_combinationName"}, Txt_combinationName1{this, "Txt_combinationName1"};
  Text bonuses_[4]{{this, "Txt_combinationproperty1"},
                   {this, "Txt_combinationproperty2"},
                   {this, "Txt_combinationproperty3"},
                   {this, "Txt_combinationproperty4"}};
};

class BiographyTab : public GeneralPanel {
public:
  explicit BiographyTab(Page_General& screen) : GeneralPanel(screen, EGeneralToggle::WarriorBiography) {}

  void show(const CLS_WarriorInfo& general) override {
    // Kept in a member, so the data given to the list lives on after this call.
    bonds_ = bondsOf(general);
    screen.Tran_NoFetter.setActive(bonds_.empty());
    combinations_.show(bonds_, &SolwarriorcombinationItem::SetData, combinations_.switchTo(general.Id));
  }

private:
  static std::string path(std::string_view control) { return fmt::format("Tran_HeroInfo/Tran_Biography/{}", control); }

  RowTemplate<SolwarriorcombinationItem> Sol_warriorcombinationItem{&screen, path("Sol_warriorcombinationItem")};

  ScrollList<SolwarriorcombinationItem> combinations_{screen, screen.Tran_combinationScrollArea, Sol_warriorcombinationItem};
  std::vector<CLS_WarriorCollect> bonds_;
};

}  // namespace

std::unique_ptr<GeneralPanel> panels::biography(Page_General& screen) { return std::make_unique<BiographyTab>(screen); }
