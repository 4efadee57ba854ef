#include "features/bag/BagEquip.h"

#include "app/Util.h"
#include "data/row_name.h"
#include "data/tables/items.h"
#include "handlers/Equip.h"
#include "ui/OpenUIManager.h"
#include "ui/Page_BatchResolve.h"
#include "ui/chosen_tab.h"
#include "ui/equip_texts.h"
#include "ui/item_looks.h"

namespace {

void ask(const std::string& question, std::function<void()> sure) {
  MainManager::UI().ShowPopUp(question, ePopUpType::TypeCancelOK, std::move(sure));
}

}  // namespace

void BagEquip::OnLoadedUIObj() {
  Tran_EquipList->chosen = [this](const WorkShopEquipInfo* piece) { ShowIntensifyInfoUI(piece); };
  Drop_down_Equip->changed.add(scope(), [this](int order) { Tran_EquipList->sortBy(EquipList::Order(order)); });

  const auto withChosen = [this](const char* question, auto& send) {
    return [this, question, &send] {
      if (const auto* piece = Tran_EquipList->selected())
        ask(Util::StringFormat(question, fmt::format("{}+{}", nameOf(piece->row), piece->mInfo->Intensify)), [&send, id = piece->id()] { send(std::vector{id}); });
    };
  };
  setOnClick(withChosen("tips_equip_buy", GameMsgHandler::Send_C2G_Equip_WarriorSell), Btn_SellEquip);
  setOnClick(withChosen("tips_equip_decompose", GameMsgHandler::Send_C2G_Equip_WarriorResolve), Btn_ResolveEquip);
  setOnClick([this] { OnBatchResolveEquipBtnClick(); }, Btn_BatchResolve);

  const auto gained = [this]<class Answer>(const Answer&) {
    listen([](const Answer& answer) { MainManager::OpenUI().OpenGeneralAward(answer.ListAward); });
  };
  gained(G2C_Equip_Sell());
  gained(G2C_Equip_Resolve());
  gained(G2C_Equip_ResolveQuality());
}

void BagEquip::LoadEquipInfo() { Tran_EquipList->open(chosenTab<EquipList::EItensifyType>(*this)); }

void BagEquip::ShowIntensifyInfoUI(const WorkShopEquipInfo* piece) {
  const bool another = std::exchange(shown_, piece ? piece->mInfo->Id : 0) != shown_;
  Img_NotHave.setActive(!piece);
  Tran_EquipDetail.setActive(piece != nullptr);
  if (!piece) return;
  const auto& equip = *piece->mInfo;
  Tran_Header->show(*piece, equip.Intensify, EquipHeader::Kind::Plain);
  EquipEle1->AddText("Equipinfo_base", equipTexts::withoutLastBreak(equipTexts::baseLines(equip)));
  EquipEle2->AddText("Equipinfo_high", equipTexts::withoutLastBreak(equipTexts::affixLines(equip)));
  if (another) Tran_IntensifyDes->setVerticalPosition(1);
  Txt_EquipSellPrice.show(piece->row->GoldPrice);
  for (const auto* button : {&Btn_SellEquip, &Btn_ResolveEquip}) UIDataManager::setButtonEnable(**button, !piece->mEquiped);
}

void BagEquip::OnBatchResolveEquipBtnClick() {
  Page_BatchResolve::open([](const std::vector<std::int32_t>& qualities) {
    ask("tips_equip_decomposeAll", [qualities] { GameMsgHandler::Send_C2G_Equip_WarriorResolveQuality(qualities); });
  });
}
