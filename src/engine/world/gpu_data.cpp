/*
 * Keeps meshes and the per-shape values that go with them in GPU memory, sending only what
 * changed. Meshes are appended to one shared list of corners and indices, and each corner carries
 * the number of its shape. Shape values are rebuilt from scratch by clear(), then add() per shape,
 * then upload(), which compares them with the previous round row by row. Both halves add on the
 * CPU first, so nothing new reaches the GPU before upload().
 */
#include "engine/world/gpu_data.h"

#include <cstddef>
#include <glm/matrix.hpp>

namespace world {

// --- meshes -----------------------------------------------------------------------------------------------------------

GpuMeshes::GpuMeshes() {
  // The vertex array must be bound first, because it records the index buffer and the attributes
  // set below.
  glBindVertexArray(array_);
  glBindBuffer(GL_ARRAY_BUFFER, cornerBuffer_.onGpu);
  glBindBuffer(GL_ELEMENT_ARRAY_BUFFER, indexBuffer_.onGpu);
  // The order is that of the variables in shaders.h. Bytes become shares, such as 255 = 1.0, except for whole numbers.
  GLuint place = 0;
  const auto add = [&](GLint count, GLenum type, std::size_t offset, bool isWhole = false) {
    const auto* const begin = reinterpret_cast<const void*>(offset);
    glEnableVertexAttribArray(place);
    if (isWhole) glVertexAttribIPointer(place, count, type, sizeof(Corner), begin);
    else glVertexAttribPointer(place, count, type, GL_TRUE, sizeof(Corner), begin);
    ++place;
  };
  add(3, GL_FLOAT, offsetof(Corner, at));
  add(3, GL_BYTE, offsetof(Corner, normal));
  add(2, GL_FLOAT, offsetof(Corner, texture));
  add(4, GL_UNSIGNED_BYTE, offsetof(Corner, color));
  add(4, GL_UNSIGNED_BYTE, offsetof(Corner, bones), true);
  add(4, GL_UNSIGNED_BYTE, offsetof(Corner, weights));
  add(1, GL_UNSIGNED_INT, offsetof(Corner, shape), true);
}

void GpuMeshes::add(const Mesh& mesh, std::size_t shape) {
  // Triangles count corners from the start of their own mesh. After 500 earlier corners, corner 2
  // becomes index 502.
  const auto first = std::uint32_t(corners_.size());
  for (const auto& [at, normal, texture, color, bones, weights] : mesh.corners) {
    // Expects a unit normal, as parts beyond 1 would not fit the byte; 0.5 becomes 63.
    const auto share = [](float length) { return std::int8_t(length * 127); };
    corners_.push_back(
        {at, {share(normal.x), share(normal.y), share(normal.z)}, texture, ordered(color), bones, weights, std::uint32_t(shape)});
  }
  for (const auto& triangle : mesh.triangles)
    for (const int corner : triangle) indices_.push_back(first + std::uint32_t(corner));
}

void GpuMeshes::cut(Size size) {
  corners_.resize(size.corners);
  indices_.resize(size.indices);
  // The buffers must learn of the cut, since upload() compares only counts: cutting 120 to 100 and
  // adding 20 others would look unchanged.
  cornerBuffer_.cut(size.corners);
  indexBuffer_.cut(size.indices);
}

void GpuMeshes::upload() {
  glBindVertexArray(array_);
  cornerBuffer_.upload(GL_ARRAY_BUFFER, corners_);
  indexBuffer_.upload(GL_ELEMENT_ARRAY_BUFFER, indices_);
  glBindVertexArray(0);  // drivers may read its buffers even if a shader doesn't, and these can be empty
}

template <class T>
void GpuMeshes::Buffer<T>::upload(GLenum kind, const std::vector<T>& all) {
  if (uploaded_ == all.size()) return;
  glBindBuffer(kind, onGpu);
  if (all.size() > capacity_) {
    // Spare room keeps growth rare: 1000 elements reserve 1500, so going to 1200 later sends just
    // 200. New storage starts without contents, hence the restart from 0.
    capacity_ = all.size() * 3 / 2;
    uploaded_ = 0;
    glBufferData(kind, GLsizeiptr(capacity_ * sizeof(T)), nullptr, GL_STATIC_DRAW);
  }
  glBufferSubData(kind, GLintptr(uploaded_ * sizeof(T)), GLsizeiptr((all.size() - uploaded_) * sizeof(T)), &all[uploaded_]);
  uploaded_ = all.size();
}

void GpuMeshes::draw(std::size_t firstIndex, std::size_t indices, std::size_t copies) const {
  if (indices == 0) return;
  glBindVertexArray(array_);
  glDrawElementsInstanced(GL_TRIANGLES, GLsizei(indices), GL_UNSIGNED_INT,
                          reinterpret_cast<const void*>(firstIndex * sizeof(std::uint32_t)), GLsizei(copies));
  glBindVertexArray(0);
}

// --- shapes -----------------------------------------------------------------------------------------------------------

void GpuShapes::clear() {
  // Keeps the last uploaded values for comparison, so each round needs its upload() before the
  // next clear().
  uploaded_.swap(values_);
  values_.clear();
}

void GpuShapes::add(const Shape& shape, const Lens& lens) {
  const Sunshine& sun = shape.sunshine();
  const bool isPicture = shape.settings().form == Shape::Form::Picture;  // always shows its own colours
  // Five values, then three per bone, so a shape with 2 bones takes 11.
  values_.insert(values_.end(), {shares(shape.tint()),
                                 {sun.along, sun.ground},
                                 {glm::vec3(shares(sun.color)), shape.castsShadow()},
                                 {glm::vec3(shares(sun.shade)), sun.shines && !isPicture},
                                 shares(sun.inShadow())});
  const auto addBone = [this](const glm::mat4& matrix) {
    // GLM stores columns. As rows, the fourth is 0, 0, 0, 1 for a bone's matrix and can be left
    // out.
    const glm::mat4 rows = glm::transpose(matrix);
    values_.insert(values_.end(), {rows[0], rows[1], rows[2]});
  };
  if (isPicture) addBone(lens.facing(shape.bones().front()));
  else std::ranges::for_each(shape.bones(), addBone);
}

void GpuShapes::upload() {
  // Pads to full rows, as whole rows are compared and sent: at a width of 8, 11 values become 16.
  values_.resize((values_.size() + width - 1) / width * width);
  const std::size_t rows = values_.size() / width;
  glActiveTexture(GL_TEXTURE1);
  glBindTexture(GL_TEXTURE_2D, texture_);
  if (rows > rows_) {
    rows_ = rows * 3 / 2;
    glTexImage2D(GL_TEXTURE_2D, 0, GL_RGBA32F, width, GLsizei(rows_), 0, GL_RGBA, GL_FLOAT, nullptr);
    for (const GLenum filter : {GL_TEXTURE_MIN_FILTER, GL_TEXTURE_MAG_FILTER}) glTexParameteri(GL_TEXTURE_2D, filter, GL_NEAREST);
    // The new texture storage has no contents, so forgetting the old values makes the loop send
    // each row.
    uploaded_.clear();
  }
  for (std::size_t row = 0; row < rows; ++row) {
    const auto* const begin = &values_[row * width];
    if ((row + 1) * width <= uploaded_.size() && std::equal(begin, begin + width, &uploaded_[row * width])) continue;
    glTexSubImage2D(GL_TEXTURE_2D, 0, 0, GLint(row), width, 1, GL_RGBA, GL_FLOAT, begin);
  }
}

}  // namespace world
