#include <glm/geometric.hpp>
#include <map>
#include <tuple>
#include <utility>

#include "engine/world/mesh.h"

namespace world {

namespace {

struct Piece {  // a connected part of a mesh
  bool isOpen = false;
  float volume = 0;     // of a closed piece; negative if it is inside out
  float agreement = 0;  // negative if the normals point away from the visible side of the triangles
};

struct Pieces {
  std::vector<Piece> all;
  std::vector<std::size_t> of;  // index in `all` for each triangle
};

glm::vec3 across(const Mesh& mesh, const std::array<int, 3>& triangle) {
  const auto at = [&](int corner) { return mesh.corners[std::size_t(corner)].at; };
  return glm::cross(at(triangle[1]) - at(triangle[0]), at(triangle[2]) - at(triangle[0]));
}

Pieces piecesOf(const Mesh& mesh) {
  const auto less = [](glm::vec3 a, glm::vec3 b) { return std::tie(a.x, a.y, a.z) < std::tie(b.x, b.y, b.z); };
  std::map<glm::vec3, std::size_t, decltype(less)> places(less);  // corners at the same place count as one
  std::vector<std::size_t> joins;                                 // each place points to another one of its piece, or to itself
  const auto placeOf = [&](int corner) {
    const auto [place, isNew] = places.emplace(mesh.corners[std::size_t(corner)].at, joins.size());
    if (isNew) joins.push_back(place->second);
    return place->second;
  };
  const auto pieceOf = [&](std::size_t place) {
    while (joins[place] != place) place = joins[place] = joins[joins[place]];
    return place;
  };

  Pieces pieces;
  std::map<std::pair<std::size_t, std::size_t>, int> edges;  // an edge of a closed surface occurs once in each direction
  for (const auto& [a, b, c] : mesh.triangles) {
    const std::size_t from = pieces.of.emplace_back(placeOf(a)), over = placeOf(b), to = placeOf(c);
    for (const auto& [one, other] : {std::pair(from, over), std::pair(over, to), std::pair(to, from)}) {
      ++edges[{one, other}];
      joins[pieceOf(one)] = pieceOf(other);
    }
  }
  pieces.all.resize(joins.size());
  for (const auto& [edge, count] : edges) {
    const auto back = edges.find({edge.second, edge.first});
    if (back == edges.end() || back->second != count) pieces.all[pieceOf(edge.first)].isOpen = true;
  }
  for (std::size_t i = 0; i < mesh.triangles.size(); ++i) {
    pieces.of[i] = pieceOf(pieces.of[i]);
    auto& piece = pieces.all[pieces.of[i]];
    const glm::vec3 facing = across(mesh, mesh.triangles[i]);
    piece.volume += glm::dot(mesh.corners[std::size_t(mesh.triangles[i][0])].at, facing);
    for (const int corner : mesh.triangles[i]) piece.agreement += glm::dot(mesh.corners[std::size_t(corner)].normal, facing);
  }
  return pieces;
}

}  // namespace

void Mesh::repair(bool hasTwoSides) {
  constexpr float least = 1e-6f;  // shorter normals have no direction
  std::vector<glm::vec3> sums(corners.size(), glm::vec3(0));
  for (const auto& triangle : triangles)
    for (const int corner : triangle) sums[std::size_t(corner)] += across(*this, triangle);
  for (std::size_t i = 0; i < corners.size(); ++i) {
    auto& normal = corners[i].normal;
    if (glm::length(normal) < least) normal = sums[i];
    normal = glm::length(normal) > 0 ? glm::normalize(normal) : glm::vec3(0, 1, 0);
  }

  const auto pieces = piecesOf(*this);
  std::vector<bool> pointsInwards(corners.size(), false);
  for (std::size_t i = 0; i < triangles.size(); ++i) {
    const auto& piece = pieces.all[pieces.of[i]];
    auto& [a, b, c] = triangles[i];
    // The volume doesn't decide for surfaces with one side, because they can be inside out on purpose, such as outlines of
    // bodies.
    const bool disagrees = piece.agreement < 0, isTurned = hasTwoSides && !piece.isOpen ? piece.volume < 0 : disagrees;
    if (isTurned) std::swap(b, c);
    if (isTurned != disagrees)  // the normals now point away from the visible side
      for (const int corner : {a, b, c}) pointsInwards[std::size_t(corner)] = true;
  }
  for (std::size_t i = 0; i < corners.size(); ++i)
    if (pointsInwards[i]) corners[i].normal *= -1;
  if (!hasTwoSides) return;

  std::map<int, int> backs;
  const auto backOf = [&](int corner) {
    const auto [back, isNew] = backs.emplace(corner, int(corners.size()));
    if (isNew) corners.push_back(corners[std::size_t(corner)]), corners.back().normal *= -1;
    return back->second;
  };
  for (std::size_t i = 0; i < pieces.of.size(); ++i) {
    if (!pieces.all[pieces.of[i]].isOpen) continue;
    const auto [a, b, c] = triangles[i];
    triangles.push_back({backOf(a), backOf(c), backOf(b)});
  }
}

}  // namespace world
