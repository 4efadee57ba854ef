/*
 * Builds small glTF figures in memory, writes them as files and checks what the engine makes of
 * them: how clips move bones and corners, what copies share, how textures and mirrored surfaces
 * come out, and which faults are reported. The JSON in `file` and the bytes in `data` are filled
 * before a test begins; a test changes them, calls write() and loads the result. The expected
 * corners follow from the one triangle in described(). Mesh::repair is tested on a box, without a
 * file.
 */
#include "engine/world/figure.h"

#include <gmock/gmock.h>

#include <cstring>
#include <fstream>
#include <nlohmann/json.hpp>

#include "../scripts/models.h"
#include "engine/log.h"
#include "engine/markup.h"
#include "engine/rotation.h"
#include "engine/world/scene_builder.h"
#include "engine_fixture.h"

using namespace world;
using nlohmann::json;

namespace {

// Writes .glb files with a triangle, which hangs on the second of two bones. A clip turns this bone to the figure's right.
class FigureTest : public WithEngine {
protected:
  FigureTest() { files::useContent(folder); }
  ~FigureTest() override { files::useContent(content); }

  // The order of these members matters: described() fills `data`, `views` and `accessors` through
  // add(), so `file` has to be initialized after them.
  std::string data;
  json views = json::array(), accessors = json::array(), file = described();

  // A binary glTF file has a header of 12 bytes, then a JSON part and a binary part with 8 more
  // bytes in front of each, hence the 28. The lengths inside `file` aren't adjusted here, so a
  // test can store ones that contradict the data.
  void write(std::string_view name) {
    auto text = file.dump();
    // Parts have to be multiples of 4 bytes long: 9 characters become (9 + 3) / 4 * 4 = 12, and
    // spaces keep the JSON valid. `data` needs no such step, as add() pads it.
    text.resize((text.size() + 3) / 4 * 4, ' ');
    const auto number = [](std::size_t value) { return std::string(reinterpret_cast<const char*>(&value), 4); };
    files::write(name, "glTF" + number(2) + number(28 + text.size() + data.size()) + number(text.size()) + "JSON" + text +
                           number(data.size()) + std::string("BIN\0", 4) + data);
  }

  static const Shape& shapeOf(Node& model) {
    auto& shape = *model.getBelow<Shape>();
    shape.refresh({});
    return shape;
  }
  static void expectCorner(Node& model, std::size_t corner, glm::vec3 at) {
    const glm::vec3 seen = shapeOf(model).look().points[corner];
    EXPECT_LT(glm::distance(seen, at), 0.01f) << seen.x << ' ' << seen.y << ' ' << seen.z;
  }

  // Appends the numbers to `data` and describes them with one view and one accessor. As both lists
  // grow together, the returned index is valid for either. `count` is the number of elements, not
  // of numbers: 3 corners of type VEC3 take 9 floats.
  template <class T>
  int add(const char* type, int count, const std::vector<T>& numbers) {
    const json view{{"buffer", 0}, {"byteOffset", data.size()}, {"byteLength", numbers.size() * sizeof(T)}};
    data.append(reinterpret_cast<const char*>(numbers.data()), numbers.size() * sizeof(T));
    data.resize((data.size() + 3) / 4 * 4);
    views.push_back(view);
    accessors.push_back({{"bufferView", views.size() - 1},
                         {"componentType", std::is_same_v<T, float> ? 5126 : 5121},
                         {"count", count},
                         {"type", type}});
    return int(views.size()) - 1;
  }

  // Gives the material a texture of this size.
  json& addTexture(glm::ivec2 size) {
    const auto picture = folder / "texture.png";
    Texture(size, Color::white).savePng(picture);
    std::ifstream stream(picture, std::ios::binary);
    const std::vector<std::uint8_t> bytes{std::istreambuf_iterator(stream), {}};
    file["images"] = {{{"bufferView", add<std::uint8_t>("SCALAR", int(bytes.size()), bytes)}, {"mimeType", "image/png"}}};
    file["textures"] = {{{"source", 0}}};
    file["meshes"][0]["primitives"][0]["attributes"]["TEXCOORD_0"] = add<float>("VEC2", 3, {0, 0, 1, 0, 0, 1});
    // `file` holds copies of these lists from the time of described(). Without this step it
    // wouldn't know the views and accessors that were just added.
    file["accessors"] = accessors, file["bufferViews"] = views, file["buffers"][0]["byteLength"] = data.size();
    return file["materials"][0]["pbrMetallicRoughness"]["baseColorTexture"] = {{"index", 0}};
  }

private:
  const std::filesystem::path content = files::content("");

  // The triangle's corners are (0, 1, 0), (1, 1, 0) and (0, 3, 0). The first two follow the chest,
  // and the third follows chest and hips by half each. Tests rely on the order of the add() calls,
  // for example on view 1 holding the bones.
  json described() {
    const int points = add<float>("VEC3", 3, {0, 1, 0, 1, 1, 0, 0, 3, 0});
    const int bones = add<std::uint8_t>("VEC4", 3, {1, 0, 0, 0, 1, 0, 0, 0, 1, 0, 0, 0});
    const int weights = add<float>("VEC4", 3, {1, 0, 0, 0, 1, 0, 0, 0, 0.5f, 0.5f, 0, 0});
    // Each matrix undoes the rest position of its bone. The hips stand at the origin; the chest
    // stands at (0, 1, 0), so its matrix moves by -1 in y. The numbers run column by column.
    const int rest = add<float>("MAT4", 2, {1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0, 0, 0,  0, 1,  //
                                            1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0, 0, -1, 0, 1});
    // The keys lie at 1 and 2 seconds, yet the clip lasts only 1 second: the tests expect it to
    // end within 1.1 seconds.
    const int times = add<float>("SCALAR", 2, {1, 2});
    const int turns = add<float>("VEC4", 2, {0, 0, 0, 1, 0, 0, std::sqrt(0.5f), std::sqrt(0.5f)});
    const json turn{{"sampler", 0}, {"target", {{"node", 2}, {"path", "rotation"}}}};
    const auto clip = [&](const char* name) {
      return json{{"name", name}, {"samplers", {{{"input", times}, {"output", turns}}}}, {"channels", json::array({turn})}};
    };
    const json attributes{{"POSITION", points}, {"JOINTS_0", bones}, {"WEIGHTS_0", weights}};
    const json red{{"name", "coat"}, {"pbrMetallicRoughness", {{"baseColorFactor", {1, 0, 0, 1}}}}};
    return {{"asset", {{"version", "2.0"}}},
            {"scenes", {{{"nodes", {0, 1}}}}},
            {"nodes",
             {{{"name", "body"}, {"mesh", 0}, {"skin", 0}},
              {{"name", "hips"}, {"children", {2}}},
              {{"name", "chest"}, {"translation", {0, 1, 0}}, {"extras", {{"model", "badge"}}}}}},
            {"meshes", {{{"primitives", {{{"attributes", attributes}, {"material", 0}}}}}}},
            {"materials", json::array({red})},
            {"skins", {{{"joints", {1, 2}}, {"inverseBindMatrices", rest}}}},
            {"animations", {clip("Armature|guard_strike"), clip("guard_run")}},
            {"bufferViews", views},
            {"accessors", accessors},
            {"buffers", {{{"byteLength", data.size()}}}}};
  }
};

TEST_F(FigureTest, ClipsMoveTheBonesAndTheMesh) {
  write("models/guard.glb");
  files::write("models/badge.xml", R"(<model> <box name="gold"/> </model>)");
  Node& guard = *SceneBuilder::model("guard", scene);
  EXPECT_TRUE(guard.find("hips/chest/badge/gold"));
  expectCorner(guard, 0, {0, 1, 0});
  expectCorner(guard, 1, {-1, 1, 0});  // the figure's left is still on its left, although the world is left-handed

  auto& animator = *guard.get<Animator>();
  animator.play("guard_strike");
  const auto version = shapeOf(guard).version();
  // 1.1 seconds, a little more than the clip lasts. The chest has then made its quarter turn:
  // corner 1, which was one unit beside it, is now one unit above it, at y = 2.
  frames(11, 0.1);
  EXPECT_TRUE(animator.ended());
  EXPECT_GT(shapeOf(guard).version(), version);
  expectCorner(guard, 1, {0, 2, 0});
  expectCorner(guard, 2, {1, 2, 0});  // halfway between (0, 3, 0) and (2, 1, 0)
  const auto& shape = shapeOf(guard);
  for (const auto& point : shape.look().points) EXPECT_LE(glm::distance(point, shape.middle()), shape.radius() + 1e-3f);

  animator.play("guard_run");
  expectCorner(guard, 1, {-1, 1, 0});
  // 1.5 seconds of a clip that lasts 1 second and repeats end in its middle, after an eighth of a
  // turn. Corner 1 is then √0.5 beside and √0.5 above the chest.
  frames(15, 0.1);
  EXPECT_FALSE(animator.ended());
  const glm::vec3 running{-std::sqrt(0.5f), 1 + std::sqrt(0.5f), 0};
  expectCorner(guard, 1, running);
  EXPECT_TRUE(animator.playedThrough());

  // With 1 as the third argument, the new clip starts from the pose that is shown, so at first
  // nothing jumps. After 1.1 seconds the end of guard_strike is reached.
  animator.play("guard_strike", 0, 1);
  expectCorner(guard, 1, running);
  frames(11, 0.1);
  expectCorner(guard, 1, {0, 2, 0});
}

TEST_F(FigureTest, CopiesShareTheMeshButNotTheBones) {
  file["materials"][0]["name"] = "coat.001";  // Blender's name for a copy of a material
  write("models/guard.glb");
  files::write("models/blue.xml", R"(<model> <model of="guard"> <material name="coat" color="#0000FF"/> </model> </model>)");
  Node &blue = *SceneBuilder::model("blue", scene), &copy = blue.copy(scene), &red = *SceneBuilder::model("guard", scene);
  EXPECT_EQ(shapeOf(copy).mesh(), shapeOf(red).mesh());
  EXPECT_EQ(shapeOf(copy).tint(), (Color{0, 0, 255}));
  EXPECT_EQ(shapeOf(red).tint(), (Color{255, 0, 0}));
  copy.setPosition({5, 0, 0});
  // Turning the chest takes corner 1 from x = -1 to 1, and the copy stands at 5, which makes 6.
  // `blue` must keep its pose.
  copy.findDeep("chest")->setRotation(rotation::fromDegrees({0, 180, 0}));
  expectCorner(copy, 1, {6, 1, 0});
  expectCorner(blue, 1, {-1, 1, 0});
}

TEST_F(FigureTest, TexturesCanBeTiled) {
  addTexture({2, 2})["extensions"] = {
      {"KHR_texture_transform", {{"offset", {0.5, 0}}, {"scale", {4, 2}}, {"rotation", M_PI / 2}}}};
  file["extensionsUsed"] = file["extensionsRequired"] = {"KHR_texture_transform"};
  write("models/carpet.glb");
  const auto& corners = shapeOf(*SceneBuilder::model("carpet", scene)).mesh()->corners;
  // The coordinates (0, 0), (1, 0) and (0, 1) are scaled to (0, 0), (4, 0) and (0, 2), turned by
  // 90 degrees to (0, 0), (0, -4) and (2, 0), and finally moved by 0.5 in the first direction.
  const glm::vec2 places[]{{0.5f, 0}, {0.5f, -4}, {2.5f, 0}};
  for (std::size_t i = 0; i < 3; ++i) EXPECT_LT(glm::distance(corners[i].texture, places[i]), 1e-3f);
}

TEST_F(FigureTest, OpenSurfacesCanHaveTwoSides) {
  file["materials"][0]["doubleSided"] = true;
  write("models/flag.glb");
  const auto& mesh = *shapeOf(*SceneBuilder::model("flag", scene)).mesh();
  ASSERT_EQ(mesh.triangles.size(), 2u);
  const auto normalOf = [&](int i) { return mesh.corners[std::size_t(mesh.triangles[std::size_t(i)][0])].normal; };
  EXPECT_LT(glm::dot(normalOf(0), normalOf(1)), 0);
}

TEST_F(FigureTest, AMirroredMeshShowsItsFront) {
  // glTF ignores the transform of a node whose mesh has a skin, so the scale counts only without
  // it. Loading mirrors x as well, and the two mirrorings cancel out: corner 1 stays at x = 1.
  file["nodes"][0].erase("skin");
  file["nodes"][0]["scale"] = {-1, 1, 1};
  write("models/shield.glb");
  const Shape& shape = shapeOf(*SceneBuilder::model("shield", scene));
  EXPECT_EQ(shape.mesh()->triangles[0], (std::array{0, 1, 2}));
  EXPECT_EQ(shape.look().points[1].x, 1);
}

// 3D tools show both sides of a surface and don't need exact normals, so artists don't notice these faults.
TEST(MeshTest, RepairTurnsClosedPiecesOutwards) {
  const auto change = [](Mesh& mesh, bool turnsTriangles, float normals) {
    for (auto& corner : mesh.corners) corner.normal *= normals;
    if (turnsTriangles)
      for (auto& triangle : mesh.triangles) std::swap(triangle[1], triangle[2]);
  };
  const Mesh box = Mesh::box({2, 2, 2}, {1, 1});
  const auto expectOutwards = [&](const char* fault, bool turnsTriangles, float normals, bool hasTwoSides) {
    SCOPED_TRACE(fault);
    Mesh mesh = box;
    change(mesh, turnsTriangles, normals);
    mesh.repair(hasTwoSides);
    // The box is closed, so even with two sides requested, repair() must not add triangles for the
    // back.
    ASSERT_EQ(mesh.triangles.size(), box.triangles.size());
    for (const auto& triangle : mesh.triangles) {
      const auto corner = [&](std::size_t i) { return mesh.corners[std::size_t(triangle[i])]; };
      const glm::vec3 facing = glm::cross(corner(1).at - corner(0).at, corner(2).at - corner(0).at);
      // The box reaches from y = 0 to 2, so its middle is (0, 1, 0). The sum of three corners
      // minus three times the middle points from there towards the triangle.
      const glm::vec3 outwards = corner(0).at + corner(1).at + corner(2).at - glm::vec3(0, 3, 0);
      EXPECT_GT(glm::dot(facing, outwards), 0);
      for (std::size_t i : {0u, 1u, 2u}) EXPECT_LT(glm::distance(corner(i).normal, glm::normalize(facing)), 1e-3f);
    }
  };
  expectOutwards("flipped in the tool", true, -1, true);
  expectOutwards("mirrored and bound to bones", true, 1, true);
  expectOutwards("mirrored, with one side", true, 1, false);
  expectOutwards("normals too long", false, 25, false);
  expectOutwards("no normals", true, 0, true);
}

TEST_F(FigureTest, UnusableFilesAreRefused) {
  const json whole = file;
  // Restores the JSON before each change but not `data`, so a case that changes bytes has to put
  // them back itself.
  const auto expectRefusal = [&](const char* reason, auto change) {
    file = whole;
    change();
    write("models/damaged.glb");
    try {
      Figure::read(folder / "models/damaged.glb");
      ADD_FAILURE() << "not refused: " << reason;
    } catch (const markup::Unusable& problem) {
      EXPECT_THAT(problem.what(), testing::HasSubstr(reason));
    }
  };
  expectRefusal("reaches beyond its data", [&] { file["accessors"][0]["count"] = 1000; });
  expectRefusal("part of its data is missing", [&] { file["bufferViews"][0]["byteOffset"] = 1u << 31; });
  expectRefusal("no mesh 7", [&] { file["nodes"][0]["mesh"] = 7; });
  expectRefusal("unknown bone", [&] { file["skins"][0]["joints"] = {1}; });
  const std::string bytes = data;
  expectRefusal("unknown bone", [&] {
    file["accessors"][1]["componentType"] = 5120;  // signed numbers
    // View 1 holds the bones; its first byte is the first corner's bone, which becomes -1 once the
    // bytes are read as signed.
    data[views[1]["byteOffset"]] = -1;
  });
  data = bytes;
  expectRefusal("two parents", [&] { file["nodes"][2]["children"] = {1}; });
  expectRefusal("in other files", [&] { file["images"] = {{{"uri", "/etc/hostname"}}}; });
  expectRefusal("nested too deeply", [&] {
    for (int i = 0; i < 100; ++i) file["extras"] = json::array({file["extras"]});
  });
  expectRefusal("export it without compression", [&] { file["extensionsRequired"] = {"KHR_draco_mesh_compression"}; });
  file = whole;
  // Cuts the data within the bones' matrices, which begin at byte 96. SceneBuilder must answer
  // with a null pointer instead of passing the error on.
  data.resize(100);
  write("models/damaged.glb");
  EXPECT_EQ(SceneBuilder::model("damaged", scene), nullptr);
}

TEST_F(FigureTest, TheBuildNamesAllProblemsOfAllFigures) {
  addTexture({4096, 1});
  file["animations"][1]["name"] = "guard_strike.001";
  write("models/actor/giant_Low.glb");
  // The triangle is 3 - 1 = 2 metres high, so this scale leaves 0.02. The long texture and the
  // renamed clip stay in `file` and go into both figures.
  file["nodes"][1]["scale"] = {0.01, 0.01, 0.01};
  write("models/actor/dwarf_b.glb");
  files::write("models/actor/text_r.glb", "not a figure");
  files::write("models/actor/torn_b.xml", "<model> <model of='actor/dwarf_b'/>");
  files::write("models/hero.gltf", "{}");
  files::write("models/lady.GLB", "");
  files::write("models/badge.xml", "<model/>");
  files::write("models/actor/hero_child.xml", "<model> <model of='actor/giant_Low'/> </model>");
  files::write("models/actor/hero_fallen.xml",
               "<model> <model of='actor/giant_Low' at='0 -1 0' turn='90 0 0' scale='5'/> </model>");
  files::write("models/actor/hero_ram.xml",
               "<model> <model of='actor/giant_Low' at='0 0 9'/> <box at='0 0 9' size='4 8 12'/> </model>");
  for (const char* backup : {"general_Low.xml~", "general_Low.blend", "hero_child.blend1", "._giant_Low.glb"})
    files::write(fmt::format("models/actor/{}", backup), "a backup");
  std::string warnings;
  logs::listen([&](const logs::Entry& entry) { warnings += entry.text; });
  try {
    checkModels(folder / "models");
    ADD_FAILURE() << "no problem found";
  } catch (const std::runtime_error& problems) {
    const std::string text = problems.what();
    EXPECT_THAT(
        text,
        testing::ContainsRegex(
            "giant_Low.glb: it lacks clips that battles need: idle, run, atk1, die. It has only guard_strike, guard_strike.001"));
    EXPECT_THAT(text, testing::ContainsRegex("dwarf_b.glb: as actor/dwarf_b it is 0.02 metres tall"));
    EXPECT_THAT(text, testing::ContainsRegex("torn_b.xml: it isn't valid XML"));
    EXPECT_THAT(text, testing::ContainsRegex("text_r.glb: this isn't a binary glTF file"));
    EXPECT_THAT(text, testing::ContainsRegex("hero.gltf: the game ignores this file"));
    EXPECT_THAT(text, testing::ContainsRegex("lady.GLB: the game ignores this file"));
  }
  // Removes the listener, which refers to the local `warnings`.
  logs::listen({});
  EXPECT_THAT(warnings, testing::ContainsRegex("giant_Low.glb: this general has no banner"));
  EXPECT_THAT(warnings, testing::ContainsRegex("cfg_giant.txt: this file is missing"));
  EXPECT_THAT(warnings, testing::ContainsRegex("never plays guard_strike.001"));
  EXPECT_THAT(warnings, testing::ContainsRegex("the texture of coat has 4096 x 1 pixels"));
  EXPECT_THAT(warnings, testing::ContainsRegex("as actor/hero_child it is 2 metres tall"));
  EXPECT_THAT(warnings, testing::ContainsRegex("as actor/hero_fallen it lies"));
  for (const char* sound : {"cfg_general", "hero_ram"}) EXPECT_THAT(warnings, testing::Not(testing::HasSubstr(sound)));
}

}  // namespace
