#include "battle/control/BattleServerManager.h"

#include <algorithm>

#include "app/AppMain.h"
#include "app/DispatcherName.h"
#include "app/GameSceneManager.h"
#include "app/MessageDispatcher.h"
#include "app/UTLog.h"
#include "app/prompt.h"
#include "battle/control/BattleManager.h"
#include "battle/units/Formation.h"
#include "data/UserDataManagerClient.h"
#include "engine/engine.h"
#include "engine/real_time.h"
#include "handlers/Battle.h"
#include "handlers/Theater.h"
#include "net/AwaitedRequests.h"
#include "net/NetWrapper.h"
#include "net/ReconnetManager.h"
#include "net/Refused.h"
#include "stores/BattleSettlementData.h"
#include "ui/GameGotoManager.h"

namespace {

// Handles a message of the fight server. Ignores it if it isn't about the battle: other data must come from the game server.
void deliver(NetWrapper::Body body) {
  const auto id = decodeHeader(body).ProtocolId;
  const auto known = {G2C_Battle_ForwardData::ProtocolId, G2C_Battle_NotifyReady::ProtocolId, G2F_Battle_Calling::ProtocolId,
                      G2C_Battle_FightReady::ProtocolId, G2C_Battle_NotifyFightReady::ProtocolId};
  if (std::ranges::find(known, id) != known.end()) NetWrapper::ExcuteMessage(body);
  else logs::warning("ignored message {}, because the fight server may not send it", int(id));
}

bool isFighting() { return BattleManager::Instance && !BattleManager::Instance->mBattleEnd; }

}  // namespace

BattleServerManager::BattleServerManager() {
  AppMain::Instance().onUpdate.add(scope(), [this] { pump(); });
  MessageDispatcher::AddListener(scope(), MessageDispatcher::EventOf<Refused>(), [this](const Message& event) {
    const auto* refused = event.Data.get<Refused>();
    if (!refused || !refused->of<G2C_Battle_FightReady>()) return;
    if (refused->result == EProtocolResult::挑战已经结束) return OnMatchOver();
    reportAgain();
  });
}

BattleServerManager::Clock::time_point BattleServerManager::in(double seconds) {
  return Clock::now() + std::chrono::duration_cast<Clock::duration>(std::chrono::duration<double>(seconds));
}

// --- connecting both players ---------------------------------------------------------------------------------------------

void BattleServerManager::EnterMatch(Battle::BattleType type, const CLS_BattleInfo& found, std::function<void()> home) {
  if (isFighting()) return UTLog::Log("ignored a match, because another battle is running");
  MessageDispatcher::SendMessage(DispatcherName::Match_Found);
  if (home) MainManager::Goto().mPlayerBattleOverEvent = std::move(home);
  EnterBattlePVP(type, {.id = found.CityUid,
                        .BattleKey = found.BattleUid,
                        .ListWarrior = found.BattlePlayerAtt.DictWarrior,
                        .ListWarriorEnemy = found.BattlePlayerDef.DictWarrior,
                        .cityNPC = {.CityUid = found.CityUid, .CampUid = found.CampUid},
                        .pvpData = found});
}

void BattleServerManager::EnterBattlePVP(Battle::BattleType type, BattleInitData data) {
  Dispose();  // removes the state of an earlier match
  stage_ = Stage::Meeting;
  otherDeadline_ = in(connectTimeout);
  _type = type;
  _Data = std::move(data);
  reportToGameServer();
}

void BattleServerManager::Connect(const std::string& ip, int port) {
  if (stage_ == Stage::None || link_) return;
  isIdentified_ = IsSelfReady = false;
  try {
    link_ = std::make_unique<ServerLink>(ip, port);
  } catch (const std::exception& error) {
    UTLog::Log("链接失败 {}", error.what());
    giveUp("Match_LinkGone", false);
  }
}

void BattleServerManager::SetFightConnectReady(std::int64_t playerId) {
  const auto& [attacker, defender] = std::tie(_Data.pvpData.BattlePlayerAtt, _Data.pvpData.BattlePlayerDef);
  if (stage_ == Stage::None || (playerId != attacker.Puid && playerId != defender.Puid)) return;  // message from an earlier match
  (playerId == UserDataManagerClient::GetPuid() ? IsSelfReady : IsOtherReady) = true;
}

void BattleServerManager::SendReady() {
  fieldLoaded_ = true;
  otherDeadline_ = in(loadTimeout);
}

bool BattleServerManager::begin() {
  if (stage_ != Stage::Field || !fieldLoaded_) return false;
  stage_ = Stage::Fighting;
  otherDeadline_ = never;
  return true;
}

// Tells the game server that this client needs the address of a fight server, is connected to the fight server, or has loaded the
// battlefield. Repeats the report after a new login, because the first answer may be lost.
void BattleServerManager::reportToGameServer() {
  if (MainManager::Reconnet().isReconnecting()) {
    hasReconnected_ = true;
    // Without the game server, this client can neither find the fight server nor learn who has won.
    if (reconnectDeadline_ != never) reconnectDeadline_ = in(connectTimeout);
    return void(lastReport_ = Report::Nothing);
  }
  if (Clock::now() < nextReport_) return;
  const bool calls = link_ && link_->connected() && !isIdentified_;
  // After a new login, reports the connection again, because the server's answer shows if the match is over.
  const bool announces = calls || (link_ && std::exchange(hasReconnected_, false));
  const auto next = !link_                                   ? Report::AskedForServer
                    : announces                              ? Report::Connected
                    : fieldLoaded_ && stage_ == Stage::Field ? Report::Ready
                                                             : Report::Nothing;
  if (std::exchange(lastReport_, next) == next) return;
  if (next == Report::AskedForServer) GameMsgHandler::Send_C2G_Battle_GetFightServer();
  if (next == Report::Connected) {
    GameMsgHandler::Send_C2G_Battle_FightReady();
    // If the server refuses this request, the player sees no error message: this class tries again, or ends the match.
    AwaitedRequests::Instance().hideRefusal();
  }
  if (next == Report::Ready) GameMsgHandler::Send_C2G_PlayerReady();
}

// Lets reportToGameServer() repeat its last report after a second.
void BattleServerManager::reportAgain() {
  lastReport_ = Report::Nothing;
  nextReport_ = in(1);
}

void BattleServerManager::pump() {
  if (stage_ != Stage::None) receive();
  if (stage_ != Stage::None) keepLink();
  if (stage_ == Stage::None) return;
  // If the player was away, for example during a call, the opponent may stop waiting before this client has connected. This
  // client would then win without a fight.
  if (stage_ == Stage::Meeting && !(isIdentified_ && IsOtherReady) && hasJustSlept(0.8 * connectTimeout)) OnMatchOver();
  // The server has ended the match, but this client doesn't know who has won. If its battle is still running, it reports a
  // defeat, and the server answers with the real result.
  if (isOver_ && !awaitsField()) return giveUp("Match_OverMeanwhile", false);
  reportToGameServer();

  if (stage_ == Stage::Meeting && isIdentified_ && IsOtherReady) {
    otherDeadline_ = never;
    if (!MainManager::Scene().IsCanLoad()) return;  // another scene is loading
    stage_ = Stage::Field;
    BattleManager::EnterBattleScenePVP(_type, _Data);
  } else if (Clock::now() > otherDeadline_ && !(BattleManager::Instance && BattleManager::Instance->IsBattleIng())) {
    giveUp(isIdentified_ ? "Match_NobodyCame" : "Match_LinkGone", isIdentified_);
  }
}

// --- connection ---------------------------------------------------------------------------------------------------------

void BattleServerManager::receive() {
  if (!link_) return;
  const auto* const current = link_.get();
  link_->poll();
  while (link_.get() == current)  // stops if a message has ended the connection
    if (const auto body = link_->next()) {
      echoDeadline_ = noEcho;
      guarded("handling a message of the fight server", [&] { deliver(*body); });
    } else {
      break;
    }
}

void BattleServerManager::keepLink() {
  if (link_ && link_->connected() && IsSelfReady && !isIdentified_) {
    isIdentified_ = true;
    reconnectDeadline_ = never;
    GameMsgHandler::Send_C2F_Battle_Calling(UserDataManagerClient::GetPuid());
    for (auto& frame : std::exchange(waiting_, {})) link_->send(std::move(frame));
  }
  if (link_ && link_->ended()) {
    UTLog::Log("接收消息超时....ex = {}", link_->reason());
    if (isIdentified_) loseLink();
    else reportAgain();
    link_.reset();
  }
  // The phone has probably changed to another network, so the connection to the game server is dead, too. The client replaces
  // both.
  if (link_ && engine().unscaledTime() > echoDeadline_) {
    loseLink();
    link_.reset();
    NetWrapper::Disconnect();
  }
  if (fieldLoaded_ && Clock::now() > reconnectDeadline_) giveUp("Match_LinkGone", false);
}

void BattleServerManager::loseLink() {
  isIdentified_ = IsSelfReady = false;
  echoDeadline_ = noEcho;
  // The fight server doesn't return orders that were on the way.
  if (BattleManager::Instance) BattleManager::Instance->everyArmy([](Formation& army) { army.mOrdersOnTheWay = 0; });
  if (reconnectDeadline_ != never) return;
  reconnectDeadline_ = in(connectTimeout);
  if (stage_ != Stage::Meeting) prompt("Match_LinkLost");
}

void BattleServerManager::OnCallRefused() {
  if (!isIdentified_) return;
  loseLink();
  reportAgain();
}

void BattleServerManager::send(NetBitStream frame) {
  if (!isIdentified_ || !link_->connected()) return waiting_.push_back(std::move(frame));
  link_->send(std::move(frame));
  if (stage_ == Stage::Fighting && echoDeadline_ == noEcho) echoDeadline_ = engine().unscaledTime() + echoTimeout;
}

// --- end ----------------------------------------------------------------------------------------------------------------

// Ends the match. If this client has already entered the battle, also ends the battle. `victory`: true if this player wins it.
void BattleServerManager::giveUp(const char* why, bool victory) {
  const bool meeting = stage_ == Stage::Meeting;
  Dispose();
  if (meeting || MainManager::Reconnet().isReconnecting()) prompt(why);  // otherwise the result screen shows the reason
  if (!meeting) {
    BattleSettlementData::Why = why;
    if (isFighting()) BattleManager::Instance->EndBattle(victory);
    return;
  }
  MessageDispatcher::SendMessage(DispatcherName::UI_G2C_Theater_MatchingCancel);
  MessageDispatcher::SendMessage(DispatcherName::UI_FigthingServer_ConnectFail);
}

void BattleServerManager::Dispose() {
  stage_ = Stage::None;
  IsSelfReady = IsOtherReady = fieldLoaded_ = isIdentified_ = isOver_ = hasReconnected_ = false;
  lastReport_ = Report::Nothing;
  otherDeadline_ = reconnectDeadline_ = never;
  echoDeadline_ = noEcho;
  nextReport_ = {};
  waiting_.clear();
  link_.reset();
}
