/*
 * Connects the list of equipment with the details beside it and with the buttons that sell or
 * destroy pieces. The list reports each choice to ShowIntensifyInfoUI(), while the buttons ask the
 * list for its selection at the moment of the tap. The gains from these actions arrive as server
 * answers and open the award window.
 */
#include "features/bag/BagEquip.h"

#include "data/tables/items.h"
#include "handlers/Equip.h"
#include "ui/OpenUIManager.h"
#include "ui/chosen_tab.h"
#include "ui/equip_questions.h"
#include "ui/equip_texts.h"
#include "ui/item_looks.h"

void BagEquip::OnLoadedUIObj() {
  Tran_EquipList->chosen = [this](const WorkShopEquipInfo* piece) { ShowIntensifyInfoUI(piece); };
  // The option's position is used as the sort order, so the options must follow the values of
  // EquipList::Order.
  Drop_down_Equip->changed.add(scope(), [this](int order) { Tran_EquipList->sortBy(EquipList::Order(order)); });

  // Wraps a question so that it gets the selected piece, and does nothing if none is selected.
  const auto withChosen = [this](auto ask) {
    return [this, ask] {
      if (const auto* piece = Tran_EquipList->selected()) ask(*piece->mInfo);
    };
  };
  setOnClick(withChosen(equipQuestions::sell), Btn_SellEquip);
  setOnClick(withChosen(equipQuestions::takeApart), Btn_ResolveEquip);
  setOnClick(equipQuestions::takeApartByQuality, Btn_BatchResolve);

  // The argument only tells the compiler the answer's type; its content is ignored.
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
  // Everything below needs a piece. With null, only the hint for an empty selection remains.
  if (!piece) return;
  const auto& equip = *piece->mInfo;
  Tran_Header->show(*piece, equip.Intensify, EquipHeader::Kind::Plain);
  EquipEle1->AddText("Equipinfo_base", equipTexts::withoutLastBreak(equipTexts::baseLines(equip)));
  EquipEle2->AddText("Equipinfo_high", equipTexts::withoutLastBreak(equipTexts::affixLines(equip)));
  if (another) Tran_IntensifyDes->setVerticalPosition(1);
  Txt_EquipSellPrice.show(piece->row->GoldPrice);
  // Equipment that is being worn can be neither sold nor taken apart here.
  for (const auto* button : {&Btn_SellEquip, &Btn_ResolveEquip}) UIDataManager::setButtonEnable(**button, !piece->mEquiped);
}
