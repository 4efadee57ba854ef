#include "features/market/CocBuyFace.h"

#include <algorithm>
#include <glm/gtc/quaternion.hpp>

#include "app/DispatcherName.h"
#include "app/Util.h"
#include "data/ConfigUtil.h"
#include "data/UIDataManager.h"
#include "data/UserDataManagerClient.h"
#include "data/tables/levels.h"
#include "engine/script/hook.h"
#include "features/market/CocInfoMgr.h"
#include "handlers/Auction.h"
#include "ui/item_looks.h"

namespace {

constexpr int perPage = 3, everyQuality = 1;

// Buying is for those who pay, or have come some way in the story.
std::optional<std::string> whyClosed() {
  const auto* player = UserDataManagerClient::GetUserInfoBase();
  const auto* misc = UserDataManagerClient::GetUserInfoMisc();
  const auto* station = ConfigUtil::mConfigStationData[UIDataManager::GetEGlobalData(EGlobalId::拍卖行开启需要通关关卡)];
  if (!player || !misc || !station || player->VipLevel > 0) return {};
  const bool normal = station->Type == 1;
  if ((*misc)[normal ? EFlagInt::最大关卡ID : EFlagInt::最大困难关卡ID] >= station->Id) return {};
  return Util::StringFormat("AH_tips1", fmt::format("{}{}-{}", LanguageManager::GetTextByKey(normal ? "LangIns_20190628_042" : "LangIns_20190628_041"),
                                                    station->SectionID % 100, station->Station));
}

}  // namespace

void CocBuyFace::OnLoadedUIObj() {
  setOnClick([this] { turnPage(-1); }, Btn_PageUp);
  setOnClick([this] { turnPage(1); }, Btn_PageDown);
  setOnClick([this] { FindBottonOnClick(); }, Btn_FindBtn);
  setOnClick([this] { BuyBottonOnClick(); }, Btn_BuyBtn);
  setOnClick([this] {
    const bool cheapestFirst = !CocInfoMgr::Instance().cheapestFirst();
    Img_JianTou->node().setRotation(glm::angleAxis(cheapestFirst ? 0 : glm::pi<float>(), glm::vec3(0, 0, 1)));
    mNowPage = 1;
    CocInfoMgr::Instance().SortByType(cheapestFirst);
  }, Txt_Sort);
  Drop_down->changed.add(scope(), [this](int option) { chooseQuality(option); });

  listen(DispatcherName::UI_CocNewBuyRefresh_Event, [this](const Payload&) { RefreshBuyGoods(); });
  listen(DispatcherName::UI_CocNewBuySuccess_Event, [](const Payload&) { MainManager::UI().setHurryPrompt("ShangHui_BuySuccess"); });
  listen(DispatcherName::UI_CocNewSearchInfo_Event, [this](const Payload&) {
    searched_ = true;
    mNowPage = 1;
    RefreshBuyGoods();
    if (view().empty()) MainManager::UI().setHurryPrompt("Ins_20190829_016");
  });
  listen(DispatcherName::GMA_G2C_INFO_PUSHALL, [this](const Payload&) {
    Txt_BuySuger->setText(UIDataManager::GetformatNum_Wan(UserDataManagerClient::GetUserGold()));
  });
}

// --- categories ---------------------------------------------------------------------------------------------------------

void CocBuyFace::ShowBuyFace() {
  const auto all = UIDataManager::mCocDataList();
  if (!all.empty()) choose(all.front());
}

// The chosen one is unfolded.
void CocBuyFace::showCategories() {
  std::vector<CocBtnData> shown;
  for (const auto& category : UIDataManager::mCocDataList()) {
    shown.push_back(category);
    if (category.mConfigID == category_.mConfigID) std::ranges::copy(UIDataManager::GetCocType1Dict(category), std::back_inserter(shown));
  }
  categories_.show(int(shown.size()), [this, shown](SolScrollBtn& button, int index) {
    const auto& category = shown[std::size_t(index)];
    button.SetBtnInfo(category, category.mHierarchy == 0 ? category.mConfigID == category_.mConfigID : category.mConfigID == subCategory_);
    button.onTap = [this, category] { choose(category); };
  }, false);
}

void CocBuyFace::choose(const CocBtnData& category) {
  HOTFIX(this);
  Ipt_Find->setText("");
  searched_ = false;
  mNowPage = 1;
  if (category.mHierarchy > 0) {
    subCategory_ = category.mConfigID;
    showCategories();
    return RefreshBuyGoods();
  }
  if (category.mConfigID != category_.mConfigID) quality_.reset();
  category_ = category;
  subCategory_.reset();
  showCategories();

  std::vector<std::string> options;
  for (const int quality : category.mQualities)
    options.push_back(quality == everyQuality ? LanguageManager::GetTextByKey("LangIns_190620_037") : qualityName(quality));
  Drop_down->setOptions(std::move(options));
  const auto option = std::ranges::find(category.mQualities, quality_.value_or(everyQuality));
  Drop_down->setValue(option == category.mQualities.end() ? 0 : int(option - category.mQualities.begin()));

  auto& house = CocInfoMgr::Instance();
  house.ClearDic();
  house.IsRequestType(category.mGoodsType);
}

void CocBuyFace::chooseQuality(int option) {
  const int quality = std::size_t(option) < category_.mQualities.size() ? category_.mQualities[std::size_t(option)] : everyQuality;
  quality_ = quality == everyQuality ? std::nullopt : std::optional(quality);
  mNowPage = 1;
  RefreshBuyGoods();
}

void CocBuyFace::FindBottonOnClick() {
  HOTFIX(this);
  if (Ipt_Find->text().empty()) return MainManager::UI().setHurryPrompt("Ins_20190829_015");
  CocInfoMgr::Instance().ClearDic();
  GameMsgHandler::RequestAuctionSearch(Ipt_Find->text());
}

// --- offers -------------------------------------------------------------------------------------------------------------

std::vector<CocInfo> CocBuyFace::view() const {
  return CocInfoMgr::Instance().GetCocInfoBySubType(category_.mGoodsType, subCategory_, quality_);
}

void CocBuyFace::RefreshBuyGoods() {
  HOTFIX(this);
  const auto offers = view();
  const int pages = std::max(1, (int(offers.size()) + perPage - 1) / perPage);
  mNowPage = std::clamp(mNowPage, 1, pages);
  const int first = (mNowPage - 1) * perPage;
  offers_.show(std::min(perPage, int(offers.size()) - first), [&](SolItemInfo& cell, int index) {
    const auto& offer = offers[std::size_t(first + index)];
    cell.show(offer, *this);
    cell.SetSelecteState(false);
    cell.onTap = [this, offer, &cell] {
      if (chosenCell_) chosenCell_->SetSelecteState(false);
      chosenCell_ = cell;
      cell.SetSelecteState(true);
      select(offer);
    };
  });
  select({});
  Txt_BuyTextShow.setActive(offers.empty() && !searched_);
  Txt_SearchTextShow.setActive(offers.empty() && searched_);
  Txt_PageNum->setText(fmt::format("{}/{}", mNowPage, pages));
  Btn_PageUp.setActive(mNowPage > 1);
  Btn_PageDown.setActive(mNowPage < pages);
  Txt_BuySuger->setText(UIDataManager::GetformatNum_Wan(UserDataManagerClient::GetUserGold()));
}

void CocBuyFace::turnPage(int by) {
  mNowPage += by;
  CocInfoMgr::Instance().IsRequestPage(mNowPage * perPage);
}

void CocBuyFace::select(const std::optional<CocInfo>& offer) {
  chosen_ = offer;
  UIDataManager::setButtonEnable(*Btn_BuyBtn, offer.has_value());
}

void CocBuyFace::BuyBottonOnClick() {
  HOTFIX(this);
  if (!chosen_) return;
  if (const auto reason = whyClosed()) return MainManager::UI().setHurryPrompt(*reason);
  MainManager::UI().ShowPopUp("Ins_20190829_008", ePopUpType::TypeCancelOK, [offer = *chosen_] {
    CocInfoMgr::Instance().BuyGoodsByListIdAndType(offer.mAuctionInfo.Id, offer.kind());
  });
}
