// Checks rules that every row of the handler tables must follow.
#include <set>

#include "handlers/GameMsgHandler.h"
#include "net/Handlers.h"
#include "net/NetWrapper.h"
#include "protocol/activity/GiftBag.h"
#include "protocol/world/Theater.h"
#include "servers_fixture.h"

namespace {

class EveryHandler : public WithServers {
protected:
  EveryHandler() {
    NetWrapper::KeepAliveHandlersClear();
    GameMsgHandler::Init();
  }
  ~EveryHandler() override {
    NetWrapper::SetNetLockAction({}, {});
    NetWrapper::ClearNetSocket();
    NetWrapper::KeepAliveHandlersClear();
  }
  static const std::vector<Handler>& rows() { return Handlers::of("GameMsgHandler"); }
};

TEST_F(EveryHandler, HandlesADifferentAnswer) {
  std::set<EProtocolId> ids;
  for (const auto& row : rows()) EXPECT_TRUE(ids.insert(row.id()).second) << nameOf(row.id()) << " has two rows";
}

TEST_F(EveryHandler, HasARequestAndItsKind) {
  for (const auto& row : rows()) {
    if (row.to().request == EProtocolId::UNKNOWN_TYPE) continue;
    EXPECT_NE(row.kind(), RequestKind::Unstated) << nameOf(row.id());
    const auto* request = messageType(row.to().request);
    EXPECT_TRUE(request && !request->name.starts_with("G2C")) << nameOf(row.id()) << " has no request with the id below";
  }
}

// On a slow network the player may tap a button twice. The second request could cost him something again, or be refused.
TEST_F(EveryHandler, LocksTheUIIfASecondRequestWouldDoHarm) {
  const std::set<EProtocolId> others{G2C_Theater_Matching::ProtocolId};  // no lock, so that the player can cancel the search
  for (const auto& row : rows())
    if ((row.kind() == RequestKind::Acts || row.kind() == RequestKind::Gives) && row.to().request != EProtocolId::UNKNOWN_TYPE)
      EXPECT_TRUE(row.to().locks || others.contains(row.id())) << nameOf(row.id());
}

TEST_F(EveryHandler, AcceptsEmptyAndCutOffAnswersWithoutAPlayer) {
  for (const auto& row : rows()) {
    GameMsgHandler::Init();  // the previous answer may have made the client reconnect, which removes the handlers
    const auto empty = messageType(row.id())->encodeEmpty({});
    const auto body = empty.body();
    for (const auto& part : {body, body.first(22), body.first(body.size() / 2)})
      EXPECT_NO_THROW(NetWrapper::ExcuteMessage(part)) << nameOf(row.id());
    frames(1);
  }
}

TEST_F(EveryHandler, UnlocksTheUIThatItsRequestHasLocked) {
  bool locked = false;
  NetWrapper::SetNetLockAction([&] { locked = true; }, [&] { locked = false; });
  NetWrapper::SetIP("127.0.0.1");
  NetWrapper::SetCPort(servers->gamePort());
  NetWrapper::ConnectServer();
  const auto heard = [](auto condition) { return until([&] { return NetWrapper::OnDispatcher(), condition(); }); };
  ASSERT_TRUE(heard(NetWrapper::IsSocketConnected));
  for (const auto& row : rows()) {
    const auto* request = messageType(row.to().request);
    if (!request) continue;
    NetWrapper::Send(request->encodeEmpty({}));
    EXPECT_EQ(locked, row.to().locks) << request->name;
    EXPECT_TRUE(heard([&] { return !locked; })) << request->name;
  }
}

}  // namespace
