/*
 * Lets the player choose ingots and shares for a red envelope, checks that he can pay, and sends
 * it after a confirmation. The limits of the amount depend on the player's ingots, so they are set
 * on loading and again whenever LordChanged arrives.
 */
#include "features/social/redpackets/HandOutForm.h"

#include "app/Util.h"
#include "app/prompt.h"
#include "data/UserDataManagerClient.h"
#include "data/global_constants.h"
#include "data/player_news.h"
#include "engine/utf8.h"
#include "handlers/RedPacket.h"
#include "ui/UIManager.h"

namespace {

using UIDataManager::constant;

bool canAfford(int money) {
  if (UserDataManagerClient::GetUserGem() >= money) return true;
  prompt("元宝不足");
  return false;
}

}  // namespace

void HandOutForm::OnLoadedUIObj() {
  setOnClick([this] { send(); }, Btn_SendRedEnvelope);
  Tran_Number->set({constant(EGlobalId::红包最小数量), constant(EGlobalId::红包最大数量)});
  const auto showMoney = [this] {
    constexpr int step = 100;
    const int least = constant(EGlobalId::红包最小元宝);
    // With fewer than 100 ingots, the highest amount equals the lowest. Otherwise the limit
    // ignores the balance, so send() still has to check it.
    Tran_Money->set({least, UserDataManagerClient::GetUserGem() < step ? least : constant(EGlobalId::红包最大元宝), step});
    Txt_MyMoneyNum.show(UserDataManagerClient::GetUserGem());
  };
  listen<LordChanged>(showMoney);
  showMoney();
}

void HandOutForm::send() {
  const int money = Tran_Money->value(), number = Tran_Number->value();
  if (!canAfford(money)) return;
  const auto& written = Tran_InputBlessing->text();
  const auto greeting =
      LanguageManager::ReplaceBadwords(utf8::isBlank(written) ? LanguageManager::GetTextByKey("LangIns_190620_034") : written);
  MainManager::UI().ShowPopUp(Util::StringFormat("LangIns20190521_111", money), ePopUpType::TypeOKCancel,
                              [money, number, greeting] {
                                // Checks again, because the ingots may have been spent while the
                                // question was open.
                                if (canAfford(money)) GameMsgHandler::Send_C2G_Give_Red_Packet(money, number, greeting);
                              });
}
