#include "features/smithy/Page_WorkShop.h"

#include "data/UserDataManagerClient.h"
#include "data/building_rows.h"
#include "data/player_news.h"
#include "data/screen_state.h"
#include "stores/WarriorData.h"
#include "ui/Page_help.h"
#include "ui/chosen_tab.h"

static const Screen<Page_WorkShop> screen;

namespace {

// Returns the kind of equipment in a navigation link: 0 weapons, 1 helmets, 2 armour, 3 boots. Unknown names count as weapons.
int kindOf(std::string_view subTab) {
  static constexpr std::string_view kinds[]{"wuqi", "toukui", "kaijia", "zhanxue"};
  const auto at = std::ranges::find(kinds, subTab);
  return at == std::end(kinds) ? 0 : int(at - kinds);
}

}  // namespace

void Page_WorkShop::OnLoadedUIObj() {
  BuildingPage::OnLoadedUIObj();
  ShowTitle(*Tran_title, UIDataManager::GetBuildName(EBuildingType::工坊), {}, [] { Page_help::Open("901040"); });
  Tran_Forge.setActive(false);
  Tran_Intensify.setActive(false);
  Tran_EquipList->startsOver = true;
  // If a failed enhancement destroys the selected piece, the list selects no other piece. Otherwise, the player's next tap could
  // destroy that piece, too.
  Tran_EquipList->chooseNothingIfLost();
  Tran_EquipDetail->finished = [this](const IntensifyResult::News& news) { Tran_Result->ShowEquipIntensifyResult(news); };
  Tran_EquipList->chosen = [this](const WorkShopEquipInfo* piece) { showPiece(piece); };
  listen<BagChanged, GeneralsChanged>([this] {
    if (Tran_Intensify->activeSelf()) Tran_EquipList->refresh();
  });
  refresh({BuildSystemType::Fief, EBuildingType::工坊, UserDataManagerClient::GetIndexBuildType(EBuildingType::工坊)});
}

std::string Page_WorkShop::linkedTab(const UIDataManager::Link& link) {
  subTab_ = link.part;
  return link.tab;
}

void Page_WorkShop::open(std::string_view tab) {
  const bool works = tab == "equip" || tab == "recast", forges = !works && tab != "levelup";
  _isWp = tab == "recast";
  Tran_Forge.setActive(forges);
  Tran_Intensify.setActive(works);
  if (forges) openForge(tab);
  if (works) openEquipment();
  else showPiece(nullptr);  // also stops the enhancement if it is still being repeated
}

void Page_WorkShop::openForge(std::string_view tab) {
  if (tab == "Compose") return Tran_Forge->show({{subTab_ == "02" ? Rareitems : Compoundmater, "GongfangDec1"}}, 0);
  const int first = tab == "SuperEquip" ? WG_Arms : W_Arms;
  std::vector<ForgePanel::Kind> kinds;
  for (const auto* title : mWarriorTagName) kinds.push_back({first + int(kinds.size()), title});
  Tran_Forge->show(std::move(kinds), subTab_.empty() ? chosenTab<std::size_t>(*this) : std::size_t(kindOf(subTab_)));
}

// Opens the list of equipment. Selects the piece that another screen has requested in ChooseEquipData, if there is one.
void Page_WorkShop::openEquipment() {
  const auto wanted = std::exchange(WarriorData::Instance().ChooseEquipData, {});
  auto kind = chosenTab<EquipList::EItensifyType>(*this);
  if (const auto linked = std::exchange(subTab_, ""); !linked.empty()) kind = EquipList::EItensifyType(kindOf(linked));
  Tran_EquipList->open(wanted.Id != 0 ? EquipList::kindOf(wanted.EquipType) : kind, wanted.Id);
}

void Page_WorkShop::showPiece(const WorkShopEquipInfo* piece) {
  const bool any = !Tran_EquipList->pieces().empty();
  Txt_NoEquip.setActive(!piece && !any);
  Tran_choose.setActive(!piece && any);
  Tran_EquipDetail->show(_isWp ? nullptr : piece);
  Tran_WashPractice->show(_isWp ? piece : nullptr);
}
