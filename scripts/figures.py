#!/usr/bin/env python3
"""Makes the figures in content/models that are glTF files (.glb), such as the foot soldier.

usage: scripts/figures.py [name ...]

The files are stored in git. An artist's export can replace any of them: it needs the same names of materials, bones and clips, and
the same height. Then remove the figure from this script.
"""
import math
import pathlib
import sys

from gltf import Figure, Picture, Ring, mix

FOLDER = pathlib.Path(__file__).parent.parent / "content/models"
SKIN, STEEL, BRONZE, LEATHER, DARK, WOOD, RED = "#EBC3A0", "#D9DEE0", "#C9A24B", "#7A5138", "#3E3A38", "#6B4630", "#C43A2E"


def sides(): return (("left", 1), ("right", -1))


# --- the foot soldier ------------------------------------------------------------------------------------------------------------

def foot_soldier():
    """A soldier with sword and shield. His side's colour tints the material "coat"."""
    him = Figure("foot_soldier", scale=0.46)
    him.bone("hips", None, (0, 1.8, 0))
    him.bone("body", "hips", (0, 2.05, 0))
    him.bone("head", "body", (0, 3.5, 0.02))
    for side, x in sides():
        him.bone("arm_" + side, "body", (0.8 * x, 3.2, 0))
        him.bone("forearm_" + side, "arm_" + side, (1.08 * x, 2.5, 0))
    for side, x in sides():
        him.bone("leg_" + side, "hips", (0.4 * x, 1.75, 0))
        him.bone("shin_" + side, "leg_" + side, (0.43 * x, 0.98, 0.05))
        him.bone("foot_" + side, "shin_" + side, (0.45 * x, 0.22, 0))
    him.bone("sword", "forearm_right", (-1.24, 1.86, 0.06))
    him.bone("shield", "forearm_left", (1.24, 2.1, 0.1))
    him.free = {"sword", "shield"}

    for side, x in sides():
        leg, shin, foot, arm, forearm = (part + side for part in ("leg_", "shin_", "foot_", "arm_", "forearm_"))
        him.tube("figure", [Ring((0.4 * x, 1.75, 0), 0.4, 0.42, "#8A7C70", {leg: 1}), Ring((0.43 * x, 1.0, 0.04), 0.36, 0.38, "#7A6E64", {leg: 1, shin: 1}),
                            Ring((0.45 * x, 0.3, 0), 0.27, 0.3, DARK, {shin: 1, foot: 1})], 6)
        him.tube("figure", [Ring((0.45 * x, 0, 0.13), 0.3, 0.48, "#4A403A", {foot: 1}), Ring((0.45 * x, 0.42, 0), 0.26, 0.28, "#5B4E46", {foot: 1})], 6, ends=(False, True))
        him.tube("coat", [Ring((0.9 * x, 3.1, 0), 0.4, 0.4, weights={arm: 1}), Ring((1.14 * x, 2.6, 0), 0.38, 0.4, "#D0D0D0", weights={arm: 3, forearm: 1})], 6, level=False)
        him.tube("figure", [Ring((0.56 * x, 3.5, 0), 0.2, 0.3, "#B9C2C7", {"body": 1, arm: 1}), Ring((0.92 * x, 3.36, 0), 0.42, 0.46, "#B9C2C7", {arm: 1}),
                            Ring((1.14 * x, 2.94, 0), 0.48, 0.52, "#8E989C", {arm: 1})], 6, level=False)
        him.tube("figure", [Ring((1.06 * x, 2.68, 0), 0.26, 0.28, "#94694A", {arm: 1, forearm: 1}), Ring((1.23 * x, 1.98, 0.05), 0.22, 0.23, "#94694A", {forearm: 1}),
                            Ring((1.24 * x, 1.97, 0.05), 0.25, 0.27, SKIN, {forearm: 1}), Ring((1.26 * x, 1.68, 0.08), 0.17, 0.2, SKIN, {forearm: 1})],
                 6, level=False, ends=(False, True))

    # The coat ends in a wide skirt, so that his side's colour can be seen well from above.
    skirt = {"hips": 3, "leg_left": 1, "leg_right": 1}
    him.tube("coat", [Ring((0, 1.0, 0), 1.02, 0.88, "#B4B4B4", skirt, 0.3), Ring((0, 1.2, 0), 0.97, 0.83, "#F0F0F0", skirt, 0.3),
                      Ring((0, 2.0, 0), 0.72, 0.58, "#FFFFFF", {"hips": 1}, 0.3)], 8)
    him.tube("coat", [Ring((0, 2.0, 0), 0.72, 0.58, "#E0E0E0", {"hips": 1, "body": 1}, 0.3), Ring((0, 2.95, 0), 0.92, 0.68, "#FFFFFF", {"body": 1}, 0.3),
                      Ring((0, 3.42, 0), 0.66, 0.5, "#FFFFFF", {"body": 1}, 0.2)], 8)
    belt = {"hips": 1, "body": 1}
    him.tube("figure", [Ring((0, 1.86, 0), 0.84, 0.7, "#5A3A28", belt, 0.3), Ring((0, 2.16, 0), 0.82, 0.68, "#8A5A3C", belt, 0.3), Ring((0, 2.2, 0), 0.6, 0.5, "#8A5A3C", belt, 0.3)], 8)
    him.tube("figure", [Ring((0, 3.34, 0), 0.72, 0.58, "#E8DCC0", {"body": 1}), Ring((0, 3.62, 0.02), 0.44, 0.44, "#E8DCC0", {"body": 1, "head": 1})], 8)

    face = {"head": 1}
    him.tube("figure", [Ring((0, 3.52, 0.1), 0.4, 0.4, SKIN, face), Ring((0, 3.68, 0.06), 0.57, 0.6, "#FFD9B4", face, 0.2), Ring((0, 4.4, 0.0), 0.56, 0.58, "#FFD9B4", face, 0.2)], 8).darkness = 0.1
    for x in (0.21, -0.21): him.face("figure", [(x + a, 3.98 + b, 0.645) for a, b in ((-0.075, -0.12), (0.075, -0.12), (0.075, 0.12), (-0.075, 0.12))], "#2E2420", face)
    def tilted(point): return point[0], point[1] + 0.16 * max(0, point[2]), point[2]
    him.tube("coat", [Ring((0, 4.14, -0.02), 0.84, 0.86, "#B8B8B8", face), Ring((0, 4.3, 0), 0.74, 0.76, "#FFFFFF", face),
                      Ring((0, 4.8, 0), 0.58, 0.6, "#FFFFFF", face), Ring((0, 5.1, 0), 0.14, 0.14, "#FFFFFF", face)], 8, change=tilted)
    him.tube("figure", [Ring((0, 3.42, -0.4), 0.76, 0.56, "#6E7478", face), Ring((0, 4.3, -0.12), 0.66, 0.58, "#A4ACB0", face)], 8)
    him.tube("figure", [Ring((0, 4.08, -0.02), 0.88, 0.9, BRONZE, face), Ring((0, 4.24, -0.01), 0.8, 0.82, BRONZE, face)], 8, change=tilted)
    him.tube("figure", [Ring((0, 5.02, 0), 0.16, 0.16, BRONZE, face), Ring((0, 5.18, 0), 0.1, 0.1, BRONZE, face), Ring((0, 5.38, -0.05), 0.27, 0.27, RED, face)], 5, ends=(False, True))

    hand = (-1.24, 1.86, 0.06)
    sword = {"sword": 1}
    def held(x, y, z): return hand[0] + x, hand[1] + y, hand[2] + z
    him.tube("figure", [Ring(held(0, -0.42, 0), 0.11, 0.11, BRONZE, sword), Ring(held(0, 0.26, 0), 0.1, 0.1, WOOD, sword)], 4, ends=(True, False), shades=False)
    him.box("figure", held(0, 0.22, 0), (0.24, 0.16, 0.66), BRONZE, sword, shades=False)
    him.tube("figure", [Ring(held(0, 0.3, 0), 0.09, 0.27, "#C4CCD0", sword), Ring(held(0, 2.2, 0), 0.07, 0.22, "#FFFFFF", sword), Ring(held(0, 2.65, 0), 0.01, 0.02, "#FFFFFF", sword)],
             4, smooth=False, shades=False)

    grip, shield = (1.24, 2.1, 0.1), {"shield": 1}
    him.tube("figure", [Ring((grip[0], grip[1], grip[2] + z), wide, wide * 1.25, color, shield) for z, wide, color in
                        ((0.2, 0.94, "#94694A"), (0.34, 0.96, "#D0A45A"), (0.38, 0.8, "#A8402E"), (0.5, 0.3, "#B84A34"), (0.64, 0.12, "#E6C063"))],
             8, ends=(True, True), level=False, smooth=False)
    soldier_clips(him)
    return him


def soldier_clips(him):
    # In each clip, he stands behind his shield with bent knees, unless a key says otherwise.
    stance = {"hips.at": (0, -0.1, 0), "hips": (0, -14, 0), "body": (4, 0, 0), "head": (0, 12, 0), "foot_left.at": (0.04, 0, 0.26), "foot_right.at": (-0.08, 0, -0.24),
              "foot_left": (0, 4, 0), "foot_right": (0, -30, 0), "arm_left": (-24, 0, 4), "forearm_left": (-52, -30, 0), "shield": (0, 8, 0),
              "arm_right": (-8, 0, 6), "forearm_right": (-56, 0, 0), "sword": (24, 0, 8)}
    him.clip("idle", 3, {0: stance, 1.4: {**stance, "hips.at": (0.03, -0.17, 0), "body": (6, -3, 0), "head": (-1, 22, 0), "arm_right": (-4, 0, 9), "sword": (30, 0, 4)},
                         2.2: {"head": (2, 4, 0)}}, rate=5)

    def stride(phase): return {0.8 * ((time + phase) % 1): foot for time, foot in
                               ((0, (0, 0.05, 0.8)), (0.22, (0, 0, 0.1)), (0.5, (0, 0.2, -0.85)), (0.64, (0, 0.72, -0.62)), (0.85, (0, 0.5, 0.55)))}
    def pitch(phase): return {0.8 * ((time + phase) % 1): (angle, 0, 0) for time, angle in ((0, -18), (0.12, 0), (0.34, 4), (0.5, 48), (0.68, 60), (0.88, -6))}
    run = {0: {**stance, "hips": (8, 14, 0), "body": (10, -24, 0), "head": (-12, 8, 0), "arm_right": (26, 0, 8), "sword": (34, 0, 6), "forearm_right": (-66, 0, 0), "arm_left": (-34, 0, 6)},
           0.4: {"hips": (8, -14, 0), "body": (10, 20, 0), "head": (-12, -6, 0), "arm_right": (-30, 0, 6), "sword": (48, 0, 2), "arm_left": (-14, 0, 8)}}
    for time, height in ((0.06, -0.22), (0.26, 0.1), (0.46, -0.22), (0.66, 0.1)): run.setdefault(time, {})["hips.at"] = (0, height, 0.1)
    for key in ("hips.at", "foot_left.at", "foot_right.at", "foot_left", "foot_right"): run[0].pop(key)
    for name, phase in (("foot_left", 0), ("foot_right", 0.5)):
        for keys, channel in ((stride(phase), name + ".at"), (pitch(phase), name)):
            for time, value in keys.items(): run.setdefault(time, {})[channel] = value
    him.clip("run", 0.8, run)

    him.clip("atk1", 0.6, {
        0: stance,
        0.17: {**stance, "hips.at": (-0.1, -0.2, -0.22), "hips": (0, -40, 0), "body": (-8, -18, 0), "head": (4, 46, 0), "arm_right": (-150, 0, -16), "forearm_right": (-50, 0, 0), "sword": (-58, 0, 14)},
        0.3: {"hips.at": (0.05, -0.34, 0.5), "hips": (10, 26, 0), "body": (16, 20, 0), "head": (-14, -30, 0), "foot_right.at": (-0.1, 0, 0.5), "arm_right": (-66, 0, 6), "forearm_right": (-8, 0, 0), "sword": (98, 10, 0),
              "arm_left": (6, 0, 22), "shield": (0, 50, 0)},
        0.38: {"hips": (10, 30, 0), "arm_right": (-40, 20, 10), "sword": (118, 20, 0), "foot_right.at": (-0.1, 0, 0.5)},
        0.6: stance}, repeat=False)

    him.clip("skill", 1.2, {  # beats his shield, leaps, and strikes down with all his weight
        0: stance,
        0.22: {**stance, "hips.at": (0, -0.5, -0.1), "hips": (14, -20, 0), "body": (14, -10, 0), "head": (-20, 20, 0), "arm_right": (-40, 0, -30), "forearm_right": (-90, 0, 0), "sword": (50, -60, 0), "foot_left.at": (0.04, 0, 0.26), "foot_right.at": (-0.08, 0, -0.24)},
        0.5: {"hips.at": (0, 0.95, 0.35), "hips": (-12, -30, 0), "body": (-14, -10, 0), "head": (10, 36, 0), "arm_right": (-172, 0, -8), "forearm_right": (-36, 0, 0), "sword": (-50, 0, 4), "arm_left": (-50, 0, 40), "shield": (-20, 30, 0),
              "foot_left.at": (0.04, 1.2, 0.5), "foot_right.at": (-0.08, 0.9, -0.5), "foot_right": (50, -20, 0), "foot_left": (20, 0, 0)},
        0.7: {"hips.at": (0, -0.62, 0.75), "hips": (26, 16, 0), "body": (24, 8, 0), "head": (-36, -20, 0), "arm_right": (-70, 0, 0), "forearm_right": (-6, 0, 0), "sword": (112, 0, 0), "arm_left": (20, 0, 40), "shield": (0, 60, 0),
              "foot_left.at": (0.1, 0, 1.1), "foot_right.at": (-0.1, 0, -0.2), "foot_right": (30, -20, 0), "foot_left": (0, 0, 0)},
        0.86: {"hips.at": (0, -0.56, 0.72), "sword": (116, 0, 0), "arm_right": (-62, 0, 4), "foot_left.at": (0.1, 0, 1.1), "foot_right.at": (-0.1, 0, -0.2), "foot_right": (30, -20, 0), "foot_left": (0, 0, 0)},
        1.2: stance}, repeat=False)

    lying = {"hips.at": (0, -1.35, -0.5), "hips": (-88, 10, 0), "body": (-2, 0, 0), "head": (-6, 26, 0), "arm_right": (-30, 0, -70), "forearm_right": (-20, 0, 0), "arm_left": (-10, 0, 60), "forearm_left": (-20, 0, 0),
             "leg_left": (-26, 0, 12), "shin_left": (46, 0, 0), "leg_right": (-4, 0, -14), "shin_right": (8, 0, 0), "foot_left": (10, 0, 0), "foot_right": (30, 0, 0), "sword": (-88, 40, 0), "shield": (-80, 0, 20)}
    him.clip("die", 0.5, {
        0: {**stance, "leg_left": (-24, 0, 0), "shin_left": (26, 0, 0), "leg_right": (6, 0, 0), "shin_right": (10, 0, 0)},
        0.12: {"hips.at": (0, -0.12, -0.3), "hips": (-18, -4, 0), "body": (-16, 0, 0), "head": (24, 0, 0), "arm_right": (-70, 0, -50), "arm_left": (-60, 0, 50), "leg_left": (-50, 0, 6), "shin_left": (50, 0, 0)},
        0.38: lying, 0.43: {"hips.at": (0, -1.24, -0.52), "hips": (-84, 10, 0)}, 0.5: lying}, repeat=False)


# --- generals and lords ----------------------------------------------------------------------------------------------------------

# Areas of the texture: left, top, right, bottom, in pixels.
PLATES, FACE, TRIM, EYE, MIRROR = (2, 0, 254, 144), (0, 146, 128, 256), (130, 148, 256, 172), (130, 176, 186, 216), (188, 176, 248, 236)


def place(area, across, down): return (area[0] + (area[2] - area[0]) * across) / 256, (area[1] + (area[3] - area[1]) * down) / 256


def plates(rows=6, first=0):
    """Returns a function that lays rows of armour plates on a tube. The lowest row is at the tube's first ring."""
    return lambda around, up: place(PLATES, around, (first + rows * (1 - up)) / 6)


def painted(face):
    picture = Picture(256)
    left, top, right, bottom = PLATES
    picture.box("#7C848C", left - 2, top, right + 2, bottom)
    for row in range(6):
        for plate in range(-1, 13):
            x, y = left + 10.5 + plate * 21 + (row % 2) * 10.5, top + row * 24 + 11
            def form(a, b, x=x, y=y): return math.hypot(max(abs(a - x) - 4.5, 0), max(abs(b - y) - 7, 0)) - 5
            picture.paint("#D6DCE0", form, (x - 12, y - 14, x + 12, y + 14))
            picture.paint("#FFFFFF", lambda a, b, form=form: form(a + 1.5, b + 2.5) + 1.5, (x - 12, y - 14, x + 12, y + 14), soft=3)
            for dot in (-3, 3): picture.oval("#B5483A", x + dot, y - 7, 1.5, 1.5)
    left, top, right, bottom = TRIM
    picture.box("#C9973F", left, top - 2, right, bottom + 2)
    for x in range(left, right, 18):
        picture.line("#FFE7A0", 2.4, (x + 2, top + 19), (x + 2, top + 6), (x + 14, top + 6), (x + 14, top + 15), (x + 8, top + 15), (x + 8, top + 11))
    for y in (top + 1, top + 23): picture.line("#FFE7A0", 2, (left, y), (right, y))
    x, y = MIRROR[0] + 30, MIRROR[1] + 30
    picture.box("#B98433", *MIRROR)
    for color, radius in (("#F4CE72", 28), ("#B98433", 22), ("#F9DC8C", 20), ("#8E2F27", 10), ("#D5523F", 8)): picture.oval(color, x, y, radius, radius)
    for petal in range(8): picture.oval("#C9973F", x + 15 * math.cos(petal * math.pi / 4), y + 15 * math.sin(petal * math.pi / 4), 3, 3)
    picture.oval("#F09A80", x - 2, y - 3, 3, 2)
    face(picture)
    return picture


def face_of_man(picture):
    """Paints brows, nose and mouth on white, so that the colour of the skin can change. 64, 200 is between the eyes."""
    for out in (1, -1):
        picture.paint("#2B1D18", lambda a, b: 47 + 4 * math.sin(b / 4) + max(0, b - 196) * 0.5 - abs(a - 64), (0, 146, 128, 222), soft=2)  # hair at the temples
        picture.oval("#F0A890", 64 + 27 * out, 216, 10, 7, alpha=0.4, soft=8)
        picture.oval("#C98F74", 64 + 15 * out, 197, 12, 8, alpha=0.45, soft=7)
        picture.line("#2B1D18", (2, 7), (64 + 6 * out, 191), (64 + 15 * out, 187), (64 + 27 * out, 189))
        picture.line("#D59C80", 2.5, (64 + 6 * out, 217), (64 + 3 * out, 219))
    picture.line("#9C4A3C", (1.5, 3.5), (55, 230), (64, 231), (73, 230))
    picture.line("#E0A48C", 2.5, (59, 237), (69, 237))


def eyes(picture, lid="#1E1512", iris="#3A2418"):
    x, y = EYE[0] + 28, EYE[1] + 20
    picture.box("#FFFDF6", *EYE)
    picture.oval(iris, x, y, 11, 16)
    picture.oval("#120C0A", x, y, 6, 9)
    picture.oval("#FFFFFF", x - 4, y - 5, 3, 3.5)
    picture.box("#C9BDB4", EYE[0], EYE[1], EYE[2], EYE[1] + 7, alpha=0.5)


def skeleton(him, broad=1.0):
    him.bone("hips", None, (0, 5.2, 0))
    him.bone("body", "hips", (0, 5.9, 0))
    him.bone("head", "body", (0, 8.6, 0.05))
    for side, x in (("right", -broad), ("left", broad)):
        him.bone("arm_" + side, "body", (1.5 * x, 7.95, 0))
        him.bone("forearm_" + side, "arm_" + side, (2.0 * x, 6.3, -0.05))
        him.bone("hand_" + side, "forearm_" + side, (2.3 * x, 4.85, 0.2))
        if side == "right": him.bone("weapon", "hand_right", (-2.32 * broad, 4.55, 0.3))
    for side, x in sides():
        him.bone("leg_" + side, "hips", (0.62 * x, 5.1, 0))
        him.bone("shin_" + side, "leg_" + side, (0.7 * x, 2.9, 0.1))
        him.bone("foot_" + side, "shin_" + side, (0.74 * x, 0.55, 0))
    for name, parent, at in (("cape_top", "body", (0, 8.1, -0.9)), ("cape_middle", "cape_top", (0, 6.0, -1.2)), ("cape_hem", "cape_middle", (0, 3.8, -1.4))): him.bone(name, parent, at)
    for name, tip in (("cape_top", (0, 6.0, -1.2)), ("cape_middle", (0, 3.8, -1.4)), ("cape_hem", (0, 1.4, -1.6))): him.spring(name, tip, stiff=0.05, loose=0.9)
    him.weapon, him.free = "weapon", {"weapon"}


def head(him, skin="#FFFFFF"):
    bone = {"head": 1}
    def on_face(x, y, lift=0.0):
        """Returns the point of the face at this height and distance from its middle."""
        return x, y, 0.1 + 0.93 * math.sqrt(max(0, 1 - (x / 0.9) ** 2)) + lift

    def features(point):
        x, y, z = point
        if z > 0.3 and abs(x) < 0.05:
            z += max(0, 0.26 - 0.55 * abs(y - 9.36)) if y < 9.4 else max(0, 0.24 - 0.36 * (y - 9.36))
        elif z > 0.3 and abs(x) < 0.6 and 9.5 < y < 9.9: z -= 0.07
        return x, y, z
    def texture(around, up): return place(FACE, 0.5, 0.5)
    part = him.tube("skin", [Ring((0, 7.9, 0), 0.62, 0.6, skin, {"body": 1}), Ring((0, 8.6, 0.05), 0.5, 0.5, skin, {"body": 1, "head": 1}),
                             Ring((0, 8.58, 0.26), 0.32, 0.5, skin, bone), Ring((0, 8.68, 0.27), 0.5, 0.7, skin, bone), Ring((0, 8.94, 0.2), 0.7, 0.82, skin, bone), Ring((0, 9.34, 0.1), 0.84, 0.9, skin, bone),
                             Ring((0, 9.68, 0.1), 0.88, 0.93, skin, bone), Ring((0, 10.05, 0.1), 0.9, 0.93, skin, bone), Ring((0, 10.5, 0.05), 0.88, 0.9, skin, bone)],
                    16, change=features, texture=texture, front=0)
    part.darkness = 0.2
    for i, (x, y, z) in enumerate(part.points):  # the texture shows the front of the head, from 8.5 to 10.7
        angle = math.atan2(x, z)
        part.texture[i] = place(FACE, min(0.98, max(0.02, 0.5 + angle / math.radians(170))), min(0.98, max(0.02, (10.7 - y) / 2.2)))
    for x in (1, -1):
        eye = [(0.19, -0.02), (0.29, -0.09), (0.44, -0.1), (0.56, -0.03), (0.61, 0.05), (0.47, 0.12), (0.3, 0.1)]
        for color, grow, lift, textured in (("#231815", 1.22, 0.02, False), ("#FFFFFF", 1.0, 0.035, True)):
            points = [(0.385 + (a - 0.385) * grow, b * grow + (0.03 if not textured else 0)) for a, b in eye]
            him.face("armour", [on_face(x * a, 9.64 + b, lift) for a, b in (points if x > 0 else points[::-1])], color, bone,
                     [place(EYE, 0.5 + x * (a - 0.385) / 0.44, 0.5 - b / 0.32) for a, b in (points if x > 0 else points[::-1])] if textured else None)


def legs(him, boot="#3B2E2A", trousers="#8E9499"):
    for side, x in sides():
        leg, shin, foot = "leg_" + side, "shin_" + side, "foot_" + side
        him.tube("armour", [Ring((0.62 * x, 5.0, 0), 0.62, 0.68, trousers, {leg: 1}), Ring((0.7 * x, 3.2, 0.1), 0.52, 0.56, trousers, {leg: 2, shin: 1}), Ring((0.7 * x, 2.7, 0.1), 0.48, 0.52, trousers, {shin: 1})], 8)
        him.tube("armour", [Ring((0.74 * x, 0.45, 0.02), 0.38, 0.44, boot, {foot: 1, shin: 1}), Ring((0.72 * x, 1.7, 0.02), 0.5, 0.54, boot, {shin: 1}), Ring((0.71 * x, 2.9, 0.12), 0.56, 0.6, boot, {shin: 1}),
                            Ring((0.71 * x, 3.0, 0.12), 0.46, 0.5, boot, {shin: 1})], 8)
        him.tube("armour", [Ring((0.71 * x, 2.75, 0.12), 0.6, 0.64, "#C9973F", {shin: 1}), Ring((0.71 * x, 3.0, 0.12), 0.6, 0.64, "#E8C060", {shin: 1}), Ring((0.71 * x, 3.02, 0.12), 0.5, 0.54, "#E8C060", {shin: 1})], 8)
        him.tube("armour", [Ring((0.76 * x, 0, 0.3), 0.42, 0.84, "#211A19", {foot: 1}), Ring((0.76 * x, 0.18, 0.3), 0.44, 0.86, boot, {foot: 1}), Ring((0.76 * x, 0.5, 0.14), 0.38, 0.56, boot, {foot: 1}),
                            Ring((0.75 * x, 0.85, 0.02), 0.4, 0.45, boot, {foot: 1, shin: 1})], 10)


def skirt(him, material, hem, waist, wide, color="#FFFFFF", low="#C8C8C8", sides=14):
    """Adds the lower part of a coat. Each side follows the leg below it."""
    rows = 3
    rings = [Ring((0, hem + (waist - hem) * i / rows, -0.05), wide[0] + (wide[1] - wide[0]) * (i / rows) ** 0.8, (wide[0] + (wide[1] - wide[0]) * (i / rows) ** 0.8) * 0.84,
                  low if i == 0 else color, follows(0.85 * (1 - i / rows) ** 0.7), 0.15) for i in range(rows + 1)]
    inner = [Ring((0, hem + 0.7, -0.05), wide[0] * 0.85, wide[0] * 0.7, "#787878", follows(0.8), 0.15), rings[0]]
    him.tube(material, inner, sides)
    return him.tube(material, rings, sides)


def arms(him, sleeve, bracer, broad=1.0, skin="#FFFFFF", cuff="#E8C060"):
    for side, x in sides():
        arm, forearm, hand = "arm_" + side, "forearm_" + side, "hand_" + side
        x *= broad
        him.tube(sleeve, [Ring((1.3 * x, 8.15, 0), 0.42, 0.5, weights={"body": 1, arm: 1}), Ring((1.66 * x, 7.5, 0), 0.52, 0.56, weights={arm: 1}), Ring((1.9 * x, 6.7, -0.02), 0.46, 0.5, weights={arm: 3, forearm: 1}),
                          Ring((2.02 * x, 6.2, -0.03), 0.45, 0.48, "#F0F0F0", {arm: 1, forearm: 2}), Ring((2.1 * x, 5.85, 0.02), 0.46, 0.48, "#D0D0D0", {forearm: 1})], 9, level=False)
        him.tube("armour", [Ring((2.05 * x, 6.1, 0), 0.36, 0.38, bracer, {forearm: 1}), Ring((2.08 * x, 5.95, 0.01), 0.42, 0.44, cuff, {forearm: 1}), Ring((2.1 * x, 5.85, 0.02), 0.42, 0.44, bracer, {forearm: 1}),
                            Ring((2.26 * x, 5.1, 0.15), 0.31, 0.33, bracer, {forearm: 1}), Ring((2.28 * x, 5.0, 0.17), 0.34, 0.36, cuff, {forearm: 1, hand: 1}), Ring((2.28 * x, 4.96, 0.17), 0.2, 0.22, cuff, {forearm: 1, hand: 1})], 8, level=False)
        him.tube("skin", [Ring((2.28 * x, 5.05, 0.17), 0.2, 0.22, skin, {hand: 1}), Ring((2.31 * x, 4.78, 0.24), 0.25, 0.33, skin, {hand: 1}), Ring((2.33 * x, 4.45, 0.3), 0.27, 0.34, skin, {hand: 1}),
                          Ring((2.33 * x, 4.28, 0.3), 0.2, 0.26, skin, {hand: 1})], 7, level=False, ends=(False, True), texture=lambda around, up: place(FACE, 0.5, 0.06))
        him.tube("skin", [Ring((2.18 * x, 4.75, 0.42), 0.09, 0.1, skin, {hand: 1}), Ring((2.1 * x, 4.5, 0.56), 0.1, 0.11, skin, {hand: 1}), Ring((2.16 * x, 4.36, 0.6), 0.07, 0.08, skin, {hand: 1})], 5, level=False, ends=(False, True),
                 texture=lambda around, up: place(FACE, 0.5, 0.06))


def cape(him, wide=(1.5, 2.3), top=8.15, hem=1.3, back="#9A9A9A", columns=7, rows=7):
    chain = ("cape_top", "cape_middle", "cape_hem")
    def weights(t):
        at = t * 3 - 0.5
        i = min(1, max(0, math.floor(at)))
        share = min(1, max(0, at - i))
        return {"body": 1} if t == 0 else {chain[i]: 1 - share, chain[i + 1]: share}
    def point(t, c):
        half = wide[0] + (wide[1] - wide[0]) * t ** 0.8
        folds = 0.16 * t * math.cos(c * math.pi * 3)
        return c * half, top + (hem - top) * t - 0.12 * c * c * (1 - t), -1.12 - 0.75 * t ** 0.7 + 0.5 * c * c * (1 - 0.5 * t) + folds
    grid = [[(point(r / rows, c * 2 / (columns - 1) - 1), "#FFFFFF" if r < rows else "#D0D0D0", weights(r / rows)) for c in reversed(range(columns))] for r in range(rows + 1)]
    him.sheet("cape", grid, back=back)


def spear(him, at=(-2.32, 4.55, 0.3), low=-5.4, high=9.2):
    def held(y): return at[0], at[1] + y, at[2]
    bone = {"weapon": 1}
    def shaft(parts, sides=6, **how): him.tube("armour", [Ring(held(y), wide, deep, color, bone) for y, wide, deep, color in parts], sides, shades=False, **how)
    shaft([(low, 0.05, 0.05, "#8E989C"), (low + 0.7, 0.15, 0.15, "#8E989C"), (low + 0.72, 0.12, 0.12, "#7A3B2C"), (high, 0.11, 0.11, "#8A4634")])
    shaft([(high - 1.1, 0.5, 0.5, "#A62F26"), (high - 0.7, 0.42, 0.42, "#D8443A"), (high - 0.1, 0.16, 0.16, "#E2564A")], 8, ends=(True, False))
    shaft([(high - 0.15, 0.2, 0.2, "#C9973F"), (high + 0.3, 0.16, 0.16, "#F0CC70")], 6, ends=(True, False))
    shaft([(high + 0.25, 0.1, 0.09, "#B8C2C8"), (high + 0.75, 0.42, 0.1, "#E4EAEE"), (high + 2.6, 0.02, 0.01, "#FFFFFF")], 4, smooth=False, front=0)


def follows(share):
    """Returns weights for cloth over the legs, which moves with the leg below it."""
    def weights(point):
        left = min(1, max(0, 0.5 + point[0] / 1.6))
        return {"hips": 1 - share, "leg_left": share * left, "leg_right": share * (1 - left)}
    return weights


def panel(him, start, end, top, low, color, wide=(1.85, 1.25), columns=4, rows=3):
    """Adds a hanging panel of plates around the hips, between two angles in degrees; 0 is the front."""
    def corner(r, c):
        angle, t = math.radians(start + (end - start) * c / columns), r / rows
        radius = wide[1] + (wide[0] - wide[1]) * t ** 1.2
        at = (math.sin(angle) * radius, top + (low - top) * t, math.cos(angle) * radius * 0.88 - 0.05)
        return at, color, follows(0.85 * t ** 0.7), place(PLATES, (0.04 + 0.4 * c / columns), t * 0.66)
    grid = [[corner(r, c) for c in range(columns + 1)] for r in range(rows + 1)]
    him.sheet("armour", grid, shades=True)
    him.sheet("armour", [[((at[0] * 1.02, at[1] + up, at[2] * 1.02), "#FFFFFF", weights, place(TRIM, c / columns * 0.6, down)) for c, (at, _, weights, _) in enumerate(grid[-1])]
                         for up, down in ((0.16, 0), (-0.14, 1))], back="#8A6630")


def helmet(him, steel, plume="#D23B30"):
    bone = {"head": 1}
    def tilted(point): return point[0], point[1] + 0.1 * point[2], point[2]
    him.tube("helmet", [Ring((0, 10.25, 0.02), 1.0, 1.04, "#D0D0D0", bone), Ring((0, 10.7, 0.02), 0.98, 1.02, "#FFFFFF", bone), Ring((0, 11.15, 0), 0.8, 0.84, "#FFFFFF", bone), Ring((0, 11.5, 0), 0.46, 0.48, "#FFFFFF", bone),
                        Ring((0, 11.66, 0), 0.2, 0.2, "#FFFFFF", bone)], 14, change=tilted)
    him.tube("helmet_trim", [Ring((0, 10.08, 0.03), 1.12, 1.17, "#FFFFFF", bone), Ring((0, 10.42, 0.03), 1.04, 1.09, "#FFFFFF", bone), Ring((0, 10.46, 0.03), 0.9, 0.95, "#FFFFFF", bone)], 14, change=tilted,
             texture=lambda around, up: place(TRIM, around, 1 - min(1, up * 1.1)), front=0)
    def flap(r, c):
        angle, t = math.radians(58 + 244 * c / 10), r / 3
        radius = 1.02 + 0.32 * t * t
        return (math.sin(angle) * radius, 10.2 + math.cos(angle) * 0.1 - 1.5 * t, math.cos(angle) * radius * 1.02), steel, bone, place(PLATES, abs(c / 5 - 1) * 0.9, t * 0.5)
    him.sheet("helmet_trim", [[flap(r, c) for c in range(11)] for r in range(4)], back="#7A5A48", shades=True)
    for color, size, z in (("#8A6630", 0.3, 1.13), ("#FFFFFF", 0.27, 1.17)):
        ring = [(math.cos(i * math.pi / 4), math.sin(i * math.pi / 4)) for i in range(8)]
        him.face("helmet_trim", [(size * a, 10.62 + size * b, z - 0.12 * b) for a, b in ring], color, bone, [place(MIRROR, 0.5 + 0.46 * a, 0.5 - 0.46 * b) for a, b in ring])
    him.tube("helmet_trim", [Ring((0, 11.6, 0), 0.24, 0.24, "#C9973F", bone), Ring((0, 11.75, 0), 0.2, 0.2, "#F0CC70", bone), Ring((0, 11.85, 0), 0.1, 0.1, "#C9973F", bone), Ring((0, 12.2, 0), 0.12, 0.12, "#F0CC70", bone)], 6, ends=(False, True))
    him.bone("plume", "head", (0, 12.1, 0))
    him.spring("plume", (0, 12.6, -1.2), stiff=0.12, loose=0.88)
    him.tube("helmet_trim", [Ring(at, wide, deep, color, {"plume": 1}) for at, wide, deep, color in (
        ((0, 12.05, 0), 0.1, 0.1, "#8E2620"), ((0, 12.55, -0.02), 0.36, 0.3, plume), ((0, 13.0, -0.4), 0.46, 0.4, plume), ((0, 12.95, -1.05), 0.46, 0.4, plume), ((0, 12.4, -1.6), 0.36, 0.3, plume),
        ((0, 11.5, -1.8), 0.05, 0.05, "#A62F26"))], 7, level=False, shades=False)


def hair(him):
    """Adds hair with a bun, for those without a helmet."""
    bone = {"head": 1}
    def hairline(point): return point[0], point[1] + max(0, point[2]) * (0.5 if point[1] < 10 else 0.12) - (0.4 if point[2] < -0.3 and point[1] < 9.6 else 0), point[2]
    him.tube("hair", [Ring((0, 9.5, 0.04), 0.92, 0.95, "#A0A0A0", bone), Ring((0, 9.92, 0.05), 0.96, 0.99, "#FFFFFF", bone), Ring((0, 10.35, 0.02), 0.92, 0.96, "#FFFFFF", bone),
                      Ring((0, 10.66, -0.02), 0.7, 0.75, "#FFFFFF", bone), Ring((0, 10.84, -0.06), 0.3, 0.34, "#D0D0D0", bone)], 14, change=hairline)
    him.tube("hair", [Ring((0, 10.75, -0.1), 0.24, 0.24, "#A0A0A0", bone), Ring((0, 11.0, -0.1), 0.38, 0.38, "#FFFFFF", bone), Ring((0, 11.34, -0.12), 0.34, 0.34, "#FFFFFF", bone), Ring((0, 11.5, -0.12), 0.14, 0.14, "#FFFFFF", bone)],
             8, ends=(False, True))


def crown(him):
    """Adds a small crown around the bun, with a pin."""
    bone = {"head": 1}
    def points(point): return point[0], point[1] + (0.5 * max(0, math.cos(4 * math.atan2(point[0], point[2]))) if point[1] > 11.2 else 0), point[2]
    him.tube("crown", [Ring((0, 10.68, -0.08), 0.5, 0.5, "#B98433", bone), Ring((0, 10.84, -0.08), 0.52, 0.52, "#FFE7A0", bone), Ring((0, 11.28, -0.08), 0.6, 0.6, "#F0CC70", bone),
                       Ring((0, 11.05, -0.08), 0.5, 0.5, "#B98433", bone)], 16, change=points, front=0)
    him.tube("crown", [Ring((-0.95, 11.05, -0.1), 0.07, 0.07, "#F0CC70", bone), Ring((0.95, 11.05, -0.1), 0.07, 0.07, "#F0CC70", bone)], 4, level=False, ends=(True, True))


def turban(him):
    """Adds a cloth around the head, with a knot and two ends at the back."""
    bone = {"head": 1}
    def tilted(point): return point[0], point[1] + 0.18 * point[2], point[2]
    him.tube("turban", [Ring((0, 10.0, 0.04), 0.98, 1.0, "#A0A0A0", bone), Ring((0, 10.14, 0.04), 1.12, 1.15, "#FFFFFF", bone), Ring((0, 10.36, 0.03), 1.1, 1.13, "#F0F0F0", bone), Ring((0, 10.42, 0.03), 1.0, 1.03, "#B0B0B0", bone),
                        Ring((0, 10.56, 0.02), 1.06, 1.09, "#FFFFFF", bone), Ring((0, 10.8, 0), 0.96, 0.99, "#F0F0F0", bone), Ring((0, 11.02, -0.04), 0.62, 0.66, "#FFFFFF", bone), Ring((0, 11.08, -0.06), 0.3, 0.34, "#FFFFFF", bone)],
             14, change=tilted)
    him.tube("turban", [Ring((0, 10.05, -1.05), 0.12, 0.12, "#C0C0C0", bone), Ring((0, 10.15, -1.24), 0.26, 0.24, "#FFFFFF", bone), Ring((0, 10.25, -1.38), 0.08, 0.08, "#FFFFFF", bone)], 6, level=False)
    for x in (1, -1):
        him.sheet("turban", [[((x * 0.2 + a * w, y, z), color, {"head": 1}) for a in (0.5, -0.5)] for y, z, w, color in
                             ((10.1, -1.2, 0.14, "#D0D0D0"), (9.6, -1.42, 0.36, "#FFFFFF"), (9.0, -1.4, 0.4, "#F0F0F0"), (8.5, -1.56, 0.46, "#E0E0E0"))], back="#C0C0C0")


def beard(him, name, tip):
    """Adds a beard and moustache as a material; `tip` is the height of the beard's end."""
    hangs = {"beard": 1} if tip < 7.8 else {"head": 1}
    long = 8.7 - tip
    rows = [(8.92, 0.78, 78, 1.02, {"head": 1}), (8.66, 0.62, 66, 0.98, {"head": 1}), (8.62 - long * 0.35, 0.3, 40, 0.96, {"head": 1, **hangs}), (8.62 - long * 0.7, 0.1, 26, 1.05, hangs), (tip, 0, 6, 1.0, hangs)]
    grid = []
    for r, (y, rise, spread, radius, weights) in enumerate(rows):
        angles = [math.radians(spread * (c / 4 - 1)) for c in range(9)]
        grid.append([((math.sin(a) * 0.9 * radius, y + rise * (c / 4 - 1) ** 2, 0.14 + 0.93 * radius * math.cos(a) + (0.1 * r if long > 1.5 else 0.03 * r)), "#FFFFFF" if (c + r) % 2 else "#D8D8D8", weights) for c, a in enumerate(angles)])
    him.sheet(name, grid, back="#909090")
    for x in (1, -1):
        him.tube(name, [Ring((0.02 * x, 9.24, 1.1), 0.05, 0.05, weights={"head": 1}), Ring((0.2 * x, 9.2, 1.1), 0.1, 0.07, weights={"head": 1}), Ring((0.42 * x, 9.02, 0.98), 0.08, 0.06, weights={"head": 1}),
                        Ring((0.52 * x, 8.72, 0.9), 0.02, 0.02, weights={"head": 1})], 5, level=False)


def general_figure():
    him = Figure("general_figure", picture=painted(lambda picture: (face_of_man(picture), eyes(picture))))
    him.colors = {"skin": "#FFDBB8", "coat": "#3E6C93", "cape": "#B5342C", "helmet": "#D6DDE1", "hair": "#2B2120", "crown": "#FFFFFF", "turban": "#D9A72F",
                  **{name: "#2B2120" for name in ("beard_short", "beard", "beard_long")}}
    skeleton(him)
    head(him)
    legs(him)
    arms(him, "coat", "#A9B2B8")
    skirt(him, "coat", 2.3, 5.9, (1.75, 1.15))
    body, hips, bone = {"body": 1}, {"hips": 1}, {"head": 1}
    steel = "#BFC9D1"
    him.tube("armour", [Ring((0, 5.7, 0), 1.14, 0.92, steel, {"hips": 1, "body": 1}, 0.2), Ring((0, 6.5, 0), 1.24, 0.98, steel, body, 0.2), Ring((0, 7.4, 0.02), 1.48, 1.1, steel, body, 0.25),
                        Ring((0, 8.05, 0), 1.3, 0.92, steel, body, 0.2), Ring((0, 8.4, 0), 0.78, 0.7, steel, body)], 14, texture=plates(5), front=0)
    # belt and collar
    him.tube("armour", [Ring((0, 5.5, 0), 1.24, 1.02, "#7A261F", {"hips": 1, "body": 1}, 0.2), Ring((0, 5.6, 0), 1.3, 1.08, "#B03A2E", {"hips": 1, "body": 1}, 0.2), Ring((0, 6.0, 0), 1.28, 1.06, "#C4463A", {"hips": 1, "body": 1}, 0.2),
                        Ring((0, 6.08, 0), 1.16, 0.94, "#C4463A", {"hips": 1, "body": 1}, 0.2)], 14)
    him.tube("coat", [Ring((0, 8.15, 0.02), 0.98, 0.86, "#C0C0C0", body), Ring((0, 8.5, 0.06), 0.86, 0.84, "#FFFFFF", body), Ring((0, 8.72, 0.04), 0.66, 0.66, "#FFFFFF", body), Ring((0, 8.6, 0.04), 0.54, 0.54, "#A0A0A0", body)], 12)
    # the mirror on his chest, and the buckle
    for y, z, size, bones in ((7.2, 1.16, 0.52, body), (5.8, 1.13, 0.3, {"hips": 1, "body": 1})):
        ring = [(math.cos(i * math.pi / 6), math.sin(i * math.pi / 6)) for i in range(12)]
        him.face("armour", [(size * a, y + size * b, z) for a, b in ring], "#FFFFFF", bones, [place(MIRROR, 0.5 + 0.46 * a, 0.5 - 0.46 * b) for a, b in ring])
        for (a, b), (c, d) in zip(ring, ring[1:] + ring[:1]):
            him.face("armour", [(size * a, y + size * b, z), (size * a * 1.05, y + size * b * 1.05, z - 0.2), (size * c * 1.05, y + size * d * 1.05, z - 0.2), (size * c, y + size * d, z)], "#B98433", bones)
    # shoulders: two rows of plates with a golden rim
    for side, x in sides():
        arm = "arm_" + side
        him.tube("armour", [Ring((0.95 * x, 8.5, 0), 0.3, 0.6, steel, body), Ring((1.5 * x, 8.34, 0), 0.62, 0.84, steel, {"body": 1, arm: 2}), Ring((1.95 * x, 7.6, 0), 0.72, 0.9, steel, {arm: 1}),
                            Ring((2.12 * x, 6.95, 0), 0.74, 0.92, steel, {arm: 1})], 10, level=False, texture=lambda around, down: place(PLATES, around * 0.8, 0.5 * down), front=0)
        him.tube("armour", [Ring((2.1 * x, 7.02, 0), 0.76, 0.94, "#F0CC70", {arm: 1}), Ring((2.17 * x, 6.78, 0), 0.78, 0.96, "#C9973F", {arm: 1}), Ring((2.13 * x, 6.9, 0), 0.62, 0.8, "#8A6630", {arm: 1})], 10, level=False, front=0)
    for start, end in ((8, 62), (-62, -8), (74, 150), (-150, -74)):
        panel(him, start, end, 5.75, 3.0, steel)
    helmet(him, steel)
    hair(him), crown(him), turban(him)
    him.bone("beard", "head", (0, 8.75, 0.95))
    him.spring("beard", (0, 6.6, 1.35), stiff=0.14, loose=0.8)
    for name, tip in (("beard_short", 8.3), ("beard", 7.75), ("beard_long", 6.0)): beard(him, name, tip)
    cape(him)
    spear(him)
    him.grow("head", 1.14)
    general_clips(him)
    return him


def breeze(seconds, back=1.0):
    """Returns a wind that moves capes to and fro once per clip."""
    return lambda now: (0.8 * math.sin(2 * math.pi * now / seconds), 0, -back - 0.9 * math.sin(2 * math.pi * now / seconds + 1) - 0.4 * math.sin(4 * math.pi * now / seconds))


# He leans on his spear, the other hand on his belt.
AT_EASE = {"hips.at": (0.12, -0.12, 0), "hips": (0, -6, -2), "body": (-2, 4, 3), "head": (0, 4, -2), "foot_left.at": (0.25, 0, 0.35), "foot_left": (0, 22, 0), "foot_right.at": (-0.2, 0, -0.1), "foot_right": (0, -24, 0),
           "hand_right.at": (-2.95, 5.9, 1.25), "weapon": (0, 0, 0), "hand_left.at": (1.62, 5.75, 0.75), "hold_left": (0, 0, 0)}
# He stands ready for battle, with both hands on the spear.
ON_GUARD = {**AT_EASE, "hips.at": (0, -0.4, 0), "hips": (4, -38, 0), "body": (4, -6, 0), "head": (-4, 40, 0), "foot_left.at": (0.1, 0, 1.0), "foot_left": (0, 10, 0), "foot_right.at": (-0.3, 0, -1.0), "foot_right": (0, -60, 0),
            "hand_right.at": (-1.5, 5.7, -0.3), "weapon": (66, 10, 0), "hold_left": (2.6, 1, 0)}


def running(seconds, stance, stride=1.0):
    """Returns the keys of a run, with one step of each foot."""
    keys = {0: {key: value for key, value in stance.items() if not key.startswith(("foot", "hips.at"))}}
    for name, start in (("foot_left", 0), ("foot_right", 0.5)):
        for at, place in ((0, (0, 0.1, 1.7)), (0.2, (0, 0, 0.3)), (0.5, (0, 0.5, -2.0)), (0.66, (0, 1.6, -1.5)), (0.86, (0, 1.1, 1.2))):
            keys.setdefault(seconds * ((at + start) % 1), {})[name + ".at"] = tuple(v * stride for v in place)
        for at, angle in ((0, -20), (0.12, 0), (0.34, 6), (0.5, 50), (0.68, 64), (0.88, -8)):
            keys.setdefault(seconds * ((at + start) % 1), {})[name] = (angle, 0, 0)
    for at, height in ((0.07, -0.5), (0.3, 0.2), (0.57, -0.5), (0.8, 0.2)): keys.setdefault(seconds * at, {})["hips.at"] = (0, height * stride, 0.2)
    return keys


def fallen(him, seconds=0.5):
    lying = {"hips.at": (0, -4.3, -1.4), "hips": (-86, 12, 0), "body": (-3, 0, 0), "head": (-10, 24, 0), "arm_right": (-20, 0, -60), "forearm_right": (-24, 0, 0), "arm_left": (-14, 0, 56), "forearm_left": (-30, 0, 0),
             "leg_left": (-34, 0, 10), "shin_left": (58, 0, 0), "leg_right": (-4, 0, -12), "shin_right": (8, 0, 0), "foot_left": (10, 0, 0), "foot_right": (30, 0, 0), "weapon": (-90, 50, 0)}
    him.clip("die", seconds, {
        0: {"hips": (0, -10, 0), "leg_left": (-16, 0, 0), "shin_left": (16, 0, 0), "leg_right": (4, 0, 0), "shin_right": (8, 0, 0), "arm_right": (-30, 0, -10), "forearm_right": (-50, 0, 0), "arm_left": (-20, 0, 0), "weapon": (10, 0, 0)},
        seconds * 0.26: {"hips.at": (0, -0.4, -0.8), "hips": (-20, -4, 0), "body": (-18, 0, 0), "head": (26, 0, 0), "arm_right": (-80, 0, -40), "arm_left": (-80, 0, 40), "leg_left": (-50, 0, 6), "shin_left": (50, 0, 0), "weapon": (-30, 10, -20)},
        seconds * 0.78: lying, seconds * 0.88: {"hips.at": (0, -4.0, -1.45), "hips": (-82, 12, 0)}, seconds: lying}, repeat=False)


def general_clips(him):
    him.clip("idle", 3.4, {0: AT_EASE, 1.7: {**AT_EASE, "hips.at": (0.16, -0.2, 0), "body": (1, 3, 3), "head": (-3, 14, -1), "hand_left.at": (1.66, 5.68, 0.78)}, 2.5: {"head": (1, -6, -2)}}, rate=5, wind=breeze(3.4))

    low = {"hips": (10, 8, 0), "body": (12, -14, 0), "head": (-18, 6, 0), "hand_right.at": (-2.5, 5.2, -0.6), "weapon": (64, 6, 0), "arm_left": (-50, 0, 10), "forearm_left": (-80, 0, 0)}
    run = running(0.8, low)
    run[0.4] |= {"hips": (10, -8, 0), "body": (12, 14, 0), "head": (-18, -6, 0), "hand_right.at": (-2.5, 5.5, 0.6), "weapon": (70, 2, 0), "arm_left": (40, 0, 14), "forearm_left": (-50, 0, 0)}
    him.clip("run", 0.8, run, wind=(0, 1, -9))

    him.clip("atk1", 0.7, {  # draws the spear back, and thrusts it forward with a lunge
        0: ON_GUARD,
        0.2: {**ON_GUARD, "hips.at": (-0.1, -0.7, -0.9), "hips": (-4, -64, 0), "body": (-6, -12, 0), "head": (2, 70, 0), "hand_right.at": (-1.7, 6.6, -2.3), "weapon": (86, 6, 0)},
        0.34: {"hips.at": (0, -1.1, 1.7), "hips": (14, 10, 0), "body": (14, 22, 0), "head": (-22, -26, 0), "foot_left.at": (0.2, 0, 3.0), "foot_right": (34, -30, 0), "hand_right.at": (-0.7, 6.4, 4.2), "weapon": (89, 2, 0), "hold_left": (1.4, 1, 0)},
        0.44: {"hips.at": (0, -1.15, 1.75), "hand_right.at": (-0.7, 6.3, 4.3), "weapon": (91, 2, 0), "foot_left.at": (0.2, 0, 3.0), "foot_right": (34, -30, 0), "hold_left": (1.4, 1, 0)},
        0.7: ON_GUARD}, repeat=False, rate=20)

    him.clip("atk2", 0.7, {  # sweeps the spear from right to left
        0: ON_GUARD,
        0.2: {**ON_GUARD, "hips.at": (0, -0.7, -0.5), "hips": (0, -70, 0), "body": (-4, -24, 0), "head": (0, 80, 0), "hand_right.at": (-3.2, 6.6, -1.4), "weapon": (80, -128, 0), "hold_left": (2.0, 1, 0)},
        0.4: {"hips.at": (0, -0.9, 0.8), "hips": (6, 34, 0), "body": (10, 34, 0), "head": (-8, -50, 0), "foot_right.at": (-0.6, 0, 1.2), "foot_right": (0, 0, 0), "hand_right.at": (0.3, 6.0, 2.9), "weapon": (92, 76, 0), "hold_left": (-1.4, 1, 0)},
        0.5: {"hips": (6, 40, 0), "weapon": (94, 92, 0), "foot_right.at": (-0.6, 0, 1.2), "foot_right": (0, 0, 0)},
        0.7: ON_GUARD}, repeat=False, rate=20)

    him.clip("skill", 1.6, {  # whirls the spear above his head, leaps and strikes the ground
        0: ON_GUARD,
        0.22: {**ON_GUARD, "hips.at": (0, -1.3, -0.3), "hips": (12, -30, 0), "body": (10, -10, 0), "head": (-14, 30, 0), "hand_right.at": (-1.6, 6.2, 1.6), "weapon": (88, -80, 0), "hold_left": (2, 1, 0)},
        0.42: {"hips.at": (0, 0, 0), "hips": (-4, 0, 0), "body": (-6, 0, 0), "head": (-14, 0, 0), "hand_right.at": (-0.5, 11.0, 0.9), "weapon": (90, 60, 0), "hold_left": (0, 0, 0), "hand_left.at": (3.4, 6.8, 1.2)},
        0.95: {"hips.at": (0, 0.2, 0.2), "hips": (-10, -10, 0), "body": (-12, 0, 0), "hand_right.at": (-0.6, 11.1, 0.4), "weapon": (80, 720, 0), "hand_left.at": (3.2, 7.4, 1.0), "hold_left": (0, 0, 0), "foot_left.at": (0.1, 0, 1.0), "foot_right.at": (-0.3, 0, -1.0)},
        1.06: {"hips.at": (0, 2.3, 1.2), "foot_left.at": (0.2, 2.6, 1.6), "foot_right.at": (-0.4, 2.2, -1.4), "foot_right": (40, -30, 0), "weapon": (-20, 720, 0), "hold_left": (1.8, 0.6, 0)},
        1.2: {"hips.at": (0, -2.1, 1.8), "hips": (24, 0, 0), "body": (26, 6, 0), "head": (-36, 0, 0), "foot_left.at": (0.4, 0, 3.2), "foot_right.at": (-0.4, 0.2, -0.8), "foot_right": (50, -20, 0), "hand_right.at": (-0.6, 3.9, 4.2), "weapon": (96, 720, 0), "hold_left": (1.8, 1, 0)},
        1.36: {"hips.at": (0, -2.0, 1.8), "hips": (24, 0, 0), "body": (24, 6, 0), "foot_left.at": (0.4, 0, 3.2), "foot_right.at": (-0.4, 0.2, -0.8), "foot_right": (50, -20, 0), "hand_right.at": (-0.6, 4.0, 4.2), "weapon": (95, 720, 0), "hold_left": (1.8, 1, 0)},
        1.6: {**ON_GUARD, "weapon": (66, 730, 0)}}, repeat=False, rate=20)

    him.clip("show", 1.6, {  # whirls the spear at his side, and sets it down with a stamp
        0: AT_EASE,
        0.2: {**AT_EASE, "hips.at": (0, -0.5, -0.1), "hips": (4, -24, 0), "body": (6, -8, 0), "head": (0, 26, 0), "hand_right.at": (-2.7, 6.6, 1.9), "weapon": (-20, 0, 0), "hand_left.at": (2.6, 5.6, 1.6)},
        0.85: {"hips.at": (0, -0.1, 0.1), "hips": (0, 10, 0), "body": (-6, 6, 0), "head": (0, -10, 0), "hand_right.at": (-2.9, 8.2, 2.2), "weapon": (700, 0, 0), "hand_left.at": (3.3, 7.2, 1.4), "foot_right.at": (-0.2, 0, -0.1)},
        1.0: {"hips.at": (0.1, 0.1, 0), "foot_right.at": (-0.3, 1.1, 0.6), "hand_right.at": (-2.9, 8.4, 1.6), "weapon": (722, 0, 0)},
        1.14: {"hips.at": (0.05, -0.5, 0.1), "hips": (3, -8, -2), "body": (6, 2, 2), "head": (-6, 6, 0), "foot_right.at": (-0.2, 0, -0.1), "hand_right.at": (-2.95, 5.7, 1.3), "weapon": (720, 0, 0), "hand_left.at": (2.0, 5.2, 1.2)},
        1.3: {"hand_right.at": (-2.95, 5.9, 1.25)},
        1.6: {**AT_EASE, "weapon": (720, 0, 0)}}, repeat=False, rate=20, wind=breeze(1.6))

    fallen(him)


FIGURES = {figure.__name__: figure for figure in (foot_soldier, general_figure)}

if __name__ == "__main__":
    for name in sys.argv[1:] or FIGURES:
        FIGURES[name]().write(FOLDER / f"{name}.glb")
