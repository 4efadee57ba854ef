// Tests that an answer runs its handler and then sends its event, and what happens if the server refuses a request.
#include "net/Handlers.h"

#include "app_fixture.h"
#include "engine/engine.h"
#include "engine/script/environment.h"
#include "net/NetWrapper.h"
#include "net/ReconnetManager.h"
#include "net/Refused.h"
#include "net/current_request.h"
#include "net/send.h"
#include "protocol/EProtocolResult.h"
#include "protocol/social/Friend.h"
#include "ui/UIManager.h"

namespace {

// Installs a small table of handlers and checks what each answer triggers, and in which order. The
// handlers and the event listeners append a text to this shared list, and receive() empties it,
// delivers one encoded answer and returns what was added. The list is global because the table
// below is built before any fixture exists. It stands above the table, so it is also constructed
// first.
std::vector<std::string> calls;

// The rows differ on purpose: one has a handler and an event, two have only an event, and the last
// has only a step that follows a refusal.
const Handlers handlers{"TestHandler",
                        {
                            on<G2C_Friend_List>("_list",
                                                [](const Received<G2C_Friend_List>& answer) {
                                                  calls.push_back("list of " + std::to_string(answer.body.ListItem.size()));
                                                })
                                .announce("list event"),
                            on<G2C_Friend_Apply>("_apply").announce("apply event").noLock(),
                            on<G2C_Friend_Add>("_add").announce("G2C_Friend_Add"),
                            on<G2C_Friend_Remove>("_remove").refused([] { calls.push_back("leads on"); }),
                        }};

class HandlersTest : public WithApp {
protected:
  HandlersTest() {
    calls.clear();
    NetWrapper::KeepAliveHandlersClear();
    Handlers::install("TestHandler");
    // The listener captures a copy of the name, because the loop variable is gone when the event
    // arrives.
    for (const std::string event : {"list event", "apply event", "G2C_Friend_Add", "ServerFail", "UI_NeedG2C_Login_PlayerCreate"})
      MessageDispatcher::AddListener(scope, event, [event](const Message&) { calls.push_back(event); });
  }
  ~HandlersTest() override { NetWrapper::KeepAliveHandlersClear(); }

  template <class Message>
  static std::vector<std::string> receive(const Message& message, MessageHeader header = {}) {
    // Drops entries of earlier answers, so a test sees only the effects of this message.
    calls.clear();
    NetWrapper::ExcuteMessage(Codec<Message>::encode(message, header).body());
    return calls;
  }

  Scope scope;
};

using Calls = std::vector<std::string>;

TEST_F(HandlersTest, TheHandlerRunsBeforeTheEvent) {
  EXPECT_EQ(receive(G2C_Friend_List{.ListItem = {{}, {}}}), (Calls{"list of 2", "list event"}));
  EXPECT_EQ(receive(G2C_Friend_Apply{}), Calls{"apply event"});
  EXPECT_EQ(receive(G2C_Friend_Add{}), Calls{"G2C_Friend_Add"});  // once, although the message's type has the same name
}

TEST_F(HandlersTest, ARefusalShowsAPromptInsteadOfCallingTheHandler) {
  EXPECT_EQ(receive(G2C_Friend_List{}, {.Result = EProtocolResult::失败}), Calls{"ServerFail"});
  // This result sends an event of its own before the general one.
  EXPECT_EQ(receive(G2C_Friend_List{}, {.Result = EProtocolResult::无玩家数据请创建角色}),
            (Calls{"UI_NeedG2C_Login_PlayerCreate", "ServerFail"}));
  EXPECT_EQ(receive(G2C_Friend_Remove{}, {.Result = EProtocolResult::失败}), (Calls{"ServerFail", "leads on"}));
}

TEST_F(HandlersTest, AnswersAndRefusalsKnowTheirRequest) {
  MainManager::Reconnet().OnEnterGame();
  // This listener is added after the one in the constructor, so its text follows "apply event".
  MessageDispatcher::AddListener(scope, "apply event", [](const Message&) {
    const auto applied = currentRequest<C2G_Friend_Apply>();
    calls.push_back("asked " + (applied ? std::to_string(applied->Uid) : "nothing"));
  });
  MessageDispatcher::AddListener(scope, MessageDispatcher::EventOf<Refused>(), [](const Message&) {
    if (const auto removed = currentRequest<C2G_Friend_Remove>()) calls.push_back("kept " + std::to_string(removed->Uid));
  });
  send(C2G_Friend_Apply{.Uid = 7});
  send(C2G_Friend_Remove{.Uid = 8});
  EXPECT_EQ(receive(G2C_Friend_Apply{}), (Calls{"apply event", "asked 7"}));
  // The first answer has used up the only request of this type, so a second one finds none.
  EXPECT_EQ(receive(G2C_Friend_Apply{}), (Calls{"apply event", "asked nothing"}));
  // "kept 8" comes before "leads on": the request is still known while the refusal is being
  // reported.
  EXPECT_EQ(receive(G2C_Friend_Remove{}, {.Result = EProtocolResult::失败}), (Calls{"ServerFail", "kept 8", "leads on"}));
}

TEST_F(HandlersTest, TheSecondRefusalOfATapAndBackgroundRefusalsAreHidden) {
  MainManager::Reconnet().OnEnterGame();
  const auto tells = [](const auto& answer, EProtocolResult result) {
    receive(answer, {.Result = result});
    const bool isShown = MainManager::UI().GetTargetUI("Page_HurryTemplate", false) != nullptr;
    // Closes the prompt, so that it isn't counted again for the next answer.
    MainManager::UI().closeAllUIInRoot(EUIDestroyType::None);
    return isShown;
  };
  send(C2G_Friend_Apply{});
  send(C2G_Friend_Remove{});
  EXPECT_TRUE(tells(G2C_Friend_Apply{}, EProtocolResult::失败));
  // Both requests were sent without a step between them, so they count as one tap, and its second
  // refusal stays hidden even with another result.
  EXPECT_FALSE(tells(G2C_Friend_Remove{}, EProtocolResult::不在募兵中));
  engine().step(0.1);
  send(C2G_Friend_Remove{});
  EXPECT_TRUE(tells(G2C_Friend_Remove{}, EProtocolResult::不在募兵中));
  engine().step(0.1);
  sendInBackground(C2G_Friend_Remove{});
  // The same result was shown above for a tap, so it's hidden here because the request ran in the
  // background.
  EXPECT_FALSE(tells(G2C_Friend_Remove{}, EProtocolResult::失败));
}

TEST_F(HandlersTest, ScriptsCanReplaceAHandlerByItsName) {
  script::Environment environment([](const std::string&) { return std::nullopt; });
  environment.run(R"(hotfix("TestHandler._list", function(body, header) calls = (calls or 0) + 1 end))");
  // The script replaces the row's event, too: neither "list of 0" nor "list event" is recorded.
  EXPECT_EQ(receive(G2C_Friend_List{}), Calls{});
  // This is the script's own counter, not the C++ list with the same name.
  environment.run("assert(calls == 1)");
}

}  // namespace
