/*
 * Checks what MemoryHelper keeps between runs of the game: the login servers, the account and its
 * secrets, and what is left after everything is deleted. Values are written through MemoryHelper
 * and then read back, either through it or directly from preferences() and protectedStore(). The
 * test of secrets also reads the files on disk, so it has to save first.
 */
#include "data/MemoryHelper.h"

#include "app_fixture.h"
#include "data/lasting_keys.h"
#include "engine/log.h"
#include "engine/preferences.h"
#include "engine/protected_store.h"

namespace {

using Saved = WithApp;

TEST_F(Saved, ServersAreListedOnceAndInTheirOrder) {
  for (const int id : {101, 102, 101}) MemoryHelper::SetLastLoginServerConfigId(id);
  EXPECT_EQ(MemoryHelper::GetLoginedServerListStr(), "101|102");
  // 10 is the start of "101", so a plain text search in the list would find it by mistake.
  EXPECT_FALSE(MemoryHelper::CheckHasLoginedServer(10));
  MemoryHelper::DeleteLoginedServer(102);
  EXPECT_EQ(MemoryHelper::GetLoginedServerListStr(), "101");
  MemoryHelper::DeleteLoginedServer(101);
  EXPECT_TRUE(MemoryHelper::GetLoginedServerList().empty());
  // Removing a server from the list doesn't change which server was used last.
  EXPECT_EQ(MemoryHelper::GetLastLoginServerConfigId(), 101);
}

TEST_F(Saved, SecretsAreNeverLoggedOrStoredAsPlainText) {
  std::string log;
  logs::listen([&](const logs::Entry& entry) { log += entry.text; });
  MemoryHelper::SetAccount("zhao yun");
  MemoryHelper::SetPassword("changshan");
  MemoryHelper::SetLoginType(ELoginType::Apple, "an id", "a token");
  EXPECT_EQ(MemoryHelper::GetPassword(), "changshan");
  EXPECT_EQ(MemoryHelper::GetAppleUidAndToken(), (std::vector<std::string>{"an id", "a token"}));
  // The listener refers to the local string log, so it must be removed before the test ends.
  logs::listen({});
  preferences().save();

  const auto readable = log + *files::read("preferences.json") + *files::read("secrets.bin");
  // The account name may be readable. Finding it shows that the search below looks at real
  // content.
  EXPECT_NE(readable.find("zhao yun"), readable.npos);
  for (const auto* secret : {"changshan", "a token"}) EXPECT_EQ(readable.find(secret), readable.npos) << secret;
}

TEST_F(Saved, DeletingAllKeepsOnlyOrdersPurchasesAndBattleResults) {
  MemoryHelper::SetValue(MemoryHelper::KEY_FIRST_GAME, 1);
  MemoryHelper::SetPassword("changshan");
  // One entry goes into each of the two stores, since DeleteAll() has to spare the lasting keys in
  // both.
  preferences().setText(LastingKeys::recentOrder, "an order");
  protectedStore().set(LastingKeys::battleResults, "a victory");
  MemoryHelper::DeleteAll();
  EXPECT_EQ(MemoryHelper::GetValue<int>(MemoryHelper::KEY_FIRST_GAME), 0);
  EXPECT_FALSE(MemoryHelper::HasKeyPassword());
  EXPECT_EQ(preferences().getText(LastingKeys::recentOrder), "an order");
  EXPECT_EQ(protectedStore().get(LastingKeys::battleResults), "a victory");
}

}  // namespace
