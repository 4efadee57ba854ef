#include "net/NetWrapper.h"

#include <algorithm>
#include <map>
#include <optional>
#include <ranges>
#include <utility>
#include <vector>

#include "app/DispatcherName.h"
#include "app/MessageDispatcher.h"
#include "app/UTLog.h"
#include "app/news.h"
#include "app/prompt.h"
#include "data/LanguageManager.h"
#include "engine/engine.h"
#include "engine/format.h"
#include "engine/input.h"
#include "net/AwaitedRequests.h"
#include "net/NetWorkFailCallBack.h"
#include "net/Network.h"
#include "net/ReconnetManager.h"
#include "net/Refused.h"
#include "net/ScreenRequests.h"
#include "net/ServerLink.h"
#include "net/current_request.h"
#include "protocol/EProtocolResult.h"
#include "protocol/core/Login.h"
#include "protocol/frame.h"
#include "ui/UIManager.h"

namespace {

std::map<EProtocolId, NetWrapper::PtrHandler> mDictProtocolEvent;
std::map<EProtocolId, AnswerTo> answers;           // keyed by the answer's id; KeepAliveHandlersClear() doesn't clear this map
std::map<EProtocolId, EProtocolId> mPairingEvent;  // maps each request to its answer
std::map<EProtocolId, double> mWaitLockProtocol;   // the UI is locked until these answers arrive; with the time of the request
std::optional<SentRequest> current;                // the request whose answer is being handled
double refusedAt = -1;                             // when the last refused request was sent
double changedAt = 0;                              // when the connection's state has changed
double untouchedAt = 0;                            // when no finger last touched the screen

// Notices if a long message arrives slowly.
struct SlowMessage {
  std::size_t size = 0;  // number of received bytes
  double beganAt = 0, grownAt = -100;

  void update(std::size_t newSize) {
    constexpr double usual = 1;  // most messages arrive within a second
    const double now = engine().unscaledTime();
    if (newSize == 0 || newSize < size) beganAt = now;
    else if (newSize > size && now - beganAt > usual) grownAt = now;
    size = newSize;
  }
} slowMessage;

EProtocolId idOf(NetWrapper::Body message) { return NetBitReader(message).Read<EProtocolId>(); }

std::string label(EProtocolId id) {
  const auto name = nameOf(id);
  return name.empty() ? std::to_string(int(id)) : std::string(name);
}

// True while a message is handled that the server has sent without a request. If the message has opened a screen, returns false,
// because the player waits for the data of this screen.
bool isNews() { return current && current->id == EProtocolId::UNKNOWN_TYPE && current->screen.empty(); }

// True for the first half second of a touch. Meanwhile, received messages wait, so that no list changes under the player's
// finger.
bool isTapping() {
  constexpr double longestTap = 0.5;
  const double now = engine().unscaledTime();
  if (std::ranges::all_of(input().touches(), &Touch::over)) untouchedAt = now;
  return untouchedAt < now && now - untouchedAt < longestTap;
}

// Sets the current request while a message is handled. If a read request was successful, ScreenRequests then stores it for
// background refreshes.
class Handling {
public:
  Handling(const std::optional<SentRequest>& request, bool isShown)
      : before_(std::exchange(current, request.value_or(SentRequest()))), isShown_(isShown) {}
  ~Handling() {
    if (isShown_ && current->kind == RequestKind::Reads) ScreenRequests::Instance().keep(std::move(*current));
    current = std::move(before_);
  }
  Handling(const Handling&) = delete;
  Handling& operator=(const Handling&) = delete;

private:
  std::optional<SentRequest> before_;
  bool isShown_;
};

// True for refusals that the player needn't see: a battle result that came too late or twice, or a request that only clan
// members may send, unless the request has a callback for refusals.
bool isSilent(EProtocolResult result, bool hasCallback) {
  return result == EProtocolResult::验证错误战斗识别码 || (result == EProtocolResult::你尚未加入势力 && !hasCallback);
}

// True if the server refuses to finish a job (construction, research or recruiting) because the job hasn't begun. If the request
// to begin the job has just been refused, too, the player already knows the reason, so this refusal isn't shown.
bool neverBegan(EProtocolResult result) {
  return result == EProtocolResult::建筑不在建造中 || result == EProtocolResult::计策不在学习中 ||
         result == EProtocolResult::不在募兵中;
}

}  // namespace

std::span<const std::byte> detail::currentRequestBody() {
  return current ? std::as_bytes(std::span(current->body)) : std::span<const std::byte>();
}

bool isBackgroundRefresh() { return current && current->isBackground; }

void setCurrentRequestScreen(std::string_view screen) {
  if (current) current->screen = screen;
}

std::string_view nameOf(EConnectState state) {
  switch (state) {
    case EConnectState::ConnectState_None: return "ConnectState_None";
    case EConnectState::ConnectState_TryConnect: return "ConnectState_TryConnect";
    case EConnectState::ConnectState_StartConnect: return "ConnectState_StartConnect";
    case EConnectState::ConnectState_GameStart: return "ConnectState_GameStart";
    case EConnectState::ConnectState_Disconnect: return "ConnectState_Disconnect";
  }
  return "";
}

// --- connection ---------------------------------------------------------------------------------------------------------

void NetWrapper::SetNetState(EConnectState state) {
  UTLog::Log("set EConnectState mState = {}", nameOf(state));
  if (std::exchange(_mState, state) == state) return;
  changedAt = engine().unscaledTime();
  if (conneteSateSet) conneteSateSet(state);
}

bool NetWrapper::ConnectServer() {
  SetNetState(EConnectState::ConnectState_StartConnect);
  const bool begun = guarded("connecting to " + mIp, [] { link = std::make_shared<ServerLink>(mIp, mPort); });
  if (!begun) Disconnect();
  return begun;
}

void NetWrapper::Disconnect() {
  SetNetState(EConnectState::ConnectState_Disconnect);
  ClearNetSocket();
}

void NetWrapper::timeOut() {
  for (const auto answer : mWaitLockProtocol | std::views::keys) AwaitedRequests::Instance().countTimeout(answer);
  Disconnect();
}

void NetWrapper::ClearNetSocket() {
  mWaitLockProtocol.clear();
  link = nullptr;
  slowMessage = {};
  UTLog::Log("ClearNetSocket!!!");
}

bool NetWrapper::IsSocketConnected() { return link && link->connected(); }

// If the answer to a background refresh causes another request, this request is a background refresh, too. Read requests that
// news from the server cause also belong to the background, because the player hasn't asked for their answers.
void NetWrapper::Send(NetBitStream message, bool isBackground) {
  const auto& ui = MainManager::UI();
  SentRequest request{.time = engine().scheduler.now(),
                      .screen = ui.runningScreen().value_or(current ? current->screen : ui.topScreen()),
                      .scene = MainManager::Scene().sceneType,
                      .isBackground = isBackground};
  const bool isReading = rulesOf(answers[answerTo(idOf(message.body()))].kind).isReading;
  if (isBackgroundRefresh()) {
    if (isReading && !ScreenRequests::Instance().isNeeded(message.body(), current->time)) return;
    request.time = current->time;
    request.isBackground = true;
  } else if (isReading && isNews()) {
    if (AwaitedRequests::Instance().isUpdating(message.body())) return;  // an awaited answer will replace this data
    request.isBackground = true;
  }
  transmit(std::move(message), std::move(request));
}

void NetWrapper::Repeat(const SentRequest& request) { transmit(frameOf(std::as_bytes(std::span(request.body))), request); }

void NetWrapper::transmit(NetBitStream message, SentRequest request) {
  const bool isBackground = request.isBackground;
  const auto id = idOf(message.body());
  UTLog::Log("当前发送消息 {} ID:{}", nameOf(id), int(id));
  using enum ReconnetManager::Session;
  const auto session = MainManager::Reconnet().session();
  const auto answer = answerTo(id);
  if (session != Outside && rulesOf(answers[answer].kind).needsLogin) {
    if (answer != EProtocolId::UNKNOWN_TYPE)
      AwaitedRequests::Instance().add(message, std::move(request), answer, answers[answer]);
    if (session != InGame || !IsSocketConnected()) return UTLog::Log("{} must wait for the login", nameOf(id));
  }
  if (IsSocketConnected()) {
    if (!isBackground) addLock(id);
    link->send(std::move(message));
    return;
  }
  UTLog::Error("消息发送错误 pro = {}", nameOf(id));
  if (id == C2G_Login_PlayerLogin::ProtocolId && !link) {
    UTLog::Error("连接游戏服务器 自动重新连接！");
    MainManager::Net().ConnectGameServer();  // once connected, the client sends the login again
  }
}

void NetWrapper::SendByLua(NetBitStream message) {
  if (IsSocketConnected()) Send(std::move(message));
  else UTLog::Error("-lua 消息发送错误");
}

// --- received messages --------------------------------------------------------------------------------------------------

void NetWrapper::OnDispatcher() {
  const auto current = link;  // a handler may clear or replace `link`
  if (!current) return;
  current->poll();
  if (current->connected() && _mState == EConnectState::ConnectState_StartConnect)
    return SetNetState(EConnectState::ConnectState_GameStart);  // received messages are handled in the next frame

  AwaitedRequests::Instance().passOn();
  if (isTapping()) return;
  while (const auto body = link == current ? current->next() : std::nullopt)
    guarded("a received message", [&] { ExcuteMessage(*body); });
  if (link == current) slowMessage.update(current->partSize());

  // Handles the end of the connection only after all received messages, because the last message may contain the reason why the
  // server has closed the connection.
  if (link == current && current->ended()) {
    UTLog::Log("SocketException = {}", current->reason());
    Disconnect();
  }
}

// True if the player has closed the screen that requested this data. If the scene has changed as well, returns false, because the
// new scene may need the data.
static bool isAbandoned(const SentRequest& request) {
  return rulesOf(request.kind).isReading && !request.screen.empty() && !MainManager::UI().isOpen(request.screen) &&
         request.scene == MainManager::Scene().sceneType;
}

void NetWrapper::ExcuteMessage(Body body) {
  const auto id = idOf(body);
  UTLog::Log("当前处理消息 {} ID:{}", label(id), int(id));
  auto request = AwaitedRequests::Instance().answered(id);
  if (!request || !request->isBackground) removeLock(id);  // unlocks the UI first, because this function can return early
  // If the player waits for newer data of this type, ignores the answer to a background refresh.
  if (request && request->isBackground && AwaitedRequests::Instance().isAwaited(request->id)) return;
  if (request && isAbandoned(*request)) request->isBackground = true;  // the answer opens no screens

  const auto registered = mDictProtocolEvent.find(id);
  if (registered == mDictProtocolEvent.end()) return UTLog::Error("未注册协议->  {} -> {}", label(id), int(id));
  const auto handler = registered->second;  // a copy, because the handler may replace its own registration
  const auto refused = answers[id].refused;
  const auto header = decodeHeader(body);
  const Handling handling(request, header.Success());
  const news::Batch together;
  if (repeatsAnswers(header.Pin)) AwaitedRequests::Instance().setRememberingServer(header.Pin);
  if (header.Success()) return handler(body);
  if (request && AwaitedRequests::Instance().repeatRefused(*request)) return;
  const bool follows = request && std::exchange(refusedAt, request->time) == request->time && neverBegan(header.Result);
  reportFailure(header, refused, !follows && !(request && (request->isBackground || request->isSilent)));
  // A refusal can mean that the open screens are outdated, for example because another player was faster.
  if (request && rulesOf(request->kind).isChange) ScreenRequests::Instance().refreshSoon();
  if (NetWorkFailCallBack::CheckNetWorkFailNeedCallBack(id)) handler(body);
}

// Returns the text that explains a refusal. Leaves out the part after the comma if this part has a placeholder, but the answer
// contains no value for the placeholder.
static std::string textOf(const MessageHeader& answer) {
  auto text = LanguageManager::GetResultTextByKey(answer.Result);
  if (const auto detail = text.find("，"); answer.Shuttle.empty() && detail != text.npos && text.find("{0}", detail) != text.npos)
    text.erase(detail);
  return formatText(text, answer.Shuttle);
}

void NetWrapper::reportFailure(const MessageHeader& header, const std::function<void()>& onFailure, bool isShown) {
  const bool hasDetail = !header.Shuttle.empty(), barred = hasDetail && header.Result == EProtocolResult::登陆受限;
  const auto text = barred ? std::string(nameOf(header.Result)) : textOf(header);
  if (!hasDetail && header.Result == EProtocolResult::无玩家数据请创建角色)
    MessageDispatcher::SendMessage(DispatcherName::UI_NeedG2C_Login_PlayerCreate, text);
  else if (isShown && (hasDetail || !isSilent(header.Result, bool(onFailure)))) prompt(text);
  MessageDispatcher::SendMessage(DispatcherName::ServerFailEvent, header.Result);
  MessageDispatcher::SendMessage(MessageDispatcher::EventOf<Refused>(), Refused{header.ProtocolId, header.Result});
  if (onFailure) onFailure();
}

void NetWrapper::giveUp(const SentRequest& request) {
  const Handling handling(request, false);
  const auto answer = answerTo(request.id);
  const auto refused = answers[answer].refused;
  reportFailure({.ProtocolId = answer, .Result = EProtocolResult::服务器异常}, refused,
                !request.isBackground && !request.isSilent);
}

// --- handlers and locks -------------------------------------------------------------------------------------------------

void NetWrapper::RegisterMsgHandler(EProtocolId relieve, PtrHandler handler, const AnswerTo& to) {
  mDictProtocolEvent[relieve] = std::move(handler);
  answers[relieve] = to;
  if (to.request != EProtocolId::UNKNOWN_TYPE) mPairingEvent[to.request] = relieve;
}

bool NetWrapper::IsRegistered(EProtocolId relieve) { return mDictProtocolEvent.contains(relieve); }
void NetWrapper::KeepAliveHandlersClear() { mDictProtocolEvent.clear(); }

void NetWrapper::SetNetLockAction(std::function<void()> onLock, std::function<void()> unlock) {
  mLockStock = std::move(onLock);
  mUnlock = std::move(unlock);
}

EProtocolId NetWrapper::answerTo(EProtocolId request) {
  const auto pair = mPairingEvent.find(request);
  if (pair != mPairingEvent.end()) return pair->second;
  const auto next = EProtocolId(int(request) + 1);
  return IsRegistered(next) ? next : EProtocolId::UNKNOWN_TYPE;
}

bool NetWrapper::isLoginAwaited() {
  return std::ranges::any_of(mWaitLockProtocol | std::views::keys,
                             [](EProtocolId answer) { return answers[answer].kind == RequestKind::LogsIn; });
}

bool NetWrapper::isOnlyPingAwaited() {
  return !mWaitLockProtocol.empty() && std::ranges::all_of(mWaitLockProtocol | std::views::keys, [](EProtocolId answer) {
    return answers[answer].kind == RequestKind::Pings;
  });
}

double NetWrapper::lockedSince() {
  double since = engine().unscaledTime();
  for (const auto& [answer, time] : mWaitLockProtocol) since = std::min(since, time);
  return since;
}

double NetWrapper::waitingSince() { return mWaitLockProtocol.empty() ? changedAt : lockedSince(); }

bool NetWrapper::isReceiving() {
  constexpr double longestPause = 10;
  return engine().unscaledTime() - slowMessage.grownAt < longestPause;
}

void NetWrapper::addLock(EProtocolId send) {
  const auto pair = mPairingEvent.find(send);
  if (pair == mPairingEvent.end()) return;
  const auto& to = answers[pair->second];
  // Each login sends some requests again, such as reports of purchases. If the server never answers, they don't lock the UI any
  // longer. But if the request has a callback for refusals, the game can't continue without the answer.
  const bool isGivenUp = AwaitedRequests::Instance().isGivenUp(pair->second);
  if (!to.locks || (isGivenUp && to.kind == RequestKind::RecoveredBySender && !to.refused)) return;
  mWaitLockProtocol.emplace(pair->second, engine().unscaledTime());
  if (mLockStock) mLockStock();
}

void NetWrapper::removeLock(EProtocolId relieve) {
  if (!mWaitLockProtocol.erase(relieve)) return;
  if (mUnlock) mUnlock();
  if (!mWaitLockProtocol.empty() && mLockStock) mLockStock();  // the wait for the other answers continues
}
