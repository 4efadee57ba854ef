// Dialog that takes apart all unused equipment of the selected qualities.
#include <set>

#include "app/prompt.h"
#include "data/LanguageManager.h"
#include "data/UserDataManagerClient.h"
#include "data/tables/items.h"
#include "data/unlocks.h"
#include "features/generals/GeneralPanel.h"
#include "handlers/Equip.h"
#include "ui/OpenUIManager.h"
#include "ui/RowAction.h"
#include "ui/Rows.h"
#include "ui/TextColorManager.h"
#include "ui/UIManager.h"
#include "ui/equip_questions.h"
#include "ui/item_looks.h"

namespace {

// Offers two ways to take equipment apart. OpenBatchExileDeco() opens a dialog with one row for
// each quality; ticks are collected in qualities_, and YesBatch() turns them into a list of
// pieces, asks the player and sends it. Btn_PowerUp instead leads to the separate question in
// equipQuestions. The answers to selling and to both kinds of taking apart end in gained(), which
// closes the dialog, requests the equipment again and shows the awards.
class SolBatchTypeItem : public UIBase {
public:
  void SetBatchTypeItem(const std::string& name, int color, std::function<void(bool ticked)> clickItem) {
    tick_ = std::move(clickItem);
    // The dialog empties qualities_ when it opens, so the ticks must start empty as well.
    Tog_Select->setOn(false);
    Txt_CColorName.show(LanguageManager::GetTextByKey(name) + LanguageManager::GetTextByKey("title_Function_warrior_equip"));
    Txt_CColorName->setColor(TextColorManager::GetColorByIndex(color));
  }

private:
  Toggle Tog_Select{this, "Tog_Select"};
  Text Txt_CColorName{this, "Tog_Select/Txt_CColorName"};
  RowAction<bool> tick_;

  void OnLoadedUIObj() override {
    setOnClick([this] { tick_(Tog_Select->on()); }, Tog_Select);
  }
};

class BatchResolve : public GeneralPanel {
public:
  using GeneralPanel::GeneralPanel;

  void load() override {
    screen.setOnClick([this] { OpenBatchExileDeco(); }, screen.Btn_EquipBatchDeco);
    screen.setOnClick([] { OnBatchResolveEquipBtnClick(); }, screen.Btn_PowerUp);
    screen.setOnClick([this] { screen.Tran_Batch.setActive(false); }, screen.Img_BatchMask);
    screen.setOnClick([this] { screen.Tran_Batch.setActive(false); }, screen.Btn_BatchNo);
    screen.setOnClick([this] { YesBatch(); }, screen.Btn_BatchYes);
    screen.listen([this](const G2C_Equip_Resolve& answer) { gained(answer.ListAward); });
    screen.listen([this](const G2C_Equip_Sell& answer) { gained(answer.ListAward); });
    screen.listen([this](const G2C_Equip_ResolveQuality& answer) { gained(answer.ListAward); });
  }

private:
  RowTemplate<SolBatchTypeItem> Sol_BatchTypeItem{&screen, "Tran_Batch/Tran_ScrollArea/Sol_BatchTypeItem"};

  Rows<SolBatchTypeItem> rows_{Sol_BatchTypeItem};
  std::set<int> qualities_;

  void OpenBatchExileDeco();
  void YesBatch();
  static void OnBatchResolveEquipBtnClick();

  template <class Awards>
  void gained(const Awards& awards) {
    screen.Tran_Batch.setActive(false);
    // An answer can arrive while the screen has no general, and general() may be used only after
    // this check.
    if (screen.general()) GameMsgHandler::Send_C2G_Equip_WarriorList(general().Id);  // refreshes the list of equipment
    if (!awards.empty()) MainManager::OpenUI().OpenGeneralAward(awards);
  }
};

void BatchResolve::OpenBatchExileDeco() {
  // The order counts, because the position plus one is the quality: 绿色 at index 1 stands for
  // quality 2. `color` is an index for TextColorManager.
  static constexpr struct {
    const char* name;
    int color;
  } batchType[]{{"白色", 1}, {"绿色", 9}, {"蓝色", 8}};  // names and colours of the selectable qualities, 1 to 3
  // The selection starts empty on every opening, so the confirm button starts disabled too.
  qualities_.clear();
  UIDataManager::setButtonEnable(*screen.Btn_BatchYes, false);
  rows_.show(int(std::size(batchType)), [this](SolBatchTypeItem& row, int index) {
    // quality is copied into the callback, since index is gone by the time the player taps. After
    // each tap the button is enabled exactly if a quality is still selected.
    row.SetBatchTypeItem(batchType[index].name, batchType[index].color, [this, quality = index + 1](bool ticked) {
      if (ticked) qualities_.insert(quality);
      else qualities_.erase(quality);
      UIDataManager::setButtonEnable(*screen.Btn_BatchYes, !qualities_.empty());
    });
  });
  screen.Tran_Batch.setActive(true);
}

void BatchResolve::YesBatch() {
  const auto pieces = equipQuestions::unwornPieces({qualities_.begin(), qualities_.end()});
  // Without matching pieces the player gets a message, and the dialog stays open for another
  // selection.
  if (pieces.empty()) return prompt("Ins_20190829_020");
  // The question keeps its own copy of the list, so the request covers the pieces found at the
  // tap, even if the equipment changes before the player agrees. The dialog closes only when the
  // answer reaches gained().
  MainManager::UI().ShowPopUp("BatchResolve_ask", ePopUpType::TypeOKCancel,
                              [pieces] { GameMsgHandler::Send_C2G_Equip_WarriorResolve(pieces); });
}

// Opens the dialog that the bag screen uses to take apart equipment by quality.
void BatchResolve::OnBatchResolveEquipBtnClick() {
  // This way doesn't use qualities_ and works only once the building is unlocked.
  if (UIDataManager::IsUnlock(EBuildingType::工坊, true)) equipQuestions::takeApartByQuality();
}

}  // namespace

std::unique_ptr<GeneralPanel> panels::batchResolve(Page_General& screen) { return std::make_unique<BatchResolve>(screen); }
