#include "features/market/CocSalePanel.h"

#include <algorithm>

#include "app/DispatcherName.h"
#include "app/Util.h"
#include "data/ConfigUtil.h"
#include "data/UIDataManager.h"
#include "data/tables/items.h"
#include "data/tables/lord.h"
#include "engine/script/hook.h"
#include "features/market/CocInfoMgr.h"
#include "ui/Com_WarriorAttributeShow.h"
#include "ui/TextColorManager.h"

void CocSalePanel::OnLoadedUIObj() {
  for (const auto* back : {&Btn_ShellClose, &Btn_ShellDesCanle}) setOnClick([this] { close(); }, *back);
  setOnClick([this] { ShellReturnBtnOnClick(); }, Btn_ShellUpOrDown);
  setOnClick([this] { Tran_SalesTips.setActive(false); }, Btn_closeTips);
  setOnClick([this] {
    Tran_SalesTips.setActive(false);
    const auto* piece = std::get_if<CLS_EquipInfo>(&goods_.mGoodsObj);
    CocInfoMgr::Instance().SellGoodByGoodsInfoAndPrice(type_, piece ? piece->Id : goods_.configId(), goods_.configId(), price_.value(),
                                                       std::int32_t(count_.value()));
  }, Btn_sure);
  count_.onChange = price_.onChange = [this] { RefreshTradingInfo(); };
  count_.bind();
  price_.bind();
  listen(DispatcherName::UI_CocNewSellList_Event, [this](const Payload&) { showOthers(); });
  close();
}

void CocSalePanel::close() {
  Tran_SalesTips.setActive(false);
  node().setActive(false);
}

void CocSalePanel::sell(const CocInfo& goods, ECocGoodsType type) { show(goods, type, false); }
void CocSalePanel::takeBack(const CocInfo& offer) { show(offer, offer.kind(), true); }

void CocSalePanel::show(const CocInfo& goods, ECocGoodsType type, bool taking) {
  HOTFIX(this);
  goods_ = goods;
  type_ = type;
  taking_ = taking;
  const auto id = goods.configId();
  const auto traits = goods.traits();
  const auto* item = type == ECocGoodsType::Equip ? nullptr : ConfigUtil::mConfigItemData[id];
  const auto* piece = type == ECocGoodsType::Equip ? ConfigUtil::mConfigEquipData[id] : nullptr;

  node().setActive(true);
  icon_.show(goods, *this, *Tran_NowShellIconParent, true);
  Txt_ShellDesItemName->setText(nameOfGoods(goods.kind(), id));
  Txt_ShellDesItemName->setColor(TextColorManager::GetColorByQuality(traits.quality));
  Txt_ShellDesItemLv->setText(Util::StringFormat("Coc_level", item ? item->Level : piece ? piece->Level : 0));
  Txt_PropIntroduce->setText(LanguageManager::GetTextByKey(item ? item->Desc : piece ? piece->Desc : ""));

  const std::int64_t most = item ? std::min<std::int64_t>(item->SellMaxPile, goods.count()) : 1;
  const auto highest = parseLong(UIDataManager::GetGlobalConfigData(EGlobalId::交易所上架单价上限)).value_or(0);
  const std::int64_t count = taking ? goods.count() : 1, price = taking ? goods.mAuctionInfo.Price : 0;
  count_.setRange(taking ? count : 1, taking ? count : most);
  price_.setRange(taking ? price : 0, taking ? price : highest);
  count_.set(count);
  price_.set(price);
  Tran_SellNum.setActive(item != nullptr);
  for (const auto* step : {&Btn_NumMinus, &Btn_NumPlus, &Btn_PriceMinus, &Btn_PricePlus}) step->setActive(!taking);
  Tran_Tax.setActive(!taking);
  Txt_SellUpOrDown->setText(LanguageManager::GetTextByKey(taking ? "ShangHui_button_15" : "ShangHui_button_14"));
  RefreshTradingInfo();
  CocInfoMgr::Instance().IsRequestType(traits.goodsType);
}

void CocSalePanel::showOthers() {
  const auto others = CocInfoMgr::Instance().GetCocInfoList();
  Txt_NoNowItem.setActive(others.empty());
  others_.show(int(others.size()), [this, others](SolShellDesGoods& row, int index) { row.SetShellDesGoods(others[std::size_t(index)], *this); });
}

void CocSalePanel::RefreshTradingInfo() {
  const auto* privilege = UIDataManager::GetVipPrivilege();
  Txt_NumberTotalsellPrice->setText(std::to_string(count_.value() * price_.value()));
  Txt_ShellNumerSui->setText(std::to_string(privilege ? privilege->CocSellCost : 0));
}

// What is usual to pay depends on how far a piece was enhanced. Souls aren't taxed.
std::int64_t CocSalePanel::saleTax() const {
  const auto taxed = [this](std::int64_t usual) { return Com_WarriorAttributeShow::saleTax(price_.value(), usual, count_.value()); };
  if (type_ == ECocGoodsType::WarriorSoul) return 0;
  const auto* piece = std::get_if<CLS_EquipInfo>(&goods_.mGoodsObj);
  if (!piece) {
    const auto* item = ConfigUtil::mConfigItemData[goods_.configId()];
    return taxed(item ? item->MaxTradePrice : 0);
  }
  for (const auto& level : ConfigUtil::mConfigEquipIntensifyData)
    if (level.EquipId == piece->ConfigId && level.IntensityId == piece->Intensify) return taxed(level.PriceIntensify);
  return taxed(0);
}

void CocSalePanel::ShellReturnBtnOnClick() {
  HOTFIX(this);
  if (taking_)
    return MainManager::UI().ShowPopUp("ShangHui_tips_17", ePopUpType::TypeCancelOK,
                             [offer = goods_] { CocInfoMgr::Instance().ReturnGoodsByListIdAndType(offer.mAuctionInfo.Id, offer.kind()); });
  if (!CocInfoMgr::CheckPrice(type_, goods_.configId(), price_.value())) return;
  Txt_desc->setText(Util::StringFormat("Trade_newTips1", saleTax()) + "\n" + LanguageManager::GetTextByKey("Trade_newTips2"));
  Tran_SalesTips.setActive(true);
}
