/*
 * Turns a binary glTF file into a Figure, and a Figure into nodes of the game. Figure::read takes
 * the bytes through checkOutline and the glTF parser, and then FigureReader collects parts,
 * surfaces, bones and clips, in this order, because each step looks up results of earlier ones.
 * Paths of part names connect bones and animation tracks with nodes. Coordinates are mirrored
 * while they are read, so nothing after that handles the file's right-handed system. Problems
 * travel as Unusable exceptions up to Figure::load, which logs them and returns null.
 */
#include "engine/world/figure.h"

#include <tiny_gltf.h>

#include <algorithm>
#include <array>
#include <cmath>
#include <cstring>
#include <fstream>
#include <glm/geometric.hpp>
#include <glm/gtc/quaternion.hpp>
#include <map>
#include <nlohmann/json.hpp>
#include <sstream>

#include "engine/log.h"
#include "engine/markup.h"
#include "engine/texture.h"

namespace world {

using markup::Unusable;

namespace {

// Returns the exception instead of throwing it, so that callers write `throw` themselves and it
// can also stand in a conditional expression.
Unusable damaged(std::string_view problem) {
  return Unusable(fmt::format("the file is damaged, so export it again: {}", problem));
}

// 256 bones are as many as the std::uint8_t bone indices of the corners can tell apart.
// mostNumbers is 16,777,216, which takes 64 MiB as floats.
constexpr int mostBones = 256, mostCorners = 65535, mostNodes = 1000, mostNesting = 64, mostNumbers = 1 << 24;

// First letters of extensions that the game reads, or ignores because they only change the light and the gloss.
constexpr std::array usableExtensions{"KHR_mesh_quantization", "KHR_texture_transform", "KHR_lights_", "KHR_materials_"};

// Refuses files that would need much more memory than their own size, or that refer to other files.
void checkOutline(const std::string& bytes) {
  // The file's header has 12 bytes. The length of the JSON chunk and its type follow with 4 bytes
  // each, so the JSON text starts at byte 20, and a shorter file can't contain any.
  std::uint32_t length = 0;
  if (bytes.size() < 20 || !bytes.starts_with("glTF"))
    throw Unusable("this isn't a binary glTF file: export it in the format glTF Binary (.glb)");
  std::memcpy(&length, &bytes[12], sizeof length);
  // The parser calls this for each value while it reads, so data that is nested too deeply stops
  // the parsing early. Returning true keeps the value.
  const auto shallow = [](int depth, auto, const auto&) {
    return depth <= mostNesting ? true : throw damaged("its data is nested too deeply");
  };
  // substr cuts a length that is too large down to the end of the file, so a wrong length can't
  // lead outside the bytes.
  const auto text = std::string_view(bytes).substr(20, length);
  // With `false`, a syntax error throws nothing but gives a discarded value, which isn't an object
  // and is refused by the next line.
  const auto outline = nlohmann::json::parse(text, shallow, false);
  if (!outline.is_object()) throw damaged("its description isn't valid JSON");
  const auto list = [&](const char* name) { return outline.value(name, nlohmann::json::array()); };
  // An entry that isn't a string becomes an empty name, which starts with none of the usable
  // prefixes and is therefore refused. KHR_materials_unlit passes, but KHR_draco_mesh_compression
  // doesn't.
  for (const auto& each : list("extensionsRequired")) {
    const auto name = each.is_string() ? each.get<std::string>() : "";
    if (std::ranges::none_of(usableExtensions, [&](const char* usable) { return name.starts_with(usable); }))
      throw Unusable("it needs the extension " + name + ": export it without compression, and its textures as PNG or JPEG");
  }
  // A .glb file has one binary chunk, which holds the data of the first buffer. Another buffer
  // would have to get its data from somewhere else.
  if (list("buffers").size() > 1) throw damaged("it has several buffers");
  for (const char* kind : {"buffers", "images"})
    for (const auto& each : list(kind))
      if (each.is_object() && each.contains("uri"))
        throw Unusable("its textures or meshes are in other files: export them into the .glb");
}

tinygltf::Model parsed(const std::string& bytes) {
  // Must come before the glTF parser, which would otherwise already allocate memory for what the
  // file describes.
  checkOutline(bytes);
  tinygltf::TinyGLTF reader;
  reader.SetFsCallbacks({});  // no access to other files
  // Keeps the images compressed, because Texture decodes them.
  reader.SetImageLoader([](auto*, int, auto*, auto*, int, int, auto*, int, void*) { return true; }, nullptr);
  tinygltf::Model file;
  std::string errors, warnings;
  const auto* const start = reinterpret_cast<const unsigned char*>(bytes.data());
  // Only the first line of the parser's errors goes into the message. If there is no line break,
  // find returns npos and substr keeps the whole text.
  if (!reader.LoadBinaryFromMemory(&file, &errors, &warnings, start, unsigned(bytes.size())))
    throw damaged(errors.substr(0, errors.find('\n')));
  return file;
}

// Looks up an element by an index from the file, which can be anything. glTF indices that are left
// out arrive as -1, so they end in the same exception as those that are too large.
template <class T>
const T& at(const std::vector<T>& list, int index, const char* what) {
  if (index >= 0 && std::size_t(index) < list.size()) return list[std::size_t(index)];
  throw damaged(fmt::format("it has no {} {}", what, index));
}

// The file is right-handed and its figures face +z, but our world is left-handed. So all x coordinates change their sign.
glm::vec3 mirrored(glm::vec3 place) { return {-place.x, place.y, place.z}; }
// Mirroring x keeps turns around the x axis and reverses those around y and z: 90 degrees around y
// become -90. The constructor of glm::quat takes w first.
glm::quat mirrored(glm::quat turn) { return {turn.w, turn.x, -turn.y, -turn.z}; }
// Changes the signs in the first row and the first column, which mirrors both the input and the
// output of the matrix. matrix[0][0] would change twice, so it stays. The x position in
// matrix[3][0] is included.
glm::mat4 mirrored(glm::mat4 matrix) {
  for (const int i : {1, 2, 3}) matrix[0][i] = -matrix[0][i], matrix[i][0] = -matrix[i][0];
  return matrix;
}

// Converts a colour, because the file has linear colours, and textures and the screen use sRGB.
Color colorOf(std::span<const float> linear) {
  // Clamps first, because factors outside 0 to 1 wouldn't fit into a byte. Example: the linear
  // value 0.5 gives about 0.735 on the sRGB curve, and so 188.
  const auto channel = [&](std::size_t i) {
    const float value = std::clamp(linear[i], 0.0f, 1.0f);
    return std::uint8_t(std::lround(255 * (value <= 0.0031308f ? 12.92f * value : 1.055f * std::pow(value, 1 / 2.4f) - 0.055f)));
  };
  return {channel(0), channel(1), channel(2)};
}

// Each pixel becomes the average of a block of 2 x 2 pixels, so a level has a quarter of the
// texels of the one before. textureFor in drawing.cpp counts on this factor. Odd sizes are rounded
// down: of 5 columns, the last one is dropped. Both sides must have at least 2 pixels.
std::shared_ptr<const Texture> halved(const Texture& texture) {
  auto half = std::make_shared<Texture>(texture.size() / 2);
  const auto size = half->size();
  auto& pixels = half->edit();
  for (int y = 0; y < size.y; ++y)
    for (int x = 0; x < size.x; ++x) {
      const glm::ivec2 from(2 * x, 2 * y);
      const Color upper = texture.at(from).mixed(texture.at(from + glm::ivec2(1, 0)), 0.5f);
      const Color lower = texture.at(from + glm::ivec2(0, 1)).mixed(texture.at(from + glm::ivec2(1, 1)), 0.5f);
      pixels[std::size_t(y * size.x + x)] = upper.mixed(lower, 0.5f);
    }
  return half;
}

// Returns the number of the texture coordinates that a material uses, and the matrix that changes them, for example to tile the
// texture (KHR_texture_transform).
std::pair<int, glm::mat3> placementOf(const tinygltf::TextureInfo& image) {
  // Without the extension, the texture keeps its own coordinate set and the identity matrix.
  const auto known = image.extensions.find("KHR_texture_transform");
  if (known == image.extensions.end() || !known->second.IsObject()) return {image.texCoord, glm::mat3(1)};
  const auto& change = known->second;
  // Reads two numbers, or takes `otherwise` for both if the property is missing or too short. The
  // defaults 0 for the offset and 1 for the scale change nothing.
  const auto pair = [&](const char* name, float otherwise) {
    const auto& values = change.Get(name);
    return values.ArrayLen() < 2 ? glm::vec2(otherwise)
                                 : glm::vec2(values.Get(0).GetNumberAsDouble(), values.Get(1).GetNumberAsDouble());
  };
  const auto offset = pair("offset", 0), scale = pair("scale", 1);
  const auto turn = float(change.Get("rotation").GetNumberAsDouble());
  // The matrix scales first, then turns, then shifts; glm takes it column by column. Example: with
  // scale 2, no rotation and the offset (0.5, 0), the place (0.25, 0.5) moves to (1, 1). A
  // coordinate set named in the extension replaces that of the texture.
  const float sine = std::sin(turn), cosine = std::cos(turn);
  return {change.Has("texCoord") ? change.Get("texCoord").GetNumberAsInt() : image.texCoord,
          glm::mat3(scale.x * cosine, -scale.x * sine, 0, scale.y * sine, scale.y * cosine, 0, offset.x, offset.y, 1)};
}

// Returns the part after the last underscore: "run" for "hero_run". Without an underscore, rfind
// returns npos, and adding 1 gives 0, so the whole name remains.
std::string_view lastWord(std::string_view clip) { return clip.substr(clip.rfind('_') + 1); }

// Decides by the start of the last word whether a clip loops. "hero_running" does, but "run_fast"
// doesn't, because its last word is "fast". Capital letters don't match.
bool repeats(std::string_view clip) {
  return std::ranges::any_of(std::array{"idle", "run", "walk", "stand"},
                             [&](const char* word) { return lastWord(clip).starts_with(word); });
}

}  // namespace

// Reads one file once: read() moves the finished figure and the bones out of the reader, so it
// must not be called again. The members act as caches and lookup tables between the steps. Indices
// into figure_.parts_ stay valid while the list grows, but pointers into it don't.
class FigureReader {
public:
  explicit FigureReader(const std::string& bytes) : file_(parsed(bytes)) {
    // The glTF modes for points and lines are below TRIANGLES; strips and fans are above it.
    // Erasing here, before anything else, keeps the list of primitives and the list of surfaces
    // made from it in the same order.
    for (auto& mesh : file_.meshes)  // ignores loose edges and points, because 3D tools don't render them either
      std::erase_if(mesh.primitives, [](const auto& part) { return part.mode < TINYGLTF_MODE_TRIANGLES; });
  }

  Figure read() {
    // A file without a default scene has -1 here, which becomes the first scene.
    const auto& scene = at(file_.scenes, std::max(file_.defaultScene, 0), "scene");
    for (const int node : scene.nodes) addPart(node, -1);
    // Skins refer to nodes, so all nodes must be known before the meshes are read.
    for (const auto& [node, part] : parts_) addMaterials(at(file_.nodes, node, "node"), figure_.parts_[std::size_t(part)]);
    // Moves the bones only after all meshes are read, because addMaterials still searches and
    // extends bones_. Figures without a skin keep a null pointer, and build() then adds no
    // Skeleton.
    if (!bones_.empty()) figure_.bones_ = std::make_shared<const std::vector<Skeleton::Bone>>(std::move(bones_));
    // Clips need the finished parts, for the paths of their nodes and for the rest positions that
    // restsIn compares.
    for (const auto& animation : file_.animations) addClip(animation);
    // Models play their first clip until the game starts another one, but tools sort clips by name.
    std::ranges::stable_partition(figure_.clips_, [](const auto& clip) { return lastWord(clip.name).starts_with("idle"); });
    return std::move(figure_);
  }

private:
  struct Numbers {  // content of an accessor
    // Elements lie one after the other, `width` numbers each. With width 3, element 2 starts at
    // index 6.
    std::vector<float> all;
    // A count of 0 means that the file left the data out, because numbers() refuses empty
    // accessors.
    std::size_t width, count;
    std::span<const float> operator[](std::size_t i) const { return {&all[i * width], width}; }
    glm::vec2 vec2(std::size_t i) const { return {all[i * width], all[i * width + 1]}; }
    glm::vec3 vec3(std::size_t i) const { return {vec2(i), all[i * width + 2]}; }
    // Needs a width of at least 4, as vec3 needs 3 and vec2 needs 2. Nothing checks this here; the
    // width passed to numbers() ensures it.
    glm::vec4 vec4(std::size_t i) const { return {vec3(i), all[i * width + 3]}; }
  };

  tinygltf::Model file_;
  Figure figure_;
  // Counts over the whole file, because many accessors can refer to the same bytes, so that a
  // small file could grow to a huge amount of numbers.
  std::size_t numbersRead_ = 0;
  std::map<int, int> parts_;  // index in figure_.parts_ for each node of the file
  // Bones of all skins together. Corners store positions in this list, so its order must not
  // change while meshes are being read.
  std::vector<Skeleton::Bone> bones_;
  // The key is the index of the image in the file. The value lists the texture from its full size
  // down to the smallest.
  std::map<int, std::vector<std::shared_ptr<const Texture>>> textures_;
  // Keys: mesh, skin, and whether the mesh is mirrored.
  std::map<std::tuple<int, int, bool>, std::vector<std::shared_ptr<const Surface>>> surfaces_;

  // Returns a part of the file's binary data.
  std::span<const unsigned char> bytesOf(const tinygltf::BufferView& view) const {
    const auto& buffer = at(file_.buffers, view.buffer, "buffer").data;
    // Compares with a subtraction, because the sum of offset and length could overflow. The first
    // test ensures that the subtraction doesn't wrap below zero.
    if (view.byteOffset > buffer.size() || view.byteLength > buffer.size() - view.byteOffset)
      throw damaged("a part of its data is missing");
    return std::span(buffer).subspan(view.byteOffset, view.byteLength);
  }

  // Reads an accessor, whose elements must have `width` numbers, or one more if `more` is true.
  Numbers numbers(int index, std::size_t width, bool more = false) {
    const auto& accessor = at(file_.accessors, index, "accessor");
    const int own = tinygltf::GetNumComponentsInType(std::uint32_t(accessor.type));
    if (accessor.sparse.isSparse) throw Unusable("it has sparse accessors: export it without this option");
    // Colours use `more`, because they can have an alpha value: for a width of 3, both 3 and 4
    // numbers are accepted. An unknown type matches neither.
    if (own != int(width) && !(more && own == int(width) + 1)) throw damaged("an accessor has the wrong type");
    const auto& view = at(file_.bufferViews, accessor.bufferView, "buffer view");
    const auto bytes = bytesOf(view);
    // The step is larger than an element if several attributes are interleaved in one view. Both
    // functions return -1 for values that they don't know.
    const int size = tinygltf::GetComponentSizeInBytes(std::uint32_t(accessor.componentType)), step = accessor.ByteStride(view);
    const std::size_t element = std::size_t(size * own);
    // The last element needs no padding after it. Example: 3 elements of 12 bytes with a step of
    // 16 need 2 * 16 + 12 = 44 bytes, not 48. The tests for zero come first, because count - 1
    // would wrap if the count were 0.
    if (size <= 0 || step <= 0 || accessor.count == 0 || accessor.count > bytes.size() || accessor.byteOffset > bytes.size() ||
        (accessor.count - 1) * std::size_t(step) + element > bytes.size() - accessor.byteOffset)
      throw damaged("an accessor reaches beyond its data");
    // Adds up before the memory is reserved, so that a file over the limit is refused without
    // allocating for it.
    numbersRead_ += accessor.count * std::size_t(own);
    if (numbersRead_ > mostNumbers) throw Unusable("it is too large: use fewer triangles or shorter clips");
    Numbers numbers{{}, std::size_t(own), accessor.count};
    numbers.all.reserve(accessor.count * numbers.width);
    // Example: with floats, a step of 16 and no offset, number 1 of element 2 is at byte 2 * 16 +
    // 4 = 36.
    for (std::size_t i = 0; i < accessor.count; ++i)
      for (int j = 0; j < own; ++j)
        numbers.all.push_back(number(&bytes[accessor.byteOffset + i * std::size_t(step) + std::size_t(j * size)], accessor));
    return numbers;
  }

  static float number(const unsigned char* at, const tinygltf::Accessor& accessor) {
    // The argument only selects the type, and its value is overwritten. memcpy is needed because
    // the address may not be aligned for that type. Normalized integers are divided by their
    // largest value, so the byte 255 becomes 1. The signed byte -128 would give about -1.008 and
    // is raised to -1.
    const auto read = [&]<class T>(T value) {
      std::memcpy(&value, at, sizeof value);
      constexpr float largest = std::is_integral_v<T> ? float(std::numeric_limits<T>::max()) : 1;
      return accessor.normalized ? std::max(float(value) / largest, -1.0f) : float(value);
    };
    switch (accessor.componentType) {
      case TINYGLTF_COMPONENT_TYPE_BYTE: return read(std::int8_t());
      case TINYGLTF_COMPONENT_TYPE_UNSIGNED_BYTE: return read(std::uint8_t());
      case TINYGLTF_COMPONENT_TYPE_SHORT: return read(std::int16_t());
      case TINYGLTF_COMPONENT_TYPE_UNSIGNED_SHORT: return read(std::uint16_t());
      case TINYGLTF_COMPONENT_TYPE_UNSIGNED_INT: return read(std::uint32_t());
      case TINYGLTF_COMPONENT_TYPE_FLOAT:
        // The comparison is false for NaN too, so neither NaN nor infinity gets past this point.
        if (const float value = read(0.0f); std::abs(value) < 1e6f) return value;
        throw damaged("it has numbers that are too large");
      default: throw damaged("it has an unknown kind of numbers");
    }
  }

  // --- nodes

  void addPart(int index, int parent) {
    // Adds a node and then, recursively, its children. So a parent always comes before its
    // children in figure_.parts_, which build() needs.
    const auto& node = at(file_.nodes, index, "node");
    const auto number = int(figure_.parts_.size());
    // A node that is already known is reached a second time, either from another parent or through
    // a cycle. Refusing it also ends the recursion in a cycle.
    if (!parts_.emplace(index, number).second) throw damaged(fmt::format("the node {} has two parents", node.name));
    if (number == mostNodes)
      throw Unusable(
          fmt::format("it has more than {} objects and bones: join objects, or export fewer bones "
                      "(in Blender: \"Export Deformation Bones Only\")",
                      mostNodes));
    // Used only until push_back below, which can move the parts to other memory.
    const auto* const above = parent < 0 ? nullptr : &figure_.parts_[std::size_t(parent)];
    Figure::Part part{.name = node.name, .parent = parent};
    // The slash separates the names in a path, so it can't be part of a name.
    std::ranges::replace(part.name, '/', '_');
    const auto isTaken = [&](const Figure::Part& other) { return other.parent == parent && other.name == part.name; };
    // Siblings with equal names would have equal paths, and bones and tracks find their node by
    // its path. Example: a second "arm" that is node 7 becomes "armnode7", and a node without a
    // name becomes "node7".
    if (part.name.empty() || std::ranges::any_of(figure_.parts_, isTaken)) part.name += fmt::format("node{}", index);
    part.path = above ? above->path + "/" + part.name : part.name;
    place(node, part);
    if (node.extras.Has("model") && node.extras.Get("model").IsString()) part.model = node.extras.Get("model").Get<std::string>();
    figure_.parts_.push_back(std::move(part));
    // Passes the number of the part and not its address, because the children make the list grow.
    for (const int child : node.children) addPart(child, number);
  }

  static void place(const tinygltf::Node& node, Figure::Part& part) {
    // Overwrites the default with as many numbers as the file has, so a missing property, which is
    // an empty list, gives the default.
    const auto vector = [&](const std::vector<double>& from, glm::vec4 otherwise) {
      for (std::size_t i = 0; i < std::min<std::size_t>(from.size(), 4); ++i) otherwise[int(i)] = float(from[i]);
      return otherwise;
    };
    part.position = mirrored(glm::vec3(vector(node.translation, {0, 0, 0, 0})));
    // The scale isn't mirrored, because stretching along x is the same on both sides.
    part.scale = vector(node.scale, {1, 1, 1, 0});
    // The file stores x, y, z, w, but glm::quat takes w first.
    const glm::vec4 turn = vector(node.rotation, {0, 0, 0, 1});
    part.rotation = mirrored(glm::quat(turn.w, turn.x, turn.y, turn.z));
    // A matrix replaces the three separate properties. Its numbers go column by column: number 12
    // is matrix[3][0], the x position.
    if (node.matrix.size() == 16) {
      glm::mat4 matrix;
      for (int i = 0; i < 16; ++i) matrix[i / 4][i % 4] = float(node.matrix[std::size_t(i)]);
      // Mirrors the whole matrix before it is taken apart, so the position, scale and rotation
      // taken from it must not be mirrored again.
      matrix = mirrored(matrix);
      part.position = matrix[3];
      part.scale = {glm::length(matrix[0]), glm::length(matrix[1]), glm::length(matrix[2])};
      glm::mat3 axes(matrix);
      // A negative determinant means that the matrix mirrors, which no rotation can express. The
      // lengths above lost that sign, so the x scale takes it, and the division below leaves a
      // pure rotation.
      if (glm::determinant(axes) < 0) part.scale.x *= -1;
      for (const int i : {0, 1, 2}) axes[i] /= part.scale[i];
      part.rotation = glm::quat_cast(axes);
    }
    const float size = glm::dot(part.position, part.position) + glm::dot(part.scale, part.scale);
    // The tests are negated so that NaN is refused as well, for example after a division by a
    // scale of 0. Positions and scales must stay below about a million.
    if (!(size < 1e12f) || !(std::abs(glm::length(part.rotation) - 1) < 0.01f))
      throw damaged(fmt::format("the node {} has no valid position", node.name));
  }

  // --- meshes

  void addMaterials(const tinygltf::Node& node, Figure::Part& part) {
    if (node.mesh < 0) return;
    const auto& mesh = at(file_.meshes, node.mesh, "mesh");
    // Tools mirror a mesh by a negative scale, for example to use a shoulder plate on both sides. A mesh with bones ignores the
    // scale of its own node, but not that of the bones.
    std::vector<std::uint8_t> bones;
    const auto* place = &part;
    bool isMirrored = false;
    if (node.skin >= 0) {
      const auto& skin = at(file_.skins, node.skin, "skin");
      // Must come before the next two lines: it ensures that the skin has a first joint which is
      // in the scene, and it adds the joint's bone to bones_.
      bones = bonesOf(skin);
      place = &figure_.parts_[std::size_t(parts_.at(skin.joints[0]))];
      // fromMesh leads from the mesh to the bone. If the bone is already mirrored at rest, its
      // determinant is negative too, which cancels the negative scale found on the way up.
      isMirrored = glm::determinant(glm::mat3(bones_[bones[0]].fromMesh)) < 0;
    }
    // Walks up to the root and switches at each part that mirrors. Two mirrorings cancel each
    // other, and so do two negative axes within one scale: (-1, -1, 1) is only a turn.
    for (; place; place = place->parent < 0 ? nullptr : &figure_.parts_[std::size_t(place->parent)])
      isMirrored ^= place->scale.x * place->scale.y * place->scale.z < 0;
    // Nodes that show the same mesh in the same way share its surfaces. Mirrored ones need their
    // own, because their triangles have another winding order.
    auto& surfaces = surfaces_[{node.mesh, node.skin, isMirrored}];
    if (surfaces.empty())
      for (const auto& primitive : mesh.primitives) surfaces.push_back(surface(primitive, bones, mesh.name, isMirrored));
    for (std::size_t i = 0; i < surfaces.size(); ++i) {
      Figure::Material material{.name = "material", .color = Color::white, .surface = surfaces[i]};
      if (const int index = mesh.primitives[i].material; index >= 0) {
        const auto& own = at(file_.materials, index, "material");
        std::vector<float> color(own.pbrMetallicRoughness.baseColorFactor.begin(),
                                 own.pbrMetallicRoughness.baseColorFactor.end());
        // Drops the alpha value, and fills in 1 for channels that are missing.
        color.resize(3, 1);
        material.name = own.name;
        material.color = colorOf(color);
      }
      part.materials.push_back(std::move(material));
    }
  }

  // Returns the index in bones_ for each joint of a skin.
  std::vector<std::uint8_t> bonesOf(const tinygltf::Skin& skin) {
    std::vector<std::uint8_t> bones;
    // Without matrices, the bones keep the identity as their rest. More matrices than joints are
    // accepted, but fewer aren't.
    const auto rests = skin.inverseBindMatrices < 0 ? Numbers{} : numbers(skin.inverseBindMatrices, 16);
    if (skin.joints.empty() || (rests.count > 0 && rests.count < skin.joints.size()))
      throw damaged("a bone has no rest position");
    for (std::size_t i = 0; i < skin.joints.size(); ++i) {
      const auto part = parts_.find(skin.joints[i]);
      if (part == parts_.end()) throw damaged("a bone isn't in the scene");
      Skeleton::Bone bone{figure_.parts_[std::size_t(part->second)].path, glm::mat4(1)};
      if (rests.count > 0)
        for (int j = 0; j < 16; ++j) bone.fromMesh[j / 4][j % 4] = rests[i][std::size_t(j)];
      bone.fromMesh = mirrored(bone.fromMesh);
      // Several skins can use the same bone.
      const auto same = [&](const auto& other) { return other.path == bone.path && other.fromMesh == bone.fromMesh; };
      const auto known = std::ranges::find_if(bones_, same);
      // For a new bone, the difference is the size of the list, which is the index that push_back
      // gives it. Index 256 wouldn't fit into the byte, but then the list has 257 bones and the
      // check below throws.
      bones.push_back(std::uint8_t(known - bones_.begin()));
      if (known == bones_.end()) bones_.push_back(std::move(bone));
      if (bones_.size() > mostBones)
        throw Unusable(
            fmt::format("it has more than {} bones: export only those that move the mesh "
                        "(in Blender: \"Export Deformation Bones Only\")",
                        mostBones));
    }
    return bones;
  }

  std::shared_ptr<const Surface> surface(const tinygltf::Primitive& from, const std::vector<std::uint8_t>& bones,
                                         const std::string& name, bool isMirrored) {
    // Returns -1 for a missing attribute. For POSITION, this leads to an exception in at(),
    // because a mesh can't do without it.
    const auto attribute = [&](const std::string& kind) {
      const auto known = from.attributes.find(kind);
      return known == from.attributes.end() ? -1 : known->second;
    };
    const auto points = numbers(attribute("POSITION"), 3);
    const auto count = points.count;
    // Reads an attribute that a mesh can leave out.
    const auto optional = [&](const std::string& kind, std::size_t width, bool more = false) {
      const int index = attribute(kind);
      const auto read = index < 0 ? Numbers{} : numbers(index, width, more);
      if (index >= 0 && read.count != count) throw damaged(fmt::format("the mesh {} has too few {}", name, kind));
      return read;
    };
    // Stands in for a missing material. Its texture index is -1, so textures() returns an empty
    // list.
    const tinygltf::Material plain;
    const auto& material = from.material < 0 ? plain : at(file_.materials, from.material, "material");
    const auto& image = material.pbrMetallicRoughness.baseColorTexture;
    const auto [coordinates, placement] = placementOf(image);

    Mesh mesh;
    const auto normals = optional("NORMAL", 3), colors = optional("COLOR_0", 3, true), joints = optional("JOINTS_0", 4),
               weights = optional("WEIGHTS_0", 4), places = optional(fmt::format("TEXCOORD_{}", coordinates), 2);
    for (std::size_t i = 0; i < count; ++i) {
      auto& corner = mesh.corners.emplace_back(Mesh::Corner{.at = mirrored(points.vec3(i)), .normal = glm::vec3(0)});
      if (normals.count > 0) corner.normal = mirrored(normals.vec3(i));
      if (colors.count > 0) corner.color = colorOf(colors[i]);
      // The third coordinate 1 lets the offset in the matrix take effect.
      if (places.count > 0) corner.texture = placement * glm::vec3(places.vec2(i), 1);
      if (!(glm::length(corner.texture) < 1e6f)) throw damaged(fmt::format("the mesh {} has no valid texture positions", name));
      // Without joints or weights, the corners of a mesh with a skin take the skin's first joint.
      if (!bones.empty() && joints.count > 0 && weights.count > 0) bind(corner, joints.vec4(i), weights.vec4(i), bones);
      else if (!bones.empty()) corner.bones[0] = bones[0];
    }
    addTriangles(from, mesh);
    mesh.repair(material.doubleSided);
    if (isMirrored)  // otherwise the triangles would show their backs
      for (auto& triangle : mesh.triangles) std::swap(triangle[1], triangle[2]);
    // Counts the corners of the finished mesh, after repair(), and not those in the file.
    if (mesh.corners.size() > mostCorners)
      throw Unusable(fmt::format("the mesh {} has {} corners, but only {} fit: use fewer triangles, or split it", name,
                                 mesh.corners.size(), mostCorners));
    mesh.enclose();
    return std::make_shared<const Surface>(
        Surface{std::make_shared<const Mesh>(std::move(mesh)), textures(image.index), !bones.empty()});
  }

  void addTriangles(const tinygltf::Primitive& from, Mesh& mesh) {
    const auto order = from.indices < 0 ? Numbers{} : numbers(from.indices, 1);
    const std::size_t count = from.indices < 0 ? mesh.corners.size() : order.count;
    const auto corner = [&](std::size_t i) {
      // Floats hold whole numbers exactly up to 16,777,216. mostNumbers keeps the number of
      // corners below that, so no valid index is rounded.
      const float index = from.indices < 0 ? float(i) : order.all[i];
      if (index < 0 || index >= float(mesh.corners.size())) throw damaged("a triangle has no corner");
      return int(index);
    };
    const bool isStrip = from.mode == TINYGLTF_MODE_TRIANGLE_STRIP, isFan = from.mode == TINYGLTF_MODE_TRIANGLE_FAN;
    // Strips and fans form a triangle with each further corner, lists with every third. Writing i
    // + 2 < count avoids a wrap for fewer than two corners and drops an incomplete rest: a list of
    // 7 corners gives two triangles.
    for (std::size_t i = 0; i + 2 < count; i += isStrip || isFan ? 1 : 3) {
      // Example for a strip: i = 0 gives the corners 0, 2, 1, and i = 1 gives 1, 2, 3. For a fan,
      // i = 1 gives 0, 3, 2.
      const std::size_t turned = isStrip ? i % 2 : 0;  // every second triangle of a strip has the opposite winding order
      // The mirrored triangles would show their backs, so their corners change their order.
      mesh.triangles.push_back({corner(isFan ? 0 : i), corner(i + 2 - turned), corner(i + 1 + turned)});
    }
  }

  // Sets the bones that move a corner, the most important bone first.
  static void bind(Mesh::Corner& corner, glm::vec4 joints, glm::vec4 weights, const std::vector<std::uint8_t>& bones) {
    std::array<std::pair<float, std::uint8_t>, 4> shares;
    float sum = 0;
    for (int i = 0; i < 4; ++i) {
      const float weight = std::max(weights[i], 0.0f);
      // A joint number matters only if it has weight. Unused places can contain anything, so they
      // get the first bone instead of an index that might be out of range.
      if (weight > 0 && (joints[i] < 0 || joints[i] >= float(bones.size()))) throw damaged("a corner follows an unknown bone");
      shares[std::size_t(i)] = {weight, weight > 0 ? bones[std::size_t(joints[i])] : bones[0]};
      sum += weight;
    }
    // A corner without any weight follows the first bone completely. This also avoids a division
    // by zero.
    if (sum <= 0) shares[0].first = sum = 1;
    std::ranges::sort(shares, std::greater());
    // The weights must add up to exactly 255. So the three smaller ones are rounded, and the
    // largest gets what is left. Example: four equal weights give 64, 64 and 64, and 255 - 192 =
    // 63 for the first; rounding all four would give 256.
    int left = 255;
    for (std::size_t i = 4; i-- > 1;) {
      corner.bones[i] = shares[i].second;
      corner.weights[i] = std::uint8_t(std::lround(shares[i].first / sum * 255));
      left -= corner.weights[i];
    }
    corner.bones[0] = shares[0].second;
    corner.weights[0] = std::uint8_t(left);
  }

  std::vector<std::shared_ptr<const Texture>> textures(int index) {
    if (index < 0) return {};
    const int source = at(file_.textures, index, "texture").source;
    // The index is also missing if the image is named only by an extension, for example for
    // another image format.
    if (source < 0)
      throw Unusable("the texture of a material is missing: save it as a PNG or JPEG file, and export the figure again");
    // Materials with the same image share its levels. Halving goes on while the shorter side has
    // more than 8 pixels: 64 x 32 is followed by 32 x 16 and 16 x 8.
    auto& textures = textures_[source];
    if (!textures.empty()) return textures;
    const auto& image = at(file_.images, source, "image");
    const auto bytes = bytesOf(at(file_.bufferViews, image.bufferView, "buffer view"));
    textures.push_back(Texture::decode({bytes.begin(), bytes.end()}, fmt::format("{} {} of a figure", source, image.name)));
    if (!textures[0])
      throw Unusable(fmt::format("its texture {} {} can't be read: save it as a PNG or JPEG file, and export the figure again",
                                 source, image.name));
    while (std::min(textures.back()->size().x, textures.back()->size().y) > 8) textures.push_back(halved(*textures.back()));
    return textures;
  }

  // --- clips

  // Returns true if the track keeps the node as it is without a clip. Many tools export such tracks for all bones.
  static bool restsIn(const Animator::Track& track, const Figure::Part& part) {
    using enum Animator::Track::Change;
    const auto& turn = part.rotation;
    const glm::vec4 rest = track.change == Rotation ? glm::vec4(turn.x, turn.y, turn.z, turn.w)
                                                    : glm::vec4(track.change == Position ? part.position : part.scale, 0);
    // The small tolerance is for rounding errors of the export. A single value that differs more
    // keeps the whole track.
    return std::ranges::all_of(track.values, [&](glm::vec4 value) { return glm::distance(value, rest) < 1e-5f; });
  }

  void addClip(const tinygltf::Animation& animation) {
    const auto name = animation.name.substr(animation.name.rfind('|') + 1);  // many tools write "Armature|run"
    using enum Animator::Track::Change;
    // Channels with another target, such as the weights of morph targets, aren't in this map and
    // are skipped below.
    const std::map<std::string, std::pair<Animator::Track::Change, std::size_t>> changes{
        {"translation", {Position, 3}}, {"rotation", {Rotation, 4}}, {"scale", {Scale, 3}}};
    std::vector<Animator::Track> tracks;
    // Start values beyond any usual time, so that the first channel replaces both.
    float begin = 1e9f, end = -1e9f;
    for (const auto& channel : animation.channels) {
      const auto change = changes.find(channel.target_path);
      const auto part = parts_.find(channel.target_node);
      // Also skips channels for nodes outside the scene that was read.
      if (change == changes.end() || part == parts_.end()) continue;
      const auto& sampler = at(animation.samplers, channel.sampler, "sampler");
      const auto [kind, width] = change->second;
      Animator::Track track{
          .of = figure_.parts_[std::size_t(part->second)].path, .change = kind, .jumps = sampler.interpolation == "STEP"};
      track.times = numbers(sampler.input, 1).all;
      const auto values = numbers(sampler.output, width);
      // Each key of a smooth curve has three values. The middle one is the value at the key's time.
      const std::size_t each = sampler.interpolation == "CUBICSPLINE" ? 3 : 1;
      if (values.count != each * track.times.size() || !std::ranges::is_sorted(track.times))
        throw damaged(fmt::format("the clip {} has wrong keys", animation.name));
      // Starts at 1 for smooth curves and at 0 otherwise, so it takes the values 1, 4, 7 and so on
      // of a smooth curve and leaves out the tangents.
      for (std::size_t i = each / 2; i < values.count; i += each) {
        const glm::vec4 value = kind == Rotation ? values.vec4(i) : glm::vec4(values.vec3(i), 0);
        // A rotation of length 0 has no direction, and normalizing it would give NaN.
        if (kind == Rotation && glm::dot(value, value) == 0)
          throw damaged(fmt::format("the clip {} has an invalid rotation", animation.name));
        // Mirrors the values in the same way as place() does for the nodes, so that clips and rest
        // positions match.
        track.values.push_back(kind == Scale      ? value
                               : kind == Position ? glm::vec4(mirrored(glm::vec3(value)), 0)
                                                  : glm::normalize(glm::vec4(value.x, -value.y, -value.z, value.w)));
      }
      // Counts this track's times even if restsIn drops it afterwards, so the clip keeps its full
      // length. The list isn't empty, because numbers() refuses empty accessors.
      begin = std::min(begin, track.times.front());
      end = std::max(end, track.times.back());
      if (!restsIn(track, figure_.parts_[std::size_t(part->second)])) tracks.push_back(std::move(track));
    }
    // Moves all tracks by the same time, so they stay in step. A clip with keys from 2 to 3.5
    // seconds then runs from 0 to 1.5.
    for (auto& track : tracks)
      for (float& time : track.times) time -= begin;
    figure_.clips_.push_back({.name = name,
                              .seconds = std::max(end - begin, 0.01f),
                              .repeat = repeats(name),
                              .tracks = std::make_shared<const std::vector<Animator::Track>>(std::move(tracks))});
  }
};

// Removes a dot with digits at the end: "plate.001" becomes "plate". "arm2" has no dot before its
// digits, "007" consists only of digits, and "plate." has none, so they stay as they are.
std::string_view withoutCopyNumber(std::string_view name) {
  const auto end = name.find_last_not_of("0123456789");
  return end != name.npos && end + 1 < name.size() && name[end] == '.' ? name.substr(0, end) : name;
}

// Throws Unusable for any problem with the content. A file that can't be opened gives no bytes,
// and checkOutline refuses it as too short.
Figure Figure::read(const std::filesystem::path& file) {
  std::ifstream stream(file, std::ios::binary);
  std::ostringstream bytes;
  bytes << stream.rdbuf();
  try {
    return FigureReader(bytes.str()).read();
  } catch (const Unusable&) {
    // Passes on messages that already tell the user what to do, instead of wrapping them as damage
    // below.
    throw;
  } catch (const std::exception& error) {
    throw damaged(error.what());
  }
}

// Unlike read(), reports a problem in the log and returns null, so callers must check the result.
std::shared_ptr<const Figure> Figure::load(const std::filesystem::path& file) {
  try {
    return std::make_shared<const Figure>(read(file));
  } catch (const Unusable& problem) {
    logs::once(logs::Kind::Error, fmt::format("can't use the figure {}: {}", file.string(), problem.what()));
    return nullptr;
  }
}

// The result has the same order as parts_, so that index i means the same node in both. This works
// in one pass because parents come before their children.
std::vector<Node*> Figure::build(Node& model) const {
  std::vector<Node*> nodes;
  for (const auto& part : parts_) {
    Node& node = (part.parent < 0 ? model : *nodes[std::size_t(part.parent)]).addChild(part.name);
    node.setPosition(part.position);
    node.setRotation(part.rotation);
    node.setScale(part.scale);
    nodes.push_back(&node);
  }
  // The materials come last, so that the path of a bone never leads to a material of the same name.
  for (std::size_t i = 0; i < nodes.size(); ++i)
    for (const auto& material : parts_[i].materials)
      nodes[i]->addChild(material.name).add<Shape>().change([&](auto& settings) {
        settings.form = Shape::Form::Figure;
        settings.color = material.color;
        settings.surface = material.surface;
      });
  if (bones_) model.add<Skeleton>().setBones(bones_);
  // Keeps the order of clips_, in which idle clips are first. A figure without clips gets no
  // Animator here.
  for (const auto& clip : clips_) model.getOrAdd<Animator>().add(clip);
  return nodes;
}

}  // namespace world
