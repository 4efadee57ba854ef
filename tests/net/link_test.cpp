// Tests the connection to a server. The class Peer simulates a server that sends exactly the bytes that a test chooses.
#include <asio.hpp>
#include <chrono>
#include <cstring>
#include <thread>

#include "app/GameSceneManager.h"
#include "app_fixture.h"
#include "data/TVCharacterDataPro.h"
#include "net/Handlers.h"
#include "net/Network.h"
#include "net/ReconnetManager.h"
#include "net/ServerLink.h"
#include "net/send.h"
#include "protocol/core/Base.h"
#include "protocol/core/Login.h"
#include "protocol/economy/Shop.h"
#include "protocol/social/Friend.h"
#include "silence_limit.h"
#include "ui/Page_popUp.h"
#include "ui/UIManager.h"

namespace {

using asio::ip::tcp;
using namespace std::chrono_literals;

class Peer {
public:
  int port() const { return acceptor_.local_endpoint().port(); }
  void accept() {
    socket_ = acceptor_.accept();
    socket_.set_option(tcp::no_delay(true));
  }
  void write(std::string_view bytes) { asio::write(socket_, asio::buffer(bytes)); }
  std::string read(std::size_t size) {
    std::string bytes(size, '\0');
    asio::read(socket_, asio::buffer(bytes));
    return bytes;
  }
  void close() { socket_.close(); }

  // Accepts all pending connections, which stay open until closeAccepted(). Returns how many it has accepted so far.
  std::size_t acceptConnections() {
    acceptor_.non_blocking(true);
    asio::error_code none;
    for (tcp::socket next(io_); acceptor_.accept(next, none), !none; next = tcp::socket(io_))
      accepted_.push_back(std::move(next));
    return closedCount_ + accepted_.size();
  }
  void closeAccepted() { closedCount_ += accepted_.size(), accepted_.clear(); }

private:
  asio::io_context io_;
  tcp::acceptor acceptor_{io_, {asio::ip::address_v4::loopback(), 0}};
  tcp::socket socket_{io_};
  std::vector<tcp::socket> accepted_;
  std::size_t closedCount_ = 0;
};

std::string frame(std::string_view body, std::int32_t length) {
  std::string bytes(sizeof length, '\0');
  std::memcpy(bytes.data(), &length, sizeof length);
  return bytes.append(body);
}
std::string frame(std::string_view body) { return frame(body, std::int32_t(body.size())); }

class LinkTest : public testing::Test {
protected:
  LinkTest() { peer.accept(); }

  // Waits until at least `expected` messages have arrived, the connection has ended or five seconds have passed. Returns the
  // bodies of the received messages.
  std::vector<std::string> receive(std::size_t expected) {
    std::vector<std::string> bodies;
    for (const auto end = std::chrono::steady_clock::now() + 5s; std::chrono::steady_clock::now() < end;) {
      link.poll();
      while (const auto body = link.next()) bodies.emplace_back(reinterpret_cast<const char*>(body->data()), body->size());
      if (bodies.size() >= expected || link.ended()) break;
      std::this_thread::sleep_for(100us);
    }
    return bodies;
  }

  Peer peer;
  ServerLink link{"127.0.0.1", peer.port()};
};

using Bodies = std::vector<std::string>;

TEST_F(LinkTest, MessagesAreCompleteWhereverTheStreamIsSplit) {
  const auto stream = frame("first") + frame("") + frame("the third");
  for (std::size_t cut = 0; cut <= stream.size(); ++cut) {
    peer.write(stream.substr(0, cut));
    auto bodies = receive(0);
    std::this_thread::sleep_for(200us);
    peer.write(stream.substr(cut));
    for (auto& body : receive(3 - bodies.size())) bodies.push_back(std::move(body));
    ASSERT_EQ(bodies, (Bodies{"first", "", "the third"})) << "cut after " << cut << " bytes";
  }
}

TEST_F(LinkTest, AnImpossibleMessageLengthEndsTheConnection) {
  const std::string longest(ServerLink::longestBody, 'x');
  peer.write(frame(longest) + frame("after it"));
  EXPECT_EQ(receive(2), (Bodies{longest, "after it"}));
  for (const auto length : {ServerLink::longestBody + 1, -1, std::numeric_limits<std::int32_t>::min()}) {
    Peer liar;
    ServerLink link("127.0.0.1", liar.port());
    liar.accept();
    liar.write(frame("", length));
    while (!link.ended()) link.poll(), link.next();
    EXPECT_NE(link.reason().find(std::to_string(length)), std::string::npos) << link.reason();
  }
}

TEST_F(LinkTest, MessagesBeforeADisconnectionAreReceived) {
  peer.write(frame("why it ends") + frame("half", 8));
  peer.close();
  EXPECT_EQ(receive(2), Bodies{"why it ends"});
  EXPECT_TRUE(link.ended());
}

TEST_F(LinkTest, ConnectsToTheAddressesThatTheNetworkHasForTheServer) {
  Peer other;
  ServerLink found("127.0.0.9", other.port());
  found.send(Codec<All_Base_Ping>::encode({}));  // waits until the connection is open
  while (!found.connected() && !found.ended()) found.poll();
  ASSERT_TRUE(found.connected()) << found.reason();
  other.accept();
  EXPECT_EQ(other.read(1).size(), 1u);
  EXPECT_THROW(ServerLink("localhost", other.port()), std::exception);  // names are refused
}

TEST_F(LinkTest, SendsInOrder) {
  while (!link.connected()) link.poll();
  std::string expected;
  for (int i = 0; i < 1000; ++i) {
    auto message = Codec<G2C_Friend_List>::encode({.ListItem = {{.Uid = i}}});
    expected.append(reinterpret_cast<const char*>(message.frame().data()), message.frame().size());
    link.send(std::move(message));
  }
  EXPECT_EQ(peer.read(expected.size()), expected);
}

// --- with the handlers on top -------------------------------------------------------------------------------------------

class DispatchTest : public WithApp {
protected:
  void connect() {
    TVCharacterDataPro::Instance().GameServerIp = "127.0.0.1";
    TVCharacterDataPro::Instance().GameServerPort = peer.port();
    MainManager::Net().ConnectGameServer();
    while (NetWrapper::GetNetState() != EConnectState::ConnectState_GameStart) frames(1, 1e-6);
  }
  void sendPings(int times) {
    const auto message = Codec<All_Base_Ping>::encode({});
    std::string bytes;
    while (times-- > 0) bytes.append(reinterpret_cast<const char*>(message.frame().data()), message.frame().size());
    peer.write(bytes);
  }
  template <class Condition>
  static bool until(Condition condition) {
    for (int i = 0; i < 5000 && !condition(); ++i) {
      frames(1, 0.001);
      std::this_thread::sleep_for(1ms);
    }
    return condition();
  }

  Peer peer;
};

TEST_F(DispatchTest, AHandlerMayThrowReplaceItselfOrReconnect) {
  connect();
  peer.accept();
  int failed = 0, after = 0;
  const auto handle = [](auto handler) {
    NetWrapper::RegisterMsgHandler(All_Base_Ping::ProtocolId, [handler](NetWrapper::Body) { handler(); });
  };
  handle([&] {
    ++failed;
    handle([&] { ++after; });
    throw std::runtime_error("a handler's own");
  });
  sendPings(3);
  EXPECT_TRUE(until([&] { return after == 2; }));
  EXPECT_EQ(failed, 1);

  handle([&] {
    ++after;
    NetWrapper::ClearNetSocket();
  });
  sendPings(2);
  EXPECT_TRUE(until([&] { return after == 3; }));
  frames(5);
  EXPECT_EQ(after, 3);
}

// The number in a purchase's header tells a server that can repeat its answers whether the purchase is a new one. Other servers
// may use this field for something else.
TEST_F(DispatchTest, OnlyServersThatCanRepeatAnswersGetNumberedPurchases) {
  connect();
  peer.accept();
  MainManager::Reconnet().OnEnterGame();
  int answers = 0;
  NetWrapper::RegisterMsgHandler(G2C_Shop_Buy::ProtocolId, [&](NetWrapper::Body) { ++answers; },
                                 {.request = C2G_Shop_Buy::ProtocolId, .locks = false, .kind = RequestKind::Gives});
  // Sends a purchase, and returns its number. The server's answer has the number `answered`.
  const auto buy = [&](std::int64_t answered) {
    send(C2G_Shop_Buy{});
    const auto request = peer.read(Codec<C2G_Shop_Buy>::encode({}).frame().size());
    const auto answer = Codec<G2C_Shop_Buy>::encode({}, {.Pin = answered});
    peer.write({reinterpret_cast<const char*>(answer.frame().data()), answer.frame().size()});
    EXPECT_TRUE(until([&, before = answers] { return answers > before; }));
    return decodeHeader(std::as_bytes(std::span(request)).subspan(sizeof(std::int32_t))).Pin;
  };
  constexpr auto repeating = std::int64_t{repeatsAnswersMark} << 32 | 5;
  EXPECT_EQ(buy(77), 0);
  EXPECT_EQ(buy(repeating), 0);
  const auto first = buy(repeating), second = buy(77);
  EXPECT_NE(first, 0);
  EXPECT_NE(second, first);
  MainManager::Reconnet().OnEnterGame();  // the new connection may lead to another server
  EXPECT_EQ(buy(77), 0);
}

// If another device logs in to the account, the server sends G2C_Login_Replaced and closes the connection. The client must show
// a message, and must not reconnect.
TEST_F(DispatchTest, TheClientDoesntReconnectAfterALoginElsewhere) {
  // Sets the server to which the login screen connects.
  auto& app = AppMain::Instance();
  app.DefaultNet = Netconnect::CDN;
  app.mCDN_IP = "127.0.0.1";
  app.mCDN_Port = std::to_string(peer.port());
  connect();
  peer.accept();
  // G2C_Login_Replaced arrives while the city's scene is still loading.
  MainManager::Scene().LoadScene("city_fengdi", GameSceneManager::SceneType::MainCity);
  const auto message = Codec<G2C_Login_Replaced>::encode({});
  peer.write({reinterpret_cast<const char*>(message.frame().data()), message.frame().size()});
  peer.close();
  ASSERT_TRUE(until([] { return MainManager::Reconnet().session() == ReconnetManager::Session::Outside; }));
  frames(100, 0.1);
  ASSERT_NE(MainManager::UI().GetTargetUI<Page_popUp>(), nullptr);
  EXPECT_EQ(MainManager::UI().GetTargetUI<Page_popUp>()->request().Text, "incident_1223_01");
  EXPECT_EQ(MainManager::Reconnet().session(), ReconnetManager::Session::Outside);
}

// A crowded server may need almost a minute for its greeting, and again for its answer to the login.
TEST_F(DispatchTest, TheClientReconnectsIfTheServerStaysSilentForAMinute) {
  connect();
  EXPECT_EQ(peer.acceptConnections(), 1u);
  frames(580, 0.1);
  EXPECT_EQ(peer.acceptConnections(), 1u);
  frames(50, 0.1);
  EXPECT_TRUE(until([&] { return peer.acceptConnections() == 2; }));

  // After two minutes, a prompt tells the player.
  EXPECT_TRUE(until([] { return NetWrapper::GetNetState() == EConnectState::ConnectState_GameStart; }));
  frames(600, 0.1);
  EXPECT_TRUE(until([] { return MainManager::UI().GetTargetUI<Page_popUp>() != nullptr; }));
}

TEST_F(DispatchTest, ALongAnswerMayTakeMinutesWhileItGrows) {
  connect();
  peer.accept();
  MainManager::Reconnet().OnEnterGame();
  int lists = 0;
  NetWrapper::RegisterMsgHandler(G2C_Friend_List::ProtocolId, [&](NetWrapper::Body) { ++lists; },
                                 {.request = C2G_Friend_List::ProtocolId, .kind = RequestKind::Reads});
  const auto& reconnection = MainManager::Reconnet();
  const auto list = Codec<G2C_Friend_List>::encode({.ListItem = std::vector<CLS_FriendInfo>(50)});
  const std::string_view bytes(reinterpret_cast<const char*>(list.frame().data()), list.frame().size());
  const auto part = bytes.size() / 20;
  const auto sendParts = [&](int number) {
    for (int i = 0; i < number; ++i) {
      peer.write(bytes.substr(i * part, part));
      std::this_thread::sleep_for(20ms);
      frames(40, 0.1);
    }
  };
  EXPECT_EQ(silenceLimit(peer.port()), 30'000);
  send(C2G_Friend_List{});
  sendParts(20);
  EXPECT_TRUE(until([&] { return silenceLimit(peer.port()) == 0; }));  // the server's confirmations may arrive late, too
  peer.write(bytes.substr(20 * part));
  EXPECT_TRUE(until([&] { return lists == 1; }));
  EXPECT_FALSE(reconnection.isReconnecting());

  send(C2G_Friend_List{});
  sendParts(17);
  EXPECT_FALSE(reconnection.isReconnecting());
  frames(110, 0.1);  // no part for more than ten seconds
  EXPECT_TRUE(reconnection.isReconnecting());
}

// The pauses between attempts to reconnect grow, even if the server accepts each connection before closing it.
TEST_F(DispatchTest, PausesBetweenFailedAttemptsGrow) {
  connect();
  peer.accept();
  peer.close();
  int attempts = 0;
  for (int i = 0; i < 3000; ++i) {
    frames(1, 0.01);
    std::this_thread::sleep_for(200us);
    const int now = int(peer.acceptConnections());
    if (std::exchange(attempts, now) != now) peer.closeAccepted();
  }
  EXPECT_GE(attempts, 3);
  EXPECT_LE(attempts, 7);  // the loop simulates 30 seconds
  const auto* prompt = MainManager::UI().GetTargetUI<Page_popUp>();
  ASSERT_NE(prompt, nullptr);
  EXPECT_EQ(prompt->request().Text, "LangTips_02");
}

}  // namespace
