// Tests the chat between two clients. A stand-in replaces the real chat service.
#include <httplib.h>

#include <algorithm>
#include <atomic>
#include <chrono>
#include <map>
#include <mutex>

#include "../sandbox/ChatServer.h"
#include "app/leaving.h"
#include "app_fixture.h"
#include "data/TVCharacterDataPro.h"
#include "data/UserDataManagerServer.h"
#include "engine/device.h"
#include "engine/digest.h"
#include "engine/input.h"
#include "engine/ui/stage.h"
#include "features/social/chat/SolLastItem.h"
#include "sdk/IMManager.h"
#include "sdk/record_json.h"
#include "servers_fixture.h"
#include "ui/GameHelper.h"
#include "ui/OpenUIManager.h"
#include "ui/UIBase.h"
#include "ui/UIManager.h"

using namespace std::string_literals;

namespace {

// The fixture connects two clients to one local service: `chat`, the manager that the app itself
// uses, as player 1007, and `partner`, a bare ChatService, as qvr1008. Answers arrive later
// through callbacks, so the tests poll with until instead of checking at once. Tests that need a
// disturbed connection put a small HTTP server of their own between client and service, or in its
// place. The manager is shared by the tests, so a change of address takes Init.
class Chat : public WithServers {
protected:
  // Declared before `partner` and therefore destroyed after it, so the service is still there
  // while the partner ends.
  const ChatServer service{folder / "chat.json"};
  IMManager& chat = MainManager::Im();
  const std::string them = "qvr1008";
  ChatService partner;
  std::vector<ChatMessage> heard;
  // Declared last, so it's destroyed first. Callbacks added with it use other members, such as
  // `heard`, which must still exist then.
  Scope scope;

  Chat() {
    device().provide("ChatServer", [url = service.url()](const std::string&) { return url; });
    // The world room is named after this id, which is why the partner joins room "12" below.
    TVCharacterDataPro::Instance().GameServerConfigId = 12;
    chat.Init();
    enter(1007);
    partner.setup(service.url(), "partner", "partner");
    partner.received.add(scope, [this](const ChatMessage& message) { heard.push_back(message); });
    bool there = false;
    partner.joined.add(scope, [&there](int code, const std::string&) { there = code == 0; });
    // The room can be joined only after the login, so one callback leads to the next: loggedIn,
    // join, joined. A later login of the partner takes the same path and enters the room again.
    partner.loggedIn.add(scope, [this](int) { partner.join("12"); });
    partner.login("qvr1008", "secret");
    EXPECT_TRUE(until([&] { return there; }));
    // Takes the place of the callback above, which refers to the local variable `there`. When the
    // partner logs in again in a later step of a test, that variable no longer exists.
    partner.joined.add(scope, [](int, const std::string&) {});
  }
  ~Chat() override {
    // The device keeps its provider after the test, and the address of this service is useless
    // once the fixture has gone.
    device().provide("ChatServer", [](const std::string&) { return ""; });
  }

  // Connects the client to another server, which forwards its requests to the service. Returns the thread of this server.
  std::jthread connectThrough(httplib::Server& line) {
    // The system picks a free port. Binding comes before the thread starts, because the address is
    // needed right away.
    const int port = line.bind_to_any_port("127.0.0.1");
    // The thread refers to `line`, so the server must outlive it. The caller has to call
    // line.stop() before the returned thread is destroyed: its destructor joins, and
    // listen_after_bind returns only after the stop.
    std::jthread serving([&line] { line.listen_after_bind(); });
    // The fixture is already logged in to the service. The client has to leave it before Init
    // takes up the new address.
    chat.Logout();
    device().provide("ChatServer", [port](const std::string&) { return fmt::format("http://127.0.0.1:{}/", port); });
    chat.Init();
    enter(1007);
    return serving;
  }

  // Expects a client that is logged out, since Login returns false otherwise. SendTxtMessage
  // returns no id until the chat is ready, so the repeated "hello" shows when the login is
  // complete.
  void enter(std::int64_t puid) {
    // The quotation mark in the name has to survive the JSON of the card that goes along with a
    // message.
    UserDataManagerServer::SetUserInfoBase({.Puid = puid, .Name = "关\"银屏", .HeadIndex = 1});
    EXPECT_TRUE(chat.Login());
    EXPECT_TRUE(
        until([this] { return chat.SendTxtMessage("hello", ChatMessage::Kind::Room, chat.worldRoomName()).has_value(); }));
    EXPECT_TRUE(until([this] { return !chat.worldMessage.empty(); }));
  }
  // The result tells only whether the client accepted the message. Whether it arrived must be
  // awaited separately.
  bool say(const std::string& text, const std::string& param) {
    return partner.send(
        {.kind = ChatMessage::Kind::Private, .receiver = "qvr1007", .reqID = ChatService::newId(), .text = text, .param = param});
  }
  // The callback writes to a local variable, so this mustn't return before it was called.
  void namePartner(const std::string& name) {  // waits until the service has stored the name
    bool stored = false;
    partner.setUser({.nickname = name, .extra = "0"}, [&stored] { stored = true; });
    EXPECT_TRUE(until([&] { return stored; }));
  }
};

TEST_F(Chat, MessagesReachEveryoneInARoom) {
  EXPECT_TRUE(chat.SendTxtMessage("谁在？", ChatMessage::Kind::Room, chat.worldRoomName()));
  ASSERT_TRUE(until([this] { return !heard.empty() && heard.back().text == "谁在？"; }));
  // The card travels as JSON in the message's param and names the sender without the "qvr" prefix
  // of his account.
  const auto card = recordJson::parse<ChatParam>(heard.back().param);
  EXPECT_EQ(std::tuple(card.sendID, card.name, card.headIndex), std::tuple("1007", "关\"银屏", 1));
  // The sender sees his message once.
  EXPECT_TRUE(until([this] { return std::ranges::count(chat.worldMessage, "谁在？", &ChatMessage::text) == 1; }));
  // A text of nothing but asterisks gets no request id, so it counts as not sent.
  EXPECT_FALSE(chat.SendTxtMessage("**", ChatMessage::Kind::Room, chat.worldRoomName()));
  EXPECT_FALSE(chat.JoinGuildeChat());  // the player is in no clan
}

TEST_F(Chat, PartnersAreStoredAndUnreadUntilTheirChatIsOpened) {
  // The first param isn't JSON, and the second is JSON with fields of the wrong types. Both
  // messages must be kept all the same, because the other client decides what the param contains.
  EXPECT_TRUE(say("one", "no card at all"));
  EXPECT_TRUE(say("two", R"({"sendID": 5, "name": ["x"], "headIndex": "9"})"));
  ASSERT_TRUE(until([this] { return chat.privateMessage.contains(them) && chat.privateMessage.at(them).messages.size() == 2; }));
  EXPECT_EQ(chat.privateMessage.at(them).Puid, 1008);  // the id comes from the sender's account, not from the message
  // A newer card renames the partner. Waiting inside the loop keeps the two messages apart, so
  // that each name is seen.
  for (const auto* name : {"马岱", "马超"}) {
    EXPECT_TRUE(say(name, recordJson::write(ChatParam{"1008", name, 0})));
    EXPECT_TRUE(until([&] { return chat.privateMessage.at(them).Name == name; })) << name;
  }
  const auto hasRedDot = [] { return GameHelper::CheckIsShowRedDot(ENameSyOpen::聊天).show; };
  EXPECT_EQ(chat.HasUnreaPrivateMsg(), "qvr1008");
  EXPECT_TRUE(hasRedDot());
  // MarkRead takes the player's id, while HasUnreaPrivateMsg returns his account name.
  chat.MarkRead(1008);
  EXPECT_EQ(chat.HasUnreaPrivateMsg(), "");
  EXPECT_FALSE(hasRedDot());

  chat.Logout();
  // This message is sent while the player is logged out, so it has to count as unread after his
  // next login.
  EXPECT_TRUE(say("three", ""));
  enter(1007);
  EXPECT_TRUE(until(hasRedDot));

  endSession();
  enter(1009);  // another account doesn't see the chats of account 1007
  EXPECT_TRUE(chat.privateMessage.empty());
  chat.Logout();
  namePartner("马腾");
  enter(1007);
  // The five messages are "one", "two", the two that carried the names and "three". They come back
  // from the service, because the change of account has emptied the local list.
  EXPECT_TRUE(until([this] { return chat.privateMessage.contains(them) && chat.privateMessage.at(them).messages.size() == 5; }));
  // The last card said 马超, but the name that is stored in the partner's profile wins.
  EXPECT_EQ(chat.privateMessage.at(them).Name, "马腾");
}

TEST_F(Chat, AFailedLoginIsRetried) {
  // Only changes the address. It doesn't log in, so a login that succeeds afterwards comes from
  // the chat's own retry.
  const auto useService = [this](const std::string& address) {
    device().provide("ChatServer", [address](const std::string&) { return address; });
    chat.Init();
  };
  const auto says = [this] { return chat.SendTxtMessage("hello", ChatMessage::Kind::Room, chat.worldRoomName()).has_value(); };
  chat.Logout();
  useService("http://127.0.0.1:1/");
  // True means only that an attempt has begun. Nothing answers at this address, so the chat stays
  // unable to send.
  EXPECT_TRUE(chat.Login());
  EXPECT_FALSE(until(says, std::chrono::milliseconds(300)));
  useService(service.url());
  // Each poll advances the app's clock by half a second, so the pause before the next attempt
  // passes quickly.
  EXPECT_TRUE(until([&] { return frames(1, 0.5), says(); }));
}

TEST_F(Chat, FailedRequestsAfterTheLoginAreRetried) {
  // The server handles requests on its own threads while the test reads the counters, so both
  // sides take this lock.
  std::mutex mutex;
  std::map<std::string, int> asked;
  const nlohmann::json letter{{"kind", 1}, {"sender", them}, {"receiver", "qvr1007"}, {"id", 5}, {"text", "hello"}};
  // Requests to /events fail throughout, so the letter can reach the client only by way of
  // /contacts, which reports an unread message, and then /history.
  const std::map<std::string, nlohmann::json> answers{{"/login", {{"ticket", "t"}}},
                                                      {"/contacts", {{"contacts", {{{"id", them}, {"unread", 1}}}}}},
                                                      {"/user", {{"nickname", "马岱"}}},
                                                      {"/history", {{"messages", {letter}}}}};
  // Returns errors for the first request to each path, and for all requests to /events. The first login gets no ticket.
  httplib::Server failing;
  failing.Post("/.*", [&](const httplib::Request& request, httplib::Response& response) {
    const std::lock_guard lock(mutex);
    const auto answer = answers.find(request.path);
    // A path without a prepared answer gets an empty object, to which only the code for success is
    // added.
    auto reply = answer == answers.end() ? nlohmann::json::object() : answer->second;
    reply["code"] = 0;
    const bool first = ++asked[request.path] == 1;
    // The first login gets an answer that looks successful but lacks the ticket. The client must
    // treat this as a failure too.
    if (first) reply.erase("ticket");
    if (request.path == "/events" || (first && request.path != "/login")) response.status = 503;
    else response.set_content(reply.dump(), "application/json");
  });
  const int port = failing.bind_to_any_port("127.0.0.1");
  const std::jthread serving([&] { failing.listen_after_bind(); });
  chat.Logout();
  // Starts with empty lists, so that a message found below must have come from the failing server.
  chat.ClearMessage();
  device().provide("ChatServer", [port](const std::string&) { return fmt::format("http://127.0.0.1:{}/", port); });
  chat.Init();
  UserDataManagerServer::SetUserInfoBase({.Puid = 1007, .Name = "关索"});
  EXPECT_TRUE(chat.Login());
  // For the letter to appear, the login, the contacts and the history must each have been
  // requested a second time.
  EXPECT_TRUE(until([&] {
    frames(1, 0.5);
    return chat.privateMessage.contains(them) && !chat.privateMessage.at(them).messages.empty();
  }));
  const auto uploads = [&] {
    const std::lock_guard lock(mutex);
    return asked["/profile"];
  };
  // The failed upload isn't repeated by itself. The next message that the player sends triggers
  // it.
  EXPECT_EQ(uploads(), 1);
  const auto say = [this] { chat.SendTxtMessage("hello", ChatMessage::Kind::Room, chat.worldRoomName()); };
  say();
  EXPECT_TRUE(until([&] { return uploads() == 2; }));  // the player's name is uploaded again, because the first upload failed
  frames(3);
  chat.Logout();
  failing.stop();
}

TEST_F(Chat, PrivateMessagesArriveEvenIfAnAnswerIsLost) {
  std::mutex mutex;
  // For each of these texts, a Wi-Fi's login page replaces the first answer to a request about it.
  std::set<std::string> lost{"one", "two", R"("unread")"};
  bool hasNews = true;  // false: requests for new messages don't reach the service
  httplib::Server line;
  line.Post("/.*", [&](const httplib::Request& request, httplib::Response& response) {
    // The lock lasts only for this statement. It mustn't be held while the request is forwarded,
    // since a request for news can wait at the service for a long time and would block the others.
    if (const std::lock_guard lock(mutex); !hasNews && request.path == "/events") return void(response.status = 503);
    // Cuts off the slash at the end of the address, because the paths of the requests begin with
    // one.
    httplib::Client client(service.url().substr(0, service.url().size() - 1));
    // The service may hold a request for news open until there is some, so the forwarding client
    // needs patience.
    client.set_read_timeout(20);
    const auto answer = client.Post(request.path, request.body, "application/json");
    // The answer to /send doesn't repeat the text, so the request is searched there. For other
    // paths, the text is in the answer.
    const auto& about = request.path == "/send" ? request.body : answer->body;
    const std::lock_guard lock(mutex);
    // Each text is removed when it's found, so just one answer is lost for it. The service has
    // already handled the request by then, so a client that repeats it mustn't cause a second
    // message.
    const bool fails = std::erase_if(lost, [&](const auto& text) { return about.find(text) != about.npos; }) > 0;
    response.set_content(fails ? "<html>Welcome</html>" : answer->body, fails ? "text/html" : "application/json");
    // The news of "two" is lost, and from now on requests for news fail. The message can then come
    // only from the history.
    if (about.find("two") != about.npos) hasNews = false;
  });
  const auto serving = connectThrough(line);

  namePartner("马岱");
  std::map<std::uint64_t, int> results;
  // Results are stored by request id, because sending and its outcome are separate events.
  chat.onMessageSended.add(scope, [&](const ChatMessageState& state) { results[state.reqID] = state.code; });
  const auto one = chat.SendTxtMessage("one", ChatMessage::Kind::Private, them).value();
  EXPECT_TRUE(until([&] { return results.contains(one); }));
  EXPECT_EQ(results[one], ChatService::Success);
  EXPECT_TRUE(say("two", ""));
  // Exactly two messages: "one" wasn't doubled by the repeated request, and "two" was found
  // although its news was lost.
  EXPECT_TRUE(until([&] { return frames(1, 0.5), chat.privateMessage.at(them).messages.size() == 2; }));
  EXPECT_EQ(chat.HasUnreaPrivateMsg(), them);

  // The service sends a message as news, although the player has already received it with the history.
  const auto& received = chat.privateMessage.at(them).messages;
  const auto arrives = [&](const std::string& text) {
    EXPECT_TRUE(say(text, ""));
    return until([&] { return frames(1, 0.5), std::ranges::count(received, text, &ChatMessage::text) > 0; });
  };
  // Requests for news still fail here, so "three" has to come with the history as well.
  EXPECT_TRUE(arrives("three"));
  {
    const std::lock_guard lock(mutex);
    hasNews = true;
  }
  EXPECT_TRUE(arrives("four"));
  // The messages "two" and "three" are known from the history when news arrives again. A total of
  // four shows that neither was added twice.
  EXPECT_EQ(received.size(), 4);
  chat.Logout();
  line.stop();
}

TEST_F(Chat, ALostRequestForMessagesOnlyConcernsPartnersWithUnreadOnes) {
  std::mutex mutex;
  std::map<std::string, int> asked;  // number of requests to each path, and for each partner's name
  const auto count = [&](const std::string& what) {
    const std::lock_guard lock(mutex);
    // Asking for an unknown key creates it with 0, so the count also works before the first
    // request.
    return asked[what];
  };
  httplib::Server line;
  line.Post("/.*", [&](const httplib::Request& request, httplib::Response& response) {
    // Requests that don't concern a partner have no id and are counted under the empty name.
    const auto id = nlohmann::json::parse(request.body).value("id", "");
    {
      const std::lock_guard lock(mutex);
      ++asked[request.path], ++asked[id];
    }
    // One reply serves for every path, as it has the fields of several answers. It has no
    // messages, so the unread one of qvr2 is never found, and the client has a reason to keep
    // asking for it.
    nlohmann::json reply{{"code", 0}, {"ticket", "t"}, {"nickname", "马岱"}};
    reply["contacts"] = {{{"id", "qvr1"}, {"unread", 0}}, {{"id", "qvr2"}, {"unread", 1}}};
    if (request.path == "/events") response.status = 503;
    else response.set_content(reply.dump(), "application/json");
  });
  const int port = line.bind_to_any_port("127.0.0.1");
  const std::jthread serving([&] { line.listen_after_bind(); });
  chat.Logout();
  device().provide("ChatServer", [port](const std::string&) { return fmt::format("http://127.0.0.1:{}/", port); });
  chat.Init();
  EXPECT_TRUE(chat.Login());
  const auto isNamed = [this](const std::string& id) {
    return chat.privateMessage.contains(id) && !chat.privateMessage.at(id).Name.empty();
  };
  // The request for the name of qvr1 is legitimate. It has to be over before the counting starts.
  EXPECT_TRUE(until([&] { return frames(1, 0.1), isNamed("qvr1"); }));
  std::this_thread::sleep_for(std::chrono::milliseconds(500));  // earlier requests may still be on their way
  const int before = count("qvr1"), beforeOfUnread = count("qvr2");
  // Three more requests for qvr2 prove that the client has gone through several rounds. In the
  // same time, the count for qvr1 mustn't change.
  EXPECT_TRUE(until([&] { return frames(1, 0.5), count("qvr2") >= beforeOfUnread + 3; }));
  EXPECT_EQ(count("qvr1"), before);
  chat.Logout();
  line.stop();
}

TEST_F(Chat, RoomsAreHeardAfterABattleAndAfterARestartInABattle) {
  // Both are atomic, because the server's threads change them while the test reads them or sets
  // them.
  std::atomic<int> switchedOff = 0, failures = 0;  // `failures`: number of requests that will fail
  httplib::Server line;
  line.Post("/.*", [&](const httplib::Request& request, httplib::Response& response) {
    httplib::Client client(service.url().substr(0, service.url().size() - 1));
    client.set_read_timeout(20);
    // With `failures` at 2, the first two requests are refused and the third reaches the service.
    if (request.path == "/receive" && failures > 0) return --failures, void(response.status = 503);
    response.set_content(client.Post(request.path, request.body, "application/json")->body, "application/json");
    // Counted after the service has answered, so a test that sees the new number knows that the
    // service has switched the rooms off.
    switchedOff += request.body.find(R"("on":false)") != std::string::npos;
  });
  const int port = line.bind_to_any_port("127.0.0.1");
  const std::jthread serving([&] { line.listen_after_bind(); });
  const auto url = fmt::format("http://127.0.0.1:{}/", port);

  // The callbacks are added before the login, so that no event is missed. Both phones use the same
  // account and the same device name, so to the service they are one device.
  const auto enterRoom = [&](ChatService& phone, std::string& latest) {
    phone.received.add(scope, [&latest](const ChatMessage& message) { latest = message.text; });
    phone.loggedIn.add(scope, [&phone](int) { phone.join("12"); });
    phone.setup(url, "phone", "phone");
    phone.login("qvr1009", "secret");
  };
  const auto hears = [&](const std::string& latest, const std::string& text) {
    // The text is sent again at every 50th poll, starting with the first. A message sent while the
    // rooms are still switched off would not be heard, so sending it once could wait in vain.
    return until([&, tries = 0] mutable {
      if (tries++ % 50 == 0) partner.send({.kind = ChatMessage::Kind::Room, .receiver = "12", .text = text});
      frames(1, 0.1);
      return latest == text;
    });
  };
  std::string latest, latestAfterRestart;
  ChatService killed, restarted;
  enterRoom(killed, latest);
  EXPECT_TRUE(hears(latest, "before the battle"));
  killed.receiveRooms(false);
  EXPECT_TRUE(until([&] { return switchedOff == 1; }));
  // Set before the rooms are switched on again, so that the first two attempts fail. Hearing the
  // message then proves that the client has repeated the request.
  failures = 2;
  killed.receiveRooms(true);
  EXPECT_TRUE(hears(latest, "after the battle"));

  // This client never switches its rooms on again, like an app that is killed during a battle. The
  // service still has them switched off when the restarted app logs in, so the new login has to
  // undo that.
  killed.receiveRooms(false);
  EXPECT_TRUE(until([&] { return switchedOff == 2; }));
  enterRoom(restarted, latestAfterRestart);
  EXPECT_TRUE(hears(latestAfterRestart, "after the restart"));
  for (auto* phone : {&killed, &restarted}) phone->logout();
  line.stop();
}

TEST_F(Chat, MessagesArriveSoonAfterAReconnection) {
  std::atomic<bool> isAway = false;
  std::atomic<int> failures = 0;
  httplib::Server line;
  line.set_keep_alive_timeout(1);  // otherwise, stop() takes longer
  line.Post("/.*", [&](const httplib::Request& request, httplib::Response& response) {
    // Only requests for news fail. Messages can still be sent, so the connection seems to work in
    // one direction.
    if (isAway && request.path == "/events") return ++failures, void(response.status = 503);
    httplib::Client client(service.url().substr(0, service.url().size() - 1));
    client.set_read_timeout(20);
    response.set_content(client.Post(request.path, request.body, "application/json")->body, "application/json");
  });
  const auto serving = connectThrough(line);
  isAway = true;
  EXPECT_TRUE(say("one", ""));                                        // ends the request that is waiting for messages
  EXPECT_TRUE(until([&] { return frames(1, 0.5), failures >= 7; }));  // the next pause has at least 16 seconds
  isAway = false;
  partner.send({.kind = ChatMessage::Kind::Room, .receiver = "12", .text = "two"});
  const double begin = engine().unscaledTime();
  EXPECT_FALSE(chat.Login());  // the player is still logged in
  // The steps are small here, so that the measured time stays close to the moment when the message
  // arrives.
  EXPECT_TRUE(until([&] { return frames(1, 0.01), std::ranges::count(chat.worldMessage, "two", &ChatMessage::text) > 0; }));
  // Without the call of Login, the client would sit out its pause of 16 seconds or more. Less than
  // 10 shows that the call has ended the pause early, although it returned false.
  EXPECT_LT(engine().unscaledTime() - begin, 10);
  chat.Logout();
  line.stop();
}

TEST_F(Chat, MessagesOfBlockedPlayersAreDroppedEvenAfterAServerRestart) {
  // The service keeps its state in this file. The tests wait for the words to appear there,
  // because the restarted service knows only what was written.
  const auto stored = [this](const char* words) {
    return until([&] { return files::read((folder / "chat.json").string()).value_or("").find(words) != std::string::npos; });
  };
  chat.BlockUser(1008, true);
  ASSERT_TRUE(stored(R"("blocked":["qvr1008"])"));
  // The sender isn't told that he is blocked: his message is accepted and stored as usual.
  EXPECT_TRUE(say("one", "") && stored("one"));
  chat.Logout();
  partner.logout();

  // Reads the same file but has an address of its own, so both clients must be set up again.
  const ChatServer restarted{folder / "chat.json"};
  device().provide("ChatServer", [url = restarted.url()](const std::string&) { return url; });
  chat.Init();
  partner.setup(restarted.url(), "partner", "partner");
  partner.login("qvr1008", "secret");
  // The partner's login is still under way, so sending is repeated until it's accepted.
  EXPECT_TRUE(until([&] { return say("two", ""); }) && stored("two"));
  enter(1007);
  // "one" was sent while the player was online, and "two" while he was away. Neither may create a
  // conversation, whether it came as news or from the history.
  EXPECT_FALSE(chat.privateMessage.contains(them));
}

TEST_F(Chat, AVoiceMessageCanBePlayedByItsReceiver) {
  // The last argument, 0, keeps a driver that is already set in the environment.
  setenv("SDL_AUDIODRIVER", "dummy", 0);  // simulates a silent microphone
  const auto message = chat.SendVoiceMessage(ChatMessage::Kind::Private, "qvr1008");
  ASSERT_TRUE(message);
  // The recording has to exceed the minimum length. A mere tap on the button is too short, as a
  // later test shows.
  std::this_thread::sleep_for(std::chrono::milliseconds(600));
  ASSERT_TRUE(chat.StopVoiceMessage());
  EXPECT_EQ(chat.privateMessage.at(them).messages.size(), 1u);  // the sender sees his message before the service has received it
  ASSERT_TRUE(until([&] { return !heard.empty() && heard.back().reqID == *message; }));
  EXPECT_EQ(heard.back().body, ChatMessage::Body::Voice);
  // The receiver gets only the message at first. The recording is loaded when he asks for it.
  EXPECT_FALSE(files::exists(partner.voiceFile(*message)));
  partner.download(*message);
  EXPECT_TRUE(until([&] { return files::exists(partner.voiceFile(*message)); }));
  EXPECT_GT(files::read(partner.voiceFile(*message))->size(), 1000u);
  // The service has the message by now, but it mustn't appear a second time beside the one that
  // was shown at once.
  EXPECT_EQ(chat.privateMessage.at(them).messages.size(), 1u);

  EXPECT_NE(chat.GetLocalVoicePath(*message), "");
  // Quitting removes the recordings, so even the player's own message has no local file
  // afterwards.
  engine().quitting();
  EXPECT_EQ(chat.GetLocalVoicePath(*message), "");
  // Init must also clear out files that an earlier run has left behind, in both folders.
  for (const auto* file : {"VoiceCache/1.wav", "ChatDl/2.wav"}) {
    files::write(file, "a recording of an earlier run");
    chat.Init();
    EXPECT_FALSE(files::exists(file));
  }

  enter(1007);  // the player's own message must be loaded now
  MainManager::OpenUI().OpenChat(PopChatData{EChatRoomType::PRIAVATE, {.Puid = 1008}});
  frames(3);
  Node& row = *MainManager::UI().GetTargetUI("Page_Chat")->mUIShowObj->findDeep("Sol_ChatItem(Clone)");
  {
    // Storage is full only within this block. The row seems to play while the recording is
    // loading, and must stop when it can't be stored.
    const FullStorage full;
    input().tap(*row.findDeep("Img_content_R"));
    EXPECT_TRUE(until([&] { return row.findDeep("Img_frame_R")->active(); }));
    EXPECT_TRUE(until([&] { return !row.findDeep("Img_frame_R")->active(); }));
  }
  // The earlier failure mustn't be remembered: with space available, the same tap loads and plays
  // the message.
  input().tap(*row.findDeep("Img_content_R"));
  EXPECT_TRUE(until([&] { return !chat.GetLocalVoicePath(*message).empty(); }));
  EXPECT_TRUE(row.findDeep("Img_frame_R")->active());  // the message plays
}

TEST_F(Chat, AVoiceMessageThatCantBeLoadedDoesntSeemToPlay) {
  // Sends a voice message without a recording, so the service has nothing to hand out when it's
  // requested.
  partner.send({.kind = ChatMessage::Kind::Private,
                .body = ChatMessage::Body::Voice,
                .receiver = "qvr1007",
                .reqID = ChatService::newId()});
  ASSERT_TRUE(until([this] { return chat.privateMessage.contains(them); }));
  MainManager::OpenUI().OpenChat(PopChatData{EChatRoomType::PRIAVATE, {.Puid = 1008}});
  frames(3);
  Node& row = *MainManager::UI().GetTargetUI("Page_Chat")->mUIShowObj->findDeep("Sol_ChatItem(Clone)");
  // Online, the service can't deliver the recording. Offline, it can't even be asked. The row must
  // return to rest in both cases.
  for (const bool online : {true, false}) {
    SCOPED_TRACE(online);
    if (!online) chat.Logout();
    int ended = 0;
    // A new scope for each pass, because the callback refers to the counter of this pass.
    Scope playing;
    chat.onPlayCompletion.add(playing, [&ended](const std::string&) { ++ended; });
    input().tap(*row.findDeep("Img_content_L"));
    EXPECT_TRUE(until([&] { return ended == 2; }));  // the first call ends the previous message
    EXPECT_FALSE(row.findDeep("Img_frame_L")->active());
  }
}

// Malformed or oversized messages of other clients must neither stop the chat nor use up the memory.
TEST_F(Chat, IgnoresMalformedAndOversizedMessages) {
  // The header contains zero bytes. The s suffix keeps the literal at its full length, where a
  // plain C string would end at the first zero.
  std::string forged(12'044, 0);
  // This small WAV file has such a low sample rate that it would last 25 minutes.
  forged.replace(0, 44, "RIFF\x04\x2f\0\0WAVEfmt \x10\0\0\0\1\0\1\0\4\0\0\0\x8\0\0\0\2\0\x10\0data\xe0\x2e\0\0"s);
  // The first two entries have a text that isn't a string and a message that isn't an object. Both
  // must be skipped without losing the entries after them.
  const nlohmann::json messages{{{"text", 5}}, "no message", {{"text", std::string(3'000'000, 'x')}}, {{"text", "still here"}}};
  httplib::Server hostile;
  const std::map<std::string, nlohmann::json> answers{{"/login", {{"code", 0}, {"ticket", "t"}}},
                                                      {"/events", {{"code", 0}, {"messages", messages}}},
                                                      {"/voice", {{"code", 0}, {"voice", digest::toBase64(forged)}}}};
  hostile.Post("/.*", [&](const httplib::Request& request, httplib::Response& response) {
    // For any other path, at() throws, and the HTTP library turns this into an error answer. The
    // client has to cope with that as well.
    response.set_content(answers.at(request.path).dump(), "application/json");
  });
  const int port = hostile.bind_to_any_port("127.0.0.1");
  const std::jthread serving([&] { hostile.listen_after_bind(); });

  ChatService listener;
  std::vector<std::string> said;
  std::optional<int> voice;
  listener.received.add(scope, [&](const ChatMessage& message) { said.push_back(message.text); });
  listener.downloaded.add(scope, [&](int code, std::uint64_t) { voice = code; });
  listener.setup(fmt::format("http://127.0.0.1:{}/", port), "listener", "listener");
  listener.login("someone", "secret");
  EXPECT_TRUE(until([&] { return said.size() >= 2; }));
  // The oversized text isn't dropped but shortened, so it's the first message heard, and "still
  // here" is the second.
  EXPECT_LT(said.at(0).size(), 1000u);
  EXPECT_EQ(said.at(1), "still here");
  listener.download(7);
  EXPECT_TRUE(until([&] { return voice.has_value(); }));
  // The file is refused although the answer's own code reports success, and nothing of it may
  // remain on the disk.
  EXPECT_NE(voice, ChatService::Success);
  EXPECT_FALSE(files::exists(listener.voiceFile(7)));
  hostile.stop();
}

TEST_F(Chat, APlayerWhoQuitsIsShownOffline) {
  std::optional<bool> there;
  partner.status.add(scope, [&there](const std::string&, bool online) { there = online; });
  const auto isThere = [&] {
    // Without the reset, the answer to an earlier request would end the wait at once.
    there.reset();
    partner.requestStatus("qvr1007");
    EXPECT_TRUE(until([&] { return there.has_value(); }));
    return there == true;
  };
  EXPECT_TRUE(isThere());
  engine().quitting();
  // The service may learn of the departure a little later, so the question is repeated.
  EXPECT_TRUE(until([&] { return !isThere(); }));
}

TEST_F(Chat, SlidingTheFingerAwayCancelsTheRecording) {
  setenv("SDL_AUDIODRIVER", "dummy", 0);
  MainManager::OpenUI().OpenChat(PopChatData{EChatRoomType::PRIAVATE, {.Puid = 1008}});
  frames(3);
  const Node& screen = *MainManager::UI().GetTargetUI("Page_Chat")->mUIShowObj;
  const auto seen = [&](std::string_view name) { return screen.findDeep(name)->active(); };
  // A gesture is spread over several frames. This runs them until the finger has left the screen.
  const auto play = [] {
    while (!input().idle()) frames(1);
  };
  input().tap(*screen.findDeep("Btn_Voice"));
  play();
  EXPECT_TRUE(seen("Img_VoiceFailed"));  // the recording was too short

  // The finger leaves the button in three different directions, and each of them must cancel.
  for (const glm::vec2 way : {glm::vec2(0, 300), glm::vec2(300, 0), glm::vec2(-150, 0)}) {
    input().drag(*screen.findDeep("Btn_Voice"), way, 200);
    ASSERT_TRUE(until([&] { return seen("Img_VoiceTip"); }));
    // A cancelled recording isn't a failed one, so the notice of the short tap mustn't appear.
    EXPECT_FALSE(seen("Img_VoiceFailed"));
    while (seen("Img_VoiceTip")) frames(1);
    EXPECT_FALSE(input().idle());  // the recording is cancelled while the finger still touches the screen
    play();
  }
  // Neither the short tap nor the three cancelled recordings may leave a message in the
  // conversation.
  EXPECT_TRUE(chat.privateMessage.at(them).messages.empty());
}

// If the list moved under the finger, the tap would open the card of another player, or play another voice message.
TEST_F(Chat, NewMessagesWaitWhileThePlayerTouchesTheListOrReadsOlderOnes) {
  // Hands the message directly to the chat, without the service, so that its moment relative to
  // the touch is certain.
  const auto hear = [&](const std::string& text) {
    chat.FilterMessage({.sender = them, .receiver = chat.worldRoomName(), .text = text});
    frames(2);
  };
  MainManager::OpenUI().OpenChat({});
  frames(3);
  Node& screen = *MainManager::UI().GetTargetUI("Page_Chat")->mUIShowObj;
  // Searches the whole screen, because it isn't known which row shows the text. Rows that are
  // inactive don't count.
  const auto isShown = [&](std::string_view text) {
    bool shown = false;
    screen.visit(
        [&](const Node& node) { shown |= node.name == "Txt_ChatL" && node.active() && node.get<ui::Text>()->text() == text; });
    return shown;
  };
  hear("one");
  EXPECT_TRUE(isShown("one"));
  const auto area = ui::areaOf(*screen.findDeep("Tran_ChatArea"));
  input().touch(0, TouchPhase::Began, (area.min + area.max) / 2.0f);
  hear("two");
  // The finger is now far from the list but still down. The touch began on the list, so the
  // messages must go on waiting.
  input().touch(0, TouchPhase::Moved, {1, 1});
  hear("three");
  // The player's own message normally takes the list to its end, as the last step of this test
  // shows. During a touch, even this has to wait.
  chat.onMessageSended({.code = ChatService::Success});  // the player's own message has arrived
  frames(2);
  EXPECT_FALSE(isShown("two"));
  input().touch(0, TouchPhase::Ended, {1, 1});
  frames(3);
  EXPECT_TRUE(isShown("two") && isShown("three"));

  // Fills the list beyond the visible area, so that there is something to scroll back to.
  for (int i = 0; i < 10; ++i) hear("old");
  hear("four");
  EXPECT_TRUE(isShown("four"));
  input().drag((area.min + area.max) / 2.0f, {area.max.x / 2, 1});  // scrolls back to older messages
  // Leaves enough time for the drag to finish and the list to come to rest.
  frames(60);
  hear("five");
  // The player is reading older messages, so a new one mustn't pull him to the end.
  EXPECT_FALSE(isShown("five"));
  chat.onMessageSended({.code = ChatService::Success});
  frames(2);
  EXPECT_TRUE(isShown("five"));
}

TEST_F(Chat, AMessageThatFailsReturnsToTheInputField) {
  MainManager::OpenUI().OpenChat(PopChatData{EChatRoomType::PRIAVATE, {.Puid = 1008}});
  frames(3);
  const Node& screen = *MainManager::UI().GetTargetUI("Page_Chat")->mUIShowObj;
  auto& field = *screen.findDeep("Ipt_Input")->get<ui::Input>();
  std::uint64_t said = 0;
  chat.onMessageSended.add(scope, [&](const ChatMessageState& state) { said = state.reqID; });
  const auto sendText = [&] {
    field.setText("在吗？");
    input().tap(*screen.findDeep("Btn_Send"));
    // The exchange sets `said` back to 0, so the next wait can't be satisfied by the result of an
    // earlier message.
    EXPECT_TRUE(until([&] { return std::exchange(said, 0) != 0; }));
  };
  const auto& messages = chat.privateMessage.at(them).messages;
  sendText();
  EXPECT_EQ(field.text(), "");
  EXPECT_EQ(messages.size(), 1u);

  device().provide("ChatServer", [](const std::string&) { return "http://127.0.0.1:1/"; });
  // Init takes up the unreachable address while the screen stays open, so the next message fails.
  chat.Init();
  sendText();
  EXPECT_EQ(field.text(), "在吗？");
  // The failed message is taken out of the conversation again, which leaves only the first one.
  EXPECT_EQ(messages.size(), 1u);

  input().tap(*screen.findDeep("Btn_Send"));
  EXPECT_TRUE(until([&] { return field.text().empty(); }));
  field.focus();
  // The returned text mustn't overwrite what the player is composing. It's kept back until the
  // field is empty, as the following steps show.
  input().textComposed("你");  // the player is already writing the next message
  EXPECT_TRUE(until([&] { return std::exchange(said, 0) != 0; }));
  field.leave();
  EXPECT_EQ(field.text(), "你");
  field.setText("");
  EXPECT_TRUE(until([&] { return field.text() == "在吗？"; }));

  // He has closed the screen before the message fails. It returns when he opens this chat again, and only there.
  field.setText("明天见");
  input().tap(*screen.findDeep("Btn_Send"));
  EXPECT_TRUE(until([&] { return field.text().empty(); }));
  MainManager::UI().CloseUI("Page_Chat");
  EXPECT_TRUE(until([&] { return std::exchange(said, 0) != 0; }));
  MainManager::OpenUI().OpenChat({});
  frames(3);
  // The reopened screen is looked up afresh, since `field` belongs to the one that was closed.
  const auto text = [] {
    return MainManager::UI().GetTargetUI("Page_Chat")->mUIShowObj->findDeep("Ipt_Input")->get<ui::Input>()->text();
  };
  EXPECT_EQ(text(), "");
  MainManager::OpenUI().OpenChat(PopChatData{EChatRoomType::PRIAVATE, {.Puid = 1008}});
  frames(3);
  EXPECT_EQ(text(), "明天见");
}

TEST_F(Chat, APlayerWhoIsExpelledDoesntTellEverybodyWhatHeWroteToHisClan) {
  UserDataManagerServer::SetUserInfoBase({.Puid = 1007, .GuildUid = 5});
  MainManager::OpenUI().OpenChat(PopChatData{EChatRoomType::GUILDE});
  frames(3);
  auto& field = *MainManager::UI().GetTargetUI("Page_Chat")->mUIShowObj->findDeep("Ipt_Input")->get<ui::Input>();
  field.focus();
  input().type("今晚");
  frames(2);
  // The text now exists in two places: the first part is in the field, and the second is still
  // being composed. Both have to go when the clan's chat closes.
  input().textComposed("攻城");
  frames(1);
  UserDataManagerServer::SetUserInfoBase({.Puid = 1007});
  frames(2);
  // If the field kept the focus, the rest of the composition would land in the chat that follows.
  EXPECT_FALSE(field.focused());
  EXPECT_EQ(field.text() + input().composing(), "");
}

TEST_F(Chat, OnALatePhoneThePlayersMessagesStillComeLast) {
  // The phone's clock is 600 seconds behind. It's given in milliseconds, hence the factor.
  DateTime::useClock([] { return (std::time(nullptr) - 600) * 1000; });
  chat.ClearMessage();
  // The 51 lines fill the list to its limit, and their times are ten minutes ahead of the phone.
  // Sorted by the phone's time, the player's message would come before them instead of last.
  for (int i = 0; i < 51; ++i) chat.FilterMessage({.receiver = chat.worldRoomName(), .time = std::time(nullptr)});
  EXPECT_TRUE(say("one", ""));
  EXPECT_TRUE(until([this] { return chat.privateMessage.contains(them); }));
  for (const auto& [kind, receiver] :
       {std::pair(ChatMessage::Kind::Room, chat.worldRoomName()), {ChatMessage::Kind::Private, them}})
    EXPECT_TRUE(chat.SendTxtMessage("here", kind, receiver));
  EXPECT_TRUE(until([this] { return chat.worldMessage.back().text == "here"; }));
  EXPECT_TRUE(until([this] { return chat.privateMessage.at(them).messages.back().text == "here"; }));
  // The clock is shared by the whole program, so the usual one must be restored for the tests that
  // follow.
  DateTime::useClock(nullptr);
}

TEST_F(Chat, TheChosenPartnerStaysInSight) {
  constexpr std::int64_t first = 2000, last = 2020, friendly = 3000;
  // Creates 21 conversations, so that the one with the friend can lie outside the visible part of
  // the list.
  for (auto puid = first; puid <= last; ++puid)
    chat.FilterMessage({.kind = ChatMessage::Kind::Private, .sender = IMManager::GetChatUserID(puid), .receiver = "qvr1007"});
  MainManager::OpenUI().OpenChat(PopChatData{EChatRoomType::PRIAVATE, {.Puid = friendly}});
  frames(3);
  Node& screen = *MainManager::UI().GetTargetUI("Page_Chat")->mUIShowObj;
  // It isn't enough that the friend is chosen: his row must exist, be active and show its mark.
  const auto isMarked = [&] {
    bool marked = false;
    screen.visit([&](const Node& node) {
      const auto* row = node.get<SolLastItem>();
      marked |= row && node.active() && row->Puid == friendly && row->Img_choose->node().active();
    });
    return marked;
  };
  EXPECT_TRUE(isMarked());
  // His first message moves the new conversation from the beginning of the list to its end.
  EXPECT_TRUE(chat.SendTxtMessage("here", ChatMessage::Kind::Private, IMManager::GetChatUserID(friendly)));
  EXPECT_TRUE(until([&] { return !chat.privateMessage.at(IMManager::GetChatUserID(friendly)).messages.empty(); }));
  frames(3);
  EXPECT_TRUE(isMarked());
}

TEST_F(Chat, KeepsOnlyTheLast51Lines) {
  chat.ClearMessage();
  for (int i = 0; i < 60; ++i) chat.FilterMessage({.receiver = chat.worldRoomName(), .text = std::to_string(i)});
  EXPECT_EQ(chat.worldMessage.size(), 51u);
  EXPECT_EQ(chat.worldMessage.back().text, "59");
  // A message for a room other than the player's own is ignored.
  chat.FilterMessage({.receiver = "of another server"});
  EXPECT_EQ(chat.worldMessage.size(), 51u);
}

}  // namespace
