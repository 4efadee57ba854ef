#pragma once
// The programs with which a GPU draws the world (see gpu_renderer.cpp). They are written in GLSL ES 3.00.

namespace world::shaders {

// Moves the corners of shapes to their places on the screen. With SHADOW, moves them to the places of their shadows.
inline constexpr auto corner = R"(
layout(location = 0) in vec3 at;
layout(location = 1) in vec3 normal;
layout(location = 2) in vec2 texturePlace;
layout(location = 3) in vec4 ownColor;
layout(location = 4) in uvec4 bones;
layout(location = 5) in vec4 weights;
layout(location = 6) in uint shape;  // number of the shape, if several shapes are drawn at once

uniform highp sampler2D shapes;  // gpu_data.h describes the data of a shape
uniform int first, size;         // index of the first shape's data, and size of each shape's data
uniform mat4 view, projection;
uniform float ground;  // SHADOW: draws only shadows that fall on this height

out vec4 color;
out vec2 place;
out float depth;

vec4 data(int index) { return texelFetch(shapes, ivec2(index % 1024, index / 1024), 0); }

void main() {
  int begin = first + (gl_InstanceID + int(shape)) * size;
  vec4 tint = data(begin), along = data(begin + 1), sun = data(begin + 2), shade = data(begin + 3);
  vec4 rows[3] = vec4[3](vec4(0), vec4(0), vec4(0));
  for (int i = 0; i < 4; ++i)
    if (weights[i] > 0.0)
      for (int row = 0; row < 3; ++row) rows[row] += weights[i] * data(begin + 5 + int(bones[i]) * 3 + row);
  vec3 point = vec4(at, 1) * mat3x4(rows[0], rows[1], rows[2]);

#ifdef SHADOW
  float height = point.y - along.w;
  point -= along.xyz * (max(0.0, height) / along.y);
  color = data(begin + 4);
#else
  // The normal is multiplied by the inverse transpose of the matrix, except for its length.
  vec3 across = cross(rows[1].xyz, rows[2].xyz);
  vec3 turned = normalize(normal * mat3(across, cross(rows[2].xyz, rows[0].xyz), cross(rows[0].xyz, rows[1].xyz)));
  if (dot(rows[0].xyz, across) < 0.0) turned = -turned;
  color = ownColor * tint;
  if (shade.w > 0.0)  // like Sunshine::on()
    color.rgb = min(color.rgb * (sun.rgb * max(0.0, -dot(turned, along.xyz)) + shade.rgb * (0.85 + 0.15 * turned.y)), 1.0);
#endif

  vec4 seen = view * vec4(point, 1);
  depth = seen.z;
  place = texturePlace;
  gl_Position = projection * seen;
#ifdef SHADOW
  place.y = height;
  if (sun.w == 0.0 || along.w != ground) gl_Position = vec4(2, 2, 2, 1);  // outside of the picture
#endif
}
)";

// Colours the pixels of shapes. With SPRITE, they can be transparent.
inline constexpr auto surface = R"(
uniform sampler2D picture;
uniform vec4 part, copies;  // SPRITE: area of the sprite in the texture; number of its copies, and their shift
uniform bool isOpaque;      // SPRITE: true: draws only pixels with an opacity above 50 %; false: only the others
uniform vec4 mistColor;
uniform vec2 mist;  // distance at which the mist begins, and its growth

in vec4 color;
in vec2 place;
in float depth;
out vec4 result;

void main() {
  float thickness = clamp((depth - mist.x) * mist.y, 0.0, 1.0);
#ifdef SHADOW
  if (place.y < 0.0) discard;  // parts below the ground cast no shadow
  result = vec4(mix(color.rgb, vec3(1), thickness), 1);  // multiplies the pixel
#else
  vec2 at = place;
#ifdef SPRITE
  at = at * copies.xy + copies.zw;
  if (copies != vec4(1, 1, 0, 0)) at = fract(at);
  at = part.xy + at * part.zw;
#endif
  result = texture(picture, at) * color;
#ifdef SPRITE
  if (result.a < 0.004 || (result.a > 0.5) != isOpaque) discard;
#else
  result.a = 1.0;
#endif
  result.rgb = mix(result.rgb, mistColor.rgb, thickness);
#endif
}
)";

// Draws a horizontal plane. `slack` moves its depth away from the camera, by this part of the distance.
inline constexpr auto plane = R"(
uniform mat4 view, projection;
uniform vec3 middle;
uniform float size;  // from the middle to each side; the corners of a much larger plane wouldn't be exact enough
uniform float slack;

void main() {
  vec2 aside = vec2(gl_VertexID & 1, gl_VertexID >> 1) * 2.0 - 1.0;
  vec4 seen = view * vec4(middle + vec3(aside.x, 0, aside.y) * size, 1), moved = seen;
  moved.z *= 1.0 + slack;
  gl_Position = projection * seen;
  moved = projection * moved;
  gl_Position.z = moved.z / moved.w * gl_Position.w;
}
)";

inline constexpr auto nothing = "void main() {}";  // only for the depth and stencil buffers

// Covers the whole picture with one triangle.
inline constexpr auto everywhere = R"(
out vec2 at;  // from the first row and column of the texture, 0 to 1

void main() {
  at = vec2(gl_VertexID & 1, gl_VertexID >> 1) * 2.0;
  gl_Position = vec4(at * 2.0 - 1.0, 0, 1);
}
)";

inline constexpr auto sky = R"(
uniform vec4 horizon, overhead;
uniform vec2 up;  // how much a step up in the picture, and one forward, rise
uniform float halfHeight;

in vec2 at;
out vec4 result;

void main() {
  vec2 along = normalize(vec2((1.0 - 2.0 * at.y) * halfHeight, 1));
  result = mix(horizon, overhead, clamp(dot(along, up) * 2.0, 0.0, 1.0));
}
)";

// Finds the light of bright pixels, for a picture with fewer pixels.
inline constexpr auto bright = R"(
uniform sampler2D picture;
uniform vec2 pixel;  // size of a pixel of the picture
uniform float least, strength;

in vec2 at;
out vec4 result;

void main() {
  vec3 sum = vec3(0);
  for (int y = 0; y < 4; ++y)
    for (int x = 0; x < 4; ++x) {
      vec3 color = texture(picture, at + (vec2(x, y) * 2.0 - 3.0) * pixel).rgb;
      sum += color * max(0.0, max(color.r, max(color.g, color.b)) - least);
    }
  result = vec4(sum / 16.0 * strength, 0);
}
)";

// Mixes each pixel with its neighbours in one direction.
inline constexpr auto blur = R"(
uniform sampler2D picture;
uniform vec2 next;  // distance to the next neighbour
uniform int reach;  // number of neighbours on each side

in vec2 at;
out vec4 result;

void main() {
  vec3 sum = vec3(0);
  for (int i = -reach; i <= reach; ++i) sum += texture(picture, at + float(i) * next).rgb;
  result = vec4(sum / float(2 * reach + 1), 0);
}
)";

// Removes the black background from the colours of half transparent pixels.
inline constexpr auto unblend = R"(
uniform sampler2D picture;

in vec2 at;
out vec4 result;

void main() {
  vec4 color = texture(picture, at);
  result = vec4(color.rgb / max(color.a, 0.004), color.a);
}
)";

}  // namespace world::shaders
