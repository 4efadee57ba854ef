// Tests how the game's files are loaded, cached and unloaded.
#include <chrono>
#include <fstream>
#include <thread>

#include "app_fixture.h"
#include "engine/digest.h"
#include "engine/sprite.h"
#include "engine/ui/image.h"
#include "resources/AssetBundleInfo.h"
#include "resources/AssetBundleManager.h"
#include "resources/CacheTempManager.h"
#include "resources/LoadSpriteManager.h"
#include "resources/ObjectPool.h"
#include "resources/ObjectPoolManager.h"
#include "resources/PathTool.h"
#include "resources/ResourceManager.h"
#include "resources/ResourcesPreload.h"

namespace {

// Tests write their bundles with update() and make them known with install(). As the arguments of
// install() are evaluated first, the files exist before the list that names them.
class Resources : public WithApp {
protected:
  AssetBundleManager& bundles = MainManager::ABSystem();

  static std::string layout(std::string_view name) { return PathTool::GetOrginalResPath(BundleType::UI, name); }

  // Installs a list of bundles, as an update does.
  void install(const std::vector<AssetBundleData>& list) {
    // The list has to be on the disk before Init() is called, or the manager would start without
    // the new bundles.
    files::write(AssetBundleManager::list, writeBundleList(list));
    bundles.Init({});
  }
  // Writes the file at once and returns its entry for the list. `type` must be the kind under
  // which the test loads the bundle later, because the path is derived from it and not from the
  // folder in `name`.
  static AssetBundleData update(std::string name, const std::string& content, std::vector<std::string> needs = {},
                                BundleType type = BundleType::UI) {
    files::write(AssetBundleManager::folder + name, content);
    // The stem drops folder and ending: "layouts/Page_popUp.xml" becomes "Page_popUp", which gives
    // the same path as layout("Page_popUp").
    const auto path = PathTool::GetOrginalResPath(type, std::filesystem::path(name).stem().string());
    // The hash belongs to the content passed here. A test that overwrites the file afterwards gets
    // a file that doesn't match its entry.
    return {.shortName = AssetBundleData::shortNameOf(path),
            .fullName = name,
            .hash = digest::sha256(content),
            .debugName = name,
            .dependencies = std::move(needs)};
  }
};

TEST_F(Resources, ResourcesLoadByNameAndKindInALaterFrame) {
  Ref<Node> popUp;
  std::string sheet, order;
  ResourceManager::Load("Page_popUp", BundleType::UI, [&](Node* made) { popUp = made; });
  ResourceManager::Load("atlas_sheet_config", BundleType::TXT,
                        [&](const std::shared_ptr<const std::string>& text) { sheet = *text; });
  // A list calls back once per entry, in the order of the list, and a missing resource is reported
  // instead of being left out.
  ResourceManager::Load({{BundleType::UI, "none"}, {BundleType::MAT, "ui@atlas"}},
                        [&](const Resource& loaded) { order += loaded.name + (loaded ? " came " : " is missing "); });
  // The scope ends before the first frame, while the request is still waiting, so its callback
  // must never run.
  Scope gone;
  ResourceManager::Load(gone, "Page_popUp", BundleType::UI, [](const Resource&) { FAIL(); });
  gone.end();
  // Load() doesn't call back before it returns, so callers may finish their own setup first.
  EXPECT_FALSE(popUp);
  frames(3);
  ASSERT_TRUE(popUp);
  EXPECT_EQ(popUp->name, "Page_popUp");
  EXPECT_TRUE(popUp->active());
  EXPECT_NE(sheet, "");
  EXPECT_EQ(order, "none is missing ui@atlas came ");
}

TEST_F(Resources, BundlesStayLoadedWhileTheyAreUsed) {
  const auto path = layout("Page_popUp");
  Ref<Node> made;
  // The callback keeps only the node and not the bundle, so from here on the node alone has to
  // keep the bundle loaded.
  bundles.Load(path, [&](const BundleRef& bundle) { made = bundle->Instantiate(); });
  frames(2);
  frames(12, 1);
  EXPECT_TRUE(bundles.GetBundleInfo(path));
  made->destroy();
  frames(12, 1);
  // The wait is as long as the one before destroy(), so it is the end of the node that unloads the
  // bundle and not merely the time.
  EXPECT_FALSE(bundles.GetBundleInfo(path));
}

// Otherwise, a battle with the same random seed would depend on the speed of the computer.
TEST_F(Resources, SlowLoadingNeedsNoMoreFrames) {
  int loaded = 0;
  // Two callbacks take at least 50 ms together. A loader that stopped after some milliseconds per
  // frame would put off the second one, and the count after two frames would be 1.
  const auto readSlowly = [&](const BundleRef&) {
    std::this_thread::sleep_for(std::chrono::milliseconds(25));
    ++loaded;
  };
  for (const auto* name : {"Page_popUp", "Page_bag"}) bundles.Load(layout(name), readSlowly);
  frames(2);
  EXPECT_EQ(loaded, 2);
}

TEST_F(Resources, SpritesFromAtlasesMatchTheirFiles) {
  const auto drawn = sprites().find("ui/button");
  bool ready = false;
  MainManager::LoadSprite().LoadConfig([&] { ready = true; });
  frames(2);
  ASSERT_TRUE(ready);
  auto& image = scene.addChild("image").add<ui::Image>();
  // Neither the folder nor the part after "@" belongs to the name of the sprite, so this has to
  // find "button".
  MainManager::LoadSprite().setImageSprite(image, "any/folder/button@obj", true);
  const auto shown = image.sprite();
  ASSERT_TRUE(shown);
  EXPECT_EQ(shown->size, drawn->size);
  EXPECT_EQ(shown->border, drawn->border);
  EXPECT_EQ(image.node().size(), drawn->points());
  // The larger texture proves that the sprite comes from the atlas. Without this check, comparing
  // the file with itself would pass too.
  EXPECT_GT(shown->texture->size().x, drawn->texture->size().x);
  // The position of a sprite counts from the bottom of the texture, but pixels are read from the
  // top. In a texture 100 high, a sprite 20 high at y = 10 starts in row 100 - 10 - 20 = 70.
  const glm::ivec2 size(drawn->size), corner(int(shown->at.x), shown->texture->size().y - int(shown->at.y) - size.y);
  for (int y = 0; y < size.y; ++y)
    for (int x = 0; x < size.x; ++x)
      ASSERT_EQ(shown->texture->at(corner + glm::ivec2(x, y)), drawn->texture->at({x, y})) << x << " " << y;

  // The name "0" leaves the image as it is, instead of clearing it.
  MainManager::LoadSprite().setImageSprite(image, "0");
  EXPECT_EQ(image.sprite(), shown);
  // Two sprites of the same atlas give one path, and an unknown name gives none.
  EXPECT_EQ(MainManager::LoadSprite().GetResPaths({"button", "ui/panel", "none"}), std::vector<std::string>{"ui@atlas"});
}

TEST_F(Resources, AfterDamageSpritesAreNotCutOutOfAnotherVersionOfTheirAtlas) {
  const auto drawn = sprites().find("ui/button"), lock = sprites().find("lock");
  const std::string atlas = "atlases/ui@atlas.png", sheet = "config/atlas_sheet_config.txt";
  // Each round damages one file of the pair and leaves the other one intact. The intact one
  // mustn't be combined with an older partner, since the positions in a sheet fit only its own
  // atlas.
  for (const auto& damaged : {atlas, sheet}) {
    // The appended name makes both contents differ from the shipped ones, and from those of the
    // other round.
    install({update(atlas, *files::readContent(atlas) + damaged, {}, BundleType::MAT),
             update(sheet, *files::readContent(sheet) + damaged, {}, BundleType::TXT)});
    // This comes after update() has taken the hash, so the file no longer matches the list.
    files::write(AssetBundleManager::folder + damaged, "cut off");
    MainManager::LoadSprite().LoadConfig({});
    frames(2);
    // A texture of this size is that of the single file, so the sprite wasn't cut out of an atlas.
    EXPECT_EQ(sprites().find("button")->texture->size(), drawn->texture->size()) << damaged;
    EXPECT_EQ(sprites().find("ui_common_icon_suo")->texture->size(), lock->texture->size()) << "another name of the lock";
  }
  bundles.setLocationMode(BunldeLocation::Streaming);
}

TEST_F(Resources, InvalidLinesOfAnAtlasSheetAreSkipped) {
  AtlasSheet sheet;
  // Three of the five lines remain: "b" has too few fields, and the second "a" is a duplicate that
  // doesn't replace the first. A single border value counts for all four sides, so "c" gets 12 on
  // each.
  sheet.ReadFromText(
      "5\r\na,x/ui,1,2,3.5,4,packed\r\nb,ui,1,2,3\r\na,other,1,1,1,1\r\nc,ui,0,0,8,8,2,12\r\nd,ui,0,0,8,8,2,1,2,3,4\r\n");
  EXPECT_EQ(sheet.sprites.size(), 3u);
  EXPECT_EQ(sheet.GetInfoByPath("a")->material(), "ui@atlas");
  EXPECT_EQ(sheet.GetInfoByPath("a")->size.x, 3.5f);
  EXPECT_EQ(sheet.GetInfoByPath("c")->border, (Sprite::Border{12, 12, 12, 12}));
  EXPECT_EQ(sheet.GetInfoByPath("d")->border, (Sprite::Border{1, 2, 3, 4}));
  const auto text = sheet.WriteToText();
  // A text that isn't a sheet must leave the sprites read before untouched, which the equal output
  // shows.
  sheet.ReadFromText("no sheet");
  EXPECT_EQ(sheet.WriteToText(), text);
}

TEST_F(Resources, DownloadedFilesAreUsedUnlessDamaged) {
  const auto file = update("layouts/Page_popUp.xml", "<node><text name=\"new\"/></node>");
  install({file});
  // Only the downloaded layout has a child "new", so this tells which version was loaded. It is
  // false as well if no node could be made.
  const auto child = [&] {
    const Node* made = bundles.LoadNow(layout("Page_popUp"))->Instantiate();
    return made && made->child("new");
  };
  EXPECT_TRUE(child());

  // The temporary stream is closed at the end of this statement, so the damaged file is complete
  // on the disk before Init() runs.
  std::ofstream(folder / "AssetBundles/layouts/Page_popUp.xml") << "cut off";
  // Without this, the bundle that is already loaded could answer with its old content, and the
  // damaged file wouldn't be read.
  bundles.RemoveBundle(layout("Page_popUp"));
  bundles.Init({});
  EXPECT_FALSE(child());
  bundles.setLocationMode(BunldeLocation::Streaming);
}

TEST_F(Resources, LoadingABrokenFileCallsBackWithNull) {
  // update() hashes the broken contents themselves, so these files match the list and the mistakes
  // only show when they are parsed.
  install({update("layouts/Cut.xml", "<node><text"), update("models/actor/Cut.xml", "<", {}, BundleType::ACTOR),
           update("models/actor/Figure.glb", "glTF", {}, BundleType::ACTOR),
           update("sounds/cut.ogg", "Ogg", {}, BundleType::AUDIO), update("atlases/cut.png", "PNG", {}, BundleType::MAT)});
  int missing = 0;
  // Adds 1 for a null resource. The sum reaches 5 only if each of the five requests is answered,
  // and none of them with a resource.
  const auto answer = [&](const Resource& loaded) { missing += !loaded; };
  ResourceManager::Load({{BundleType::UI, "Cut"},
                         {BundleType::ACTOR, "Cut"},
                         {BundleType::ACTOR, "Figure"},
                         {BundleType::AUDIO, "cut"},
                         {BundleType::MAT, "cut"}},
                        answer);
  frames(6);
  EXPECT_EQ(missing, 5);
}

TEST_F(Resources, MissingAndCircularDependenciesStillLoad) {
  // A and B need each other, so a loader that waits for all dependencies first would never finish.
  // "None.xml" isn't in the list at all.
  install({update("layouts/A.xml", "<node/>", {"layouts/B.xml", "layouts/None.xml"}),
           update("layouts/B.xml", "<node/>", {"layouts/A.xml", "layouts/Folder.xml"}), update("layouts/Folder.xml", "")});
  // A folder now has the name of the listed file, so the path exists but can't be read as a file.
  files::remove("AssetBundles/layouts/Folder.xml");
  files::createFolder("AssetBundles/layouts/Folder.xml");
  EXPECT_TRUE(bundles.LoadNow(layout("A")));
  // Nobody asked for B, so it was loaded as a dependency of A.
  EXPECT_TRUE(bundles.GetBundleInfo(layout("B")));
}

TEST_F(Resources, PreloadedResourcesAreInThePool) {
  auto& preload = MainManager::ResLoad();
  preload.AddLoadFilesList(BundleType::UI, {"Com_Time", "Page_popUp", "Page_none"});
  preload.AddLoadFile(BundleType::AUDIO, "city_bgm");
  // The last argument makes the resource resident, which the call of DeleteRes() below depends on.
  preload.AddLoadFile(BundleType::TXT, "atlas_sheet_config", true);
  preload.AddLoadFile(BundleType::SCRIPT, "luaMain");
  bool over = false;
  preload.loadFiles([&] { over = true; });
  // The running preload has to take in this file too, since loadFiles() isn't called again.
  preload.AddLoadFile(BundleType::AUDIO, "notice_ui_button");  // added while the preload is running
  EXPECT_FALSE(over);
  frames(6);
  EXPECT_TRUE(over);
  auto& pool = MainManager::Pool();
  EXPECT_TRUE(pool.CachePoolContainsKey("Page_popUp"));
  EXPECT_FALSE(pool.CachePoolContainsKey("Com_Time"));
  for (const auto* name : {"city_bgm", "notice_ui_button", "atlas_sheet_config"})
    EXPECT_TRUE(pool.ResPoolContainsKey(name)) << name;
  pool.DeleteRes("atlas_sheet_config");
  EXPECT_TRUE(pool.GetRes("atlas_sheet_config").text);  // resident resources can't be deleted
}

TEST_F(Resources, BattleTemplatesStayCachedUntilTheyAreTheOldest) {
  install({update("models/actor/hero.xml", "<model/>", {}, BundleType::ACTOR),
           update("models/actor/other.xml", "<model/>", {}, BundleType::ACTOR)});
  auto& cache = CacheTempManager::Instance();
  // Only registered names are kept as templates. "other" is preloaded in the same way, but not
  // registered, and is therefore gone later.
  cache.Register("hero");
  MainManager::ResLoad().AddLoadFilesList(BundleType::ACTOR, {"hero", "other"});
  MainManager::ResLoad().loadFiles({});
  frames(3);
  // Emptying the pool and replacing the scene removes other owners of the model, so "hero" can
  // only come from the cache afterwards.
  MainManager::Pool().ClearAllRes();
  engine().openScene("next");
  engine().closeScene("test");
  frames(1);

  EXPECT_FALSE(cache.GetResobj("other"));
  const Node* hero = cache.GetResobj("hero");
  ASSERT_TRUE(hero);
  EXPECT_EQ(hero->name, "hero");
  EXPECT_TRUE(hero->active());
  // Each call makes another instance, so two fighters never share a node.
  EXPECT_NE(hero, cache.GetResobj("hero"));

  frames(1);
  // With "hero", the cache now holds exactly mLimite entries, which is still allowed, so the first
  // CheckClear() removes nothing. One more entry makes the second call shrink the cache to
  // mflagCount entries. "hero" goes as the oldest, while "7" stays because of its higher load
  // count.
  for (std::size_t i = 1; i < CacheTempManager::mLimite; ++i) cache.Register(std::to_string(i));
  cache.AddLoadCount("7");
  cache.CheckClear();
  EXPECT_TRUE(cache.IsExist("hero"));
  cache.Register("one too many");
  cache.CheckClear();
  EXPECT_FALSE(cache.IsExist("hero"));
  EXPECT_TRUE(cache.IsExist("7"));
  int left = 0;
  for (std::size_t i = 1; i < CacheTempManager::mLimite; ++i) left += cache.IsExist(std::to_string(i));
  EXPECT_EQ(left + cache.IsExist("one too many"), CacheTempManager::mflagCount);
}

TEST_F(Resources, AReturnedListIsEmptiedAndKeepsItsMemory) {
  ObjectPool<std::vector<int>> pool({}, [](auto& list) { list.clear(); });
  auto list = pool.Get();
  list.resize(100);
  // clear() keeps the capacity of a vector and moving hands over its memory, so the same address
  // must come back.
  const auto* storage = list.data();
  pool.Release(std::move(list));
  pool.Release({});  // ignored, because all lists are already back in the pool
  EXPECT_EQ(pool.countInactive(), 1);
  list = pool.Get();
  EXPECT_TRUE(list.empty());
  EXPECT_EQ(list.data(), storage);
  // The pool is empty here, so this makes a second list. It is dropped without Release() and thus
  // still counts as active.
  pool.Get();
  EXPECT_EQ(pool.countAll(), 2);
  EXPECT_EQ(pool.countActive(), 2);
}

TEST_F(Resources, ReturnedInstancesAreReused) {
  auto& pool = MainManager::Pool();
  const Node& arrow = scene.addChild("arrow");
  Node& first = pool.RequestCacheGameObejct(arrow);
  Node& second = pool.RequestCacheGameObejct(arrow);
  EXPECT_NE(&first, &second);
  pool.ReturnCacheGameObejct(&first);
  // If the pool stored the object twice, the next two requests would both get `first`, and two
  // users would change the same node.
  pool.ReturnCacheGameObejct(&first);  // a second return of the same object is ignored
  EXPECT_FALSE(first.active());
  EXPECT_EQ(&pool.RequestCacheGameObejct(arrow), &first);
  EXPECT_TRUE(first.active());
  EXPECT_NE(&pool.RequestCacheGameObejct(arrow), &first);

  Node& foreign = scene.addChild("foreign");
  // This node wasn't requested from the pool. Returning it still hides it, so callers needn't know
  // where a node came from.
  pool.ReturnCacheGameObejct(&foreign);
  EXPECT_FALSE(foreign.active());
  pool.ReturnCacheGameObejct(&second);
  // The node dies while it waits in the pool. The next request must pass over it and return a
  // living one.
  second.destroy();
  frames(1);
  EXPECT_TRUE(pool.RequestCacheGameObejct(arrow).active());
}

}  // namespace
