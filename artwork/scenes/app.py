"""The pictures that fill the app's first screens; tall, with their subject in the upper half."""
from places import *
from sports import padel_court, racket, goal
from trips import giraffe, elephant, sail, savannah

SCENES = {}


def tall(height=1280, samples=40):
    def add(build):
        SCENES[build.__name__.replace('_', '-')] = (build, 640, height, samples, {})
        return build

    return add


@tall()
def welcome_club():
    egypt_air(8, -70, 0.05)
    ground(mat('#CFAE7D', 0.95, vary=(0.05, 0.25)))
    lawn(-40, -20, 80, 60)
    grass(-9, -13, 18, 12, 70000, 0.07)
    paving(-2.6, -20, 5.2, 36)
    clubhouse(0, 22, 30, 10, lit=2.2)
    for i in range(7):
        for side in (-1, 1):
            palm(side * 3.9, -5 + i * 4.2, 8.2 + (i % 2) * 0.7, lean=side * 0.3)
    person(
        (-0.75, -1.2, 0), 4, 'stand', YELLOW, '#EDE4D0', '#C99470', long_hair=True, legs='#EDE4D0'
    )
    person((0.75, -1.1, 0), -4, 'stand', '#F4F4F4', INK, '#8C5A3C')
    person((0.05, -1.0, 0), 0, 'run', '#2D7FA8', INK, '#A9714B', size=0.62)
    camera((0.1, -9.8, 1.5), (0, 4, 4.6), 24)


@tall()
def welcome_sport():
    dusk(0.95, '#FF9558', '#66709F', '#141E40', 0.1)
    ground(mat('#8C7A5E', 0.95))
    padel_court('#1B6FBF')
    for x in (-5.4, 5.4):
        for y in (-6, 6):
            tube((x, y, 0), (x, y, 6.5), 0.06, INK)
            box((x * 0.92, y, 6.5), (0.9, 0.5, 0.12), mat('#FFF3D6', glow=14), r=0.02)
            lamp((x * 0.92, y, 6.4), (0, y * 0.6, 0), 1300, 1.2, '#FFF1D8')
    person((-0.2, -6.2, 0), 8, 'serve', YELLOW, INK, '#A9714B')
    racket((-0.62, -6.3, 1.92), (80, 10, 30))
    ball((0.12, -5.8, 2.75), 0.05, mat(YELLOW, 0.7, glow=1))
    person((2.6, 4.6, 0), 190, 'guard', '#F4F4F4', INK, '#5A3825')
    person((-2.4, 5.2, 0), 170, 'guard', '#F4F4F4', INK, '#D6A27C', long_hair=True)
    for x, y, h in (
        (-6.5, 13, 9),
        (-10, 15, 10),
        (6.6, 14, 9.5),
        (10, 16, 9),
        (1.5, 18, 11),
        (-2.5, 20, 10),
    ):
        palm(x, y, h)
    camera((0.5, -9.7, 1.0), (-0.1, -2, 2.75), 25)


@tall()
def kenya_club():
    kenya_air(22, -60, -0.6)
    ground(mat('#6F8A43', 0.95, vary=(0.05, 0.3)))
    ridge(150, 46, 1.6, '#5C7F4A', seed=3)
    ridge(330, 85, 1.1, '#6E9080', seed=8, peak=(0, 130, 130))
    lawn(-40, -20, 80, 44, color='#76A545')
    grass(-9, -9, 18, 12, 80000, 0.08, '#7FAE49')
    clubhouse(2, 22, 22, 9, lit=0.6)
    tree(-7, 9, 9.5, 'acacia')
    tree(9, 16, 11, 'acacia')
    for i in range(12):
        tree(-50 + i * 9, 42 + random.uniform(-5, 5), random.uniform(7, 12))
    person((-0.9, 1.2, 0), 30, 'run', YELLOW, INK, '#4A2D1E', size=0.72)
    person((0.6, 2.2, 0), 10, 'run', '#F4F4F4', '#2D5E9E', '#5A3825', size=0.76, long_hair=True)
    person((1.7, 0.9, 0), -20, 'cheer', '#E8552E', INK, '#7A4B30', size=0.68)
    ball((0.1, 3.6, 0.12), 0.12, '#FFFFFF')
    camera((0.2, -6.4, 1.25), (0, 6, 3.9), 24)


@tall()
def kenya_sport():
    sunset(-13, 9)
    ground(mat('#A98A4C', 0.95, vary=(0.05, 0.3)))
    ridge(320, 70, 1.1, '#7C7F68', seed=8, peak=(-30, 90, 150))
    cx, inner, lane = -40, 37.2, 1.22
    track = mat('#B8472F', 0.9, vary=(6, 0.15), bump=(60, 0.4))

    def arc(r, width, z, m):
        pts = []
        for i in range(91):
            a = -1.2 + 2.8 * i / 90
            pts += [
                (cx + r * math.cos(a), 6 + r * math.sin(a), z),
                (cx + (r + width) * math.cos(a), 6 + (r + width) * math.sin(a), z),
            ]
        put(mesh_of(pts, [(2 * i, 2 * i + 1, 2 * i + 3, 2 * i + 2) for i in range(90)]), m)

    arc(inner - 0.3, lane * 6 + 0.6, 0.01, track)
    for i in range(7):
        arc(inner + i * lane, 0.06, 0.016, mat('#F7F2EA', 0.8))
    for i, (lane_, a, shirt, skin) in enumerate(
        (
            (2, -0.2, YELLOW, '#3E2417'),
            (3, -0.13, '#F4F4F4', '#4A2D1E'),
            (1, -0.09, '#E8552E', '#5A3825'),
        )
    ):
        r = inner + (lane_ + 0.5) * lane
        person(
            (cx + r * math.cos(a), 6 + r * math.sin(a), 0),
            math.degrees(a),
            'run',
            shirt,
            INK,
            skin,
            long_hair=i == 1,
        )
    tree(7.5, 20, 12, 'acacia')
    tree(-12, 36, 12, 'acacia')
    tree(14, 50, 12, 'acacia')
    camera((0.9, -6.6, 0.8), (0.2, 4, 2.6), 26)


@tall()
def kenya_points():
    kenya_air(18, -70, -0.45)
    ground(mat('#6F8A43', 0.95, vary=(0.05, 0.3)))
    ridge(140, 40, 1.6, '#5C7F4A', seed=12)
    ridge(330, 90, 1.1, '#6E9080', seed=2, peak=(20, 120, 130))
    lawn(-60, -20, 120, 60, color='#76A545')
    paving(-12, -12, 24, 21, 0.008, '#B7A68C')
    pool(-4.6, -9, 9.2, 12.5, floor='#3FB4BE', deep='#12788C')
    for x, t in ((-3.6, YELLOW), (-1, None), (1.6, '#E8552E'), (4.2, None)):
        lounger(x, 5.4, random.uniform(-4, 4), 0, t)
    parasol(-2.3, 6)
    parasol(3, 6)
    tree(-7.5, 12, 10, 'acacia')
    tree(8, 15, 11, 'acacia')
    for i in range(13):
        tree(-52 + i * 9, 38 + random.uniform(-5, 5), random.uniform(7, 11))
    person((0.3, 4.2, 0), 180, 'cheer', YELLOW, INK, '#4A2D1E')
    camera((-0.6, -10.5, 2.1), (0, 5, 3.7), 24)


@tall()
def country_egypt():
    sunset(-9, 13)
    sea(-40, '#5A8C86', '#3F6E78', wave=0.6)
    rect(-400, 84, 800, 1200, 0.1, mat('#C9A06A', 0.95, vary=(0.02, 0.25)))
    rect(-400, 84, 800, 14, 0.12, mat('#6E7F43', 0.95, vary=(0.1, 0.3)))
    for i in range(24):
        palm(
            -48 + i * 4.2 + random.uniform(-1.5, 1.5),
            90 + random.uniform(-3, 6),
            random.uniform(7, 11),
        )
    pyramid(-34, 330, 150)
    pyramid(62, 420, 170)
    pyramid(8, 300, 60)
    sail((1.6, 22, -0.2), 112, 1.05)
    sail((-9, 50, -0.2), 70, 1.1)
    for x, y, h, l in ((-4.4, -1.5, 9, 1.6), (4.9, 0, 10, -1.5)):
        palm(x, y, h, z=-0.6, lean=l)
    camera((0, -12, 2.3), (0, 30, 10.5), 25)


@tall()
def country_kenya():
    sunset(9, 11)
    savannah()
    ridge(420, 40, 1, '#8C8F78', seed=5, peak=(10, 170, 170))
    for x, y, h in ((-7, 15, 11), (9, 24, 13), (-20, 50, 12), (22, 60, 12), (2, 80, 11)):
        tree(x, y, h, 'acacia')
    giraffe(-1.6, 12, 62, 1.05)
    giraffe(1.6, 15.5, 88, 1.0)
    giraffe(4.4, 13.5, 60, 0.68)
    camera((0, -7, 1.6), (0, 14, 5.4), 25)


def home(light):
    if light == 'day':
        egypt_air(30, -75, -0.95)
    elif light == 'evening':
        sunset(-16, 9, 0.9)
    else:
        dusk(0.6, '#E98A5C', '#4C5688', '#0A1230', 0.1)
    ground(mat('#CFAE7D', 0.95, vary=(0.05, 0.25)))
    paving(-30, -16, 60, 29)
    pool(-4.6, -11, 9.2, 14)
    if light == 'night':
        for m in bpy.data.materials:
            if m.name.startswith('pool'):
                p = m.node_tree.nodes['Principled BSDF']
                m.node_tree.links.new(
                    p.inputs['Base Color'].links[0].from_socket, p.inputs['Emission']
                )
                p.inputs['Emission Strength'].default_value = 1
        lamp((0, 13, 4), (0, 4, 0), 2400, 10, '#FFC27A')
    lawn(-60, 13, 120, 40)
    clubhouse(0, 22, 22, 10, lit={'day': 0.5, 'evening': 2, 'night': 3}[light], sign=False)
    emblem(
        (0, 15.6, 9.6),
        4.2,
        mat(YELLOW, 0.4, glow={'day': 0.2, 'evening': 0.8, 'night': 2.2}[light]),
        0.3,
    )
    for x, y, h in (
        (-6.2, 5, 8.5),
        (6.4, 5.4, 9),
        (-8, 10, 10),
        (8.2, 11, 9.5),
        (-6.4, -2, 7.5),
        (6.6, -1.6, 8),
    ):
        palm(x, y, h, lean=-0.1 * x)
    for x, t in ((-3.9, YELLOW), (-1.3, None), (1.3, None), (3.9, YELLOW)):
        lounger(x, 5.4, 0, 0, t)
    parasol(-2.6, 6.1)
    parasol(2.6, 6.1)
    camera((0, -14.5, 2.5), (0, 8, 4.3), 30)


@tall(800)
def home_evening():
    home('evening')


@tall(800)
def home_day():
    home('day')


@tall(800)
def home_night():
    home('night')
