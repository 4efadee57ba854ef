#!/usr/bin/env python3
"""Makes the figures in content/models that are glTF files (.glb): soldiers, generals and lords.

usage: scripts/figures.py [name ...]

The files are stored in git. To use the export of a 3D tool instead, replace the file, and remove the figure from FIGURES below. The
new figure needs the same height, and the same names of materials, bones and clips.
"""
import math
import pathlib
import sys

sys.dont_write_bytecode = True
from gltf import Figure, Picture, rotated, turn

FOLDER = pathlib.Path(__file__).parent.parent / "content/models"
SIDES = (("left", 1), ("right", -1))  # names, and signs of x

SKIN, STEEL, LEATHER, BOOTS, RED = "#FFD9B4", "#BFC9D1", "#94694A", "#3B2E2A", "#C4463A"
GOLD, BRASS, BRONZE = "#F0CC70", "#C9973F", "#8A6630"  # from light to dark


def circle(corners): return [(math.cos(2 * math.pi * i / corners), math.sin(2 * math.pi * i / corners)) for i in range(corners)]


# --- soldiers --------------------------------------------------------------------------------------------------------------------

def soldier(name, under=None):
    """Returns a soldier without weapons. His side's colour tints the material "coat". `under` is the bone that carries him."""
    him = Figure(name, scale=0.46)
    him.darkness = 0.25  # battles show him from behind, in the shade
    if under: him.bone(under, None, (0, 3, 0))
    him.bone("hips", under, (0, 1.8, 0))
    him.bone("body", "hips", (0, 2.05, 0))
    him.bone("head", "body", (0, 3.5, 0.02))
    for side, x in SIDES:
        him.bone("arm_" + side, "body", (0.8 * x, 3.2, 0))
        him.bone("forearm_" + side, "arm_" + side, (1.08 * x, 2.5, 0))
        him.bone("leg_" + side, "hips", (0.4 * x, 1.75, 0))
        him.bone("shin_" + side, "leg_" + side, (0.43 * x, 0.98, 0.05))
        him.bone("foot_" + side, "shin_" + side, (0.45 * x, 0.22, 0))

    for side, x in SIDES:
        leg, shin, foot, arm, forearm = ({part + side: 1} for part in ("leg_", "shin_", "foot_", "arm_", "forearm_"))
        him.tube("figure", leg, [((0.4, 1.75, 0), 0.4, 0.42, "#8A7C70"), ((0.43, 1.0, 0.04), 0.36, 0.38, "#7A6E64", leg | shin),
                                 ((0.45, 0.3, 0), 0.27, 0.3, "#3E3A38", shin | foot)], 6, flip=x)
        him.tube("figure", foot, [((0.45, 0, 0.13), 0.3, 0.48, "#4A403A"), ((0.45, 0.42, 0), 0.26, 0.28, "#5B4E46")], 6,
                 ends=(False, True), flip=x)
        him.tube("coat", arm, [((0.9, 3.1, 0), 0.4, 0.4), ((1.14, 2.6, 0), 0.38, 0.4, "#D0D0D0", {"arm_" + side: 3} | forearm)], 6,
                 level=False, flip=x)
        him.tube("figure", arm, [((0.56, 3.5, 0), 0.2, 0.3, "#B9C2C7", arm | {"body": 1}), ((0.92, 3.36, 0), 0.42, 0.46, "#B9C2C7"),
                                 ((1.14, 2.94, 0), 0.48, 0.52, "#8E989C")],
                 6, level=False, flip=x)
        him.tube("figure", forearm, [((1.06, 2.68, 0), 0.26, 0.28, LEATHER, arm | forearm), ((1.23, 1.98, 0.05), 0.22, 0.23, LEATHER),
                                     ((1.24, 1.97, 0.05), 0.25, 0.27, SKIN),
                                     ((1.26, 1.68, 0.08), 0.17, 0.2, SKIN)], 6, level=False, ends=(False, True), flip=x)

    # The coat ends in a wide skirt, so that his side's colour can be seen well from above.
    hips, body, head, skirt = {"hips": 1}, {"body": 1}, {"head": 1}, {"hips": 3, "leg_left": 1, "leg_right": 1}
    him.tube("coat", skirt, [(1.0, 1.02, 0.88, "#B4B4B4"), (1.2, 0.97, 0.83, "#F0F0F0"), (2.0, 0.72, 0.58, "#FFFFFF", hips)], 8, 0.3)
    him.tube("coat", body, [(2.0, 0.72, 0.58, "#E0E0E0", hips | body), (2.95, 0.92, 0.68), (3.42, 0.66, 0.5)], 8, 0.3)
    him.tube("figure", hips | body, [(1.86, 0.84, 0.7, "#5A3A28"), (2.16, 0.82, 0.68, "#8A5A3C"), (2.2, 0.6, 0.5, "#8A5A3C")], 8, 0.3)
    him.tube("figure", body, [(3.34, 0.72, 0.58, "#E8DCC0"), ((0, 3.62, 0.02), 0.44, 0.44, "#E8DCC0", body | head)], 8)
    him.tube("figure", head, [((0, 3.52, 0.1), 0.4, 0.4, SKIN), ((0, 3.68, 0.06), 0.57, 0.6, SKIN), (4.4, 0.56, 0.58, SKIN)], 8,
             0.2).darkness = 0.3
    for x in (0.21, -0.21):
        him.face("figure", head, [(x + a, 3.98 + b, 0.645) for a, b in ((-0.075, -0.12), (0.075, -0.12), (0.075, 0.12),
            (-0.075, 0.12))], "#2E2420")
    return him


def helmet_of_soldier(him):
    head = {"head": 1}
    def tilted(point): return point[0], point[1] + 0.16 * max(0, point[2]), point[2]
    him.tube("coat", head, [(4.14, 0.84, 0.86, "#B8B8B8"), (4.3, 0.74, 0.76), (4.8, 0.58, 0.6), (5.1, 0.14, 0.14)], 8, change=tilted)
    him.tube("figure", head, [(4.08, 0.88, 0.9, BRASS), (4.24, 0.8, 0.82, GOLD)], 8, change=tilted)
    him.tube("figure", head, [((0, 3.42, -0.4), 0.76, 0.56, "#6E7478"), ((0, 4.3, -0.12), 0.66, 0.58, "#A4ACB0")], 8)
    him.tube("figure", head, [(5.02, 0.16, 0.16, BRASS), (5.18, 0.1, 0.1, BRASS), ((0, 5.38, -0.05), 0.27, 0.27, "#D8443A")], 5,
             ends=(False, True))


def foot_soldier():
    him = soldier("foot_soldier")
    helmet_of_soldier(him)
    him.bone("sword", "forearm_right", (-1.24, 1.86, 0.06))
    him.bone("shield", "forearm_left", (1.24, 2.1, 0.1))
    him.free = {"sword", "shield"}
    def held(y): return -1.24, 1.86 + y, 0.06
    sword, shield = {"sword": 1}, {"shield": 1}
    him.tube("figure", sword, [(held(-0.42), 0.11, 0.11, BRASS), (held(0.26), 0.1, 0.1, "#6B4630")], 4, ends=(True, False),
             shades=False)
    him.box("figure", sword, held(0.22), (0.26, 0.16, 0.7), GOLD, shades=False)
    him.tube("figure", sword, [(held(0.3), 0.1, 0.3, "#D4DCE0"), (held(2.3), 0.08, 0.26), (held(2.8), 0.01, 0.02)], 4, smooth=False,
             shades=False)
    him.tube("figure", shield, [((1.24, 2.1, 0.1 + z), wide, wide * 1.25, color) for z, wide, color in
                                ((0.2, 0.94, LEATHER), (0.34, 0.96, "#D0A45A"), (0.38, 0.8, "#A8402E"), (0.5, 0.3, "#B84A34"),
                                 (0.64, 0.12, GOLD))],
             8, ends=(True, True), level=False, smooth=False)

    # He stands behind his shield, with bent knees.
    stance = {"hips.at": (0, -0.1, 0), "hips": (0, -14, 0), "body": (4, 0, 0), "head": (0, 12, 0), "foot_left.at": (0.04, 0, 0.26),
              "foot_right.at": (-0.08, 0, -0.24),
              "foot_left": (0, 4, 0), "foot_right": (0, -30, 0), "arm_left": (-24, 0, 4), "forearm_left": (-52, -30, 0),
              "shield": (0, 8, 0),
              "arm_right": (-12, 0, -14), "forearm_right": (-80, 0, 0), "sword": (16, 0, 20)}
    him.clip("idle", 3, {0: stance, 1.4: {**stance, "hips.at": (0.03, -0.17, 0), "body": (6, -3, 0), "head": (-1, 22, 0),
                                          "arm_right": (-8, 0, -10), "sword": (24, 0, 14)}, 2.2: {"head": (2, 4, 0)}}, rate=5)
    run = running(0.8, {**stance, "hips": (8, 14, 0), "body": (10, -24, 0), "head": (-12, 8, 0), "arm_right": (26, 0, -8),
                        "sword": (34, 0, 16), "forearm_right": (-66, 0, 0), "arm_left": (-34, 0, 6)}, 0.46)
    run[0.4] |= {"hips": (8, -14, 0), "body": (10, 20, 0), "head": (-12, -6, 0), "arm_right": (-30, 0, -6), "sword": (48, 0, 8),
                 "arm_left": (-14, 0, 8)}
    him.clip("run", 0.8, run)

    him.clip("atk1", 0.9, {
        0: stance,
        0.36: {**stance, "hips.at": (-0.1, -0.2, -0.22), "hips": (0, -40, 0), "body": (-8, -18, 0), "head": (4, 46, 0),
               "arm_right": (-150, 0, -16), "forearm_right": (-50, 0, 0), "sword": (-58, 0, 14)},
        0.5: {"hips.at": (0.05, -0.34, 0.5), "hips": (10, 26, 0), "body": (16, 20, 0), "head": (-14, -30, 0),
              "foot_right.at": (-0.1, 0, 0.5), "arm_right": (-66, 0, 6), "forearm_right": (-8, 0, 0),
              "sword": (98, 10, 0), "arm_left": (6, 0, 22), "shield": (0, 50, 0)},
        0.6: {"hips": (10, 30, 0), "arm_right": (-40, 20, 10), "sword": (118, 20, 0), "foot_right.at": (-0.1, 0, 0.5)},
        0.9: stance}, repeat=False)
    planted = {"foot_left.at": (0.1, 0, 1.1), "foot_right.at": (-0.1, 0, -0.2), "foot_right": (30, -20, 0), "foot_left": (0, 0, 0)}
    him.clip("skill", 1.2, {  # leaps, and strikes down with all his weight
        0: stance,
        0.22: {**stance, "hips.at": (0, -0.5, -0.1), "hips": (14, -20, 0), "body": (14, -10, 0), "head": (-20, 20, 0),
               "arm_right": (-40, 0, -30), "forearm_right": (-90, 0, 0), "sword": (50, -60, 0)},
        0.5: {"hips.at": (0, 0.95, 0.35), "hips": (-12, -30, 0), "body": (-14, -10, 0), "head": (10, 36, 0), "arm_right": (-172, 0, -8),
              "forearm_right": (-36, 0, 0), "sword": (-50, 0, 4),
              "arm_left": (-50, 0, 40), "shield": (-20, 30, 0), "foot_left.at": (0.04, 1.2, 0.5), "foot_right.at": (-0.08, 0.9, -0.5),
              "foot_right": (50, -20, 0), "foot_left": (20, 0, 0)},
        0.7: {**planted, "hips.at": (0, -0.62, 0.75), "hips": (26, 16, 0), "body": (24, 8, 0), "head": (-36, -20, 0),
              "arm_right": (-70, 0, 0), "forearm_right": (-6, 0, 0), "sword": (112, 0, 0),
              "arm_left": (20, 0, 40), "shield": (0, 60, 0)},
        0.86: {**planted, "hips.at": (0, -0.56, 0.72), "sword": (116, 0, 0), "arm_right": (-62, 0, 4)},
        1.2: stance}, repeat=False)
    falling(him, 0.31, {"sword": (24, 0, 8), "shield": (0, 8, 0)}, {"sword": (-88, 40, 0), "shield": (-80, 0, 20)})
    return him


def bowman():
    him = soldier("bowman")
    head = {"head": 1}
    def tilted(point): return point[0], point[1] + 0.16 * max(0, point[2]), point[2]
    him.tube("coat", head, [(4.1, 0.66, 0.7, "#B8B8B8"), (4.2, 0.76, 0.8), (4.5, 0.74, 0.78), (4.86, 0.5, 0.54), (4.98, 0.16, 0.2)], 8,
             ends=(False, True), change=tilted)  # a cap, with a knot at the back
    him.tube("coat", head, [((0, 4.3, -0.7), 0.14, 0.14), ((0, 4.36, -0.94), 0.24, 0.24), ((0, 3.7, -1.1), 0.2, 0.1),
                            ((0, 3.2, -1.12), 0.06, 0.04, "#C0C0C0")], 5, level=False)
    him.tube("figure", head, [((0, 3.75, -0.12), 0.58, 0.54, "#3A2A20"), ((0, 4.3, -0.08), 0.62, 0.6, "#3A2A20")], 8)
    quiver = {"body": 1}
    him.tube("figure", quiver, [((0.36, 1.9, -0.82), 0.24, 0.2, "#6B4630"), ((-0.3, 3.5, -0.86), 0.3, 0.24, LEATHER),
                                ((-0.34, 3.6, -0.86), 0.3, 0.24, GOLD)], 6, level=False, ends=(True, True))
    for x, z in ((-0.5, -0.8), (-0.34, -0.96), (-0.42, -0.74)):
        him.box("figure", quiver, (x, 3.55, z), (0.05, 0.5, 0.05), "#D8C8A0", (0, 0, 22), shades=False)
        him.box("figure", quiver, (x - 0.16, 3.95, z), (0.16, 0.36, 0.16), "#F4F0E4", (0, 0, 22), shades=False)
    him.bone("bow", "forearm_left", (1.24, 1.86, 0.06))
    him.bone("string", "bow", (1.24, 1.86, -0.34))
    him.free = {"bow"}
    bow = {"bow": 1}
    arc = [(1.24, 1.86 + 1.7 * t, 0.06 - 0.5 * t * t + (0.2 if abs(t) == 1 else 0)) for t in (-1, -0.75, -0.4, 0, 0.4, 0.75, 1)]
    him.tube("figure", bow, [(at, 0.09, 0.09, "#8A4634" if i % 6 else GOLD) for i, at in enumerate(arc)], 4, level=False, shades=False)
    for end, y in ((arc[0], -1), (arc[-1], 1)):
        x, top, z = end
        him.sheet("figure", [[((x + out, top, z), "#F4F0E4", bow) for out in (-0.03, 0.03)],
                             [((x + out, 1.86, -0.34), "#F4F0E4", {"string": 1}) for out in (-0.03, 0.03)]][::y], back="#F4F0E4")

    stance = {"hips.at": (0, -0.06, 0), "hips": (0, -40, 0), "body": (2, 0, 0), "head": (0, 36, 0), "foot_left.at": (0.04, 0, 0.3),
              "foot_right.at": (-0.08, 0, -0.24), "foot_left": (0, 0, 0), "foot_right": (0, -60, 0),
              "arm_left": (-34, 0, 16), "forearm_left": (-30, 0, 0), "bow": (20, 0, -14), "arm_right": (-10, 0, -14),
              "forearm_right": (-40, 0, 0), "string.at": (0, 0, 0)}
    him.clip("idle", 3, {0: stance, 1.4: {**stance, "hips.at": (0.03, -0.13, 0), "body": (5, -3, 0), "head": (-1, 46, 0),
                                          "bow": (26, 0, -12)}, 2.2: {"head": (2, 26, 0)}}, rate=5)
    run = running(0.8, {**stance, "hips": (8, 14, 0), "body": (10, -24, 0), "head": (-12, 8, 0), "arm_right": (36, 0, -10),
                        "forearm_right": (-66, 0, 0), "arm_left": (-44, 0, 12), "bow": (50, 0, -10)}, 0.46)
    run[0.4] |= {"hips": (8, -14, 0), "body": (10, 20, 0), "head": (-12, -6, 0), "arm_right": (-40, 0, -8), "arm_left": (0, 0, 16),
                 "bow": (64, 0, -10)}
    him.clip("run", 0.8, run)

    def shot(draw, lift, hold=0.2):
        """Returns the keys of a shot with the bow drawn at the time `draw`; `lift` raises the bow. He aims for `hold` more seconds."""
        aim = {**stance, "hips.at": (0, -0.12, -0.06), "hips": (0, -62, 0), "body": (-lift * 0.4, -14, 0), "head": (-lift * 0.3, 72, 0),
               "arm_left": (-84 - lift, 72, 0), "forearm_left": (0, 0, 0), "bow": (-lift, 0, 0)}
        return {0: stance, draw * 0.45: {**aim, "arm_right": (-84 - lift, 60, 0), "forearm_right": (-30, 0, 0), "string.at": (0, 0, 0)},
                draw: {**aim, "body": (-lift * 0.4 - 4, -20, 0), "arm_right": (-80 - lift, -30, 0), "forearm_right": (-128, 0, 0),
                       "string.at": (0, 0, -0.85)},
                draw + 0.05: {**aim, "string.at": (0, 0, 0.08), "arm_right": (-70 - lift, -60, 0), "forearm_right": (-100, 0, 0)},
                draw + hold: {**aim, "string.at": (0, 0, 0)}}
    # The game shows the arrow at the beginning of the clip. The blows of other soldiers land after 0.5 seconds.
    him.clip("atk1", 0.9, {**shot(0.1, 12, 0.4), 0.9: stance}, repeat=False, rate=20)
    him.clip("skill", 1.2, {**shot(0.7, 34), 1.2: stance}, repeat=False, rate=20)
    falling(him, 0.31, {"bow": (20, 0, -14), "string.at": (0, 0, 0)}, {"bow": (-80, 0, 30)})
    return him


# --- horses ----------------------------------------------------------------------------------------------------------------------

def horse(him, size=1.0, coat="#8A5A3C", mane="#3A2A22"):
    """Adds a horse that carries the figure; the bone `horse` is its body."""
    def at(x, y, z): return x * size, y * size, z * size
    def tube(weights, rings, sides=8, **how): return him.tube("figure", weights, [(at(*middle), wide * size, deep * size,
            *more) for middle, wide, deep, *more in rings], sides, **how)
    if "horse" not in him.bones: him.bone("horse", None, at(0, 3, 0))
    him.bone("neck", "horse", at(0, 3.3, 1.5))
    him.bone("muzzle", "neck", at(0, 4.95, 2.5))
    body, neck, muzzle, tail = {"horse": 1}, {"neck": 1}, {"muzzle": 1}, {"tail": 1}
    tube(body, [((0, 3.05, -2.1), 0.3, 0.4, coat), ((0, 3.05, -1.8), 0.72, 0.76, coat), ((0, 2.95, -1.0), 0.82, 0.86, coat),
                ((0, 2.85, 0), 0.8, 0.84, coat), ((0, 2.95, 1.0), 0.78, 0.86, coat), ((0, 3.15, 1.7), 0.56, 0.7, coat, body | neck),
                ((0, 3.75, 2.0), 0.42, 0.56, coat, neck), ((0, 4.6, 2.35), 0.32, 0.42, coat, neck),
                ((0, 5.05, 2.6), 0.28, 0.36, coat, neck | muzzle)], level=False, ends=(True, True))
    tube(muzzle, [((0, 5.2, 2.35), 0.28, 0.3, coat), ((0, 5.0, 2.75), 0.36, 0.4, coat), ((0, 4.7, 3.3), 0.28, 0.3, coat),
                  ((0, 4.5, 3.7), 0.22, 0.22, mane), ((0, 4.42, 3.84), 0.14, 0.14, mane)], 7, level=False, ends=(True, True))
    tube(muzzle, [((0, 4.78, 3.14), 0.32, 0.34, GOLD), ((0, 4.72, 3.26), 0.31, 0.33, GOLD)], 7, level=False)
    for x in (1, -1):
        tube(muzzle, [((0.2, 5.2, 2.5), 0.1, 0.08, coat), ((0.26, 5.62, 2.5), 0.02, 0.02, mane)], 4, flip=x, shades=False)
        him.box("figure", muzzle, at(0.32 * x, 4.98, 2.86), (0.06 * size, 0.1 * size, 0.12 * size), "#1E1512", shades=False)
    tube(neck, [((0, 5.42, 2.42), 0.08, 0.12, mane, muzzle), ((0, 5.1, 2.02), 0.12, 0.3, mane), ((0, 4.2, 1.66), 0.12, 0.34, mane),
                ((0, 3.6, 1.2), 0.06, 0.12, mane, neck | body)], 5, level=False, ends=(True, True))
    him.bone("tail", "horse", at(0, 3.35, -2.05))
    him.spring("tail", at(0, 1.6, -2.5), stiff=0.08, loose=0.9)
    tube(tail, [((0, 3.4, -2.0), 0.1, 0.1, mane), ((0, 3.0, -2.4), 0.2, 0.2, mane), ((0, 2.1, -2.55), 0.22, 0.2, mane),
                ((0, 1.3, -2.5), 0.04, 0.04, mane)], 6, level=False)
    for side, x in SIDES:
        for leg, z, bend in (("fore", 1.25, 0.06), ("hind", -1.55, -0.16)):
            him.bone(f"{leg}_{side}", "horse", at(0.46 * x, 2.7, z))
            him.bone(f"{leg}hoof_{side}", f"{leg}_{side}", at(0.46 * x, 1.35, z + bend))
            upper, lower = {f"{leg}_{side}": 1}, {f"{leg}hoof_{side}": 1}
            tube(upper, [((0.46, 2.9, z), 0.34, 0.5, coat, upper | body), ((0.46, 2.1, z), 0.28, 0.36, coat),
                         ((0.46, 1.35, z + bend), 0.19, 0.22, coat, upper | lower), ((0.46, 0.4, z), 0.14, 0.16, coat, lower),
                         ((0.46, 0.26, z + 0.03), 0.2, 0.22, mane, lower), ((0.46, 0, z + 0.08), 0.24, 0.28, "#241A16", lower)], 6,
                         flip=x)


def saddle(him, size=1.0):
    """Adds a saddle, and a cloth under it that shows the side's colour."""
    def rim(z, grow, color):
        return [((math.sin(a) * 0.86 * grow * size, (2.92 + math.cos(a) * 0.9 * grow) * size, z * size), color,
                 {"horse": 1}) for a in (math.radians(100 - 200 * i / 8) for i in range(9))]
    him.sheet("coat", [rim(-1.3, 1.02, "#D8D8D8"), rim(-0.4, 1.04, "#FFFFFF"), rim(0.5, 1.04, "#FFFFFF"),
                       rim(0.95, 1.02, "#D8D8D8")][::-1], shades=True)
    him.tube("figure", {"horse": 1}, [((0, 3.72 * size, -0.2 * size), 0.5 * size, 0.8 * size, "#5A3A28"),
                                      ((0, 4.0 * size, -0.2 * size), 0.34 * size, 0.62 * size, LEATHER)], 8, ends=(False, True))


def gallop(seconds, high=1.0):
    """Returns the keys of a horse that gallops. `high` is the height of its jumps."""
    keys = {0: {"horse": (5, 0, 0), "horse.at": (0, 0, 0), "neck": (-4, 0, 0), "muzzle": (0, 0, 0)},
            seconds * 0.25: {"horse.at": (0, 0.45 * high, 0)}, seconds * 0.5: {"horse": (-7, 0, 0), "horse.at": (0, 0.1 * high, 0),
                "neck": (12, 0, 0), "muzzle": (-8, 0, 0)},
            seconds * 0.75: {"horse.at": (0, -0.1 * high, 0)}}
    for leg, start in (("hind_left", 0.0), ("hind_right", 0.1), ("fore_left", 0.42), ("fore_right", 0.54)):
        kind, side = leg.split("_")
        for at, upper, lower in ((0, -42, 4), (0.25, 0, 0), (0.5, 44, 14), (0.75, 4, 78 if kind == "fore" else 60)):
            keys.setdefault(seconds * ((at + start) % 1), {}).update({leg: (upper, 0, 0), f"{kind}hoof_{side}": (lower, 0, 0)})
    return keys


def falling_off(him, seat, weapon, size=1.0):
    """Adds the clip `die` of a rider: the horse falls on its side."""
    still = {key: (0, 0, 0) for key in ("horse", "horse.at", "neck", "fore_left", "fore_right", "hind_left", "hind_right",
                                        "forehoof_left")}
    fallen = {**seat, "horse": (0, 0, 84), "horse.at": (0.6 * size, -2.1 * size, 0), "neck": (14, 10, 0), "fore_left": (-30, 0, 0),
              "fore_right": (-16, 0, 0), "hind_left": (24, 0, 0), "hind_right": (10, 0, 0),
              "forehoof_left": (40, 0, 0), weapon: (90, 70, 0), "arm_right": (-40, 0, -60), "arm_left": (-20, 0, 60),
              "body": (-10, 0, -14)}
    him.clip("die", 0.5, {0: {**seat, **still}, 0.15: {"horse": (-14, 0, 10), "body": (-20, 0, 0), "arm_right": (-90, 0, -50),
                                                       weapon: (-20, 0, 40)}, 0.42: fallen, 0.46: {"horse": (0, 0, 80)}, 0.5: fallen},
             repeat=False, rate=20)


# His legs on a horse, whose movements the arms follow.
RIDING = {"leg_left": (-52, 0, 34), "leg_right": (-52, 0, -34), "shin_left": (66, 0, -12), "shin_right": (66, 0, 12),
          "foot_left": (-14, 0, 0), "foot_right": (-14, 0, 0)}


def horseman():
    him = soldier("horseman", "horse")
    helmet_of_soldier(him)
    him.bone("lance", "forearm_right", (-1.24, 1.86, 0.06))
    him.free = {"lance"}
    him.tube("figure", {"lance": 1}, [((-1.24, 1.86 + y, 0.06), wide, wide, color) for y, wide,
                                      color in ((-2.4, 0.09, "#7A3B2C"), (3.6, 0.08, "#8A4634"))], 5, shades=False)
    him.tube("figure", {"lance": 1}, [((-1.24, 1.86 + y, 0.06), wide, wide, color) for y, wide,
                                      color in ((2.9, 0.3, "#A62F26"), (3.5, 0.1, "#E2564A"))], 6, ends=(True, False), shades=False)
    him.tube("figure", {"lance": 1}, [((-1.24, 1.86 + y, 0.06), wide, deep, color) for y, wide, deep,
                                      color in ((3.5, 0.08, 0.08, GOLD), (3.9, 0.26, 0.07, "#E4EAEE"), (4.9, 0.01, 0.01, "#FFFFFF"))],
                                      4, smooth=False, shades=False)
    him.shade()
    horse(him)
    saddle(him)

    seat = {**RIDING, "hips.at": (0, 2.2, -0.25), "hips": (0, 0, 0), "body": (4, -10, 0), "head": (0, 8, 0), "arm_left": (-40, 0, 4),
            "forearm_left": (-50, -20, 0), "arm_right": (-10, 0, -14), "forearm_right": (-70, 0, 0), "lance": (24, 0, 8)}
    him.clip("idle", 3, {0: {**seat, "neck": (0, 0, 0), "muzzle": (0, 0, 0), "horse.at": (0, 0, 0), "fore_left": (0, 0, 0),
                             "forehoof_left": (0, 0, 0)}, 0.8: {"neck": (10, 6, 0), "muzzle": (6, 0, 0)},
                         1.5: {**seat, "horse.at": (0, -0.05, 0), "body": (6, -12, 0), "head": (0, 20, 0), "lance": (28, 0, 6),
                               "fore_left": (0, 0, 0), "forehoof_left": (0, 0, 0)}, 1.8: {"fore_left": (-24, 0, 0),
                                   "forehoof_left": (50, 0, 0)},
                         2.1: {"fore_left": (0, 0, 0), "forehoof_left": (0, 0, 0), "neck": (-6, 0, 0)}}, rate=6, wind=breeze(3))
    run = gallop(0.5)
    run[0] |= {**seat, "body": (22, -8, 0), "head": (-18, 6, 0), "lance": (66, 0, 4)}
    run[0.25] |= {"body": (14, -8, 0), "head": (-10, 6, 0), "lance": (72, 0, 4), "hips.at": (0, 2.35, -0.2)}
    him.clip("run", 0.5, run, rate=24, wind=(0, 0, -3))
    him.clip("atk1", 0.9, {
        0: {**seat, "lance": (70, 0, 4), "horse": (0, 0, 0), "neck": (0, 0, 0)},
        0.34: {**seat, "body": (-8, -40, 0), "head": (0, 40, 0), "arm_right": (40, 0, -20), "forearm_right": (-100, 0, 0),
               "lance": (84, 4, 0), "horse": (-5, 0, 0), "neck": (-12, 0, 0)},
        0.5: {**seat, "body": (22, 26, 0), "head": (-14, -20, 0), "arm_right": (-84, 0, 0), "forearm_right": (-4, 0, 0),
               "lance": (96, 0, 0), "horse": (4, 0, 0), "neck": (10, 0, 0)},
        0.6: {"arm_right": (-80, 0, 0), "lance": (97, 0, 0)},
        0.9: {**seat, "lance": (70, 0, 4), "horse": (0, 0, 0), "neck": (0, 0, 0)}}, repeat=False, rate=20)
    rearing = {"horse": (-34, 0, 0), "horse.at": (0, 0.95, -0.3), "neck": (16, 0, 0), "fore_left": (-50, 0, 0),
               "forehoof_left": (80, 0, 0), "fore_right": (-30, 0, 0), "forehoof_right": (90, 0, 0), "hind_left": (28, 0, 0),
               "hind_right": (36, 0, 0)}
    level = {key: (0, 0, 0) for key in rearing}
    him.clip("skill", 1.2, {  # the horse rears, and he strikes when it comes down
        0: {**seat, **level, "lance": (70, 0, 4)},
        0.45: {**seat, **rearing, "body": (30, -20, 0), "arm_right": (-150, 0, -10), "forearm_right": (-30, 0, 0),
               "lance": (30, 0, 10)},
        0.65: {**rearing, "forehoof_left": (50, 0, 0), "forehoof_right": (110, 0, 0)},
        0.82: {**level, "horse": (8, 0, 0), "neck": (14, 0, 0), "body": (28, 20, 0), "head": (-20, -10, 0), "arm_right": (-74, 0, 0),
               "forearm_right": (-4, 0, 0), "lance": (112, 0, 0)},
        1.2: {**seat, **level, "lance": (70, 0, 4)}}, repeat=False, rate=20)
    falling_off(him, seat, "lance")
    return him


# --- movements that several figures share ----------------------------------------------------------------------------------------

def running(seconds, stance, stride=1.0):
    """Returns the keys of a run, with one step of each foot. `stride` is the size of the steps; 1 is a general's."""
    keys = {0: {key: value for key, value in stance.items() if not key.startswith(("foot", "hips.at"))}, seconds / 2: {}}
    for name, start in (("foot_left", 0), ("foot_right", 0.5)):
        for at, place in ((0, (0, 0.1, 1.7)), (0.2, (0, 0, 0.3)), (0.5, (0, 0.5, -2.0)), (0.66, (0, 1.6, -1.5)), (0.86, (0, 1.1, 1.2))):
            keys.setdefault(seconds * ((at + start) % 1), {})[name + ".at"] = tuple(v * stride for v in place)
        for at, angle in ((0, -20), (0.12, 0), (0.34, 6), (0.5, 50), (0.68, 64), (0.88, -8)):
            keys.setdefault(seconds * ((at + start) % 1), {})[name] = (angle, 0, 0)
    for at, height in ((0.07, -0.5), (0.3, 0.2), (0.57, -0.5), (0.8, 0.2)): keys.setdefault(seconds * at, {})["hips.at"] = (0,
            height * stride, 0.2 * stride)
    return keys


def falling(him, size, first, last):
    """Adds the clip `die`: he is thrown back and stays on the ground. `first` and `last` are his weapons' rotations."""
    lying = {"hips.at": (0, -4.3 * size, -1.4 * size), "hips": (-86, 12, 0), "body": (-3, 0, 0), "head": (-8, 24, 0),
             "arm_right": (-20, 0, -60), "forearm_right": (-24, 0, 0), "arm_left": (-14, 0, 56),
             "forearm_left": (-30, 0, 0), "leg_left": (-34, 0, 10), "shin_left": (58, 0, 0), "leg_right": (-4, 0, -12),
             "shin_right": (8, 0, 0), "foot_left": (10, 0, 0), "foot_right": (30, 0, 0), **last}
    him.clip("die", 0.5, {
        0: {"hips": (0, -10, 0), "leg_left": (-16, 0, 0), "shin_left": (16, 0, 0), "leg_right": (4, 0, 0), "shin_right": (8, 0, 0),
            "arm_right": (-30, 0, -10), "forearm_right": (-50, 0, 0), "arm_left": (-20, 0, 0),
            "forearm_left": (-40, 0, 0), **first},
        0.13: {"hips.at": (0, -0.4 * size, -0.8 * size), "hips": (-20, -4, 0), "body": (-18, 0, 0), "head": (26, 0, 0),
               "arm_right": (-80, 0, -40), "arm_left": (-80, 0, 40), "leg_left": (-50, 0, 6), "shin_left": (50, 0, 0)},
        0.39: lying, 0.44: {"hips.at": (0, -4.0 * size, -1.45 * size), "hips": (-82, 12, 0)}, 0.5: lying}, repeat=False)


def breeze(seconds, strong=1.0):
    """Returns a wind that moves capes to and fro once per clip."""
    def wind(now):
        phase = 2 * math.pi * now / seconds
        return 0.6 * strong * math.sin(phase), 0, -strong * (0.5 + 0.5 * math.sin(phase + 1) + 0.25 * math.sin(2 * phase))
    return wind


# --- the texture of generals and lords -------------------------------------------------------------------------------------------

# Areas of the texture: left, top, right, bottom, in pixels.
PLATES, FACE, TRIM, EYE, MIRROR = (2, 0, 254, 144), (0, 146, 128, 256), (130, 148, 256, 172), (130, 176, 186, 216), (188, 176, 248, 236)


def place(area, across, down): return (area[0] + (area[2] - area[0]) * across) / 256, (area[1] + (area[3] - area[1]) * down) / 256


def paint(face):
    picture = Picture(256)
    left, top, right, bottom = PLATES  # six rows of armour plates with red laces
    picture.box("#7C848C", left - 2, top, right + 2, bottom)
    for row in range(6):
        for plate in range(-1, 13):
            x, y = left + 10.5 + plate * 21 + (row % 2) * 10.5, top + row * 24 + 11
            def form(a, b, x=x, y=y): return math.hypot(max(abs(a - x) - 4.5, 0), max(abs(b - y) - 7, 0)) - 5
            picture.paint("#D6DCE0", form, (x - 12, y - 14, x + 12, y + 14))
            picture.paint("#FFFFFF", lambda a, b, form=form: form(a + 1.5, b + 2.5) + 1.5, (x - 12, y - 14, x + 12, y + 14), soft=3)
            for dot in (-3, 3): picture.oval("#B5483A", x + dot, y - 7, 1.5, 1.5)
    left, top, right, bottom = TRIM  # a golden meander
    picture.box(BRASS, left, top - 2, right, bottom + 2)
    for x in range(left, right, 18):
        picture.line("#FFE7A0", 2.4, (x + 2, top + 19), (x + 2, top + 6), (x + 14, top + 6), (x + 14, top + 15), (x + 8, top + 15),
                     (x + 8, top + 11))
    for y in (top + 1, top + 23): picture.line("#FFE7A0", 2, (left, y), (right, y))
    x, y = MIRROR[0] + 30, MIRROR[1] + 30  # a golden disc with a red stone
    picture.box("#B98433", *MIRROR)
    for color, radius in (("#F4CE72", 28), ("#B98433", 22), ("#F9DC8C", 20), ("#8E2F27", 10), ("#D5523F", 8)): picture.oval(color, x, y,
            radius, radius)
    for a, b in circle(8): picture.oval(BRASS, x + 15 * a, y + 15 * b, 3, 3)
    picture.oval("#F09A80", x - 2, y - 3, 3, 2)
    x, y = EYE[0] + 28, EYE[1] + 20
    picture.box("#FFFDF6", *EYE)
    picture.oval("#3A2418", x, y, 11, 16)
    picture.oval("#120C0A", x, y, 6, 9)
    picture.oval("#FFFFFF", x - 4, y - 5, 3, 3.5)
    picture.box("#C9BDB4", EYE[0], EYE[1], EYE[2], EYE[1] + 7, alpha=0.5)
    face(picture)
    return picture


def face_of_man(picture):
    """Paints a face on white, so that the skin can have any colour. (64, 200) is between the eyes."""
    picture.paint("#2B1D18", lambda a, b: 47 + 4 * math.sin(b / 4) + max(0, b - 196) * 0.5 - abs(a - 64), (0, 146, 128, 222),
                  soft=2)  # hair at the temples
    for out in (1, -1):
        picture.oval("#F0A890", 64 + 27 * out, 216, 10, 7, alpha=0.4, soft=8)
        picture.oval("#C98F74", 64 + 15 * out, 197, 12, 8, alpha=0.45, soft=7)
        picture.line("#2B1D18", (2, 7), (64 + 6 * out, 191), (64 + 15 * out, 187), (64 + 27 * out, 189))
        picture.line("#D59C80", 2.5, (64 + 6 * out, 217), (64 + 3 * out, 219))
    picture.line("#9C4A3C", (1.5, 3.5), (55, 230), (64, 231), (73, 230))
    picture.line("#E0A48C", 2.5, (59, 237), (69, 237))


def face_of_woman(picture):
    picture.paint("#2B2226", lambda a, b: 46 + 3 * math.sin(b / 5) + max(0, b - 200) * 0.6 - abs(a - 64), (0, 146, 128, 222), soft=2)
    for out in (1, -1):
        picture.oval("#F58E8E", 64 + 26 * out, 216, 11, 8, alpha=0.55, soft=9)
        picture.oval("#E59A84", 64 + 16 * out, 196, 12, 7, alpha=0.5, soft=7)
        picture.line("#4A302C", (1, 3.6), (64 + 7 * out, 187), (64 + 16 * out, 183), (64 + 28 * out, 187))
        picture.line("#E0A48C", 2, (64 + 5 * out, 217), (64 + 3 * out, 218))
    picture.oval("#C8323C", 61, 230, 4.5, 2.6), picture.oval("#C8323C", 67, 230, 4.5, 2.6), picture.oval("#DC4C50", 64, 233, 5.5, 3)
    for a, b in circle(5): picture.oval("#D8404A", 64 + 3 * b, 172 - 3 * a, 2.3, 2.3)  # a painted flower


# --- parts of generals and lords -------------------------------------------------------------------------------------------------

HIPS, BODY, HEAD, WAIST = {"hips": 1}, {"body": 1}, {"head": 1}, {"hips": 1, "body": 1}


def skeleton(him, broad=1.0, weapon="weapon", under=None):
    """Adds the bones of a figure that is about 12 high. `broad` is the width of the shoulders, `under` the bone that carries it."""
    him.bone("hips", under, (0, 5.2, 0))
    him.bone("body", "hips", (0, 5.9, 0))
    him.bone("head", "body", (0, 8.6, 0.05))
    for side, x in (("right", -broad), ("left", broad)):  # the right hand comes first, because the left one can hold its weapon, too
        him.bone("arm_" + side, "body", (1.5 * x, 7.95, 0))
        him.bone("forearm_" + side, "arm_" + side, (2.0 * x, 6.3, -0.05))
        him.bone("hand_" + side, "forearm_" + side, (2.3 * x, 4.85, 0.2))
        if side == "right": him.bone(weapon, "hand_right", (2.32 * x, 4.55, 0.3))
    for side, x in SIDES:
        him.bone("leg_" + side, "hips", (0.62 * x, 5.1, 0))
        him.bone("shin_" + side, "leg_" + side, (0.7 * x, 2.9, 0.1))
        him.bone("foot_" + side, "shin_" + side, (0.74 * x, 0.55, 0))
    him.weapon, him.free = weapon, {weapon}


def follow_legs(share):
    """Returns weights for cloth that moves with the leg below it."""
    def weights(point):
        left = min(1, max(0, 0.5 + point[0] / 1.6))
        return {"hips": 1 - share, "leg_left": share * left, "leg_right": share * (1 - left)}
    return weights


def head(him):
    def features(point):  # nose and eye sockets
        x, y, z = point
        if z > 0.3 and abs(x) < 0.05: z += max(0, 0.26 - 0.55 * abs(y - 9.36)) if y < 9.4 else max(0, 0.24 - 0.36 * (y - 9.36))
        elif z > 0.3 and abs(x) < 0.6 and 9.5 < y < 9.9: z -= 0.07
        return x, y, z
    skin = him.tube("skin", HEAD, [(7.9, 0.62, 0.6, "#FFFFFF", BODY), ((0, 8.6, 0.05), 0.5, 0.5, "#FFFFFF", BODY | HEAD),
                                   ((0, 8.58, 0.26), 0.32, 0.5), ((0, 8.68, 0.27), 0.5, 0.7), ((0, 8.94, 0.2), 0.7, 0.82),
                                   ((0, 9.34, 0.1), 0.84, 0.9), ((0, 9.68, 0.1), 0.88, 0.93), ((0, 10.05, 0.1), 0.9, 0.93),
                                   ((0, 10.3, 0.06), 0.86, 0.89)], 16, change=features, front=0)
    skin.darkness = 0.45
    for i, (x, y, z) in enumerate(skin.points):  # the texture shows the front of the head, from 8.5 to 10.7
        across, down = 0.5 + math.atan2(x, z) / math.radians(170), (10.7 - y) / 2.2
        skin.texture[i] = place(FACE, min(0.98, max(0.02, across)), min(0.98, max(0.02, down)))
    eye = ((0.19, -0.02), (0.29, -0.09), (0.44, -0.1), (0.56, -0.03), (0.61, 0.05), (0.47, 0.12), (0.3, 0.1))
    for x in (1, -1):
        corners = eye[::x]
        def on_face(a, b, lift): return x * a, 9.64 + b, 0.1 + 0.93 * math.sqrt(1 - (a / 0.9) ** 2) + lift
        him.face("gear", HEAD, [on_face(0.385 + (a - 0.385) * 1.22, b * 1.22 + 0.03, 0.02) for a, b in corners], "#231815")
        him.face("gear", HEAD, [on_face(a, b, 0.035) for a, b in corners], "#FFFFFF",
                 [place(EYE, 0.5 + x * (a - 0.385) / 0.44, 0.5 - b / 0.32) for a, b in corners])


def legs(him, trousers="#8E9499"):
    for side, x in SIDES:
        leg, shin, foot = ({part + side: 1} for part in ("leg_", "shin_", "foot_"))
        him.tube("gear", leg, [((0.62, 5.0, 0), 0.62, 0.68, trousers), ((0.7, 3.2, 0.1), 0.52, 0.56, trousers,
            {"leg_" + side: 2} | shin), ((0.7, 2.7, 0.1), 0.48, 0.52, trousers, shin)], 8, flip=x)
        him.tube("gear", shin, [((0.74, 0.45, 0.02), 0.38, 0.44, BOOTS, shin | foot), ((0.72, 1.7, 0.02), 0.5, 0.54, BOOTS),
                                ((0.71, 2.9, 0.12), 0.56, 0.6, BOOTS)], 8, flip=x)
        him.tube("gear", shin, [((0.71, 2.75, 0.12), 0.6, 0.64, BRASS), ((0.71, 3.0, 0.12), 0.6, 0.64, GOLD),
                                ((0.71, 3.02, 0.12), 0.46, 0.5, GOLD)], 8, flip=x)
        him.tube("gear", foot, [((0.76, 0, 0.3), 0.42, 0.84, "#211A19"), ((0.76, 0.18, 0.3), 0.44, 0.86, BOOTS),
                                ((0.76, 0.5, 0.14), 0.38, 0.56, BOOTS), ((0.75, 0.85, 0.02), 0.4, 0.45, BOOTS, shin | foot)], 8, flip=x)


def hand(him, side, x):
    bone, white = {"hand_" + side: 1}, lambda around, up: place(FACE, 0.5, 0.06)
    him.tube("skin", bone, [((2.28, 5.05, 0.17), 0.2, 0.22), ((2.31, 4.78, 0.24), 0.25, 0.33), ((2.33, 4.45, 0.3), 0.27, 0.34),
                            ((2.33, 4.28, 0.3), 0.2, 0.26)], 7, level=False, ends=(False, True), flip=x, texture=white)
    him.tube("skin", bone, [((2.18, 4.75, 0.42), 0.09, 0.1), ((2.1, 4.5, 0.56), 0.1, 0.11), ((2.16, 4.36, 0.6), 0.07, 0.08)], 5,
             level=False, ends=(False, True), flip=x, texture=white)


def arms(him, bracer="#A9B2B8"):
    for side, x in SIDES:
        arm, forearm, wrist = ({part + side: 1} for part in ("arm_", "forearm_", "hand_"))
        him.tube("coat", arm, [((1.3, 8.15, 0), 0.42, 0.5, "#FFFFFF", arm | BODY), ((1.66, 7.5, 0), 0.52, 0.56),
                               ((1.9, 6.7, -0.02), 0.46, 0.5, "#FFFFFF", {"arm_" + side: 3} | forearm),
                               ((2.02, 6.2, -0.03), 0.45, 0.48, "#F0F0F0", {"forearm_" + side: 2} | arm),
                               ((2.1, 5.85, 0.02), 0.46, 0.48, "#D0D0D0", forearm)], 9, level=False, flip=x)
        him.tube("gear", forearm, [((2.05, 6.1, 0), 0.36, 0.38, bracer), ((2.08, 5.95, 0.01), 0.42, 0.44, GOLD),
                                   ((2.1, 5.85, 0.02), 0.42, 0.44, bracer), ((2.26, 5.1, 0.15), 0.31, 0.33, bracer),
                                   ((2.28, 5.0, 0.17), 0.34, 0.36, GOLD, forearm | wrist),
                                   ((2.28, 4.96, 0.17), 0.2, 0.22, GOLD, forearm | wrist)], 8, level=False, flip=x)
        hand(him, side, x)


def coat(him, hem=2.3, wide=1.75, material="coat", waist=1.15, columns=14):
    """Adds the part of a coat below the belt."""
    def ring(t, color): return (hem + (5.9 - hem) * t, wide + (waist - wide) * t ** 0.8, (wide + (waist - wide) * t ** 0.8) * 0.84,
                                color, follow_legs(0.95 * (1 - t) ** 0.5))
    rings = [ring(0, "#C8C8C8"), ring(0.33, "#FFFFFF"), ring(0.67, "#FFFFFF"), ring(1, "#FFFFFF")]
    him.tube(material, HIPS, [(hem + 0.7, wide * 0.85, wide * 0.7, "#787878", follow_legs(0.8)), *rings], columns, 0.15)


def collar(him, material="coat"):
    him.tube(material, BODY, [((0, 8.15, 0.02), 0.98, 0.86, "#C0C0C0"), ((0, 8.5, 0.06), 0.86, 0.84), ((0, 8.72, 0.04), 0.66, 0.66),
                              ((0, 8.6, 0.04), 0.54, 0.54, "#A0A0A0")], 12)


def belt(him, color=RED):
    him.tube("gear", WAIST, [(5.5, 1.24, 1.02, "#7A261F"), (5.6, 1.3, 1.08, color), (6.0, 1.28, 1.06, color),
                             (6.08, 1.16, 0.94, color)], 14, 0.2)
    disc(him, "gear", WAIST, (0, 5.8, 1.13), 0.3)


def disc(him, material, weights, at, size):
    """Adds a golden disc that faces forward."""
    ring = [(size * a, size * b) for a, b in circle(10)]
    def point(a, b, grow, z): return at[0] + a * grow, at[1] + b * grow, at[2] + z
    him.face(material, weights, [point(a, b, 1, 0) for a, b in ring], "#FFFFFF", [place(MIRROR, 0.5 + 0.46 * a / size,
        0.5 - 0.46 * b / size) for a, b in ring])
    for (a, b), (c, d) in zip(ring, ring[1:] + ring[:1]):
        him.face(material, weights, [point(a, b, 1, 0), point(a, b, 1.05, -0.2), point(c, d, 1.05, -0.2), point(c, d, 1, 0)], BRONZE)


def armour(him, color=STEEL):
    def plates(around, up): return place(PLATES, around, 5 / 6 * (1 - up))
    him.tube("plates", BODY, [(5.7, 1.14, 0.92, color, WAIST), (6.5, 1.24, 0.98, color), ((0, 7.4, 0.02), 1.48, 1.1, color),
                              (8.05, 1.3, 0.92, color), (8.4, 0.78, 0.7, color)], 14, 0.2, texture=plates, front=0)
    disc(him, "plates", BODY, (0, 7.2, 1.16), 0.52)
    for side, x in SIDES:  # shoulders
        arm = {"arm_" + side: 1}
        him.tube("plates", arm, [((0.95, 8.5, 0), 0.3, 0.6, color, BODY), ((1.5, 8.34, 0), 0.62, 0.84, color,
            BODY | {"arm_" + side: 2}), ((1.95, 7.6, 0), 0.72, 0.9, color), ((2.12, 6.95, 0), 0.74, 0.92, color)],
                 10, level=False, flip=x, texture=lambda around, down: place(PLATES, around * 0.8, 0.5 * down), front=0)
        him.tube("plates", arm, [((2.1, 7.02, 0), 0.76, 0.94, GOLD), ((2.17, 6.78, 0), 0.78, 0.96, BRASS),
                                 ((2.13, 6.9, 0), 0.62, 0.8, BRONZE)], 10, level=False, flip=x, front=0)
    for start, end in ((8, 62), (-62, -8), (74, 150), (-150, -74)):  # panels around the hips, between these angles; 0 is the front
        def corner(column, t):
            angle, radius = math.radians(start + (end - start) * column / 4), 1.25 + 0.6 * t ** 1.2
            return (math.sin(angle) * radius, 5.75 - 2.75 * t,
                    math.cos(angle) * radius * 0.88 - 0.05), color, follow_legs(0.95 * t ** 0.5), place(PLATES, 0.04 + 0.1 * column,
                        t * 0.66)
        grid = [[corner(column, t) for column in range(5)] for t in (0, 0.33, 0.67, 1)]
        him.sheet("plates", grid, shades=True)
        him.sheet("plates", [[((x * 1.02, y + up, z * 1.02), "#FFFFFF", weights, place(TRIM, column * 0.15, down)) for column,
                              ((x, y, z), _, weights, _) in enumerate(grid[-1])] for up, down in ((0.16, 0), (-0.14, 1))],
                  back=BRONZE)


def cape(him, wide=(1.5, 2.3), hem=1.3):
    """Adds a cape with bones that swing. `wide` is half its width at the top and at the hem."""
    joints = ((0, 8.1, -0.9), (0, 6.0, -1.2), (0, 3.8, -1.4), (0, 1.4, -1.6))
    chain = ("cape_top", "cape_middle", "cape_hem")
    for name, parent, at, tip in zip(chain, ("body", *chain), joints, joints[1:]):
        him.bone(name, parent, at)
        him.spring(name, tip, stiff=0.05, loose=0.9)
    def corner(t, c):
        folds = 0.16 * t * math.cos(c * math.pi * 3)
        at = (c * (wide[0] + (wide[1] - wide[0]) * t ** 0.8), 8.15 + (hem - 8.15) * t - 0.12 * c * c * (1 - t),
              -1.12 - 0.75 * t ** 0.7 + 0.5 * c * c * (1 - 0.5 * t) + folds)
        i = min(1, max(0, math.floor(t * 3 - 0.5)))
        share = min(1, max(0, t * 3 - 0.5 - i))
        return at, "#FFFFFF" if t < 1 else "#D0D0D0", {chain[i]: 1 - share, chain[i + 1]: share} if t else BODY
    him.sheet("cape", [[corner(row / 7, 1 - column / 3) for column in range(7)] for row in range(8)], back="#9A9A9A")


def spear(him):
    def shaft(rings, sides=6, **how): him.tube("spear", {"weapon": 1}, [((-2.32, 4.55 + y, 0.3), *more) for y, *more in rings], sides,
                                               shades=False, **how)
    shaft([(-5.4, 0.05, 0.05, "#8E989C"), (-4.7, 0.15, 0.15, "#8E989C"), (-4.68, 0.12, 0.12, "#7A3B2C"), (9.2, 0.11, 0.11, "#8A4634")])
    shaft([(8.1, 0.5, 0.5, "#A62F26"), (8.5, 0.42, 0.42, "#D8443A"), (9.1, 0.16, 0.16, "#E2564A")], 8, ends=(True, False))
    shaft([(9.05, 0.2, 0.2, BRASS), (9.5, 0.16, 0.16, GOLD)], ends=(True, False))
    shaft([(9.45, 0.1, 0.09, "#B8C2C8"), (9.95, 0.42, 0.1, "#E4EAEE"), (11.8, 0.02, 0.01)], 4, smooth=False, front=0)


# --- what they wear on their heads -----------------------------------------------------------------------------------------------

def helmet(him):
    def tilted(point): return point[0], point[1] + 0.1 * point[2], point[2]
    him.tube("helmet", HEAD, [(10.25, 1.0, 1.04, "#D0D0D0"), (10.7, 0.98, 1.02), (11.15, 0.8, 0.84), (11.5, 0.46, 0.48),
                              (11.66, 0.2, 0.2)], 14, change=tilted)
    him.tube("helmet_trim", HEAD, [((0, 10.08, 0.03), 1.12, 1.17), ((0, 10.42, 0.03), 1.04, 1.09), ((0, 10.46, 0.03), 0.9, 0.95)], 14,
             change=tilted, texture=lambda around, up: place(TRIM, around, 1 - min(1, up * 1.1)), front=0)
    def flap(column, t):  # hangs down from ear to ear
        angle, radius = math.radians(58 + 24.4 * column), 1.02 + 0.32 * t * t
        return (math.sin(angle) * radius, 10.2 + math.cos(angle) * 0.1 - 1.5 * t,
                math.cos(angle) * radius * 1.02), STEEL, HEAD, place(PLATES, abs(column / 5 - 1) * 0.9, t * 0.5)
    him.sheet("helmet_trim", [[flap(column, row / 3) for column in range(11)] for row in range(4)], back="#7A5A48", shades=True)
    disc(him, "helmet_trim", HEAD, (0, 10.66, 1.09), 0.27)
    him.tube("helmet_trim", HEAD, [(11.6, 0.24, 0.24, BRASS), (11.75, 0.2, 0.2, GOLD), (11.85, 0.1, 0.1, BRASS),
                                   (12.2, 0.12, 0.12, GOLD)], 6, ends=(False, True))
    him.bone("plume", "head", (0, 12.1, 0))
    him.spring("plume", (0, 12.6, -1.2), stiff=0.12, loose=0.88)
    him.tube("helmet_trim", {"plume": 1}, [(12.05, 0.1, 0.1, "#8E2620"), ((0, 12.55, -0.02), 0.36, 0.3, "#D23B30"),
                                           ((0, 13.0, -0.4), 0.46, 0.4, "#D23B30"), ((0, 12.95, -1.05), 0.46, 0.4, "#D23B30"),
                                           ((0, 12.4, -1.6), 0.36, 0.3, "#D23B30"), ((0, 11.5, -1.8), 0.05, 0.05, "#A62F26")], 7,
                                           level=False, shades=False)


def hair(him):
    """Adds hair with a bun."""
    def hairline(point): return point[0], point[1] + max(0, point[2]) * max(0.06,
            0.5 * (10.5 - point[1])) - (0.4 if point[2] < -0.3 and point[1] < 9.6 else 0), point[2]
    him.tube("hair", HEAD, [((0, 9.55, 0.06), 0.86, 0.9, "#808080"), ((0, 9.5, 0.06), 0.96, 0.99, "#C0C0C0"),
                            ((0, 9.92, 0.06), 0.99, 1.02), ((0, 10.34, 0.03), 0.94, 0.98), ((0, 10.64, 0), 0.74, 0.78),
                            ((0, 10.82, -0.06), 0.34, 0.38)],
             16, change=hairline, front=0)
    him.tube("hair", HEAD, [((0, 10.75, -0.1), 0.24, 0.24, "#A0A0A0"), ((0, 11.0, -0.1), 0.38, 0.38), ((0, 11.34, -0.12), 0.34, 0.34),
                            ((0, 11.5, -0.12), 0.14, 0.14)], 8, ends=(False, True))


def crown(him):
    """Adds a small crown around the bun, with a pin."""
    def points(point): return point[0], point[1] + (0.5 * max(0, math.cos(4 * math.atan2(point[0],
            point[2] + 0.08))) if point[1] > 11.2 else 0), point[2]
    him.tube("crown", HEAD, [((0, 10.68, -0.08), 0.5, 0.5, BRASS), ((0, 10.84, -0.08), 0.52, 0.52, "#FFE7A0"),
                             ((0, 11.28, -0.08), 0.6, 0.6, GOLD), ((0, 11.05, -0.08), 0.5, 0.5, BRASS)], 16, change=points, front=0)
    him.tube("crown", HEAD, [((-0.95, 11.05, -0.1), 0.07, 0.07, GOLD), ((0.95, 11.05, -0.1), 0.07, 0.07, GOLD)], 4, level=False,
             ends=(True, True))


def turban(him):
    """Adds a cloth around the head, with a knot and two ends at the back."""
    def tilted(point): return point[0], point[1] + 0.18 * point[2], point[2]
    him.tube("turban", HEAD, [(10.0, 0.98, 1.0, "#A0A0A0"), (10.14, 1.12, 1.15), (10.36, 1.1, 1.13, "#F0F0F0"),
                              (10.42, 1.0, 1.03, "#B0B0B0"), (10.56, 1.06, 1.09), (10.8, 0.96, 0.99, "#F0F0F0"), (11.02, 0.62, 0.66),
                              (11.08, 0.3, 0.34)], 14, change=tilted)
    him.tube("turban", HEAD, [((0, 10.05, -1.05), 0.12, 0.12, "#C0C0C0"), ((0, 10.15, -1.24), 0.26, 0.24),
                              ((0, 10.25, -1.38), 0.08, 0.08)], 6, level=False)
    for x in (1, -1):
        him.sheet("turban", [[((x * 0.2 + a * wide, y, z), color, HEAD) for a in (0.5, -0.5)] for y, z, wide, color in
                             ((10.1, -1.2, 0.14, "#D0D0D0"), (9.6, -1.42, 0.36, "#FFFFFF"), (9.0, -1.4, 0.4, "#F0F0F0"),
                              (8.5, -1.56, 0.46, "#E0E0E0"))], back="#C0C0C0")


def beard(him, name, tip):
    """Adds a beard and a moustache as a material of their own; `tip` is the height of the beard's end."""
    long = 8.7 - tip
    end = {"beard": 1} if long > 0.9 else HEAD
    grid = []
    for row, (y, rise, spread, radius, weights) in enumerate(((8.92, 0.78, 78, 1.02, HEAD), (8.66, 0.62, 66, 0.98, HEAD),
                                                              (8.62 - long * 0.35, 0.3, 40, 0.96, HEAD | end),
                                                              (8.62 - long * 0.7, 0.1, 26, 1.05, end), (tip, 0, 6, 1.0, end))):
        forward = row * (0.1 if long > 1.5 else 0.03)
        grid.append([((math.sin(angle) * 0.9 * radius, y + rise * c * c, 0.14 + 0.93 * radius * math.cos(angle) + forward),
                      "#FFFFFF" if (c * 4 + row) % 2 else "#D8D8D8", weights)
                     for c, angle in ((c / 4, math.radians(spread * c / 4)) for c in range(-4, 5))])
    him.sheet(name, grid, back="#909090")
    for x in (1, -1):
        him.tube(name, HEAD, [((0.02, 9.24, 1.1), 0.05, 0.05), ((0.2, 9.2, 1.1), 0.1, 0.07), ((0.42, 9.02, 0.98), 0.08, 0.06),
                              ((0.52, 8.72, 0.9), 0.02, 0.02)], 5, level=False, flip=x)


def feathers(him):
    """Adds the two long feathers of a pheasant."""
    for x in (1, -1):
        rings = []
        for i in range(9):
            t = i / 8
            at = tuple((1 - t) ** 2 * a + 2 * t * (1 - t) * b + t * t * c for a, b, c in zip((0.4, 11.2, 0.55), (0.7, 17.6, 0.6),
                (2.0, 13.2, -5.6)))
            rings.append((at, 0.07 + 0.09 * math.sin(math.pi * t), 0.05, ("#E6C27A", "#A8642E")[i % 2]))
        him.tube("feathers", {"plume": 1}, rings, 5, level=False, flip=x, shades=False)


def patch(him):
    """Adds a patch over his left eye."""
    def on_face(x, y): return x, y, 0.16 + 0.93 * math.sqrt(1 - (x / 0.94) ** 2)
    him.face("patch", HEAD, [on_face(0.4 + 0.26 * a, 9.64 + 0.24 * b) for a, b in circle(10)], "#241812")
    for (x1, y1), (x2, y2) in (((0.2, 9.82), (-0.5, 10.3)), ((0.62, 9.7), (0.84, 9.74))):
        him.face("patch", HEAD, [on_face(x1, y1 - 0.04), on_face(x2, y2 - 0.04), on_face(x2, y2 + 0.04),
                                 on_face(x1, y1 + 0.04)][::1 if x2 > x1 else -1], "#241812")


def robe(him):
    """Adds the robe of a scholar, who wears no armour."""
    him.tube("robe", BODY, [(5.7, 1.16, 0.94, "#E0E0E0", WAIST), (6.6, 1.22, 0.98), (7.5, 1.42, 1.04), (8.1, 1.28, 0.9),
                            (8.5, 0.74, 0.66)], 14, 0.2)
    coat(him, 0.6, 2.6, "robe", 1.2)
    lapels(him, "robe_trim")
    for side, x in SIDES: sleeve(him, "robe", side, x)


def sleeve(him, material, side, x, wide=0.9):
    """Adds a wide sleeve, which is open at the hand."""
    arm, forearm = {"arm_" + side: 1}, {"forearm_" + side: 1}
    him.tube(material, arm, [((0.9, 8.36, 0), 0.2, 0.4, "#FFFFFF", arm | BODY), ((1.36, 8.1, 0), 0.44, 0.58, "#FFFFFF", arm | BODY),
                             ((1.74, 7.4, 0), 0.58, 0.64), ((1.94, 6.5, -0.04), 0.64, 0.7, "#FFFFFF", arm | forearm),
                             ((2.16, 5.7, 0.02), 0.6, wide, "#FFFFFF", forearm),
                             ((2.28, 5.02, 0.1), 0.56, wide * 1.25, "#D8D8D8", forearm),
                             ((2.18, 5.5, 0.06), 0.3, wide * 0.6, "#707070", forearm)], 9, level=False, flip=x)


def lapels(him, material, deep=1.0):
    """Adds the border of a robe, which crosses on the chest."""
    def on_chest(x, y, lift):
        front = 1.02 + 0.06 * max(0, 7.6 - y) - 0.42 * max(0, y - 7.7) ** 1.2
        return x, y, deep * front * math.sqrt(1 - (x / 1.7) ** 2) + lift
    for x, lift, rows in ((1, 0.1, 4), (-1, 0.14, 6)):
        him.sheet(material, [[(on_chest(x * (0.66 - 0.27 * i - out), 8.64 - 0.5 * i, lift), "#FFFFFF",
                               BODY) for out in ((0.3, 0) if x > 0 else (0, 0.3))] for i in range(rows)])


def fan(him):
    """Adds a fan of feathers in the right hand."""
    hand = {"weapon": 1}
    him.tube("fan", hand, [((-2.32, 4.0, 0.3), 0.08, 0.08, "#8A5A3C"), ((-2.32, 5.5, 0.3), 0.07, 0.07, "#8A5A3C")], 5,
             ends=(True, False), shades=False)
    for i in range(7):
        angle = math.radians(20 * (i - 3))
        def at(out, along):
            across, up = math.sin(angle) * along + math.cos(angle) * out, math.cos(angle) * along - math.sin(angle) * out
            return across - 2.32, up + 5.2, 0.3 + 0.02 * i
        him.sheet("fan", [[(at(out, along), color, hand) for out in (wide, -wide)] for wide, along, color in
                          ((0.1, 2.7 - 0.06 * abs(i - 3), "#C8C8C8"), (0.34, 2.2, "#FFFFFF"), (0.08, 0.2, "#E8E8E8"))], back="#FFFFFF")


# --- generals --------------------------------------------------------------------------------------------------------------------

# He leans on his spear, the other hand on his belt.
AT_EASE = {"hips.at": (0.12, -0.12, 0), "hips": (0, -6, -2), "body": (-2, 4, 3), "head": (0, 4, -2), "foot_left.at": (0.25, 0, 0.35),
           "foot_left": (0, 22, 0), "foot_right.at": (-0.2, 0, -0.1), "foot_right": (0, -24, 0),
           "hand_right.at": (-2.95, 5.9, 1.25), "weapon": (0, 0, 0), "hand_left.at": (1.62, 5.75, 0.75), "hold_left": (0, 0, 0)}
# He is ready for battle, with both hands on the spear.
ON_GUARD = {**AT_EASE, "hips.at": (0, -0.4, 0), "hips": (4, -38, 0), "body": (4, -6, 0), "head": (-4, 40, 0),
            "foot_left.at": (0.1, 0, 1.0), "foot_left": (0, 10, 0), "foot_right.at": (-0.3, 0, -1.0), "foot_right": (0, -60, 0),
            "hand_right.at": (-1.5, 5.7, -0.3), "weapon": (66, 10, 0), "hold_left": (2.6, 1, 0)}


def ease(him, name, seconds):
    him.clip(name, seconds, {0: AT_EASE, seconds * 0.5: {**AT_EASE, "hips.at": (0.16, -0.2, 0), "body": (1, 3, 3), "head": (-3, 14, -1),
                                                         "hand_left.at": (1.66, 5.68, 0.78)}, seconds * 0.74: {"head": (1, -6, -2)}},
             rate=5, wind=breeze(seconds, 0.7))


def show(him):
    him.clip("show", 1.6, {  # whirls the spear at his side, and sets it down with a stamp
        0: AT_EASE,
        0.2: {**AT_EASE, "hips.at": (0, -0.2, -0.1), "hips": (4, -24, 0), "body": (6, -8, 0), "head": (0, 26, 0),
              "hand_right.at": (-2.7, 6.6, 1.9), "weapon": (-20, 0, 0), "hand_left.at": (2.6, 5.6, 1.6)},
        0.85: {"hips.at": (0, -0.1, 0.1), "hips": (0, 10, 0), "body": (-6, 6, 0), "head": (0, -10, 0),
               "hand_right.at": (-2.9, 8.2, 2.2), "weapon": (700, 0, 0), "hand_left.at": (3.3, 7.2, 1.4),
               "foot_right.at": (-0.2, 0, -0.1)},
        1.0: {"hips.at": (0.1, 0.1, 0), "foot_right.at": (-0.3, 0.8, 0.4), "hand_right.at": (-2.9, 8.4, 1.6), "weapon": (722, 0, 0)},
        1.14: {"hips.at": (0.05, -0.5, 0.1), "hips": (3, -8, -2), "body": (6, 2, 2), "head": (-6, 6, 0),
               "foot_right.at": (-0.2, 0, -0.1), "hand_right.at": (-2.95, 5.7, 1.3), "weapon": (720, 0, 0),
               "hand_left.at": (2.0, 5.2, 1.2)},
        1.3: {"hand_right.at": (-2.95, 5.9, 1.25)},
        1.6: {**AT_EASE, "weapon": (720, 0, 0)}}, repeat=False, rate=20, wind=breeze(1.6, 0.7))


def run_with_spear(him):
    low = {"hips": (10, 8, 0), "body": (12, -14, 0), "head": (-18, 6, 0), "hand_right.at": (-2.5, 5.2, -0.6), "weapon": (64, 6, 0),
           "arm_left": (-50, 0, 10), "forearm_left": (-80, 0, 0)}
    run = running(0.8, low)
    run[0.4] |= {"hips": (10, -8, 0), "body": (12, 14, 0), "head": (-18, -6, 0), "hand_right.at": (-2.5, 5.5, 0.6),
                 "weapon": (70, 2, 0), "arm_left": (40, 0, 14), "forearm_left": (-50, 0, 0)}
    him.clip("run", 0.8, run, wind=(0, 0, -3.5))


def fight(him, change=lambda keys: keys):
    """Adds the attacks with a spear. `change` can change the keys of each clip."""
    lunge = {"foot_left.at": (0.2, 0, 3.2), "foot_right": (36, -50, 0), "hips": (10, -34, 0), "body": (10, -4, 0), "head": (-16, 36, 0)}
    him.clip("atk1", 0.7, change({  # draws the spear back, and thrusts it forward
        0: ON_GUARD,
        0.2: {**ON_GUARD, "hips.at": (-0.1, -0.7, -0.9), "hips": (-4, -60, 0), "body": (-6, -12, 0), "head": (2, 66, 0),
              "hand_right.at": (-1.6, 6.5, -2.4), "weapon": (84, 8, 0)},
        0.34: {**lunge, "hips.at": (0, -1.2, 1.9), "hand_right.at": (-0.5, 6.2, 3.4), "weapon": (90, 2, 0), "hold_left": (1.5, 1, 0)},
        0.44: {**lunge, "hips.at": (0, -1.25, 1.95), "hand_right.at": (-0.5, 6.1, 3.5), "weapon": (92, 2, 0), "hold_left": (1.5, 1, 0)},
        0.7: ON_GUARD}), repeat=False, rate=20)

    him.clip("atk2", 0.7, change({  # sweeps the spear from right to left
        0: ON_GUARD,
        0.2: {**ON_GUARD, "hips.at": (0, -0.7, -0.5), "hips": (0, -50, 0), "body": (-4, -20, 0), "head": (0, 60, 0),
              "hand_right.at": (-2.4, 6.3, -1.2), "weapon": (80, -120, 0), "hold_left": (-1.4, 0.6, 0),
              "hand_left.at": (-0.6, 6.2, 1.6)},
        0.4: {"hips.at": (0, -0.9, 0.8), "hips": (6, 24, 0), "body": (10, 26, 0), "head": (-8, -36, 0), "foot_right.at": (-0.6, 0, 1.2),
              "foot_right": (0, 0, 0), "hand_right.at": (0.5, 6.1, 4.4), "weapon": (92, 66, 0),
              "hold_left": (-1.4, 0, 0), "hand_left.at": (3.2, 5.6, -1.2)},
        0.5: {"hips": (6, 30, 0), "weapon": (94, 84, 0), "foot_right.at": (-0.6, 0, 1.2), "foot_right": (0, 0, 0)},
        0.7: ON_GUARD}), repeat=False, rate=20)

    landed = {"foot_left.at": (0.4, 0, 3.2), "foot_right.at": (-0.4, 0.2, -0.8), "foot_right": (50, -20, 0), "hold_left": (1.1, 1, 0)}
    him.clip("skill", 1.6, change({  # whirls the spear above his head, leaps and strikes the ground
        0: ON_GUARD,
        0.22: {**ON_GUARD, "hips.at": (0, -1.3, -0.3), "hips": (12, -30, 0), "body": (10, -10, 0), "head": (-14, 30, 0),
               "hand_right.at": (-1.6, 6.2, 1.6), "weapon": (88, -80, 0), "hold_left": (2, 1, 0)},
        0.42: {"hips.at": (0, 0, 0), "hips": (-4, 0, 0), "body": (-6, 0, 0), "head": (-14, 0, 0), "hand_right.at": (-0.6, 10.7, 0.6),
               "weapon": (90, 60, 0), "hold_left": (0, 0, 0), "hand_left.at": (3.4, 6.8, 1.2)},
        0.95: {**ON_GUARD, "hips.at": (0, 0.2, 0.2), "hips": (-10, -10, 0), "body": (-12, 0, 0), "head": (-14, 0, 0),
               "hand_right.at": (-0.7, 10.7, 0.0), "weapon": (80, 720, 0), "hand_left.at": (3.2, 7.4, 1.0), "hold_left": (0, 0, 0)},
        1.06: {"hips.at": (0, 2.3, 1.2), "foot_left.at": (0.2, 2.6, 1.6), "foot_right.at": (-0.4, 2.2, -1.4),
               "foot_right": (40, -30, 0), "hand_right.at": (-1.0, 12.6, 1.0), "weapon": (0, 720, 0), "hold_left": (1.1, 0.6, 0)},
        1.2: {**landed, "hips.at": (0, -2.1, 1.8), "hips": (24, 0, 0), "body": (26, 6, 0), "head": (-36, 0, 0),
              "hand_right.at": (-0.6, 3.9, 4.2), "weapon": (96, 720, 0)},
        1.36: {**landed, "hips.at": (0, -2.0, 1.8), "hips": (24, 0, 0), "body": (24, 6, 0), "hand_right.at": (-0.6, 4.0, 4.2),
               "weapon": (95, 720, 0)},
        1.6: {**ON_GUARD, "weapon": (66, 730, 0)}}), repeat=False, rate=30)


def armoured(name, steel=STEEL, under=None):
    """Returns a general in armour, without anything on his head."""
    him = Figure(name, picture=paint(face_of_man))
    him.colors = {"skin": SKIN, "coat": "#3E6C93", "cape": "#B5342C", "helmet": "#D6DDE1", "robe": "#5A86B8", "robe_trim": "#F4EEE0",
                  "turban": "#D9A72F",
                  **dict.fromkeys(("hair", "beard_short", "beard", "beard_long"), "#2B2120")}
    if under: him.bone(under, None, (0, 3 * HORSE, 0))
    skeleton(him, under=under)
    for part in (head, legs, arms, coat, collar, belt, cape, spear): part(him)
    armour(him, steel)
    return him


def low(him):
    """Reduces a general to what battles need: one material for all that isn't in his side's colour."""
    helmet(him)
    him.grow("head", 1.14)
    him.shade()
    him.merge(("gear", "plates", "spear", "skin", "helmet", "helmet_trim"), "figure")


def general_low():
    """A general as battles show him. His side's colour tints "coat" and "cape"."""
    him = armoured("general_low")
    low(him)
    ease(him, "idle", 3.4), run_with_spear(him), fight(him)
    falling(him, 1, {"weapon": (10, 0, 0)}, {"weapon": (-90, 50, 0)})
    return him


HORSE = 2.1  # size of a horse beside a general


def general_rider_low():
    """The same general on a horse."""
    him = armoured("general_rider_low", under="horse")
    low(him)
    horse(him, HORSE, "#E9E4DC", "#6B6662")
    saddle(him, HORSE)
    up = 4.45

    def mounted(keys):
        """Changes the keys of a general on foot: his body turns instead of his hips, and his hands are higher."""
        result = {}
        for time, key in keys.items():
            own = {name: value for name, value in key.items() if not name.startswith(("foot", "hips"))}
            if "hips" in key or "body" in key: own["body"] = tuple(a * 0.8 + b for a,
                b in zip(key.get("hips", (0, 0, 0)), key.get("body", (0, 0, 0))))
            for name in ("hand_left.at", "hand_right.at"):
                if name in key: own[name] = (key[name][0] - 0.5, key[name][1] + up, key[name][2] - 0.4)
            result[time] = own
        result[0] |= {**RIDING, "hips.at": (0, up, -0.5), "horse": (0, 0, 0), "horse.at": (0, 0, 0)}
        return result
    ready = {**ON_GUARD, "weapon": (40, 0, 0)}
    him.clip("idle", 3.4, mounted({0: ready, 1.7: {**ready, "body": (6, -4, 0), "head": (-4, 54, 0)}}) | {0.9: {"neck": (10, 8, 0)},
        2.4: {"neck": (-6, -4, 0)}}, rate=6, wind=breeze(3.4, 0.7))
    run = gallop(0.8, 2.0)
    run[0] |= mounted({0: {**ON_GUARD, "weapon": (60, -4, 0)}})[0] | {"horse": (5, 0, 0)}
    him.clip("run", 0.8, run, rate=20, wind=(0, 0, -3.5))
    fight(him, mounted)
    falling_off(him, {**RIDING, "hips.at": (0, up, -0.5), "hips": (0, 0, 0), "body": (0, 0, 0), "head": (0, 0, 0), "weapon": (40, 0, 0),
                      "arm_right": (-20, 0, 0), "arm_left": (-20, 0, 0), "forearm_right": (-50, 0, 0)}, "weapon", HORSE)
    return him


def hero():
    """A general as large pictures show him. Each hero shows some of the materials, and the others are hidden."""
    him = armoured("hero")
    him.shade()
    for part in (helmet, hair, crown, turban, feathers, patch, robe, fan):
        part(him)
        him.shade()
    him.bone("beard", "head", (0, 8.75, 0.95))
    him.spring("beard", (0, 6.6, 1.35), stiff=0.14, loose=0.8)
    for name, tip in (("beard_short", 8.3), ("beard", 7.75), ("beard_long", 6.0)): beard(him, name, tip)
    him.grow("head", 1.14)
    ease(him, "idle", 3), ease(him, "idle1", 3.4), show(him)  # the login screen plays idle1
    return him


def lone_horse():
    """A horse without clips, so that a city doesn't have to be drawn again in each frame."""
    it = Figure("horse")
    it.colors = {"coat": "#A8392E"}
    horse(it), saddle(it)
    return it


# --- lords -----------------------------------------------------------------------------------------------------------------------

def lord_male():
    him = armoured("lord_male", "#E8BE62")
    him.colors |= {"coat": "#4F8F5F", "cape": "#2F6B45"}
    hair(him), crown(him)
    him.grow("head", 1.14)
    him.merge(list(him.materials), "figure")
    ease(him, "idle", 3)
    lunge = {"hips": (12, -60, 0), "body": (10, -4, 0), "head": (-16, 56, 0), "foot_left.at": (-0.4, 0, 2.8), "foot_left": (0, -24, 0),
             "foot_right.at": (-0.3, 0, -1.0), "foot_right": (36, -70, 0), "hold_left": (1.2, 1, 0)}
    him.clip("show", 2.8, {  # whirls his spear, thrusts it past the player, and comes back to rest
        0: AT_EASE,
        0.25: {**AT_EASE, "hips.at": (0, -0.6, -0.2), "hips": (4, -30, 0), "body": (6, -10, 0), "head": (0, 34, 0),
               "hand_right.at": (-2.7, 6.8, 1.8), "weapon": (-24, 0, 0), "hand_left.at": (2.6, 5.8, 1.8)},
        0.95: {**ON_GUARD, "hips.at": (0, -0.5, -0.8), "hips": (-4, -56, 0), "body": (-6, -10, 0), "head": (2, 62, 0),
               "hand_right.at": (-1.8, 6.5, -2.0), "weapon": (444, 6, 0), "hold_left": (2.2, 1, 0)},
        1.2: {**lunge, "hips.at": (-0.5, -1.3, 1.5), "hand_right.at": (-2.4, 6.4, 2.8), "weapon": (446, -34, 0)},
        1.6: {**lunge, "hips.at": (-0.52, -1.35, 1.55), "hand_right.at": (-2.45, 6.4, 2.9), "weapon": (447, -34, 0)},
        2.15: {"hips.at": (0.1, -0.1, 0.1), "hips": (0, -10, 0), "body": (-4, 0, 2), "head": (0, 8, 0), "foot_right": (0, -24, 0),
               "foot_left.at": (0.25, 0.9, 0.8), "hand_right.at": (-2.9, 7.4, 1.4), "weapon": (365, 0, 0),
               "hold_left": (1.5, 0, 0), "hand_left.at": (2.6, 5.6, 1.4)},
        2.35: {"hips.at": (0.1, -0.4, 0.1), "foot_left.at": (0.25, 0, 0.35), "hand_right.at": (-2.95, 5.8, 1.25),
               "weapon": (360, 0, 0)},
        2.8: {**AT_EASE, "weapon": (360, 0, 0)}}, repeat=False, rate=20, wind=breeze(2.8, 0.7))
    return him


def hair_of_woman(him):
    """Adds long hair with two buns, and pins."""
    def hairline(point): return point[0], point[1] + max(0, point[2]) * max(0.06, 0.62 * (10.5 - point[1])), point[2]
    him.tube("hair", HEAD, [((0, 9.35, 0.06), 0.86, 0.88, "#808080"), ((0, 9.3, 0.06), 0.96, 0.99, "#C0C0C0"),
                            ((0, 9.9, 0.06), 0.99, 1.02), ((0, 10.34, 0.03), 0.94, 0.98), ((0, 10.64, 0), 0.74, 0.78),
                            ((0, 10.84, -0.06), 0.24, 0.28)],
             16, change=hairline, front=0)
    him.bone("hair", "head", (0, 9.2, -0.7))
    him.spring("hair", (0, 6.4, -1.2), stiff=0.1, loose=0.86)
    him.tube("hair", {"hair": 1}, [((0, 9.9, -0.5), 0.74, 0.5, "#E0E0E0", HEAD), ((0, 9.0, -0.76), 0.84, 0.42, "#FFFFFF",
        HEAD | {"hair": 1}), ((0, 8.0, -1.0), 0.78, 0.34), ((0, 7.0, -1.16), 0.6, 0.26), ((0, 6.2, -1.2), 0.14, 0.1, "#B0B0B0")], 10)
    for x in (1, -1):
        him.tube("hair", HEAD, [((0.42, 10.5, -0.1), 0.2, 0.2, "#A0A0A0"), ((0.56, 10.8, -0.1), 0.42, 0.42),
                                ((0.68, 11.2, -0.1), 0.44, 0.44), ((0.76, 11.5, -0.1), 0.18, 0.18)], 9, level=False, ends=(False, True),
                                flip=x)
        him.tube("gear", HEAD, [((0.3, 10.95, 0.34), 0.05, 0.05, GOLD), ((1.5, 11.6, 0.1), 0.05, 0.05, GOLD)], 4, level=False, flip=x,
                 shades=False)
        him.tube("gear", HEAD, [((1.46, 11.42, 0.1), 0.06, 0.06, "#E86F8C"), ((1.5, 11.58, 0.1), 0.18, 0.18, "#F29BB0"),
                                ((1.54, 11.76, 0.1), 0.05, 0.05, "#E86F8C")], 6, ends=(True, True), flip=x, shades=False)


def lady():
    """A woman in a long dress, with a sword. Her light cape is a scarf."""
    her = Figure("lady", picture=paint(face_of_woman))
    her.colors = {"skin": "#FFE2CA", "coat": "#B8402F", "cape": "#F3D3D0", "hair": "#2B2226"}
    skeleton(her, 0.84, "Bip001 Prop1")  # the game attaches the light on the blade to this bone
    her.apart = {"Bip001 Prop1"}
    head(her)
    for side, x in SIDES:
        her.tube("gear", {"foot_" + side: 1}, [((0.5, 0, 0.35), 0.32, 0.7, "#8E2F3A"), ((0.5, 0.4, 0.2), 0.28, 0.5, "#C4566A")], 8,
                 ends=(False, True), flip=x)
        hand(her, side, x * 0.84)
        sleeve(her, "coat", side, x * 0.84, 0.8)
        her.tube("gear", {"forearm_" + side: 1}, [((2.28 * 0.84, 5.16, 0.1), 0.58, 1.02, "#F0B8B0"),
                                                  ((2.3 * 0.84, 4.94, 0.1), 0.58, 1.03, "#F0B8B0")], 9, level=False, flip=x)
    her.tube("coat", BODY, [(5.8, 0.86, 0.74, "#E0E0E0", WAIST), (6.4, 0.92, 0.78), ((0, 7.2, 0.06), 1.14, 0.94), (7.8, 1.16, 0.82),
                            (8.22, 0.98, 0.66), (8.5, 0.52, 0.5)], 14, 0.1)
    coat(her, 0.3, 2.0, waist=0.88, columns=16)
    lapels(her, "gear", 0.88)
    her.tube("gear", WAIST, [(5.55, 0.98, 0.84, BRASS), (5.65, 1.02, 0.88, GOLD), (6.1, 0.98, 0.84, GOLD), (6.16, 0.86, 0.74, BRASS)],
             14, 0.1)
    for x, long in ((0.16, 3.2), (-0.16, 2.6)):  # the ends of her belt
        her.sheet("gear", [[((x + out, 5.7 - t * long, 0.92 + 0.74 * (t * long / 5) ** 0.8), color,
                             follow_legs(0.7 * t)) for out in (-0.14, 0.14)] for t, color in ((0, GOLD), (0.5, GOLD), (1, BRASS))],
                             back=BRASS)
    hair_of_woman(her)
    cape(her, (0.8, 1.5), 1.8)
    def held(y): return -2.32 * 0.84, 4.55 + y, 0.3
    blade = {"Bip001 Prop1": 1}
    her.tube("gear", blade, [(held(-0.7), 0.12, 0.12, "#8E2F27"), (held(0.36), 0.11, 0.11, "#B8402F")], 6, ends=(True, False),
             shades=False)
    her.box("gear", blade, held(0.34), (0.3, 0.2, 0.86), GOLD, shades=False)
    her.tube("gear", blade, [(held(0.5), 0.09, 0.24, "#DCE6EC"), (held(4.6), 0.07, 0.19), (held(5.3), 0.01, 0.02)], 4, smooth=False,
             shades=False, front=0)
    her.tube("gear", blade, [(held(-0.7), 0.05, 0.05, "#D8443A"), (held(-0.95), 0.16, 0.16, "#D8443A"),
                             (held(-1.7), 0.1, 0.1, "#A62F26")], 6, ends=(False, True), shades=False)
    her.grow("head", 1.12)
    her.merge(("gear", "skin", "hair"), "figure")

    calm = {"hips.at": (-0.1, -0.05, 0), "hips": (0, 10, 2), "body": (-3, -4, -3), "head": (2, -4, 3), "foot_left.at": (0, 0, 0.1),
            "foot_right.at": (0, 0, 0.3), "foot_right": (0, -16, 0), "foot_left": (0, 8, 0),
            "hand_right.at": (-2.5, 4.9, 0.9), "Bip001 Prop1": (158, 20, 0), "hand_left.at": (1.1, 6.2, 1.3), "hold_left": (0, 0, 0)}
    her.clip("idle", 3.4, {0: calm, 1.7: {**calm, "hips.at": (-0.14, -0.1, 0), "body": (0, -2, -3), "head": (-2, 8, 2),
                                          "hand_left.at": (1.14, 6.1, 1.34)}, 2.6: {"head": (3, -8, 3)}}, rate=6, wind=breeze(3.4, 0.8))
    keys = {0: calm}
    for time, angle, right, sword, left, height in ((0.35, -30, (-2.4, 6.2, 1.4), -40, (1.4, 6.4, 1.6), -0.5),
                                                    (0.75, 60, (-3.4, 7.4, 1.5), -60, (3.4, 7.6, -0.6), -0.1),
                                                    (1.05, 160, (-3.5, 8.2, 1.2), -70, (3.6, 8.0, 0), 0.1),
                                                    (1.35, 260, (-3.4, 8.0, 1.4), -60, (3.6, 8.0, 0), 0),
                                                    (1.7, 350, (-1.2, 7.2, 2.9), 6, (2.6, 8.2, -0.8), -0.6),
                                                    (2.4, 354, (-1.2, 7.1, 3.0), 6, (2.6, 8.3, -0.9), -0.64)):
        whirl = turn((0, angle, 0))
        keys[time] = {"hips.at": (0, height, 0), "hips": (2, angle, 0), "body": (-4, 0, 0), "head": (0, 0, 0),
                      "foot_left": (0, angle, 0), "foot_right": (0, angle - 10, 0), "hand_right.at": rotated(right, whirl),
                      "hand_left.at": rotated(left, whirl), "Bip001 Prop1": (88, angle + sword, 0)}
        for side, x in SIDES:  # her feet stay below her hips
            to_x, _, to_z = rotated((0.74 * x, 0, 0), whirl)
            keys[time]["foot_" + side + ".at"] = (to_x - 0.74 * x, 0, to_z)
    keys[1.7] |= {"foot_right.at": (-0.2, 0, 1.3), "foot_left.at": (0.1, 0, -0.3)}
    keys[2.4] |= {"foot_right.at": (-0.2, 0, 1.3), "foot_left.at": (0.1, 0, -0.3)}
    keys[3.2] = {**calm, "hips": (0, 370, 2), "foot_left": (0, 368, 0), "foot_right": (0, 344, 0), "Bip001 Prop1": (158, 380, 0)}
    her.clip("show", 3.2, keys, repeat=False, rate=20, wind=breeze(3.2, 0.6))  # draws a circle with her sword, and salutes
    return her


FIGURES = {figure.__name__: figure for figure in (foot_soldier, bowman, horseman, general_low, general_rider_low, hero, lord_male,
                                                  lady)} | {"horse": lone_horse}

if __name__ == "__main__":
    for name in sys.argv[1:] or FIGURES:
        FIGURES[name]().write(FOLDER / f"{name}.glb")
