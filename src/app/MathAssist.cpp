#include "app/MathAssist.h"

#include <algorithm>
#include <charconv>
#include <cmath>
#include <glm/common.hpp>
#include <glm/geometric.hpp>
#include <glm/trigonometric.hpp>
#include <stdexcept>

namespace {

float cross(glm::vec2 a, glm::vec2 b) { return a.x * b.y - a.y * b.x; }

void removeAll(std::string& text, std::string_view part) {
  for (auto at = text.find(part); at != std::string::npos; at = text.find(part, at)) text.erase(at, part.size());
}

}  // namespace

bool MathAssist::lineIntersectLine(glm::vec2 start1, glm::vec2 end1, glm::vec2 start2, glm::vec2 end2) {
  const auto line1 = end1 - start1, line2 = end2 - start2, between = start2 - start1;
  const float area = cross(line1, line2);
  if (area == 0) return false;
  const float along1 = cross(between, line2) / area, along2 = cross(between, line1) / area;
  return along1 >= 0 && along1 <= 1 && along2 >= 0 && along2 <= 1;
}

bool MathAssist::LineIntersectCircle(glm::vec2 start, glm::vec2 end, glm::vec2 circlePoint, float circleRadius) {
  return PointToLineDistanceSqr(circlePoint, start, end) <= circleRadius * circleRadius;
}

bool MathAssist::LineIntersectRect(glm::vec2 start, glm::vec2 end, Rectangle rect) {
  const glm::vec2 low(rect.x, rect.y), high = low + glm::vec2(rect.width, rect.height);
  const glm::vec2 corners[] = {low, {high.x, low.y}, high, {low.x, high.y}};
  for (std::size_t i = 0; i < 4; ++i)
    if (lineIntersectLine(start, end, corners[i], corners[(i + 1) % 4])) return true;
  return false;
}

float MathAssist::PointToLineDistanceSqr(glm::vec2 point, glm::vec2 start, glm::vec2 end) {
  const auto line = end - start;
  const float length = glm::dot(line, line);
  const float along = length == 0 ? 0 : std::clamp(glm::dot(point - start, line) / length, 0.0f, 1.0f);
  return DistanceSqr(point, start + along * line);
}

float MathAssist::DistanceSqr(glm::vec2 one, glm::vec2 two) { return glm::dot(two - one, two - one); }

double MathAssist::AngleOfLine(glm::vec2 start, glm::vec2 end) {
  const glm::dvec2 line = end - start;
  if (line.x == 0) return line.y > 0 ? 0 : 180;
  const double angle = RadianToDegree(std::atan2(line.x, line.y));
  return angle < 0 ? std::fmod(angle + 360, 360) : angle;
}

double MathAssist::AngleBetweenLines(glm::vec2 start1, glm::vec2 end1, glm::vec2 start2, glm::vec2 end2) {
  const glm::dvec2 one = end1 - start1, two = end2 - start2;
  if (one == glm::dvec2(0) || two == glm::dvec2(0)) return 0;
  return RadianToDegree(std::atan2(std::abs(one.x * two.y - one.y * two.x), glm::dot(one, two)));
}

glm::vec2 MathAssist::PointWithAngle(glm::vec2 point, float distance, float angle) {
  const float radian = glm::radians(angle);
  return point + distance * glm::vec2(std::sin(radian), std::cos(radian));
}

double MathAssist::RadianToDegree(double radian) { return glm::degrees(radian); }

float MathAssist::LinearBezierEvaluate(float p0, float p1, float t) { return glm::mix(p0, p1, std::clamp(t, 0.0f, 1.0f)); }

glm::vec3 MathAssist::LinearBezierEvaluate(glm::vec3 p0, glm::vec3 p1, float t) {
  return glm::mix(p0, p1, std::clamp(t, 0.0f, 1.0f));
}

float MathAssist::QuadBezierEvaluate(float p0, float p1, float p2, float t) {
  return LinearBezierEvaluate(LinearBezierEvaluate(p0, p1, t), LinearBezierEvaluate(p1, p2, t), t);
}

float MathAssist::CubicBezierEvaluate(float p0, float p1, float p2, float p3, float t) {
  return LinearBezierEvaluate(QuadBezierEvaluate(p0, p1, p2, t), QuadBezierEvaluate(p1, p2, p3, t), t);
}

// Uses De Casteljau's algorithm: each round replaces every two neighbouring points by one point between them, until only one
// point is left.
glm::vec3 MathAssist::GeneralBezierEvaluate(std::vector<glm::vec3> points, float t) {
  if (points.empty()) throw std::out_of_range("a curve needs at least one point");
  for (; points.size() > 1; points.pop_back())
    for (std::size_t i = 0; i + 1 < points.size(); ++i) points[i] = LinearBezierEvaluate(points[i], points[i + 1], t);
  return points.front();
}

MathAssist::Shares MathAssist::HexToColor(std::string hex) {
  const auto given = hex;
  removeAll(hex, "0x");
  removeAll(hex, "#");
  const auto part = [&](std::size_t at) {
    unsigned value = 0;
    const char* const end = hex.data() + at + 2;
    if (at + 2 > hex.size() || std::from_chars(hex.data() + at, end, value, 16).ptr != end)
      throw std::invalid_argument('"' + given + "\" isn't a colour such as #RRGGBB");
    return float(value) / 255;
  };
  return {part(0), part(2), part(4), hex.size() == 8 ? part(6) : 1};
}
