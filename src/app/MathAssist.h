#pragma once
// 2D geometry, Bézier curves and colours. Angles are in degrees as on a compass: 0 is up (+y), 90 is right (+x).
#include <glm/vec2.hpp>
#include <glm/vec3.hpp>
#include <string>
#include <vector>

namespace MathAssist {

struct Rectangle {
  float x{}, y{}, width{}, height{};
};

// Lines are segments. Touching counts as intersecting. Parallel lines don't intersect, even if they overlap.
bool lineIntersectLine(glm::vec2 start1, glm::vec2 end1, glm::vec2 start2, glm::vec2 end2);
bool LineIntersectCircle(glm::vec2 start, glm::vec2 end, glm::vec2 circlePoint, float circleRadius);
bool LineIntersectRect(glm::vec2 start, glm::vec2 end, Rectangle rect);  // false for a line that is completely inside
float PointToLineDistanceSqr(glm::vec2 point, glm::vec2 start, glm::vec2 end);
float DistanceSqr(glm::vec2 one, glm::vec2 two);

double AngleOfLine(glm::vec2 start, glm::vec2 end);                                            // at least 0, below 360
double AngleBetweenLines(glm::vec2 start1, glm::vec2 end1, glm::vec2 start2, glm::vec2 end2);  // 0 to 180
glm::vec2 PointWithAngle(glm::vec2 point, float distance, float angle);
double RadianToDegree(double radian);

// Points on a Bézier curve. t is clamped to 0…1.
float LinearBezierEvaluate(float p0, float p1, float t);
glm::vec3 LinearBezierEvaluate(glm::vec3 p0, glm::vec3 p1, float t);
float QuadBezierEvaluate(float p0, float p1, float p2, float t);
float CubicBezierEvaluate(float p0, float p1, float p2, float p3, float t);
glm::vec3 GeneralBezierEvaluate(std::vector<glm::vec3> points, float t);  // for any number of points except 0

struct Shares {  // colour components, 0 to 1
  float r{}, g{}, b{}, a = 1;
  bool operator==(const Shares&) const = default;
};
Shares HexToColor(std::string hex);  // "#RRGGBB" or "0xRRGGBBAA"; throws std::invalid_argument if it isn't a colour

}  // namespace MathAssist
