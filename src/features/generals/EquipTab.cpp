// Tab with the general's equipment, and a list of the unused equipment for the selected slot.
#include "app/prompt.h"
#include "data/LanguageManager.h"
#include "data/UserDataManagerClient.h"
#include "data/tables/items.h"
#include "data/unlocks.h"
#include "features/generals/GeneralPanel.h"
#include "features/generals/equipment.h"
#include "handlers/Equip.h"
#include "resources/LoadSpriteManager.h"
#include "stores/WarriorData.h"
#include "ui/Com_DecTip.h"
#include "ui/GameGotoManager.h"
#include "ui/OpenUIManager.h"
#include "ui/ScrollList.h"
#include "ui/equip_questions.h"
#include "ui/item_looks.h"

namespace {

using Tip = Com_DecTip;

// Shows what the selected general wears and lists the pieces that could go into one slot.
// screen.OpenEquipType holds the selected slot: WarEquipTypeTogEvent() sets it, and list() reads
// it to fill pieces_ and the cells. A tap on a worn or listed piece opens a tip, whose buttons
// lead back to the two ...TipsButton methods. These send a request, ask a question or go to the
// smithy. They don't change the equipment locally, so the display changes only when show() runs
// with new data.
class EquipTab : public GeneralPanel {
public:
  explicit EquipTab(Page_General& screen) : GeneralPanel(screen, EGeneralToggle::WarriorEquipement) {}

  void load() override;
  void open(const CLS_WarriorInfo& general) override;
  void show(const CLS_WarriorInfo& general) override;

private:
  static std::string path(std::string_view control) { return fmt::format("Tran_HeroInfo/Tran_Equip/{}", control); }

  // The controls of one slot, found by a shared name. "Weapons" gives the toggle
  // "EquipTypeTog/Tog_Weapons" and the icon "Tran_EquipGrid/Img_WeaponsBg/Img_WeaponsIcon", so the
  // name must match the layout in each of these paths.
  struct Slot {
    Slot(UIBase* screen, EEquipType type, const std::string& name, const char* empty)
        : type(type),
          empty(empty),
          choose(screen, path("EquipTypeTog/Tog_" + name)),
          frame(screen, path("Tran_EquipGrid/Img_" + name + "Bg")),
          icon(screen, path("Tran_EquipGrid/Img_" + name + "Bg/Img_" + name + "Icon")),
          level(screen, path("Tran_EquipGrid/Img_" + name + "Bg/Txt_StrenthLevel")) {}
    EEquipType type;
    const char* empty;  // icon of the empty slot
    Toggle choose;      // a tap lists the unused equipment for this slot
    Image frame, icon;
    Text level;
  };
  Slot slots_[4]{{&screen, EEquipType::武将武器, "Weapons", "ui_common_icon_0jian"},
                 {&screen, EEquipType::武将头盔, "Helmet", "ui_common_icon_0tou"},
                 {&screen, EEquipType::武将铠甲, "Clothes", "ui_common_icon_0yi"},
                 {&screen, EEquipType::武将战靴, "Shoes", "ui_common_icon_0xue"}};

  ScrollList<Com_PropIcon> unworn_{screen, screen.Tran_EquioItemPar, {.cellsize = glm::vec2(118, 110), .ConstraintCount = 5}};
  // The pieces behind the cells of unworn_, which looks them up by index. Replace them only
  // together with a call of unworn_.show(), or the indexes no longer match.
  std::vector<Equip> pieces_;

  void WarEquipTypeTogEvent(EEquipType type);
  void list(bool fromStart);
  void ClickSlot(EEquipType type);
  void ClickWarEquip(const Equip& piece);
  void ClickEquipItemTipsButton(const Equip& piece, Tip::eButtonType action);
  void ClickEquipGridTipsButton(const CLS_EquipInfo& piece, Tip::eButtonType action);
  void ClickBtnFitOut();
  void ClickBtnUnLoad();
  void toSmithy(const CLS_EquipInfo& piece);
};

void EquipTab::load() {
  for (const auto& slot : slots_) {
    screen.setOnClick([this, type = slot.type] { WarEquipTypeTogEvent(type); }, slot.choose);
    screen.setOnClick([this, type = slot.type] { ClickSlot(type); }, slot.icon);
  }
  screen.setOnClick([this] { ClickBtnFitOut(); }, screen.Btn_FitOut);
  screen.setOnClick([this] { ClickBtnUnLoad(); }, screen.Btn_UnLoad);
  screen.setOnClick(
      [] {
        if (UIDataManager::IsUnlock(EBuildingType::工坊, true)) MainManager::Goto().OnGoTo("FieldBuild_smithy_warrior");
      },
      screen.Btn_Make);

  // The success messages wait for these events instead of following the request directly, because
  // the server may still refuse it.
  screen.listen(DispatcherName::UI_General_EquipWarriorWield, [] { prompt("equip_ApparelSuccesss"); });
  screen.listen(DispatcherName::UI_General_EquipWarriorRemove, [] { prompt("Ins_20190829_025"); });
}

void EquipTab::open(const CLS_WarriorInfo& general) {
  // Requests the equipment from the server, but shows the known data at once instead of waiting
  // for the answer.
  GameMsgHandler::Send_C2G_Equip_WarriorList(general.Id);
  show(general);
}

void EquipTab::show(const CLS_WarriorInfo& general) {
  auto& sprites = MainManager::LoadSprite();
  for (const auto& slot : slots_) {
    const auto* worn = general.DictEquiped.find(int(slot.type));
    // `row` is null both for an empty slot and for a piece missing from the table, so both get the
    // empty icon and the plain frame. The level below depends only on the piece.
    const auto* row = worn ? ConfigUtil::mConfigEquipData[worn->ConfigId] : nullptr;
    sprites.setImageSprite(*slot.icon, row ? row->Icon : slot.empty);
    sprites.setImageSprite(*slot.frame, row ? UIDataManager::mItemQuality(row->Quality) : "ui_common_zhuangbeikuang");
    // Sets an empty text for level 0 or an empty slot. Otherwise the "+5" of the general shown
    // before would remain.
    slot.level->setText(worn && worn->Intensify > 0 ? fmt::format("+{}", worn->Intensify) : "");
  }
  // The last argument tells whether the button has something to do: a better piece exists, or at
  // least one piece is worn.
  UIDataManager::SetButtonToGrey(*screen.Btn_FitOut, ButtonType::yellow5, !GetBetterEquipId(general).empty());
  UIDataManager::SetButtonToGrey(*screen.Btn_UnLoad, ButtonType::yellow5, !general.DictEquiped.empty());
  list(false);
}

// --- equipment for a slot -----------------------------------------------------------------------------------------------

void EquipTab::WarEquipTypeTogEvent(EEquipType type) {
  screen.OpenEquipType = type;
  list(true);
}

void EquipTab::list(bool fromStart) {
  // Sets the toggles from the stored type, because the selection can also come from a tap on a
  // slot icon, which doesn't touch them.
  for (const auto& slot : slots_) slot.choose->setOn(slot.type == screen.OpenEquipType);
  pieces_ = GetCurWarEquipTypeList(screen.OpenEquipType, general());
  // Counts the whole stock against its limit, while the list below holds only the pieces for the
  // selected slot.
  screen.Txt_EquipNum.say("WarriorEquip_count", UserDataManagerClient::GetWarriorEquipInfos().size(), equipRoom());
  screen.Txt_NoEquip.setActive(pieces_.empty());
  unworn_.show(
      int(pieces_.size()),
      [this](Com_PropIcon& icon, int index) {
        const auto& piece = pieces_[std::size_t(index)];
        // The handler copies `piece`, because pieces_ is replaced by the next list() and a
        // reference into it would dangle.
        icon.SetIcon(piece->ConfigId, EAwardType::装备, Com_PropIcon::ClickType::click, 0,
                     [this, piece](const auto&, Node&) { ClickWarEquip(piece); });
        const auto* row = ConfigUtil::mConfigEquipData[piece->ConfigId];
        icon.ShowBound(row && row->CanTrade < 1);
        icon.AddTipInfo(Com_PropIcon::eAddInfo::Strenth, piece->Intensify);
        // GetCurEquipState returns a language key, or an empty string if there is nothing to tell
        // about this piece.
        if (const auto state = GetCurEquipState(*piece, general()); !state.empty())
          icon.SetState(LanguageManager::GetTextByKey(state));
      },
      fromStart);
}

// --- actions for a piece ------------------------------------------------------------------------------------------------

void EquipTab::ClickSlot(EEquipType type) {
  // Selects the slot before looking for a worn piece, so a tap on an empty slot still lists what
  // could fill it.
  WarEquipTypeTogEvent(type);
  const auto* worn = general().DictEquiped.find(int(type));
  if (!worn) return;
  auto& tip = FloatingTip::open<Tip>(screen, screen.Tran_EquipGridTipsPos.node());
  // Copies the worn piece into the handler. `worn` points into the general's data, which an update
  // can replace while the tip is open.
  tip.CreatDecTip(*worn, Tip::TakeOff_R | Tip::Streng,
                  [this, piece = *worn](Tip::eButtonType action) { ClickEquipGridTipsButton(piece, action); });
}

void EquipTab::ClickWarEquip(const Equip& piece) {
  constexpr int always = Tip::Sell | Tip::Decompose | Tip::Streng;
  const auto act = [this, piece](Tip::eButtonType action) { ClickEquipItemTipsButton(piece, action); };
  auto& tip = FloatingTip::open<Tip>(screen, screen.Tran_EquipItemTipsPos.node());
  const auto* worn = general().DictEquiped.find(piece->EquipType);
  // With an empty slot, one tip offers Equip. Otherwise two tips open side by side: the worn piece
  // without actions, and the tapped one with Replace. The worn tip comes first because the
  // comparison takes it as an argument.
  if (!worn) return tip.CreatDecTip(*piece, always | Tip::Equip, act);
  auto& wornTip = FloatingTip::open<Tip>(screen, screen.Tran_EquipGridTipsPos.node());
  wornTip.CreatDecTip(*worn);
  tip.CreatContrastDecTip(*piece, wornTip, always | Tip::Replace, act);
}

void EquipTab::ClickEquipItemTipsButton(const Equip& piece, Tip::eButtonType action) {
  switch (action) {
    case Tip::Replace:
    case Tip::Equip:
      // Checks the rules again at the tap and shows the reason instead of sending. Equip and
      // Replace share one request, since the server gets only the general and the new piece.
      if (const auto refusal = equipRefusal(*piece, general()); !refusal.empty()) return prompt(refusal);
      return GameMsgHandler::Send_C2G_Equip_WarriorWield(general().Id, std::vector{piece->Id});
    case Tip::Sell: return equipQuestions::sell(*piece);
    case Tip::Decompose: return equipQuestions::takeApart(*piece);
    case Tip::Streng: return toSmithy(*piece);
    default: return;
  }
}

void EquipTab::ClickEquipGridTipsButton(const CLS_EquipInfo& piece, Tip::eButtonType action) {
  if (action == Tip::Streng) return toSmithy(piece);
  if (action != Tip::TakeOff) return;
  // A piece taken off joins the unworn stock and needs a free place there. With room for 50, it
  // can be taken off at 49 pieces but not at 50.
  if (int(UserDataManagerClient::GetWarriorEquipInfos().size()) >= equipRoom()) return prompt("Ins_20190829_024");
  GameMsgHandler::Send_C2G_Equip_WarriorRemove(general().Id, std::vector{piece.EquipType});
}

// Sends the ids of the better pieces in a single request, from the same function that decides
// whether the button is active.
void EquipTab::ClickBtnFitOut() { GameMsgHandler::Send_C2G_Equip_WarriorWield(general().Id, GetBetterEquipId(general())); }

void EquipTab::ClickBtnUnLoad() {
  using enum EEquipType;
  // Removal names slot types, while equipping names piece ids. Only filled slots go into the
  // request.
  std::vector<std::int32_t> worn;
  for (const auto slot : {武将武器, 武将铠甲, 武将战靴, 武将头盔})
    if (general().DictEquiped.contains(int(slot))) worn.push_back(int(slot));
  GameMsgHandler::Send_C2G_Equip_WarriorRemove(general().Id, worn);
}

void EquipTab::toSmithy(const CLS_EquipInfo& piece) {
  // Store the piece before the jump, because OnGoTo gets only the name of the destination. The
  // tips are closed first so that they don't stay open over the next screen.
  WarriorData::Instance().ChooseEquipData = piece;
  DecTipData::Instance().closeAll();
  MainManager::Goto().OnGoTo("FieldBuild_smithy_equip");
}

}  // namespace

std::unique_ptr<GeneralPanel> panels::equipment(Page_General& screen) { return std::make_unique<EquipTab>(screen); }
