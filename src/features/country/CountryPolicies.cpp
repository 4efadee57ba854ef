/*
 * Shows the policies as a list and lets the king activate one after a confirmation.
 * RefreshStrategy() orders the config rows and gives each to a SolNatPolicy, which shows either
 * the remaining time or the button to use it. CountryManager supplies the active policy's id and
 * end time.
 */
#include "features/country/CountryPolicies.h"

#include "data/LanguageManager.h"
#include "data/tables/wars.h"
#include "engine/format.h"
#include "handlers/Country.h"
#include "stores/CountryManager.h"

using LanguageManager::GetTextByKey;

void SolNatPolicy::OnLoadedUIObj() {
  setOnClick([this] { OnClickNatPolicyToUse(); }, Btn_ToUse);
}

void SolNatPolicy::InitData(const ConfigCountryPolicy& buffinfo) {
  policy_ = &buffinfo;
  Txt_GuoceName.say(buffinfo.Name);
  Txt_GuoceInfo.say(buffinfo.Des);
  Img_GuoceIcon.show(buffinfo.Resource);

  const auto& country = CountryManager::Instance();
  const bool inForce = buffinfo.Id == country.UsedNatPolicyId();
  showInForce(inForce);
  if (!inForce) return Txt_TimeLine.say("");
  Txt_DeftTime.say("build_LevelUp_Time");
  // When the time runs out, the row swaps the countdown for the button by itself, without waiting
  // for a server message.
  Txt_TimeLine.countTo(country.Policyinfo.DtPolicyEnd, {.showZero = false, .words = false}, [this] { showInForce(false); });
}

void SolNatPolicy::showInForce(bool inForce) {
  Txt_DeftTime.setActive(inForce);
  Btn_ToUse.setActive(!inForce);
}

void SolNatPolicy::OnClickNatPolicyToUse() {
  const auto& country = CountryManager::Instance();
  if (!country.IsKing) return dialog().tell("CountryPolicy_5");
  if (country.UsedNatPolicyId() != 0) return dialog().tell("CountryPolicy_4");
  // The dialog's callback keeps a copy of the id, so the request matches the confirmed text even
  // if the row shows another policy by then.
  dialog().ShowWaring(formatText(GetTextByKey("CountryPolicy_3"), GetTextByKey(policy_->Name)),
                      [id = policy_->Id] { GameMsgHandler::Send_C2G_Country_PolicySet(id); });
}

void CountryPolicies::OnLoadedUIObj() {
  listen(DispatcherName::UI_Page_Country_GuoStrategy, [this] { RefreshStrategy(); });
  // RefreshStrategy() also opens the list, so without the check each update of the country's data
  // would open it unasked.
  listen<G2C_Country_Info>([this] {
    if (node().activeSelf()) RefreshStrategy();
  });
  setOnClick(
      [this] {
        GameMsgHandler::Send_C2G_Country_Info();
        node().setActive(false);
      },
      Img_StrategyClose);
}

void CountryPolicies::RefreshStrategy() {
  const auto inForce = CountryManager::Instance().UsedNatPolicyId();
  auto policies = ConfigUtil::mConfigCountryPolicyData.rows();
  // Only the active policy moves, and the others keep their table order: with 3 active, 1 2 3 4
  // becomes 3 1 2 4.
  std::ranges::stable_partition(policies, [=](const auto* policy) { return policy->Id == inForce; });
  node().setActive(true);
  ShowErjiTitle(*Tran_titlepos, "CountryMain_11");
  list_.show(policies, [](SolNatPolicy& row, const auto& entry) { row.InitData(*entry); }, true);
}
