// Checks that the shipped layouts have no mistakes, and that a mistake is reported with file and line.
#include "engine/ui/layouts.h"

#include <fstream>

#include "engine/log.h"
#include "engine/ui/text.h"
#include "engine_fixture.h"
#include "project_files.h"

namespace {

// Collects each logged error in one string, so a test can compare it with the mistakes it expects.
// The listener points to this fixture, so the destructor has to remove it.
class LayoutFiles : public WithEngine {
protected:
  LayoutFiles() {
    logs::listen([this](const logs::Entry& entry) {
      if (entry.kind >= logs::Kind::Error) errors += entry.text + '\n';
    });
  }
  ~LayoutFiles() override { logs::listen({}); }

  // Writes the text as Page.xml into the test's folder and redirects file lookups there only while
  // the page is built. Without the last call, later lookups would still go through this fixture.
  void build(const std::string& xml) {
    files::createFolder("layouts");
    std::ofstream(folder / "layouts/Page.xml") << xml;
    files::useUpdates([this](const std::string& name) { return folder / name; });
    ui::layouts().build("Page", scene);
    files::useUpdates({});
  }

  std::string errors;
};

TEST_F(LayoutFiles, HaveNoMistakes) {
  const auto all = std::filesystem::path(SOURCE_DIR) / "content/layouts";
  for (const auto& file : projectFiles("content/layouts", {".xml"})) {
    const auto name = file.lexically_relative(all).replace_extension().string();
    if (name != "styles") EXPECT_TRUE(ui::layouts().build(name, scene)) << name;
  }
  frames(1);
  EXPECT_EQ(errors, "");
}

TEST_F(LayoutFiles, MistakesAreReportedWithTheirLine) {
  build(R"(<panel>
  <buton name="Btn_ok"/>
  <text txt="OK"/>
  <text class="titel"/>
  <use layout="Page"/>
  <use layout="Page"/>
</panel>)");
  for (const char* mistake :
       {"Page.xml:2: <buton>: there is no such kind of control", "Page.xml:3: <text>: there is no attribute txt",
        "Page.xml:4: <text>: there is no class titel", "Page.xml:6: <use>: the layout contains itself"})
    EXPECT_TRUE(errors.find(mistake) != errors.npos) << mistake << " isn't among\n" << errors;
}

// Some editors sort attributes.
TEST_F(LayoutFiles, AttributesCanHaveAnyOrder) {
  files::createFolder("layouts");
  // The style "right" builds on "left", but its own alignment must win although it is written
  // before the class.
  std::ofstream(folder / "layouts/styles.xml") << R"(<styles>
  <style name="left" align="left"/>
  <style align="right" class="left" name="right"/>
</styles>)";
  build(R"(<image fade="1 0" motion="0.4" repeat="yes" sprite="ui/ring" zoom="0.3 1.2"><text class="right"/></image>)");
  EXPECT_EQ(errors, "");
  EXPECT_EQ(scene.getBelow<ui::Text>()->alignment(), ui::Align::Right);
}

}  // namespace
