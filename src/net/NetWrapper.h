#pragma once
// The connection, first to the login server, then to the chosen game server. Passes received messages to their handlers, and
// locks the UI while a request waits for its answer. Call everything here on the main thread.
#include <cstddef>
#include <cstdint>
#include <functional>
#include <memory>
#include <span>
#include <string>
#include <string_view>

#include "net/AnswerTo.h"
#include "protocol/NetBitStream.h"
#include "protocol/message.h"

class ServerLink;
struct SentRequest;

enum class EConnectState {
  ConnectState_None = 0,
  ConnectState_TryConnect = 1,
  ConnectState_StartConnect = 2,
  ConnectState_GameStart = 3,  // connected to the login server or the game server
  ConnectState_Disconnect = 4,
};
std::string_view nameOf(EConnectState state);

class NetWrapper {
public:
  using Body = std::span<const std::byte>;
  using PtrHandler = std::function<void(Body body)>;

  // --- connection
  static void SetIP(std::string ip) { mIp = std::move(ip); }
  static void SetCPort(int port) { mPort = port; }
  static bool ConnectServer();  // starts to connect; false if the address is invalid
  static void ClearNetSocket();
  static void Disconnect();  // closes the connection and treats it as lost
  static void timeOut();     // call it instead of Disconnect() if the player has waited too long for an answer
  static bool IsSocketConnected();
  static bool isLoginAwaited();     // true while the UI is locked for a request of the kind LogsIn
  static bool isOnlyPingAwaited();  // true while the UI is locked only for a request of the kind Pings
  static double lockedSince();      // engine().unscaledTime() of the oldest request that locks the UI; now if there is none
  static double waitingSince();     // like lockedSince(); without such a request, when the connection's state last changed
  static bool isReceiving();        // true while a long message arrives slowly, but without a pause of ten seconds
  static EConnectState GetNetState() { return _mState; }
  static void SetNetState(EConnectState state);
  static inline std::function<void(EConnectState)> conneteSateSet;

  // If the connection breaks before the answer arrives, AwaitedRequests may send the request again after the next login.
  // `isBackground`: the request doesn't lock the UI, and a refusal isn't shown.
  static void Send(NetBitStream message, bool isBackground = false);
  static void Repeat(const SentRequest& request);
  static void giveUp(const SentRequest& request);  // treats a request that the server doesn't answer like a refused one
  static void SendByLua(NetBitStream message);     // for scripts; drops the message if there is no connection

  // --- received messages
  static void OnDispatcher();            // passes received messages to their handlers; call it once per frame
  static void ExcuteMessage(Body body);  // passes one message to its handler

  static void RegisterMsgHandler(EProtocolId relieve, PtrHandler handler, const AnswerTo& to = {});
  static bool IsRegistered(EProtocolId relieve);
  static void KeepAliveHandlersClear();  // removes all handlers, but keeps the pairs of request and answer
  static void SetNetLockAction(std::function<void()> onLock, std::function<void()> unlock);

private:
  static inline std::string mIp;
  static inline int mPort = 0;
  static inline EConnectState _mState{};
  static inline std::shared_ptr<ServerLink> link;
  static inline std::function<void()> mLockStock, mUnlock;

  static void transmit(NetBitStream message, SentRequest request);
  static void addLock(EProtocolId send);
  static void removeLock(EProtocolId relieve);
  static EProtocolId answerTo(EProtocolId request);  // returns UNKNOWN_TYPE if no answer is expected
  static void reportFailure(const MessageHeader& header, const std::function<void()>& onFailure, bool isShown);
};
