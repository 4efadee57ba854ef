/*
 * Registers the handlers for the sign-in answers; only the online gift stores data and opens an
 * award pop-up here, while the other answers just announce an event with which the UI can update
 * itself.
 */
#include "handlers/Sign.h"

#include "data/UserDataManager.h"
#include "data/player_news.h"
#include "net/Handlers.h"
#include "ui/OpenUIManager.h"

namespace {

void gift(const Received<G2C_Sign_OnlineReward>& answer) {
  if (auto& misc = UserDataManager::Instance().UserInfoMisc) misc->OnlineRewardInfo = answer.body.OnlineRewardInfo;
  notifyChanged<LordChanged>();
  MainManager::OpenUI().OpenGeneralAward(answer.body.ListAward);
}

const Handlers handlers{
    on<G2C_Sign_Info>("Sign_Info").reads().announce("UI_G2C_Sign_Info"),
    on<G2C_Sign_Sign>("Sign").announce("UI_G2C_Sign"),
    on<G2C_Sign_ReSign>("ReSign").announce("UI_G2C_ReSign"),
    on<G2C_Sign_OnlineReward>("ReceiveGiftOnlieMsg", gift).announce("UI_G2C_GiftOnline"),
};

}  // namespace
