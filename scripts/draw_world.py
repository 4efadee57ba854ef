#!/usr/bin/env python3
"""Generates the world map from the lists below: its scene, the images of its overview, and the overview's layout.

usage: scripts/draw_world.py        run it after changes of the lists below, or of the roads in ConfigCity.lua

Positions are (x, y): x points east and y south, from the north-west corner of the map. In the scene z is -y.
"""
import math
import pathlib
import random
import re

CONTENT = pathlib.Path(__file__).resolve().parent.parent / "content"
WIDTH, HEIGHT, POINTS = 184, 104, 8  # size of the map in scene units; POINTS: scale of the overview map, in pixels per scene unit
NOTE = "Drawn by scripts/draw_world.py."

STATES = [  # positions of the five cities of each state, in the order of ConfigCity; the first is the state's main city
    [(112, 27), (126, 21), (103, 36), (100, 18), (127, 32)],
    [(113, 46), (107, 54), (99, 46), (126, 51), (124, 41)],
    [(99, 62), (96, 73), (86, 60), (114, 62), (111, 73)],
    [(151, 37), (162, 44), (169, 34), (138, 30), (138, 40)],
    [(130, 11), (144, 14), (163, 7), (113, 8), (145, 4)],
    [(32, 68), (50, 52), (52, 75), (28, 54), (23, 86)],
    [(30, 24), (42, 38), (21, 38), (15, 15), (46, 17)],
    [(66, 43), (84, 49), (71, 55), (86, 39), (56, 31)],
    [(79, 20), (91, 28), (91, 9), (64, 22), (69, 8)],
    [(143, 77), (159, 77), (151, 89), (128, 75), (122, 86)],
    [(80, 78), (76, 66), (102, 84), (90, 88), (66, 82)],
    [(145, 59), (130, 63), (138, 50), (156, 66), (152, 49)],
    [(79, 96), (48, 97), (97, 99), (112, 95), (61, 92)],
]
CITIES = {100 * (s + 1) + n + 1: at for s, state in enumerate(STATES) for n, at in enumerate(state)}
CAPITALS = {101, 601, 801, 1001}
RIVERS = [
    [(-20, 30), (4, 27), (20, 29), (24, 12), (38, 5), (54, 4), (57, 15), (68, 31), (77, 44), (92, 43), (110, 38), (121, 36), (133, 36),
     (133, 27), (146, 22)],
    [(-20, 70), (8, 74), (24, 79), (42, 82), (58, 80), (68, 74), (76, 84), (88, 82), (104, 78), (118, 80), (132, 81), (137, 71),
     (152, 71), (176, 70)],
]
# ellipses: centre x and y, width, height
SEAS = [(160, 22, 40, 11), (190, 17, 36, 26), (205, 45, 56, 60), (190, 58, 54, 18), (200, 80, 66, 50), (178, 106, 60, 40),
        (140, 118, 70, 40), (100, 124, 70, 38), (235, 60, 90, 230), (170, 150, 220, 70)]
# desert, steppe, highland and jungle: ellipses with two colours each
LANDS = [(20, 8, 120, 44, "#CBBE8C", "#BDAE7A"), (100, -22, 260, 46, "#BDB884", "#ADAA74"), (-8, 62, 44, 90, "#A9AC8A", "#989C7A"),
         (70, 104, 150, 40, "#86AC68", "#739C5A")]
RANGES = [[(2, 44), (10, 62), (6, 84), (12, 100)], [(-8, 36), (-10, 60), (-6, 95)], [(36, 46), (58, 47), (60, 62)],
          [(40, 60), (62, 68)], [(97, 24), (96, 38)], [(104, -2), (124, 1)], [(30, 96), (40, 88)], [(128, 93), (142, 88)],
          [(2, 4), (8, 22)], [(72, 32), (80, 30)], [(10, -8), (90, -6), (176, -8)], [(6, 110), (60, 112)]]


def roads():
    listed = re.search(r"local roads = \{(.*?)\n\}", (CONTENT / "tables/ConfigCity.lua").read_text(), re.S).group(1)
    between = [(int(a), int(b)) for a, b in re.findall(r"\{(\d+), (\d+)\}", listed)]
    return [(CITIES[a], CITIES[b]) for a, b in between + [(city // 100 * 100 + 1, city) for city in CITIES if city % 100 > 1]]


def smooth(line):
    for _ in range(2):
        cut = [p for a, b in zip(line, line[1:]) for p in (between(a, b, 0.25), between(a, b, 0.75))]
        line = [line[0], *cut, line[-1]]
    return line


def between(a, b, part):
    return a[0] + (b[0] - a[0]) * part, a[1] + (b[1] - a[1]) * part


def distance_to_segment(p, a, b):
    along = ((p[0] - a[0]) * (b[0] - a[0]) + (p[1] - a[1]) * (b[1] - a[1])) / math.dist(a, b) ** 2
    return math.dist(p, between(a, b, min(max(along, 0), 1)))


def stretches():
    return [pair for river in map(smooth, RIVERS) for pair in zip(river, river[1:])]


def scatter():
    """Places mountains along their ranges, and woods anywhere, but not on cities, roads or water."""
    dice, ways, placed = random.Random(7), roads() + stretches(), []

    def put(model, p, room):
        at_sea = any(((p[0] - x) / (w / 2 + room)) ** 2 + ((p[1] - y) / (h / 2 + room)) ** 2 < 1 for x, y, w, h in SEAS)
        # True if the position is too close to a city, or to the spot beside a city where the game can add a building.
        built = any(math.dist(p, (x, y)) < room + 4 or math.dist(p, (x + 6, y + 5)) < room + 1.5 for x, y in CITIES.values())
        if not at_sea and not built and all(distance_to_segment(p, *w) > room for w in ways) and all(math.dist(p, o[1]) > room * 1.2 for o in placed):
            placed.append((model, p, dice.randrange(360), dice.uniform(0.7, 1.05)))

    for chain in RANGES:
        for a, b in zip(chain, chain[1:]):
            for _ in range(int(math.dist(a, b))):
                x, y = between(a, b, dice.random())
                put("map_peaks", (x + dice.uniform(-3, 3), y + dice.uniform(-3, 3)), 3)
    for _ in range(900):
        x, y = dice.uniform(-6, WIDTH), dice.uniform(0, HEIGHT + 8)
        if y > 32 or x > 80:
            put("map_hills" if dice.random() < 0.2 else "map_wood", (x, y), 2)
    return placed


def scene(scenery):
    def at(p, height=0):
        return f'at="{p[0]:.1f} {height} {-p[1]:.1f}"'

    def strip(a, b, width, height, color):
        turn = math.degrees(math.atan2(b[1] - a[1], b[0] - a[0]))
        return f'<ground size="{math.dist(a, b) + width / 4:.1f} 1 {width}" {at(between(a, b, 0.5), height)} turn="{turn:.0f}" color="{color}"/>'

    land = [f'<ground size="420 1 300" {at((WIDTH / 2, HEIGHT / 2))} color="#A3B872" patches="#8BA65E" patch-size="9"/>']
    land += [f'<ground size="{w} 1 {h}" {at((x, y), round(0.01 + i / 100, 2))} round="yes" color="{a}" patches="{b}" patch-size="8"/>'
             for i, (x, y, w, h, a, b) in enumerate(LANDS)]
    for wider, height, color in (2.4, 0.06, "#E0D5A6"), (0, 0.14, "#8CC3CF"), (-5, 0.16, "#6CA8C4"):  # beach, shallow and deep water
        land += [f'<ground size="{w + wider} 1 {h + wider}" {at((x, y), height)} round="yes" color="{color}" patch-size="4"/>' for x, y, w, h in SEAS]
    land += [strip(a, b, 1.3, 0.08, "#7DB8CC") for a, b in stretches()]
    land += [strip(a, b, 0.5, 0.11, "#E0D0A4") for a, b in roads()]
    mountains = []
    for model, p, turn, scale in scenery:
        (mountains if model == "map_peaks" else land).append(f'<model of="{model}" {at(p)} turn="{turn}" scale="{scale:.2f}"/>')
    cities = []
    for number, (city, p) in enumerate(CITIES.items(), 1):
        model = "map_capital" if city in CAPITALS else ["map_county", "map_town", "map_town", "map_village", "map_village"][city % 100 - 1]
        cities.append(f'<model of="{model}" {at(p)}> <collider name="city{city}_PZ" size="5.4 2 5.4"> <MapCity num="{number}"/> </collider> </model>')
    inner = "\n    ".join
    return f'''<!-- The world map. {NOTE} The two siege areas are far outside the map and have their own cameras. -->
<scene>
  <camera name="MainCamera_MapOfTheWorld" tag="MainCamera" view="34" near="5" far="300" background="#79A9CF" horizon="#CBD9DD" mist="80 250">
    <UCamera LookAt="112 0 -27" Distance="64" Tilt="50" MinTilt="50" MaxTilt="50" MinDistance="34" MaxDistance="80" MinBounds="0 0 -{HEIGHT}" MaxBounds="{WIDTH} 0 0"/>
    <UCameraTouch PanSpeed="1.3" ZoomSpeed="600"/>
  </camera>
  <light turn="48 -40 0"/>
  <collider name="ground" size="420 0.1 300" {at((WIDTH / 2, HEIGHT / 2))}/>
  <object name="land">
    {inner(land)}
  </object>
  <object name="mountains">
    {inner(mountains)}
  </object>
  <object name="TheCityCoordinates">
    {inner(cities)}
  </object>
  <model of="siege_outside" name="sce_PVP01" at="3000 0 0" hidden="yes"/>
  <model of="siege_inside" name="Sce_PVP02" at="6000 0 0" hidden="yes"/>
</scene>
'''


def svg(width, height, body):
    return f'<svg xmlns="http://www.w3.org/2000/svg" width="{width}" height="{height}" viewBox="0 0 {width} {height}">\n  {body}\n</svg>\n'


def path(line, origin=(0, 0)):
    return "M" + " L".join(f"{(x - origin[0]) * POINTS:.0f} {(y - origin[1]) * POINTS:.0f}" for x, y in line)


def features(scenery):
    """Returns an image of mountains, rivers, seas and roads, which lies over the coloured regions."""
    def seas(wider, color):
        return [f'<ellipse cx="{x * POINTS}" cy="{y * POINTS}" rx="{w * POINTS / 2 + wider}" ry="{h * POINTS / 2 + wider}" fill="{color}"/>'
                for x, y, w, h in SEAS]

    peaks = " ".join(path([(x - 2, y + 1), (x, y - 1.6), (x + 2, y + 1)]) for model, (x, y), _, _ in scenery if model == "map_peaks")
    parts = [f'<path d="{peaks}" fill="#b9a678" stroke="#6d5a3a" stroke-width="2" stroke-linejoin="round"/>']
    parts += [f'<path d="{path(smooth(river))}" fill="none" stroke="#6f9fb4" stroke-width="6" stroke-linejoin="round"/>' for river in RIVERS]
    parts += seas(3, "#4f7686") + seas(0, "#8fb6c2")
    parts += [f'<path d="{" ".join(map(path, roads()))}" fill="none" stroke="#4a3820" stroke-opacity="0.6" stroke-width="2" stroke-dasharray="6 5"/>']
    return svg(WIDTH * POINTS, HEIGHT * POINTS, "\n  ".join(parts))


def region(city):
    """Returns the outline of the area that is nearer to this city than to any other, with a small margin."""
    here = CITIES[city]
    outline = [(here[0] + 17 * math.cos(i * math.pi / 6), here[1] + 17 * math.sin(i * math.pi / 6)) for i in range(12)]
    limits = [lambda p: p[0], lambda p: WIDTH - p[0], lambda p: p[1], lambda p: HEIGHT - p[1]]
    limits += [lambda p, there=there, margin=0.15 if other // 100 == city // 100 else 0.45:
               (math.dist(p, there) ** 2 - math.dist(p, here) ** 2) / (2 * math.dist(here, there)) - margin
               for other, there in CITIES.items() if other != city]
    for inside in limits:
        cut = []
        for a, b in zip(outline, outline[1:] + outline[:1]):
            if inside(a) >= 0:
                cut.append(a)
            if inside(a) * inside(b) < 0:
                cut.append(between(a, b, inside(a) / (inside(a) - inside(b))))
        outline = cut
    return outline


def overview(scenery):
    images = []
    for city, (x, y) in CITIES.items():
        outline = region(city)
        left, top = (math.floor(min(p[i] for p in outline)) for i in (0, 1))
        width, height = (math.ceil(max(p[i] for p in outline)) - low for i, low in ((0, left), (1, top)))
        (CONTENT / f"sprites/regions/region_{city}.svg").write_text(
            svg(width * POINTS, height * POINTS, f'<path d="{path(outline, (left, top))} Z" fill="#fff"/>'))
        middle = left + width / 2, top + height / 2
        images.append(f'<image name="{city}" sprite="region_{city}" anchor="top-left" pivot="0.5" at="{middle[0] * POINTS:.0f} {-middle[1] * POINTS:.0f}" color="clear" hit="no">'
                      f'<image name="Btn_city" color="clear" size="76" at="{(x - middle[0]) * POINTS:.0f} {(middle[1] - y) * POINTS:.0f}"/></image>')
    (CONTENT / "sprites/regions/world_features.svg").write_text(features(scenery))
    inner = "\n    ".join
    return f'''<!-- The overview of the world: the region of each city, with roads, rivers and seas above. {NOTE} -->
<image size="{WIDTH * POINTS} {HEIGHT * POINTS}" color="#e4d2a6" hit="no">
  <node name="Tran_panel" fill="both">
    {inner(images)}
  </node>
  <image sprite="world_features" fill="both" hit="no"/>
</image>
'''


if __name__ == "__main__":
    all_scenery = scatter()
    (CONTENT / "scenes/MapOfTheWorld.xml").write_text(scene(all_scenery))
    (CONTENT / "layouts/MapRegions.xml").write_text(overview(all_scenery))
