/*
 * Tests how messages find their listeners, and how changes are collected into events. Listeners
 * belong to a Scope and end with it; they may listen to one owner or to all senders. Change
 * notices wait while a news::Batch is open and are then delivered once each, followed by the other
 * event names that were registered as aliases.
 */
#include "app/DispatcherName.h"
#include "app/MessageDispatcher.h"
#include "app/news.h"
#include "app_fixture.h"

namespace {

using MessageDispatcher_ = WithApp;

struct ShelfChanged {};
struct TableChanged {};

TEST_F(MessageDispatcher_, AMessageReachesItsOwnerAndAllGeneralListeners) {
  std::vector<std::string> heard;
  Scope scope;
  Node& screen = scene.addChild("screen");
  Node& other = scene.addChild("other");
  // `who` is copied because the listener outlives this call. get(0) returns 0 if the message
  // carries something other than a number.
  const auto listener = [&](std::string who) {
    return [&heard, who](const Message& message) { heard.push_back(who + std::to_string(message.Data.get(0))); };
  };
  MessageDispatcher::AddListener(scope, "Refresh", listener("all "));
  MessageDispatcher::AddListener(scope, screen, "Refresh", listener("screen "));
  MessageDispatcher::AddListener(scope, other, "Refresh", listener("other "));

  // The constant stands for the same event as the text "Refresh". General listeners hear it before
  // the owner's, and `other` hears nothing.
  MessageDispatcher::SendMessage(DispatcherName::UI_Refresh_Event, 1, &screen);
  MessageDispatcher::SendMessage("Refresh", 2);
  MessageDispatcher::SendMessage("Refresh", "of another type");
  EXPECT_EQ(heard, (std::vector<std::string>{"all 1", "screen 1", "all 2", "all 0"}));

  scope.end();
  MessageDispatcher::SendMessage("Refresh", 3, &screen);
  EXPECT_EQ(heard.size(), 4u);
  EXPECT_EQ(MessageDispatcher::OwnerCount(), 0u);  // otherwise each closed screen would leak memory
}

TEST_F(MessageDispatcher_, AListenerForAnAnswerDoesntReceiveOthersWithTheSameEvent) {
  // The first answer named for an event keeps it. The second would receive foreign messages under
  // the shared event, so it goes by its own name.
  for (const auto* answer : {"FirstAnswer", "SecondAnswer"}) MessageDispatcher::Name(answer, "shared event");
  EXPECT_EQ(MessageDispatcher::EventOf("FirstAnswer"), "shared event");
  EXPECT_EQ(MessageDispatcher::EventOf("SecondAnswer"), "SecondAnswer");
}

TEST_F(MessageDispatcher_, AListenerCanKeepAPayload) {
  Payload kept;
  Scope scope;
  // The message ends with SendMessage, but the payload is read afterwards. kept() returns one that
  // lasts that long.
  MessageDispatcher::AddListener(scope, "event", [&](const Message& message) { kept = message.Data.kept(); });
  MessageDispatcher::SendMessage("event", std::vector<int>{1, 2});
  EXPECT_EQ(*kept.get<std::vector<int>>(), (std::vector<int>{1, 2}));
}

TEST_F(MessageDispatcher_, ChangesInOneFrameSendOneEvent) {
  std::vector<std::string> heard;
  Scope scope;
  news::addAliases("ShelfChanged", {"RefreshRoom", "RefreshShelf"});
  news::addAliases("TableChanged", {"RefreshRoom"});
  for (const std::string event : {"ShelfChanged", "TableChanged", "RefreshRoom", "RefreshShelf"})
    MessageDispatcher::AddListener(scope, event, [&heard, event](const Message&) { heard.push_back(event); });
  {
    const news::Batch message;
    notifyChanged<TableChanged>();
    {
      // The end of an inner batch delivers nothing, as the outer one is still open. The three
      // equal notices become one event.
      const news::Batch part;
      for (int i = 0; i < 3; ++i) notifyChanged<ShelfChanged>();
    }
    EXPECT_TRUE(heard.empty());
  }
  // Events come in the order of their first notice, each followed by its aliases. RefreshRoom
  // belongs to both changes, but was already sent after TableChanged, so ShelfChanged is followed
  // by RefreshShelf alone.
  EXPECT_EQ(heard, (std::vector<std::string>{"TableChanged", "RefreshRoom", "ShelfChanged", "RefreshShelf"}));

  heard.clear();
  const news::Batch message;
  notifyChanged<TableChanged>();
  MessageDispatcher::SendMessage("RefreshShelf");  // pending change events are delivered first
  EXPECT_EQ(heard, (std::vector<std::string>{"TableChanged", "RefreshRoom", "RefreshShelf"}));
}

}  // namespace
